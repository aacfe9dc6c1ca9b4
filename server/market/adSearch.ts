import type { Request } from 'express';

import { customerOf } from '../account/signedIn';
import { holdsWords } from '../plainText';
import { listIn, numberIn, textIn, type SentFields } from '../sentFields';
import type { SampleAd, Text } from './ad';
import { livestock } from './adRecord';
import { kindOf } from './animals';
import { fieldsOf } from './fields';

/** A text in all its languages. */
const wordsOf = (text: Text | number = '') =>
  typeof text === 'object' ? `${text.en} ${text.ar}` : String(text);

/** A field asks for a choice, for a range in which 0 is no bound, for a least number, or for words. */
function meetsField({ animal, answers }: SampleAd, sent: SentFields) {
  const [key, field] =
    fieldsOf(kindOf(animal)).find(([, { id }]) => id === numberIn(sent.field_id)) ?? [];
  const given = key && answers[key];
  if (sent.value_id) return given === numberIn(sent.value_id);
  if (sent.from || sent.to) {
    const [from, to] = [numberIn(sent.from) || 0, numberIn(sent.to) || Infinity];
    return Number(given) >= from && Number(given) <= to;
  }
  if (field?.type === 'counter') return Number(given ?? 0) >= numberIn(sent.value);
  return holdsWords(wordsOf(given), textIn(sent.value));
}

type Test = (ad: SampleAd, sent: unknown) => boolean;

/** What each field of a search demands of an ad. */
const tests: Record<string, Test> = {
  category_id: (_ad, id) => numberIn(id) === livestock.id,
  sub_category_id: ({ animal }, id) => kindOf(animal).id === numberIn(id),
  q: ({ name, description, animal }, sought) =>
    holdsWords([name, description, kindOf(animal).name].map(wordsOf).join(' '), textIn(sought)),
  region_id: ({ region }, id) => region === numberIn(id),
  price_from: ({ price }, least) => !(price < numberIn(least)),
  price_to: ({ price }, most) => !(price > numberIn(most)),
  fields: (ad, sent) => listIn(sent).every((field) => meetsField(ad, (field ?? {}) as SentFields)),
};

/** What others may read. The owner also sees what still waits for approval. */
export const isListed = (request: Request, { state, user }: SampleAd) =>
  state === 'published' ||
  state === 'sold' ||
  (state === 'pending' && user === customerOf(request)?.id);

const byPrice: Record<string, number> = { 'price-asc': 1, 'price-desc': -1 };

/** The listed ads that meet every field that has a value, the newest first unless they go by price. */
export function searchAds(request: Request, sent: SentFields = {}) {
  const direction = byPrice[textIn(sent.order_by)];
  return request.book.ads
    .filter((ad) => isListed(request, ad))
    .filter((ad) =>
      Object.entries(tests).every(([field, meets]) => !sent[field] || meets(ad, sent[field])),
    )
    .sort((one, other) =>
      direction
        ? // Those without a price come last.
          Number(!one.price) - Number(!other.price) || direction * (one.price - other.price)
        : other.created_at.localeCompare(one.created_at),
    );
}
