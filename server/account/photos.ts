import { randomUUID } from 'node:crypto';

import { Router, type Request } from 'express';

import { serverAddress } from '../pictureAddress';
import { Refusal } from '../refusal';

/** The picture that a customer has of themselves. */
export interface Photo {
  name: string;
  type: string;
  contents: Buffer;
}

/** None of them can hold a script. */
const photoTypes = ['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/heic'];

/** The picture that came as a field of a form. */
export function pictureIn({ files }: Request, field: string) {
  const sent = (files ?? []) as Express.Multer.File[];
  const file = sent.find(({ fieldname }) => fieldname === field);
  if (!file || photoTypes.includes(file.mimetype)) return file;
  throw new Refusal({ en: 'Please choose a photo', ar: 'من فضلك اختر صورة' });
}

/** Keeps it in place of the one before. Returns where it is shown, which is new for each. */
export function keepPhoto(request: Request, { mimetype: type, buffer }: Express.Multer.File) {
  const name = randomUUID();
  request.world.photos.set(request.customer.id, { name, type, contents: buffer });
  return serverAddress(request, `${request.server}/photos/${name}`);
}

export const photos = Router();

photos.get('/photos/:name', ({ world, params }, response) => {
  const photo = [...world.photos.values()].find(({ name }) => name === params.name);
  if (!photo) return void response.sendStatus(404);
  response.type(photo.type).set('X-Content-Type-Options', 'nosniff').send(photo.contents);
});
