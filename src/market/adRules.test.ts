/*
 * Checks the texts, links and ownership derived from an ad, and how a raw answer becomes an ad
 * record. The cases on owners and links build their ads with `Ad`, so they cover its conversions
 * too.
 */
import { ageText, contactLinks, isOwnAd, viewsText } from './adRules';
import { Ad } from './records';

const HOUR = 3_600_000;
const before = (hours: number) => new Date(Date.now() - hours * HOUR).toISOString();

// 30 hours are 1.25 days, cut to 1. A future date gives a negative count and an unreadable one
// NaN; neither is above 0.
test.each([
  [before(30), 'Posted since 1 days'],
  [before(23), 'Posted since less than a day'],
  [before(-50), 'Posted since less than a day'],
  ['yesterday', 'Posted since less than a day'],
  [undefined, 'Posted since less than a day'],
])('what was posted at %s says "%s"', (date, text) => {
  expect(ageText(date)).toBe(text);
});

// Exactly 1000 is still written out, and 1999 is cut to 1K, not rounded up.
test.each([
  [undefined, '0'],
  [1000, '1000'],
  [1999, '1K'],
  [25_400, '25K'],
])('%s views are %s', (views, text) => {
  expect(viewsText(views)).toBe(text);
});

test('an ad belongs to whoever has posted it, and to no guest', () => {
  // The id sent as text has to become the number 7, since owners are compared with `===`.
  const ad = Ad({ id: 5, user: { id: '7' } });
  expect([isOwnAd(ad, { id: 7 }), isOwnAd(ad, { id: 8 }), isOwnAd(ad)]).toEqual([
    true,
    false,
    false,
  ]);
  // Both ids are undefined here, and two unknowns must not count as a match.
  expect(isOwnAd(Ad({ id: 5 }), {})).toBe(false);
});

test('its owner is reached with the code of the country, by what there is a number for', () => {
  const ad = Ad({ id: 5, mobile: '50 123', mobile_calling_code: 971, whatsapp: '' });
  expect(contactLinks(ad)).toEqual({ call: 'tel:+97150123', whatsApp: '' });
  const { whatsApp } = contactLinks(Ad({ id: 5, whatsapp: '9123', whatsapp_calling_code: '968' }));
  expect(whatsApp).toBe('whatsapp://send?phone=+9689123');
});

test('whatever is wrong with a field of an ad costs that field alone', () => {
  // Entries without their `field` or `id` are dropped, while the number 3 is kept as text.
  const fields = [{ field: { id: 1, name: 'Age' }, value: 3 }, { value: 'lost' }, null];
  const reviews = [{ id: 1, review: 'Nice', replies: null }, { review: 'lost' }];
  const wrong = {
    images: 'none',
    price: {},
    user: 'Salem',
    related_ads: [{ id: 6 }, 7],
    views: [],
  };
  // Other properties are ignored, but arrays must match in length, which proves the broken entries
  // gone.
  expect(Ad({ id: '5', name: 'Camel', fields, reviews, ...wrong })).toMatchObject({
    id: 5,
    name: 'Camel',
    price: undefined,
    images: [],
    user: undefined,
    fields: [{ field: { id: 1, name: 'Age', values: [] }, value: '3' }],
    reviews: [{ id: 1, replies: [] }],
    related_ads: [{ id: 6, images: [] }],
    views: undefined,
  });
});
