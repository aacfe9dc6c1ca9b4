/*
 * Tests how firstTaker goes through the carts with one code, and what it tells when none takes it.
 * Each case lists one reply per cart, and the stubbed post picks the reply by the id of the cart.
 */
import { showError } from '../core/messages';
import { ApiClient, type Reply } from '../core/requests/ApiClient';
import { firstTaker } from './usePromoCodes';

jest.mock('../core/messages', () => ({ showError: jest.fn() }));

const answered = (data: object | null, status = 200, msg?: string): Reply => ({
  status: 200,
  data: { status, data, msg },
});
/**
 * Spelt unlike the typed "eid10", which shows that the server's spelling is the one given back.
 */
const takes = answered({ exists: true, code: 'EID10' });
const unknown = answered({ exists: false });
const refuses = answered(null, 422, 'Not for this shop');
const empty = answered(null);

// In the first case cart 0 doesn't know the code and cart 1 takes it, so the loop ends before cart
// 2 and the result is 1.
test.each<[string, Reply[], number | undefined, string[]]>([
  ['the first one that takes it', [unknown, takes, takes], 1, []],
  ['one behind a refusal, which nobody has to read', [refuses, takes], 1, []],
  ['one behind an answer without data', [empty, takes], 1, []],
  [
    'none, and the first refusal is told',
    [unknown, refuses, empty],
    undefined,
    ['Not for this shop'],
  ],
  ['none, and that is told', [unknown, unknown], undefined, ['This voucher is not available']],
])('a code goes to %s', async (_what, replies, cartId, told) => {
  // The mock is shared by the cases, and calls from an earlier one would count here.
  jest.mocked(showError).mockClear();
  jest.spyOn(ApiClient, 'post').mockImplementation(async (_path, fields) => {
    return replies[Number(fields?.cart_id)]!;
  });
  // The ids are the positions 0, 1, 2, which the stub uses to find the reply.
  const carts = replies.map((_, id) => ({ id, details: [] }));
  const taker = await firstTaker(carts, 'eid10');
  expect(taker).toEqual(cartId === undefined ? undefined : { cartId, code: 'EID10' });
  expect(jest.mocked(showError).mock.calls.flat()).toEqual(told);
});
