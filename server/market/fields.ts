import type { Request } from 'express';

import type { Bilingual } from '../answer';
import { pictureAddress } from '../pictureAddress';
import type { Kind } from './animals';

interface Choice {
  id: number;
  name: Bilingual;
}

interface Field {
  id: number;
  type: 'select' | 'counter' | 'number' | 'text' | 'file';
  name: Bilingual;
  isRequired?: boolean;
  /** Of a "select". */
  values?: Choice[];
  unit?: Bilingual;
  /** To choose from, in place of a single unit. Ads keep the answer in the first. */
  units?: (Choice & { inFirst: number })[];
}

export const FEMALE = 1;
export const MALE = 2;

/** What an ad of any kind tells of its animals. */
const fields = {
  sex: {
    id: 1,
    type: 'select',
    name: { en: 'Sex', ar: 'الجنس' },
    isRequired: true,
    values: [
      { id: FEMALE, name: { en: 'Female', ar: 'أنثى' } },
      { id: MALE, name: { en: 'Male', ar: 'ذكر' } },
    ],
  },
  age: {
    id: 2,
    type: 'number',
    name: { en: 'Age', ar: 'العمر' },
    unit: { en: 'years', ar: 'سنة' },
  },
  weight: {
    id: 3,
    type: 'number',
    name: { en: 'Weight', ar: 'الوزن' },
    units: [
      { id: 1, name: { en: 'kg', ar: 'كجم' }, inFirst: 1 },
      { id: 2, name: { en: 'g', ar: 'جم' }, inFirst: 0.001 },
    ],
  },
  count: { id: 4, type: 'counter', name: { en: 'Number of animals', ar: 'عدد الرؤوس' } },
  colour: { id: 5, type: 'text', name: { en: 'Colour', ar: 'اللون' } },
  certificate: { id: 6, type: 'file', name: { en: 'Health certificate', ar: 'الشهادة الصحية' } },
} satisfies Record<string, Field>;

export type FieldName = 'breed' | keyof typeof fields;

/** What an ad answers: the id of a choice, a number, a text, or the path of a picture. */
export type Answers = { [Name in FieldName]?: number | string | Bilingual };

/** By name, in the order of the forms. Each kind has breeds of its own. */
export const fieldsOf = (kind: Kind) =>
  Object.entries<Field>({
    breed: {
      id: kind.id,
      type: 'select',
      name: { en: 'Breed', ar: 'السلالة' },
      isRequired: true,
      values: kind.breeds,
    },
    ...fields,
  }) as [FieldName, Field][];

export const fieldRecord = (request: Request, [key, field]: [FieldName, Field]) => ({
  id: field.id,
  type: field.type,
  name: field.name,
  is_required: field.isRequired ? 1 : 0,
  values: (field.values ?? []).map(({ id, name }) => ({ id, name })),
  unit: field.unit ?? '',
  units: (field.units ?? []).map(({ id, name }) => ({ id, name })),
  icon: pictureAddress(request, `fields/${key}.png`),
});

/** Each field that the ad answers, with the answer as a text. */
export const answerRecords = (request: Request, kind: Kind, answers: Answers) =>
  fieldsOf(kind)
    .filter(([key]) => answers[key] !== undefined)
    .map((entry) => {
      const [key, { type, values, unit, units }] = entry;
      const given = answers[key];
      const chosen = values?.find(({ id }) => id === given)?.name;
      const value = type === 'file' ? pictureAddress(request, String(given)) : (chosen ?? given);
      return {
        field: { ...fieldRecord(request, entry), unit: unit ?? units?.[0]?.name ?? '' },
        value: typeof value === 'number' ? String(value) : value,
      };
    });
