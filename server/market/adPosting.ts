/*
 * Turns a sent form into an ad in the book, for new ads and for changes alike. Both handlers go
 * through readAd, which gathers the parts from the helpers and throws a Refusal at the first one
 * that is missing or wrong. An update hands the old ad along as "before", so that pictures, the
 * video and a certificate can stay without being uploaded again. A new ad starts as pending, and a
 * timer publishes it.
 */
import { Router, type Request } from 'express';

import { keepAdFile } from '../account/photos';
import { signedIn } from '../account/signedIn';
import { answer } from '../answer';
import { placesOf } from '../location';
import { pick } from '../pick';
import { pictureAddress } from '../pictureAddress';
import { Refusal } from '../refusal';
import { listIn, numberIn, textIn, type SentFields } from '../sentFields';
import { documentIn, fileIn, pictureIn } from '../sentPicture';
import { serverTime } from '../serverTime';
import type { SampleAd } from './ad';
import { breeds, kinds, type Kind } from './animals';
import { fieldsOf, type Answers } from './fields';

const texts = {
  kind: { en: 'Please choose a category', ar: 'من فضلك اختر الفئة' },
  text: { en: 'Please write a title and a description', ar: 'من فضلك اكتب العنوان والوصف' },
  price: { en: 'Please enter the price as a number', ar: 'من فضلك أدخل السعر كرقم' },
  picture: { en: 'Please add a picture', ar: 'من فضلك أضف صورة' },
  video: { en: 'Please choose a video', ar: 'من فضلك اختر مقطع فيديو' },
  region: { en: 'We do not serve this area yet', ar: 'لا نخدم هذه المنطقة بعد' },
  mobile: { en: 'Please enter your phone number', ar: 'من فضلك أدخل رقم هاتفك' },
  notOwn: { en: 'Only its owner can change this ad', ar: 'لا يمكن تغيير الإعلان إلا لصاحبه' },
};

/**
 * Refuses whatever is falsy, so an empty text, 0 and false count as missing. This is why readAd
 * passes the price through as a text: "0" is accepted, while the number 0 would be refused.
 */
const require = <Value>(value: Value, reason: (typeof texts)[keyof typeof texts]) => {
  if (!value) throw new Refusal(reason);
  return value as NonNullable<Value>;
};

/** The new pictures and those that stay, each in the place that its number says. */
function readPictures(request: Request, before: readonly string[] = []) {
  const kept = (request.body.old_images ?? []) as Record<number, string>;
  const pictures: string[] = [];
  for (let place = 0; place < 40; place += 1) {
    const file = pictureIn(request, `images[${place}]`);
    // An old picture stays if the form sends its full address under this place's number. The
    // search covers only the ad's own paths, so no other address can get into the list.
    const old = before.find((path) => pictureAddress(request, path) === kept[place]);
    // A new file wins over an old picture in the same place. Empty places are closed up: files at
    // 0 and 3 become the first and second picture.
    if (file) pictures.push(keepAdFile(request, file));
    else if (old) pictures.push(old);
  }
  require(pictures.length, texts.picture);
  return pictures;
}

/** A file, or the address of a video elsewhere; an empty one takes the video away. */
function readVideo(request: Request, before?: string) {
  const file = fileIn(request, 'video');
  if (file && !file.mimetype.startsWith('video/')) throw new Refusal(texts.video);
  if (file) return keepAdFile(request, file);
  // The default applies only if the form has no video field at all, which keeps the old video. An
  // empty text gets past it and ends as undefined.
  const { video: sent = before } = request.body;
  return textIn(sent) || undefined;
}

