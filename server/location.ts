import { Router, type Request } from 'express';

import { answer, refuse, type Bilingual } from './answer';
import type { CountryName } from './countries';

interface SampleEmirate {
  id: number;
  name: Bilingual;
  regions: { id: number; name: Bilingual }[];
  branch: { id: number; name: Bilingual };
}

const place = (id: number, en: string, ar: string) => ({ id, name: { en, ar } });

const emirates: Record<CountryName, SampleEmirate[]> = {
  uae: [
    {
      ...place(1, 'Abu Dhabi', 'أبوظبي'),
      regions: [
        place(11, 'Khalifa City', 'مدينة خليفة'),
        place(12, 'Al Reem Island', 'جزيرة الريم'),
      ],
      branch: place(1, 'Abu Dhabi', 'أبوظبي'),
    },
    {
      ...place(2, 'Dubai', 'دبي'),
      regions: [place(21, 'Al Barsha', 'البرشاء'), place(22, 'Deira', 'ديرة')],
      branch: place(2, 'Dubai', 'دبي'),
    },
  ],
  oman: [
    {
      ...place(31, 'Muscat', 'مسقط'),
      regions: [place(311, 'Seeb', 'السيب'), place(312, 'Muttrah', 'مطرح')],
      branch: place(31, 'Muscat', 'مسقط'),
    },
  ],
  saudi: [
    {
      ...place(41, 'Riyadh', 'الرياض'),
      regions: [place(411, 'Al Olaya', 'العليا'), place(412, 'Al Malqa', 'الملقا')],
      branch: place(41, 'Riyadh', 'الرياض'),
    },
  ],
  kuwait: [
    {
      ...place(51, 'Hawalli', 'حولي'),
      regions: [place(511, 'Salmiya', 'السالمية'), place(512, 'Jabriya', 'الجابرية')],
      branch: place(51, 'Hawalli', 'حولي'),
    },
  ],
};

const emiratesOf = (request: Request) => emirates[request.country];

const emirateOf = (request: Request) =>
  emiratesOf(request).find(({ id }) => id === Number(request.body.emirate_id));

export const location = Router();

location.get('/emirates', (request, response) => {
  answer(
    response,
    emiratesOf(request).map(({ id, name }) => ({ id, name })),
  );
});

location.post('/regions', (request, response) => {
  answer(response, emirateOf(request)?.regions ?? []);
});

location.post('/branches', (request, response) => {
  const emirate = emirateOf(request);
  if (emirate) answer(response, emirate.branch);
  else refuse(response, 422, { en: 'This region is not supported', ar: 'هذه المنطقة غير مدعومة' });
});
