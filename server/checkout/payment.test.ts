import { once } from 'node:events';
import { request, type IncomingMessage } from 'node:http';
import { text as readText } from 'node:stream/consumers';

import { PaymentMethod } from '../../src/checkout/records';
import type { SampleOrder } from '../orders/order';
import { startStandIn, type StandIn } from '../standIn';

interface Opened {
  status?: number;
  page: Document;
  /** What the app reads. */
  result?: string;
}

let standIn: StandIn;
let order: SampleOrder;
beforeEach(async () => {
  standIn = await startStandIn();
  order = standIn.world.books['meat/uae'].orders[1]!;
  order.state = 'unpaid';
  order.payment = { method: PaymentMethod.CreditCard };
});
afterEach(() => standIn.close());

/** As a browser opens it, which the requests of the test browser don't when a form leads elsewhere. */
async function open(path: string, fields?: Record<string, string>): Promise<Opened> {
  const asked = request(new URL(path, `${standIn.url}/meat/uae/`), {
    method: fields ? 'POST' : 'GET',
    headers: fields && { 'content-type': 'application/x-www-form-urlencoded' },
  });
  asked.end(fields && String(new URLSearchParams(fields)));
  const [answer] = (await once(asked, 'response')) as [IncomingMessage];
  const { statusCode: status, headers } = answer;
  const text = await readText(answer);
  if (headers.location) return open(headers.location);
  const page = new DOMParser().parseFromString(text, 'text/html');
  return { status, page, result: page.getElementById('status')?.innerHTML };
}

const address = (card: number | '' = '', tokenise = 1) =>
  `payment?order_id=${order.id}&card_id=${card}&tokenise=${tokenise}`;
const newCard = { number: '5100 0000 0000 7788', expiry: '01/31', code: '123' };
const pay = { outcome: 'pay', ...newCard };

test('a refused payment can be tried again, and a new card is kept', async () => {
  expect((await open(address())).page.body.textContent).toContain('151.20 AED');
  const refused = await open(address(), { ...pay, outcome: 'refuse' });
  expect(refused.result).toBe('failed');
  expect(refused.page.querySelector('a')!.getAttribute('href')).toBe(`/meat/uae/${address()}`);
  expect((await open(address(), { ...pay, number: '12' })).result).toBe('failed');
  expect(order.state).toBe('unpaid');

  // Two quick presses.
  const results = await Promise.all([open(address(), pay), open(address(), pay)]);
  expect(results.map(({ result }) => result)).toEqual(['success', 'success']);
  expect(order.state).toBe('placed');
  expect(standIn.world.cards.slice(2)).toMatchObject([{ customer: 1, card: '**** 7788' }]);
  expect(JSON.stringify(standIn.world.cards)).not.toContain('5100');

  const again = await open(address());
  expect([again.result, again.page.querySelector('form')]).toEqual([undefined, null]);
});

test.each([
  ['the chosen card', 1, 1, 1, 'success'],
  ['a card that was not chosen with the order', 1, 2, 1, 'failed'],
  ["another customer's card", 3, 3, 1, 'failed'],
])('paying with %s', async (_what, chosen, named, tokenise, result) => {
  standIn.world.cards.push({ id: 3, customer: 2, card: '**** 1111', type: 'Credit' });
  order.payment.card = chosen;
  expect((await open(address(named, tokenise), { outcome: 'pay' })).result).toBe(result);
});

test('no card is kept that should not be', async () => {
  await open(address('', 0), pay);
  expect(standIn.world.cards).toHaveLength(2);
});

test('an order that is not known has a page of its own, whatever is asked for', async () => {
  for (const path of ['payment?order_id=7', 'payment', 'payment/return/<b>', 'payment/return/7']) {
    const { status, result, page } = await open(path);
    expect([status, result, page.querySelector('b')]).toEqual([404, undefined, null]);
  }
  for (const server of ['meat/oman', 'market/uae']) {
    expect((await open(`/${server}/${address()}`)).status).toBe(404);
  }
  const { page } = await open(`payment/return/${order.id}?card_id="><b>`);
  expect(page.querySelector('b')).toBeNull();
});

test('the page can be made to fail like any request', async () => {
  standIn.next('payment', { status: 500 });
  expect((await open(address())).status).toBe(500);
});
