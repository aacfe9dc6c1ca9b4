import { randomUUID } from 'node:crypto';

import { Router, type Request } from 'express';

import { serverAddress } from '../pictureAddress';

/** The picture that a customer has of themselves. */
export interface Photo {
  name: string;
  type: string;
  contents: Buffer;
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
