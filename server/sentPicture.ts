import type { Request } from 'express';

import { Refusal } from './refusal';

/** None of them can hold a script. */
const photoTypes = ['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/heic'];

/** The picture that came as a field of a form. */
export function pictureIn({ files }: Request, field: string) {
  const sent = (files ?? []) as Express.Multer.File[];
  const file = sent.find(({ fieldname }) => fieldname === field);
  if (!file || photoTypes.includes(file.mimetype)) return file;
  throw new Refusal({ en: 'Please choose a photo', ar: 'من فضلك اختر صورة' });
}
