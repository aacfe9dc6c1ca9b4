/*
 * Lists the friends a customer has invited and adds new ones. The invitations of all customers
 * share the one list `world.referrals`, so both routes pick out their own by customer id. Numbers
 * are brought into local form before they are compared or stored.
 */
import { Router } from 'express';

import { localNumber } from '../../src/core/localNumber';
import { answer, refuse } from '../answer';
import { countries } from '../countries';
import { textIn } from '../sentFields';
import { digitsOf, isPhoneNumber, noPhoneNumber } from './phoneNumbers';
import { signedIn } from './signedIn';

export interface SampleReferral {
  /** Who has invited them. */
  customer: number;
  /**
   * Empty for a new invitation, which knows just the number.
   */
  full_name: string;
  /**
   * Without the calling code, which is kept beside it as bare digits such as "971".
   */
  mobile: string;
  country_code: string;
  /** "Pending", and later the code that the invitation has won. */
  code: string;
}

export const sampleReferrals = (): SampleReferral[] => [
  {
    customer: 1,
    full_name: 'Khalid Hassan',
    mobile: '503334455',
    country_code: '971',
    code: 'FRIEND25',
  },
  { customer: 1, full_name: '', mobile: '504445566', country_code: '971', code: 'Pending' },
];

const oneself = { en: 'You can not invite yourself', ar: 'لا يمكنك دعوة نفسك' };
const invited = { en: 'You have already invited this number', ar: 'لقد دعوت هذا الرقم من قبل' };

export const referrals = Router();
// Stands before the routes, which rely on the `customer` it sets.
referrals.use('/user/referral', signedIn);

referrals.get('/user/referral/list', ({ world, customer }, response) => {
  const own = world.referrals.filter((referral) => referral.customer === customer.id);
  answer(
    response,
    own.map(({ full_name, mobile, code }) => ({ full_name, mobile, code })),
  );
});

/** Refuses in the body of an answer that is no HTTP error. */
referrals.post('/user/referral/add', ({ world, customer, country, body }, response) => {
  // "+971" becomes "971". Without any digits the calling code of the request's country is used.
  const country_code = digitsOf(body.country_code) || countries[country].phone_code;
  const mobile = localNumber(textIn(body.referral_mobile), country_code);
  // Number and calling code both have to match. A customer without a number never does.
  const isSame = (one: { mobile?: string | null; country_code?: string }) =>
    one.mobile === mobile && one.country_code === country_code;

  if (!isPhoneNumber(mobile)) return refuse(response, 422, noPhoneNumber, 200);
  if (isSame(customer)) return refuse(response, 422, oneself, 200);
  // Two customers may invite the same number, but one customer can't do so twice.
  if (world.referrals.some((one) => one.customer === customer.id && isSame(one))) {
    return refuse(response, 422, invited, 200);
  }
  const referral = { full_name: '', mobile, country_code, code: 'Pending' };
  // Put in front, so the list shows the newest first.
  world.referrals.unshift({ customer: customer.id, ...referral });
  answer(response, null);
});
