import type { PhoneEntry } from '../auth/phoneNumber';
import type { SubCategory } from '../catalogue/records';
import type { Missing } from '../components/fields/useMissing';
import type { heldValue } from '../core/heldValue';
import { strings, type TextKey } from '../core/localisation/Localization';
import type { Fields } from '../core/requests/ApiClient';
import { webLink } from '../core/webPages';
import { pointOf } from '../location/pointOnMap';
import type { Emirate, Region } from '../location/records';
import type { Point } from '../platform/Map';
import type { PickedPicture } from '../platform/pictures';
import type { DeviceFile } from '../platform/uploadFile';
import type { Ad, AdField } from './records';

/** A picture of the phone, or the address of one that the ad has already. */
export type AdPicture = PickedPicture | string;

/** The answer to a field: a choice with its id, a count, a text, a picture or another paper. */
export interface AdFieldEntry {
  name: string | number | PickedPicture | DeviceFile;
  id?: number;
  /** In which the text counts. */
  unit?: number;
}

/** An ad while it is written or changed, in all steps of its form. */
export interface AdDraft {
  /** The one that is changed. */
  ad?: Ad;
  category_id?: number;
  kind?: SubCategory;
  /** By the ids of fields. Those of another kind stay, as kinds ask much alike. */
  values: Record<AdField['id'], AdFieldEntry>;
  title: string;
  place: string;
  description: string;
  price: string;
  /** The main one first. */
  images: AdPicture[];
  video?: DeviceFile;
  /** As it was typed, for want of a file. */
  videoLink?: string;
  /** Where it stands. */
  point?: Point;
  address?: string;
  emirate?: Emirate;
  region?: Region;
  mobile: PhoneEntry;
  whatsapp: PhoneEntry;
  hasWhatsapp: boolean;
  allowsChat: boolean;
  acceptsTerms: boolean;
  /** What follows the posting. The server hears nothing of it. */
  isPaid: boolean;
}

/** All steps write the same draft. */
export type HeldDraft = ReturnType<typeof heldValue<AdDraft>>;

export function useDraft(held: HeldDraft) {
  const draft = held.useValue();
  const change = (part: Partial<AdDraft>) => void held.set({ ...held.get(), ...part });
  return [draft, change] as const;
}

/** Without an entry, the answer is taken back. */
export function answerField(held: HeldDraft, id: AdField['id'], entry?: AdFieldEntry) {
  const draft = held.get();
  const { [id]: _former, ...others } = draft.values;
  held.set({ ...draft, values: entry ? { ...others, [id]: entry } : others });
}

export const newDraft = (category_id?: number): AdDraft => ({
  category_id,
  values: {},
  title: '',
  place: '',
  description: '',
  price: '',
  images: [],
  mobile: { typed: '' },
  whatsapp: { typed: '' },
  hasWhatsapp: true,
  allowsChat: true,
  acceptsTerms: true,
  isPaid: false,
});

/** An ad as its form starts with it. Its video stays on the server, whatever the form does. */
export function draftOf(ad: Ad, countryId?: number): AdDraft {
  const phone = (typed = '', callingCode = '', letters = ''): PhoneEntry => ({
    typed,
    picked: callingCode ? { countryId, callingCode, letters } : undefined,
  });
  return {
    ...newDraft(ad.category?.id),
    ad,
    kind: ad.sub_category,
    values: Object.fromEntries(
      ad.fields.flatMap(({ field, value }) => (value ? [[field.id, entryOf(field, value)]] : [])),
    ),
    title: ad.name ?? '',
    place: ad.store_name ?? '',
    description: ad.description ?? '',
    // What costs nothing is read as no price.
    price: String(ad.price ?? 0),
    images: ad.images,
    point: pointOf(ad),
    emirate: ad.emirate_id,
    region: ad.region_id,
    mobile: phone(ad.mobile, ad.mobile_calling_code, ad.mobile_country_code),
    whatsapp: phone(ad.whatsapp, ad.whatsapp_calling_code, ad.whatsapp_country_code),
    hasWhatsapp: !!ad.whatsapp,
    allowsChat: ad.allow_chat !== false,
  };
}

/** What is known of an ad when its form opens. */
export interface AdBeginning extends Partial<
  Pick<AdDraft, 'ad' | 'category_id' | 'title' | 'place' | 'description' | 'price'>
> {
  /** The kind, or no more of it than its id. */
  select1?: { valueId: SubCategory | SubCategory['id'] };
}

export function beginDraft(known: AdBeginning, countryId?: number): AdDraft {
  const start = known.ad ? draftOf(known.ad, countryId) : newDraft();
  const kind = known.select1?.valueId ?? start.kind;
  return {
    ...start,
    category_id: known.category_id ?? start.category_id,
    kind: typeof kind === 'number' ? { id: kind } : kind,
    title: known.title ?? start.title,
    place: known.place ?? start.place,
    description: known.description ?? start.description,
    price: known.price ?? start.price,
  };
}

