/*
 * Checks the life of an ad draft: how it begins, what its form still lacks, and what body goes to
 * the server. One complete draft, the goat, serves as the base; the cases change single parts of
 * it and compare the outcome. The last test runs the whole way, from a server record through
 * draftOf to adBody.
 */
import {
  adBody,
  beginDraft,
  draftOf,
  missingAtEnd,
  missingInForm,
  newDraft,
  type AdDraft,
} from './adDraft';
import { Ad, AdField } from './records';

const field = (id: number, more = {}) => AdField({ id, name: `Field ${id}`, ...more });
/**
 * The flag is text here and a number in the next field, and both have to count as required.
 */
const sex = field(1, {
  type: 'select',
  is_required: '1',
  values: [
    { id: 7, name: 'Female' },
    { id: 8, name: 'Male' },
  ],
});
const age = field(2, { type: 'number', is_required: 1 });
const weight = field(3, { type: 'number', units: [{ id: 5, name: 'kg' }] });
const count = field(4, { type: 'counter' });
/**
 * Not in the order of ids, so that the test of the body proves the sorting.
 */
const fields = [age, sex, weight, count];

const photo = (path: string) => ({ path, mime: 'image/jpeg' });
/**
 * Complete, so that a case lacks only what it takes away. A price of '0' counts as given, since
 * only blank text is missing.
 */
const goat: AdDraft = {
  ...newDraft(1),
  kind: { id: 103, name: 'Goats' },
  title: 'Shami goat',
  description: 'Gives milk',
  price: '0',
  images: [photo('goat.jpg')],
  values: { 1: { id: 7, name: 'Female' }, 2: { name: '3' } },
  point: { latitude: 24, longitude: 54 },
  mobile: { typed: '0501234567' },
};

// The last column holds the expected rows in the order in which they are told. The second case
// names kind as undefined because newDraft() has no such key, and spreading it alone would leave
// the goat's kind in place. Its empty price shows up once, as Number('') is 0 and not NaN.
test.each<[string, Partial<AdDraft>, (string | number)[]]>([
  ['nothing', {}, []],
  [
    'all that is needed',
    { kind: undefined, ...newDraft() },
    ['kind', 'title', 'description', 'price', 'images', 1, 2],
  ],
  ['blanks for a title', { title: ' ' }, ['title']],
  ['an answer that was emptied', { values: { ...goat.values, 2: { name: '' } } }, [2]],
])('a form lacks %s', (_lack, change, rows) => {
  const missing = missingInForm({ ...goat, ...change }, [sex, age, weight, count]);
  // Checks that pass leave false in the list, which is dropped here.
  expect(missing.flatMap((one) => (one ? [one.row] : []))).toEqual(rows);
});

test('an ad of a kind without fields lacks nothing', () => {
  expect(missingInForm({ ...goat, values: {} }, []).filter(Boolean)).toEqual([]);
});

test('the last step asks for the terms first, and for a place and a number', () => {
  // A new draft accepts the terms from the start, so this has to be taken back to see them asked
  // for.
  const missing = missingAtEnd({ ...newDraft(), acceptsTerms: false });
  expect(missing.map((one) => one && one.row)).toEqual(['acceptsTerms', 'point', 'mobile']);
  expect(missingAtEnd(goat).filter(Boolean)).toEqual([]);
});

/**
 * A number in the form that adBody takes, apart from the text typed into the draft.
 */
const number = (mobile: string) => ({ mobile, callingCode: '971', letters: 'AE' });
const numbers = { mobile: number('501234567'), whatsapp: number('509999999') };

test('the server gets the answers to the fields of the kind, by ascending id', () => {
  // Covers each way an answer is sent: a choice by its id, plain text, text with a unit, and a
  // count. The count of 0 must survive, and the answer to field 9 must vanish, as no field of that
  // id is passed in.
  const values = {
    ...goat.values,
    3: { name: '40', unit: 5 },
    4: { name: 0 },
    // Of another kind.
    9: { name: 'Brown' },
  };
  const body = adBody({ ...goat, values }, fields, numbers);
  expect(body.fields).toEqual([
    { field_id: 1, value_id: 7 },
    { field_id: 2, value: '3' },
    { field_id: 3, unit_id: 5, value: '40' },
    { field_id: 4, value: 0 },
  ]);
});

