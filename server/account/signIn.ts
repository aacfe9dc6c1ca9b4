/*
 * Registers customers, signs them in and out, confirms phone numbers and resets forgotten
 * passwords. Three flows share the codes: the own number, extra numbers and a forgotten password.
 * `sendCode` stores a code under the mobile number, and `isRightCode` compares it and uses it up.
 * Signing in and registering both end in `beginSession`, which returns the customer with a session
 * token.
 */
import { randomInt, randomUUID } from 'node:crypto';

import { Router, type Request, type Response } from 'express';

import { answer, refuse } from '../answer';
import type { CountryName } from '../countries';
import { customerWith, digitsOf, numberTaken } from './phoneNumbers';
import type { SampleCustomer } from './sampleCustomers';
import { signedIn } from './signedIn';
import { socialAccounts } from './socialAccounts';

const texts = {
  wrongPassword: {
    en: 'Mobile number or password is wrong',
    ar: 'رقم الجوال أو كلمة المرور غير صحيحة',
  },
  incomplete: {
    en: 'Please enter your name, mobile number and a password of at least 6 characters',
    ar: 'من فضلك أدخل اسمك ورقم جوالك وكلمة مرور من 6 أحرف على الأقل',
  },
  unknownNumber: { en: 'No account has this number', ar: 'لا يوجد حساب بهذا الرقم' },
  noNumber: { en: 'Please enter your mobile number', ar: 'من فضلك أدخل رقم جوالك' },
  wrongCode: { en: 'This code is not right', ar: 'الرمز غير صحيح' },
  unknownAccount: { en: 'This account is not known', ar: 'هذا الحساب غير معروف' },
  expired: { en: 'Please ask for a new code', ar: 'من فضلك اطلب رمزاً جديداً' },
};

/**
 * Which ways of sending a code a country offers, 1 for yes and 0 for no. Kuwait, for example, has
 * just WhatsApp.
 */
const codeChannels: Record<CountryName, { sms_otp: number; whatsapp_otp: number }> = {
  uae: { sms_otp: 1, whatsapp_otp: 1 },
  oman: { sms_otp: 1, whatsapp_otp: 0 },
  saudi: { sms_otp: 1, whatsapp_otp: 1 },
  kuwait: { sms_otp: 0, whatsapp_otp: 1 },
};

/**
 * Spreads into a new object, so the token and `more` are not stored with the customer. The token
 * comes last and can't be overwritten by `more`.
 */
const beginSession = (request: Request, response: Response, customer: SampleCustomer, more = {}) =>
  answer(response, { ...customer, ...more, token: request.world.signIn(customer) });

function addCustomer({ world }: Request, fields: Partial<SampleCustomer>) {
  const id = world.newId();
  // `fields` can replace the starting values, but not the new id, which comes last.
  const customer: SampleCustomer = { is_vip: 0, balance: 0, points: 0, image: '', ...fields, id };
  world.customers.push(customer);
  return customer;
}

/** Sends a new code to a phone; `npm start` prints the message in place of the phone. */
function sendCode(request: Request, response: Response) {
  // The code is stored under the number exactly as sent, so the check has to send the same
  // spelling.
  const { mobile, channel } = request.body;
  if (!mobile) return refuse(response, 422, texts.noNumber);
  // The upper bound is left out: codes run from 1000 to 9999 and have four digits without padding.
  const code = String(randomInt(1000, 10000));
  // A new code replaces the one sent to this number before.
  request.world.codes.set(mobile, code);
  // "whatsapp", 2 and "2" choose WhatsApp. A missing channel means SMS.
  const way = /whatsapp|2/.test(channel) ? 'WhatsApp' : 'SMS';
  request.tell(`${way} to ${mobile}: Your Kalvora code is: ${code}. Keep it to yourself.`);
  answer(response, {});
}

/** A code is good for one use. */
function isRightCode({ world, body }: Request) {
  // Without the first test, a request with no code would match a number that was never sent one,
  // as both are undefined. The comparison is strict, so the code has to come as a string.
  const isRight = !!body.code && world.codes.get(body.mobile) === body.code;
  // Being right uses the code up, so callers make their other checks first.
  if (isRight) world.codes.delete(body.mobile);
  return isRight;
}

export const signIn = Router();

signIn.post('/user/login', (request, response) => {
  const { mobile, country_code, password } = request.body;
  const customer = customerWith(request, mobile, country_code);
  // Whoever signs in through an outside service has none.
  if (!customer || !password || request.world.passwords.get(customer.id) !== password) {
    // An unknown number and a wrong password get the same answer.
    return refuse(response, 422, texts.wrongPassword);
  }
  beginSession(request, response, customer);
});

