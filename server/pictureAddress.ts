import type { Request } from 'express';

/** Of what the server shows in a browser. */
export const serverAddress = (request: Request, path: string) =>
  encodeURI(`${request.protocol}://${request.get('host')}/${path}`);

/** Of a file in the folders of pictures that the server shows. */
export const pictureAddress = (request: Request, path: string) =>
  serverAddress(request, `pictures/${path}`);

export const productPicture = (request: Request, name: string) =>
  pictureAddress(request, `products/${name}.webp`);
