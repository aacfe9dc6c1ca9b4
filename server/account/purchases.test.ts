/*
 * Walks through the payment pages as the app's web views do, against a server started afresh for
 * each test. `open` loads a page with the session, `press` posts the form found in it, and
 * `toldBy` runs its script against fake windows. What the server has stored is checked directly in
 * its `world`.
 */
import { ApiClient } from '../../src/core/requests/ApiClient';
import type { StandIn } from '../standIn';
import { startForApp } from '../startForApp';
import type { SampleCustomer } from './sampleCustomers';

jest.spyOn(console, 'warn').mockImplementation();

let standIn: StandIn;
/**
 * The server's own record and no copy, so its balance changes as soon as a payment is entered.
 */
let salem: SampleCustomer;
beforeEach(async () => {
  // Arabic is the app's language here; the first customer has id 1 and a balance of 250.
  standIn = await startForApp('ar');
  salem = standIn.world.customers[0]!;
});
afterEach(() => standIn.close());

const read = (html: unknown) => new DOMParser().parseFromString(String(html), 'text/html');

/** As a web view opens a page: with the session, and without the language. */
async function open(path: string, headers = {}) {
  // `null` takes out the header that the client would add. A test can put a language back through
  // `headers`, as the membership test does.
  const { data, error } = await ApiClient.get(path, { headers: { lang: null, ...headers } });
  const status = error?.response?.status ?? 200;
  return { status, page: read(data ?? error?.response?.data) };
}

/** Presses a button of the page, which then sends its form without any header of the app. */
async function press(page: Document, outcome?: string) {
  const form = page.querySelector('form')!;
  // Takes along the hidden token and the card fields with the values that the page gives them.
  const fields = Object.fromEntries(
    [...form.querySelectorAll('input')].map(({ name, value }) => [name, value]),
  );
  // The action is a path without a host. Without the session, the token alone has to lead to the
  // purchase. An undefined `outcome` is left out, like a press on the nameless button.
  const { data } = await ApiClient.post(
    standIn.url + form.getAttribute('action'),
    { ...fields, outcome },
    { headers: { Authorization: null, lang: null } },
  );
  return read(data);
}

/** What the scripts of a page tell the app, in a web view and in a frame. */
function toldBy(page: Document) {
  const script = page.querySelector('script')?.textContent ?? '';
  const [webView, withApplePay, frame] = [jest.fn(), jest.fn(), jest.fn()];
  // The script gets its `window` as a parameter, so it finds the fake one instead of the test's
  // own.
  const run = new Function('window', script);
  run({ ReactNativeWebView: { postMessage: webView } });
  run({ webkit: { messageHandlers: { ReactNativeWebView: { postMessage: withApplePay } } } });
  run({ parent: { postMessage: frame } });
  // The calls in the order web view, Apple Pay web view, frame. A page without a script gives
  // three empty lists.
  return [webView.mock.calls, withApplePay.mock.calls, frame.mock.calls];
}

test('a recharge can be refused, tried again and paid once', async () => {
  // This request names the language, which `signedIn` remembers for the customer. The page opens
  // without the header and would be English otherwise.
  await ApiClient.get('user/profile');
  const { page } = await open('user/balance/payment?amount=99.9');
  expect(page.documentElement.lang).toBe('ar');
  expect(page.body.textContent).toContain('99.90 درهم');

  const refused = await press(page, 'refuse');
  expect([salem.balance, toldBy(refused)]).toEqual([250, [[], [], []]]);
  const again = await press(refused);
  // Both presses send the same token. Paid twice, the balance would be 449.8 instead of 349.9.
  const [paid] = await Promise.all([press(again, 'pay'), press(again, 'pay')]);
  expect(paid.body.textContent).toContain('349.90 درهم');
  expect(toldBy(paid)).toEqual([[['success']], [['success']], [['success', '*']]]);
  expect(salem.balance).toBe(349.9);
  // Newest first: the recharge, then four older entries. The length has to match too, so a second
  // recharge would fail here.
  const history = await ApiClient.get('user/balance/history');
  expect(history.data).toMatchObject({
    data: [{ operation: 'recharge', amount: 99.9 }, {}, {}, {}, {}],
  });
});

test('a membership is bought', async () => {
  const { page } = await open('user/vip/purchase?user_id=1&package_id=2', { lang: 'en' });
  expect(page.body.textContent).toContain('129.00 AED');
  const paid = await press(page, 'pay');
  expect(toldBy(paid)).toEqual([[], [], []]);
  // The card pays for a membership, so the wallet keeps its 250.
  expect(salem).toMatchObject({ is_vip: 1, balance: 250 });
});

test.each([
  ['without a session', 'user/balance/payment?amount=5', { Authorization: null }, 401],
  ['without an amount', 'user/balance/payment?amount=', {}, 422],
  ['for less than nothing', 'user/balance/payment?amount=-5', {}, 422],
  ["with somebody else's id", 'user/vip/purchase?user_id=2&package_id=1', {}, 401],
  ['for an unknown package', 'user/vip/purchase?user_id=1&package_id=9', {}, 422],
])('nothing can be paid %s', async (_what, path, headers, expected) => {
  const { status, page } = await open(path, headers);
  // A refused page must offer no form to pay with, and its heading has to give a reason.
  expect([status, page.querySelector('form')]).toEqual([expected, null]);
  expect(page.querySelector('h1')!.textContent).not.toBe('');
});

test('a page of a customer who was deleted meanwhile takes no money', async () => {
  const { page } = await open('user/balance/payment?amount=5');
  await ApiClient.get('user/delete');
  await press(page, 'pay');
  // The customer's older entries have to be gone as well, not just the recharge.
  expect(standIn.world.transactions.some(({ customer }) => customer === 1)).toBe(false);
});

test('pages can be made to fail like any request', async () => {
  standIn.next('user/balance/payment', { status: 500 });
  expect((await open('user/balance/payment?amount=5')).status).toBe(500);
  standIn.next('live-chat', { status: 503 });
  expect((await open(`${standIn.url}/pages/live-chat`)).status).toBe(503);
});