function readAnswers(request: Request, kind: Kind, before: Answers = {}) {
  const sent = listIn(request.body.fields) as SentFields[];
  const answers: Answers = {};
  for (const [key, { id, name, type, values, units, isRequired }] of fieldsOf(kind)) {
    // Answers are matched by field id, in whatever order they come. The position is still needed,
    // because the upload of a file is named after it. A field that was not sent gives -1, and the
    // fallback below makes its parts undefined.
    const place = sent.findIndex((one) => numberIn(one?.field_id) === id);
    const { value_id, unit_id, value } = sent[place] ?? {};
    // Amounts are stored in the first unit: 500 sent in g becomes 500 * 0.001 = 0.5 kg. A missing
    // or unknown unit counts as the first one.
    const { inFirst = 1 } = units?.find((unit) => unit.id === numberIn(unit_id)) ?? {};
    const file = documentIn(request, `fields[${place}][value]`);
    // Without a new file, a value of whatever content only says that the earlier file stays. The
    // path comes from the stored answer, not from the form.
    if (type === 'file')
      answers[key] = file ? keepAdFile(request, file) : value ? before[key] : undefined;
    else if (type === 'select')
      answers[key] = values?.find((one) => one.id === numberIn(value_id))?.id;
    else if (textIn(value))
      answers[key] = type === 'text' ? textIn(value) : numberIn(value) * inFirst;

    if (answers[key] === undefined) delete answers[key];
    // A choice that is not on the list is undefined by now and is refused like a missing one.
    // readAd depends on this when it looks up the breed without a check.
    if (isRequired && !answers[key]) {
      throw new Refusal({ en: `${name.en} is required`, ar: `${name.ar} مطلوب` });
    }
  }
  return answers;
}

/**
 * Codes without a number give undefined as a whole. The caller decides what that means: it insists
 * on the mobile and lets the WhatsApp number be absent.
 */
const readNumber = ({ body }: Request, name: 'mobile' | 'whatsapp') => {
  const mobile = textIn(body[name]);
  if (!mobile) return undefined;
  return {
    mobile,
    calling_code: textIn(body[`${name}_calling_code`]),
    country_code: textIn(body[`${name}_country_code`]),
  };
};

/** What a form says of an ad. */
function readAd(request: Request, before?: SampleAd) {
  const { body } = request;
  const kind = pick(kinds, body.sub_category_id, texts.kind);
  const answers = readAnswers(request, kind, before?.answers);
  const regions = placesOf(request).flatMap((emirate) => emirate.regions);
  const [lat, lng] = [numberIn(body.lat), numberIn(body.lng)];
  // Optional parts are listed even when undefined, because the update copies this object over the
  // old ad. Leaving a key out would keep a place, point or video that the owner has taken away.
  return {
    animal: breeds.find(({ id }) => id === answers.breed)!.animal,
    name: require(textIn(body.name), texts.text),
    description: require(textIn(body.description), texts.text),
    price: numberIn(
      require(Number.isFinite(numberIn(body.price)) && textIn(body.price), texts.price),
    ),
    pictures: readPictures(request, before?.pictures),
    video: readVideo(request, before?.video),
    answers,
    place: textIn(body.store_name),
    region: pick(regions, body.region_id, texts.region).id,
    point: lat && lng ? { lat, lng } : undefined,
    mobile: require(readNumber(request, 'mobile'), texts.mobile),
    whatsapp: readNumber(request, 'whatsapp'),
    allowsChat: body.allow_chat === '1',
  };
}

/** After so many seconds the market's staff have read a new ad, and everybody sees it. */
const APPROVAL = 60;

export const adPosting = Router();

adPosting.post('/ads/create', signedIn, (request, response) => {
  const ad: SampleAd = {
    ...readAd(request),
    id: request.world.newId(),
    user: request.customer.id,
    state: 'pending',
    created_at: serverTime(),
    views: 0,
    comments: [],
  };
  request.book.ads.push(ad);
  // The state is looked at again when the time is up, since the owner may have sold or canceled
  // the ad meanwhile, and that has to stand. With unref the waiting timer does not keep the
  // process alive.
  setTimeout(() => {
    if (ad.state === 'pending') ad.state = 'published';
  }, APPROVAL * 1000).unref();
  answer(response, { id: ad.id });
});

adPosting.post('/ads/update', signedIn, (request, response) => {
  const { body, customer, book } = request;
  const own = book.ads.filter(({ user }) => user === customer.id);
  const ad = pick(own, body.ad_id, texts.notOwn);
  // The form is read to its end before anything is copied, so a refusal leaves the ad as it was.
  // Its id, state, views, comments and paid place are not among the copied keys, so a published ad
  // stays published.
  Object.assign(ad, readAd(request, ad));
  answer(response, { id: ad.id });
});
