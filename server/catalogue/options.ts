import type { Bilingual } from '../answer';

export type OptionKind =
  | 'specifications'
  | 'paragraph'
  | 'cutting'
  | 'packaging'
  | 'without'
  | 'list-single'
  | 'list-single-price'
  | 'list-multi'
  | 'list-multi-price'
  | 'textarea';

export interface OptionValue {
  id: number;
  value: Bilingual;
  /** What it is the value of, among specifications. */
  title?: Bilingual;
  /** Comes on top when chosen. */
  price?: number;
  /** Goes off when left out. */
  discount?: number;
  picture?: string;
  /** Of the videos that the server shows. */
  video?: string;
}

/** What customers are told or asked about a product. */
export interface OptionSection {
  id: number;
  kind: OptionKind;
  name: Bilingual;
  description?: Bilingual;
  isRequired?: boolean;
  values: OptionValue[];
}

export const value = (
  en: string,
  ar: string,
  more: Omit<OptionValue, 'id' | 'value'> = {},
): Omit<OptionValue, 'id'> => ({
  value: { en, ar },
  ...more,
});

export const section = (
  id: number,
  kind: OptionKind,
  en: string,
  ar: string,
  values: Omit<OptionValue, 'id'>[] = [],
  more: Pick<OptionSection, 'description' | 'isRequired'> = {},
): OptionSection => ({
  id,
  kind,
  name: { en, ar },
  values: values.map((one, index) => ({ id: id * 100 + index, ...one })),
  ...more,
});

const told: OptionKind[] = ['specifications', 'paragraph'];

/** The others only tell something. */
export const isQuestion = ({ kind }: OptionSection) => !told.includes(kind);