const entryOf = ({ type, values }: AdField, value: string): AdFieldEntry => ({
  name: type === 'counter' ? Number(value) || 0 : value,
  id: values.find(({ name }) => name === value)?.id,
});

/** Whether more would be lost with the form than the choice of a kind. */
export const isFilled = (draft: AdDraft, start: AdDraft) => {
  const filled = { ...draft, category_id: start.category_id, kind: start.kind };
  return (Object.keys(filled) as (keyof AdDraft)[]).some((part) => filled[part] !== start[part]);
};

const isRequired = (row: string | number, name: string): Missing => ({
  row,
  text: `${name} ${strings('is required')}`,
});
const needed = (row: keyof AdDraft, name: TextKey) => isRequired(row, strings(name));
const isBlank = (text: unknown) => typeof text === 'string' && !text.trim();

const missingKind = ({ kind }: AdDraft) => !kind && needed('kind', 'product kind');

const missingPicture = ({ images }: AdDraft) =>
  !images.length && { row: 'images', text: strings('Please upload at least one image') };

/** The answer to a field. One that was chosen for another kind may not be among its values. */
export function answerTo({ id, type, values }: AdField, draft: AdDraft) {
  const answer = draft.values[id];
  const isChoice = type === 'select' && answer?.id !== undefined;
  return isChoice && !values.some((value) => value.id === answer.id) ? undefined : answer;
}

const missingAnswers = (draft: AdDraft, fields: readonly AdField[]) =>
  fields.map((field) => {
    const { id, name = '', is_required } = field;
    const answer = answerTo(field, draft)?.name ?? '';
    return is_required && isBlank(answer) && isRequired(id, name);
  });

/** What the form lacks, in the order in which it is told. */
export const missingInForm = (draft: AdDraft, fields: readonly AdField[]) => [
  missingKind(draft),
  isBlank(draft.title) && needed('title', 'ad address'),
  isBlank(draft.description) && needed('description', 'ad description'),
  isBlank(draft.price) && needed('price', 'price'),
  Number.isNaN(Number(draft.price)) && {
    row: 'price',
    text: strings('Please enter a number with up to three decimals'),
  },
  missingPicture(draft),
  ...missingAnswers(draft, fields),
];

/** The same for a step that asks for the fields alone. */
export const missingInFields: typeof missingInForm = (draft, fields) => [
  missingKind(draft),
  ...missingAnswers(draft, fields),
];

/** The same for the step with the pictures and the link to a video. */
export const missingInMedia = (draft: AdDraft) => [
  missingPicture(draft),
  !!draft.videoLink &&
    !webLink(draft.videoLink) && {
      row: 'videoLink',
      text: strings('Please enter a valid link'),
    },
];

/** The same for the last step. */
export const missingAtEnd = ({ acceptsTerms, point, mobile }: AdDraft) => [
  !acceptsTerms && {
    row: 'acceptsTerms',
    text: strings('Please accept our terms and conditions'),
  },
  !point && needed('point', 'Mark your location on the map'),
  isBlank(mobile.typed) && needed('mobile', 'contact number'),
];

/** A number as it goes out. */
interface SentNumber {
  mobile: string;
  callingCode: string;
  letters: string;
}

/** What the server gets. The pictures and the video in it are still to be read from the phone. */
export function adBody(
  draft: AdDraft,
  fields: readonly AdField[],
  { mobile, whatsapp }: Record<'mobile' | 'whatsapp', SentNumber>,
): Fields {
  const { ad, images, point } = draft;
  // By place: the server counts those that it has already.
  const placed = (isOld: boolean) =>
    Object.fromEntries(
      images.flatMap((image, place) =>
        (typeof image === 'string') === isOld ? [[place, image]] : [],
      ),
    );
  return {
    ad_id: ad?.id,
    images: placed(false),
    old_images: placed(true),
    video: draft.video ?? (draft.videoLink && webLink(draft.videoLink)),
    category_id: draft.category_id,
    sub_category_id: draft.kind?.id,
    name: draft.title,
    description: draft.description,
    emirate_id: draft.emirate?.id,
    region_id: draft.region?.id,
    lat: point?.latitude,
    lng: point?.longitude,
    store_name: draft.place,
    mobile_country_code: mobile.letters,
    mobile_calling_code: mobile.callingCode,
    mobile: mobile.mobile,
    whatsapp_country_code: whatsapp.letters,
    whatsapp_calling_code: whatsapp.callingCode,
    whatsapp: draft.hasWhatsapp ? whatsapp.mobile : '',
    allow_chat: draft.allowsChat ? '1' : '0',
    price: draft.price,
    fields: [...fields]
      .sort((one, other) => one.id - other.id)
      .flatMap((field) => {
        const answer = answerTo(field, draft);
        return answer ? [{ field_id: field.id, ...asSent(answer) }] : [];
      }),
  };
}

function asSent({ name, id, unit }: AdFieldEntry) {
  if (id !== undefined) return { value_id: id };
  return unit === undefined ? { value: name } : { unit_id: unit, value: name };
}