signIn.post('/user/login/social', (request, response) => {
  const { social_token, social_type, first_name, last_name } = request.body;
  // The token sent has to carry its type in front: type "a" and token "b" make "a-b".
  const account = socialAccounts.find(({ token }) => `${social_type}-${token}` === social_token);
  if (!account) return refuse(response, 422, texts.unknownAccount);
  // The service knows whose address it is; the request could name anybody's, or none.
  const { email } = account;
  // The names in the request count just for a new account; a known customer keeps the stored ones.
  // A new one has no number until they add it in their profile, and no password.
  const customer =
    request.world.customers.find((known) => known.email === email) ??
    addCustomer(request, { first_name, last_name, email, mobile: null });
  beginSession(request, response, customer);
});

signIn.post('/user/register', (request, response) => {
  // The default lets a missing password fail the length check below.
  const { first_name, last_name, mobile, password = '', country_symbol } = request.body;
  const country_code = digitsOf(request.body.country_code);
  if (!first_name || !last_name || !mobile || password.length < 6) {
    return refuse(response, 422, texts.incomplete);
  }
  if (customerWith(request, mobile, country_code)) return refuse(response, 422, numberTaken);
  const names = { first_name, last_name };
  const phone = { mobile, country_code, country_symbol, is_verified: '0' };
  const customer = addCustomer(request, { ...names, ...phone });
  request.world.passwords.set(customer.id, password);
  // The session begins while the number is still unconfirmed. No code goes out here; the answer
  // says which channels the country offers, and `/user/verify/resend` sends one.
  beginSession(request, response, customer, codeChannels[request.country]);
});

signIn.get('/user/logout', signedIn, (request, response) => {
  request.world.signOut(request.customer);
  answer(response, null);
});

signIn.post('/user/verify/resend', signedIn, sendCode);

signIn.post('/user/verify', signedIn, (request, response) => {
  const { mobile, calling_code } = request.body;
  const owner = customerWith(request, mobile, calling_code);
  // The number may be the customer's own or nobody's. This comes before the code is checked, so a
  // refusal here does not use it up.
  if (owner && owner !== request.customer) return refuse(response, 422, numberTaken);
  if (!isRightCode(request)) return refuse(response, 422, texts.wrongCode);
  // Stores the number as well as confirming it, so a code for a new number also changes to it.
  const phone = { mobile, country_code: digitsOf(calling_code), is_verified: '1' };
  answer(response, Object.assign(request.customer, phone));
});

/**
 * The list is new, but its entries are the world's own, so confirming one below changes what is
 * stored.
 */
const extraMobiles = ({ world, customer }: Request) =>
  world.extraMobiles.filter((number) => number.customer === customer.id);

signIn.get('/user/extra-mobiles', signedIn, (request, response) =>
  answer(
    response,
    extraMobiles(request).filter(({ isConfirmed }) => isConfirmed),
  ),
);

signIn.post('/user/extra-mobiles/add', signedIn, (request, response) => {
  const { mobile, calling_code, country_code } = request.body;
  // Stays out of the list above until its code has been entered.
  const number = { mobile, calling_code, country_code, isConfirmed: false };
  request.world.extraMobiles.push({ ...number, customer: request.customer.id });
  sendCode(request, response);
});

signIn.post('/user/extra-mobiles/verify/resend', signedIn, sendCode);

signIn.post('/user/extra-mobiles/verify', signedIn, (request, response) => {
  const number = extraMobiles(request).find(({ mobile }) => mobile === request.body.mobile);
  // A number that the customer has not added is refused before the code is looked at.
  if (!number || !isRightCode(request)) return refuse(response, 422, texts.wrongCode);
  number.isConfirmed = true;
  answer(response, {});
});

signIn.get('/otp-settings/:country', (request, response) => {
  const country = request.params.country as CountryName;
  // An unknown country gets the channels of `uae`.
  answer(response, codeChannels[country] ?? codeChannels.uae);
});

signIn.post('/user/forget_password/send_code', (request, response) => {
  const { mobile, country_code } = request.body;
  // `sendCode` answers the request itself, so each branch sends exactly one answer.
  if (customerWith(request, mobile, country_code)) sendCode(request, response);
  else refuse(response, 422, texts.unknownNumber);
});

signIn.post('/user/forget_password/check_code', (request, response) => {
  const customer = customerWith(request, request.body.mobile, request.body.calling_code);
  if (!customer || !isRightCode(request)) return refuse(response, 422, texts.wrongCode);
  // Stands for the checked code in the next step, which knows the customer by this token alone.
  const forget_password_token = randomUUID();
  request.world.passwordTokens.set(forget_password_token, customer);
  answer(response, { forget_password_token });
});

signIn.post('/user/forget_password/reset_password', (request, response) => {
  const { forget_token, new_password = '' } = request.body;
  const customer = request.world.passwordTokens.get(forget_token);
  if (!customer) return refuse(response, 422, texts.expired);
  // Checked before the token is deleted, so after too short a password the same token works again.
  if (new_password.length < 6) return refuse(response, 422, texts.incomplete);
  // One token changes one password. No session begins here; the customer signs in with the new
  // password.
  request.world.passwordTokens.delete(forget_token);
  request.world.passwords.set(customer.id, new_password);
  answer(response, {});
});
