/*
 * Matches the attributes sent with the sections of a product and returns one entry per section, in
 * the product's order. The first section that doesn't fit is named in the refusal, and entries for
 * sections that the product lacks are ignored.
 */
import type { ChoiceRules } from '../catalogue/assortment';
import type { OptionSection, OptionValue } from '../catalogue/options';
import { Refusal } from '../refusal';
import { listIn, numberIn, textIn, type SentFields } from '../sentFields';

export interface ChosenOption {
  section: OptionSection;
  values: OptionValue[];
  text: string;
}

const single: OptionSection['kind'][] = [
  'cutting',
  'packaging',
  'list-single',
  'list-single-price',
];

/** Reads what was chosen in each section; refuses what it doesn't offer. */
export function readOptions(
  sections: OptionSection[],
  sent: unknown,
  { keepsParts }: ChoiceRules,
): ChosenOption[] {
  // If a section is sent twice, its last entry counts.
  const chosen = new Map(
    listIn(sent).map((entry) => {
      const { attribute_id, value_id } = Object(entry) as SentFields;
      return [numberIn(attribute_id), value_id];
    }),
  );
  return sections.map((section) => {
    const value = chosen.get(section.id);
    const isText = section.kind === 'textarea';
    // A Set counts a repeated id once. If 7, 7 and 9 are sent and only 7 is offered, one value
    // faces two ids, which isUnknown catches.
    const ids = new Set(isText ? [] : listIn(value).map(numberIn));
    const values = section.values.filter(({ id }) => ids.has(id));
    const text = isText ? textIn(value) : '';

    const canBeEmpty = section.kind === 'without' && !keepsParts;
    const isMissing = section.isRequired && !canBeEmpty && !values.length && !text;
    const isUnknown = values.length < ids.size;
    const isTooMuch = values.length > 1 && single.includes(section.kind);
    if (isMissing || isUnknown || isTooMuch) {
      const { en, ar } = section.name;
      throw new Refusal({ en: `Please choose: ${en}`, ar: `من فضلك اختر: ${ar}` });
    }
    return { section, values, text };
  });
}
