/*
 * Serves the signed-in customer's own account. `signedIn` runs before each route and puts the
 * customer on the request; the handlers then change that very object, or the world's maps under
 * its id. An update is read in three parts, which return just the fields to change and throw a
 * `Refusal` at the first bad one, so nothing is written before the form has passed. The password
 * route refuses through `refuse` instead, with HTTP status 200.
 */
import { createHash } from 'node:crypto';

import { Router, type Request } from 'express';

import { buildSettings } from '../../src/core/buildSettings';
import { localNumber } from '../../src/core/localNumber';
import { answer, refuse } from '../answer';
import { countries } from '../countries';
import { Refusal } from '../refusal';
import { textIn } from '../sentFields';
import { pictureIn } from '../sentPicture';
import { isEmail, wrongEmail } from './emails';
import { forget } from './forget';
import { customerWith, digitsOf, isPhoneNumber, noPhoneNumber, numberTaken } from './phoneNumbers';
import { keepPhoto } from './photos';
import { signedIn } from './signedIn';

const texts = {
  name: { en: 'Please enter your name', ar: 'من فضلك أدخل اسمك' },
  emailTaken: {
    en: 'This e-mail address is already registered',
    ar: 'البريد الإلكتروني مسجل من قبل',
  },
  unproved: {
    en: 'This mobile number could not be changed',
    ar: 'تعذر تغيير رقم الجوال',
  },
  wrongPassword: { en: 'Your current password is wrong', ar: 'كلمة المرور الحالية غير صحيحة' },
  shortPassword: {
    en: 'Please enter a password of at least 6 characters',
    ar: 'من فضلك أدخل كلمة مرور من 6 أحرف على الأقل',
  },
};

// What a form leaves out stays as it is.

function readNames({ body }: Request) {
  // Leaving out the first name keeps it, while sending an empty one is refused. The last name has
  // no such check and can be emptied. Spreading `false` adds no field.
  const { first_name, last_name } = body;
  if (first_name !== undefined && !textIn(first_name)) throw new Refusal(texts.name);
  return {
    ...(first_name !== undefined && { first_name: textIn(first_name) }),
    ...(last_name !== undefined && { last_name: textIn(last_name) }),
  };
}

/**
 * An empty address passes both checks and clears the stored one.
 */
function readEmail({ world, customer, body }: Request) {
  if (body.email === undefined) return {};
  const email = textIn(body.email);
  if (email && !isEmail(email)) throw new Refusal(wrongEmail);
  const isTaken = world.customers.some(
    (other) => other !== customer && other.email?.toLowerCase() === email.toLowerCase(),
  );
  // Several customers may be without an address, so an empty one never counts as taken.
  if (email && isTaken) throw new Refusal(texts.emailTaken);
  return { email };
}

/**
 * The hex digest that the app has to send for a number, made from the number and a suffix out of
 * the shared build settings.
 */
const proofOf = (mobile: string) =>
  createHash('md5')
    .update(mobile + buildSettings.oneTimeCodeSuffix)
    .digest('hex');

/** Another number has to be proved by the app, and then confirmed by a code. */
function readPhone(request: Request) {
  const { customer, body } = request;
  // A form with just a new calling code is checked against the stored number.
  const typed = textIn(body.mobile ?? customer.mobile);
  // Customers from a social sign-in have no number yet and can still save the rest of the form.
  if (!typed && !customer.mobile) return {};
  const country_code = digitsOf(body.country_code ?? customer.country_code);
  const mobile = localNumber(typed, country_code);
  // An unchanged number leaves here, so it needs no proof and keeps its `is_verified`. It also
  // means that a match in `customerWith` below is somebody else.
  if (mobile === customer.mobile && country_code === customer.country_code) return {};

  if (!isPhoneNumber(mobile)) throw new Refusal(noPhoneNumber);
  // The proof covers the number as typed, not the result of `localNumber`.
  if (request.get('otp-token') !== proofOf(typed)) throw new Refusal(texts.unproved);
  if (customerWith(request, mobile, country_code)) throw new Refusal(numberTaken);
  // A calling code that `countries` lacks takes the symbol from the form.
  const country = Object.values(countries).find(({ phone_code }) => phone_code === country_code);
  const country_symbol = country?.code ?? textIn(body.country_symbol);
  // The new number counts as unconfirmed until `/user/verify` sets "1".
  return { mobile, country_code, country_symbol, is_verified: '0' };
}

export const profile = Router();

profile.get('/user/profile', signedIn, (request, response) => answer(response, request.customer));

/** Sends back the customer with the fields that were changed. */
profile.post('/user/update', signedIn, (request, response) => {
  const changes = { ...readNames(request), ...readEmail(request), ...readPhone(request) };
  const photo = pictureIn(request, 'image');
  // Kept after the text fields have passed, so a refused form does not replace the old picture.
  // Without a picture this is undefined, which `Object.assign` skips.
  const image = photo && { image: keepPhoto(request, photo) };
  answer(response, Object.assign(request.customer, changes, image));
});

/** Refuses in the body of an answer that is no HTTP error. */
profile.post('/user/update_password', signedIn, (request, response) => {
  const { world, customer, body } = request;
  // A missing password counts as one of length 0 and is refused as too short.
  const { old_password, password = '' } = body;
  if (world.passwords.get(customer.id) !== old_password) {
    return refuse(response, 422, texts.wrongPassword, 200);
  }
  if (password.length < 6) return refuse(response, 422, texts.shortPassword, 200);
  world.passwords.set(customer.id, password);
  answer(response, null);
});

profile.get('/user/delete', signedIn, ({ world, customer }, response) => {
  forget(world, customer);
  answer(response, null);
});

profile.post('/user/update_token', signedIn, (request, response) => {
  // There is one entry for each customer, so a later token replaces the earlier one.
  request.world.deviceTokens.set(request.customer.id, request.body.device_token);
  answer(response, null);
});

/** The membership numbers of retired soldiers. */
export const militaryCodes = ['197102', '198845', '200316'];

profile.post('/user/militaries', signedIn, ({ customer, body }, response) => {
  // An unknown code is no refusal: the answer says `exists: false`, and a code stored earlier
  // stays.
  const code = textIn(body.code);
  const exists = militaryCodes.includes(code);
  if (exists) customer.military_code = code;
  answer(response, { exists });
});
