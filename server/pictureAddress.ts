import type { Request } from 'express';

/** What customers have sent knows where it is. */
const isAddress = (path: string) => /^https?:/.test(path);

/** Of what the server shows in a browser. */
export const serverAddress = (request: Request, path: string) =>
  isAddress(path) ? path : encodeURI(`${request.protocol}://${request.get('host')}/${path}`);

/** Of a file in the folders of pictures that the server shows. */
export const pictureAddress = (request: Request, path: string) =>
  isAddress(path) ? path : serverAddress(request, `pictures/${path}`);

export const productPicture = (request: Request, name: string) =>
  pictureAddress(request, `products/${name}.webp`);