test('a WhatsApp number that is switched off goes out empty', () => {
  expect(adBody(goat, [], numbers)).toMatchObject({ whatsapp: '509999999', allow_chat: '1' });
  // The number is still passed in, so it is the switch in the draft that empties it.
  const silent = adBody({ ...goat, hasWhatsapp: false, allowsChat: false }, [], numbers);
  expect(silent).toMatchObject({ whatsapp: '', allow_chat: '0' });
});

test.each([
  ['its id', 103],
  ['its record', { id: 103, name: 'Goats' }],
])('a form can begin with a kind by %s', (_known, valueId) => {
  // A bare id is wrapped into a record, so both cases give the same kind. The empty price comes
  // from the new draft, as none is given.
  const draft = beginDraft({ category_id: 1, title: 'Goat', select1: { valueId } });
  expect(draft).toMatchObject({ category_id: 1, title: 'Goat', price: '', kind: { id: 103 } });
});

const film = { path: 'goat.mp4', mime: 'video/mp4', name: 'goat.mp4' };

// An empty link and an untouched one must stay apart: '' goes out as '', while undefined remains
// undefined.
test.each<[string, Partial<AdDraft>, unknown]>([
  ['a link without a file', { videoLink: 'videos.test/goat' }, 'https://videos.test/goat'],
  ['a file before a link', { videoLink: 'videos.test/goat', video: film }, film],
  ['an emptied link, which takes the video away', { videoLink: '' }, ''],
  ['nothing where nothing was touched', {}, undefined],
])('the server gets %s as the video', (_given, change, video) => {
  expect(adBody({ ...goat, ...change }, fields, numbers).video).toEqual(video);
});

test('an ad that costs nothing can be changed as it is', () => {
  // draftOf turns an absent price into '0', which is not blank, so the form doesn't ask for it
  // again.
  const { price } = draftOf(Ad({ id: 6, price: '0.00' }));
  expect(missingInForm({ ...goat, price }, []).filter(Boolean)).toEqual([]);
});

test('a changed ad keeps what was not touched, and its pictures their places', () => {
  // The answers test the way back from text: 'Male' finds the choice with id 8, '2' becomes the
  // number 2 for the counter, and the empty one gets no entry at all.
  const ad = Ad({
    id: 6,
    name: 'Two goats',
    price: 900,
    images: ['https://kalvora.test/1.jpg', 'https://kalvora.test/2.jpg'],
    category: { id: 1 },
    sub_category: { id: 103, name: 'Goats' },
    region_id: { id: 11, name: 'Khalifa City' },
    lat: '24.4',
    lng: '54.5',
    allow_chat: '0',
    mobile: '501112233',
    mobile_calling_code: 968,
    fields: [
      { field: sex, value: 'Male' },
      { field: count, value: '2' },
      { field: age, value: '' },
    ],
  });
  const draft = draftOf(ad, 0);
  expect(draft.mobile).toMatchObject({ typed: '501112233', picked: { callingCode: '968' } });

  const [first, second] = draft.images;
  // The old pictures swap ends around a new one. Keys are places in this list, so the new picture
  // goes out under 1, and the old ones under 0 and 2.
  const images = [second!, photo('new.jpg'), first!];
  // The WhatsApp number is empty although one is passed in, because the ad had none and its draft
  // starts with the switch off.
  expect(adBody({ ...draft, images }, fields, numbers)).toMatchObject({
    ad_id: 6,
    name: 'Two goats',
    price: '900',
    images: { 1: photo('new.jpg') },
    old_images: { 0: 'https://kalvora.test/2.jpg', 2: 'https://kalvora.test/1.jpg' },
    sub_category_id: 103,
    region_id: 11,
    lat: 24.4,
    whatsapp: '',
    allow_chat: '0',
    fields: [
      { field_id: 1, value_id: 8 },
      { field_id: 4, value: 2 },
    ],
  });
});
