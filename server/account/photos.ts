import { randomUUID } from 'node:crypto';

import { Router, type Request } from 'express';

import { serverAddress } from '../pictureAddress';

/** A file that a customer has sent. */
export interface Photo {
  name: string;
  type: string;
  contents: Buffer;
}

const asPhoto = ({ mimetype: type, buffer: contents }: Express.Multer.File): Photo => ({
  name: type === 'application/pdf' ? `${randomUUID()}.pdf` : randomUUID(),
  type,
  contents,
});
const addressOf = (request: Request, { name }: Photo) =>
  serverAddress(request, `${request.server}/photos/${name}`);

/** Keeps the picture that customers have of themselves in place of the one before. Returns where it is shown. */
export function keepPhoto(request: Request, file: Express.Multer.File) {
  const photo = asPhoto(file);
  request.world.photos.set(request.customer.id, photo);
  return addressOf(request, photo);
}

/** The same for what an ad shows, beside all others. */
export function keepAdFile(request: Request, file: Express.Multer.File) {
  const photo = asPhoto(file);
  request.world.adFiles.push(photo);
  return addressOf(request, photo);
}

export const photos = Router();

photos.get('/photos/:name', ({ world, params }, response) => {
  const photo = [...world.photos.values(), ...world.adFiles].find(
    ({ name }) => name === params.name,
  );
  if (!photo) return void response.sendStatus(404);
  response.type(photo.type).set('X-Content-Type-Options', 'nosniff').send(photo.contents);
});
