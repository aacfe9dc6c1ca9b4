import type { Request } from 'express';

import type { Bilingual } from './answer';
import { Refusal } from './refusal';

/** None of them can hold a script. */
const photoTypes = ['image/jpeg', 'image/png', 'image/webp', 'image/gif', 'image/heic'];

/** Whatever came as a field of a form. */
export const fileIn = ({ files }: Request, field: string) =>
  ((files ?? []) as Express.Multer.File[]).find(({ fieldname }) => fieldname === field);

const fileOf = (types: string[], reason: Bilingual) => (request: Request, field: string) => {
  const file = fileIn(request, field);
  if (!file || types.includes(file.mimetype)) return file;
  throw new Refusal(reason);
};

/** The same, if it is a picture. */
export const pictureIn = fileOf(photoTypes, {
  en: 'Please choose a photo',
  ar: 'من فضلك اختر صورة',
});

/** The same, if it is a picture or a PDF. */
export const documentIn = fileOf([...photoTypes, 'application/pdf'], {
  en: 'Please choose a photo or a PDF',
  ar: 'من فضلك اختر صورة أو ملف PDF',
});
