import type { Request } from 'express';

import { Refusal } from './refusal';

/** None of them can hold a script. */
const photoTypes = ['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/heic'];

/** Whatever came as a field of a form. */
export const fileIn = ({ files }: Request, field: string) =>
  ((files ?? []) as Express.Multer.File[]).find(({ fieldname }) => fieldname === field);

/** The same, if it is a picture. */
export function pictureIn(request: Request, field: string) {
  const file = fileIn(request, field);
  if (!file || photoTypes.includes(file.mimetype)) return file;
  throw new Refusal({ en: 'Please choose a photo', ar: 'من فضلك اختر صورة' });
}
