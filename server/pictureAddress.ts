import type { Request } from 'express';

/** Of a file in the folders of pictures that the server shows. */
export const pictureAddress = (request: Request, path: string) =>
  encodeURI(`${request.protocol}://${request.get('host')}/pictures/${path}`);
