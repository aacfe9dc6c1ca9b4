/*
 * Keeps balances and the list of transactions in step, and answers wallet requests from them.
 * Money moves through enter, which changes one balance and puts one entry at the front of
 * world.transactions, so a transfer calls it twice, once for each side. History and contacts are
 * both read from that list and rely on its order. A transfer makes all its checks before the first
 * entry, so a refused one changes nothing.
 */
import { Router, type Request } from 'express';

import { fullName } from '../../src/auth/fullName';
import { localNumber } from '../../src/core/localNumber';
import { latinDigits } from '../../src/core/localisation/latinDigits';
import { answer } from '../answer';
import { countries, rounded, type CountryName } from '../countries';
import { Refusal } from '../refusal';
import { textIn } from '../sentFields';
import { customerWith } from './phoneNumbers';
import type { SampleCustomer } from './sampleCustomers';
import { signedIn } from './signedIn';

/** What went into a wallet or out of it. */
export interface Transaction {
  customer: number;
  operation: 'recharge' | 'transfer_in' | 'transfer_out';
  /**
   * Kept without a sign: enter subtracts it for a transfer_out and adds it for the other
   * operations.
   */
  amount: number;
  /** The other one in a transfer, and the number at that time. */
  other?: number;
  user_mobile?: string | null;
}

/**
 * The other party as an entry records it. Each sample transfer stands in the list twice, once for
 * each side: 75 leaves customer 1 and reaches customer 2. Added up, the entries give customers 1,
 * 2 and 3 balances of 250, 80.5 and 230.
 */
const mariam = { other: 2, user_mobile: '502223344' };
const khalid = { other: 3, user_mobile: '503334455' };
const salem = { other: 1, user_mobile: '501234567' };

/** The newest first. */
export const sampleTransactions = (): Transaction[] => [
  { customer: 1, operation: 'transfer_out', amount: 75, ...mariam },
  { customer: 2, operation: 'transfer_in', amount: 75, ...salem },
  { customer: 1, operation: 'transfer_in', amount: 25, ...khalid },
  { customer: 3, operation: 'transfer_out', amount: 25, ...salem },
  { customer: 1, operation: 'transfer_out', amount: 100, ...khalid },
  { customer: 3, operation: 'transfer_in', amount: 100, ...salem },
  { customer: 1, operation: 'recharge', amount: 400 },
  { customer: 2, operation: 'recharge', amount: 5.5 },
  { customer: 3, operation: 'recharge', amount: 155 },
];

/** Changes a balance and writes down why. */
export function enter(
  { world, country }: Pick<Request, 'world' | 'country'>,
  customer: SampleCustomer,
  operation: Transaction['operation'],
  amount: number,
  other?: SampleCustomer,
) {
  const change = operation === 'transfer_out' ? -amount : amount;
  // A missing balance counts as 0. Whether the balance is large enough is not looked at here, so a
  // caller has to do that first, as the transfer does.
  customer.balance = rounded(Number(customer.balance ?? 0) + change, country);
  // Without another customer this is undefined, and spreading undefined adds no fields, so a
  // recharge has neither other nor user_mobile.
  const party = other && { other: other.id, user_mobile: other.mobile };
  world.transactions.unshift({ customer: customer.id, operation, amount, ...party });
}

/** An amount of money as people type it; NaN for none, for nonsense and for less than a coin. */
export function amountIn(sent: unknown, country: CountryName) {
  const typed = latinDigits(textIn(sent)).replace('٫', '.');
  // The pattern also lets through an empty text, which Number makes 0, and a lone dot, which it
  // makes NaN. Both are falsy, so the next line turns them into NaN, as it does an amount that
  // rounding would change: 1.255 where money has two decimals.
  const amount = /^\d{0,9}(\.\d{0,3})?$/.test(typed) ? Number(typed) : 0;
  return amount && amount === rounded(amount, country) ? amount : NaN;
}

export const wrongAmount = { en: 'Please enter a valid amount', ar: 'من فضلك أدخل مبلغاً صحيحاً' };
const tooMuch = { en: 'Your balance is not enough', ar: 'رصيدك غير كافٍ' };
const oneself = { en: 'You can not send money to yourself', ar: 'لا يمكنك تحويل المال إلى نفسك' };
const unknownReceiver = {
  en: 'No customer of your country has this mobile number',
  ar: 'لا يوجد عميل في بلدك بهذا الرقم',
};

/** Whose number was typed. Wallets hold the money of one country, so only its customers count. */
function receiverIn(request: Request) {
  // The customer's own calling code goes first; that of the request's country steps in where the
  // customer has none.
  const code = request.customer.country_code || countries[request.country].phone_code;
  return customerWith(request, localNumber(textIn(request.body.mobile), code), code);
}

/**
 * A filter keeps the order of the list, so this is newest first too.
 */
const ownTransactions = ({ world, customer }: Request) =>
  world.transactions.filter((entry) => entry.customer === customer.id);

export const wallet = Router();

wallet.get('/user/balance/history', signedIn, (request, response) => {
  const history = ownTransactions(request);
  answer(
    response,
    history.map(({ operation, user_mobile, amount }) => ({ operation, user_mobile, amount })),
  );
});

/** Who got money before, the last one first. */
wallet.get('/user/balance/contacts', signedIn, (request, response) => {
  const sent = ownTransactions(request).filter(({ operation }) => operation === 'transfer_out');
  // A Set keeps the place where a value first came in, so each receiver stands where the latest
  // transfer put them. Customer 1 of the samples sent money to 2 and before that to 3, which gives
  // [2, 3]. The filter at the end drops ids without a customer and customers without a number, and
  // so makes contact! hold below.
  const contacts = [...new Set(sent.map(({ other }) => other))]
    .map((id) => request.world.customers.find((customer) => customer.id === id))
    .filter((contact) => contact?.mobile);
  answer(
    response,
    contacts.map((contact) => ({
      id: contact!.id,
      user_name: fullName(contact!),
      user_mobile: contact!.mobile,
    })),
  );
});

wallet.post('/user/balance/check_mobile', signedIn, (request, response) => {
  const receiver = receiverIn(request);
  if (!receiver) return answer(response, { exists: false });
  // Only these four fields go out, so the sender does not learn the receiver's balance.
  const { first_name, last_name, mobile, image } = receiver;
  answer(response, { exists: true, user: { first_name, last_name, mobile, image } });
});

wallet.post('/user/balance/transfer', signedIn, (request, response) => {
  const { customer, body } = request;
  const amount = amountIn(body.amount, request.country);
  const receiver = receiverIn(request);
  if (!receiver) throw new Refusal(unknownReceiver);
  if (receiver === customer) throw new Refusal(oneself);
  // Has to come before the comparison with the balance: the amount may be NaN, and NaN > balance
  // is false, which would let it pass.
  if (!amount) throw new Refusal(wrongAmount);
  if (amount > Number(customer.balance ?? 0)) throw new Refusal(tooMuch);
  // No await stands between the checks and these two entries, so no other request can change the
  // balance in between.
  enter(request, customer, 'transfer_out', amount, receiver);
  enter(request, receiver, 'transfer_in', amount, customer);
  answer(response, { balance: customer.balance });
});
