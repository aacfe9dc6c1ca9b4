/*
 * Tests the carts against a server that is played by hand. Reads and posts are replaced by
 * promises queued in `waiting`, and a test settles them one by one, which fixes exactly how
 * presses, answers and moves between servers interleave. `lines` is what that server holds, and a
 * post alters it only when it is answered. Most tests load the carts with `open`, make changes,
 * answer the expected requests and then compare `shown` with what should be left.
 */
import { act, waitFor } from '@testing-library/react';

import { ApiClient, type Fields, type Reply } from '../core/requests/ApiClient';
import type { ServerKind } from '../core/requests/server';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { showHook } from '../showInTest';
import { changeQuantity, clearCart, currentCarts, loadCarts, useCarts } from './carts';
import { cartsSettled } from './underWay';

// Jest lifts this above the imports, which matters because `carts` calls `tellFailure` already
// while it loads.
jest.mock('../core/messages', () => ({ tellFailure: () => undefined }));

/** The server's side: two lines of a cart, and what it still has to answer, the oldest first. */
let lines: Record<number, number>;
let waiting: { asked: string; answer: (isRefused?: boolean) => void }[];

/**
 * `result` runs when the request is answered, not when it is made, and not at all after a refusal,
 * so a refused change leaves `lines` untouched.
 */
function ask(asked: string, result: () => unknown) {
  return new Promise<Reply>((settle) => {
    // A refusal still has the HTTP status 200; only the status in the body says 422.
    const answer = (isRefused = false) =>
      settle({ status: 200, data: { status: isRefused ? 422 : 200, data: isRefused || result() } });
    waiting.push({ asked, answer });
  });
}

beforeEach(() => {
  lines = { 1: 1, 2: 1 };
  waiting = [];
  jest.spyOn(ApiClient, 'get').mockImplementation((path) => {
    // Copied when the carts are asked for, so an answer held back tells of the quantities from
    // before later changes.
    const details = Object.entries(lines).map(([id, quantity]) => ({
      id,
      quantity,
      product: { id },
    }));
    return ask(path, () => [{ id: 9, details }]);
  });
  // Labels look like 'cart/edit 1 2', 'cart/delete 2' or 'cart/empty 9'; the trim removes the
  // space left by a missing quantity.
  jest
    .spyOn(ApiClient, 'post')
    .mockImplementation((path, { cart_id, cart_detail_id, quantity }: Fields = {}) =>
      ask(`${path} ${cart_detail_id ?? cart_id} ${quantity ?? ''}`.trim(), () => {
        if (path === 'cart/empty') lines = {};
        else if (path === 'cart/edit') lines[Number(cart_detail_id)] = Number(quantity);
        else delete lines[Number(cart_detail_id)];
        return {};
      }),
    );
  // One test signs in customer 6, so each begins with 5 again.
  const session = { user: { id: 5 }, token: 'a' };
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: session });
});

/** Answers the oldest request, once it is there. */
async function answer(asked: string, isRefused?: boolean) {
  // Requests may go out a few promises later, hence the wait. As only the oldest is looked at, an
  // unexpected request in front fails the test.
  await waitFor(() => expect(waiting[0]?.asked).toBe(asked));
  waiting.shift()!.answer(isRefused);
}

const shown = () =>
  Object.fromEntries(
    currentCarts().flatMap((cart) => cart.details.map((line) => [line.id, line.quantity])),
  );

async function open() {
  loadCarts();
  await answer('cart');
  await cartsSettled();
}

test('of quick changes the last one stays, and the totals come once all have arrived', async () => {
  await open();
  // 2 is sent at once, while 3 and 4 only replace the wish. When 2 is confirmed, 4 is what is
  // wanted, so 3 is never sent.
  [2, 3, 4].forEach((quantity) => changeQuantity(1, quantity));
  changeQuantity(2, 0);
  await answer('cart/edit 1 2');
  await answer('cart/delete 2');
  await answer('cart/edit 1 4');
  await answer('cart');
  expect(await cartsSettled()).toBe(true);
  expect([shown(), lines]).toEqual([{ 1: 4 }, { 1: 4 }]);
  expect(waiting).toEqual([]);
});

test('after a refusal the page agrees with the server again', async () => {
  await open();
  changeQuantity(1, 2);
  changeQuantity(1, 3);
  // The refusal ends the sending, so 3 is dropped with it and the reload brings back 1.
  await answer('cart/edit 1 2', true);
  await answer('cart');
  expect(await cartsSettled()).toBe(false);
  expect(shown()).toEqual({ 1: 1, 2: 1 });
});

test('what is being taken out stays out, however quick the next press', async () => {
  await open();
  changeQuantity(1, 0);
  // Ignored, because a wish of 0 is final until the line has settled.
  changeQuantity(1, 2);
  await answer('cart/delete 1');
  await answer('cart');
  expect(await cartsSettled()).toBe(true);
  expect(shown()).toEqual({ 2: 1 });
});

test.each([
  ['is empty once the server says so', false, {}],
  ['stays as it was after a refusal', true, { 1: 1, 2: 1 }],
])('a cart that is cleared %s, and the checkout waits for that', async (_what, isRefused, left) => {
  await open();
  clearCart(currentCarts()[0]!);
  // Taken before any answer, to show that a checkout waiting from now on learns how the clearing
  // ended.
  const settled = cartsSettled();
  await answer('cart/empty 9', isRefused);
  await answer('cart');
  expect(await settled).toBe(!isRefused);
  expect(shown()).toEqual(left);
});

test('an answer from before a change is dropped', async () => {
  await open();
  loadCarts();
  await waitFor(() => expect(waiting).toHaveLength(1));
  // Held back unanswered; it still says 1 for the first line.
  const late = waiting.shift()!;
  changeQuantity(1, 2);
  await answer('cart/edit 1 2');
  await waitFor(() => expect(waiting).toHaveLength(1));
  // Its turn is older than the confirmed change and the second load, so it must not bring the 1
  // back.
  late.answer();
  await waitFor(() => expect(shown()).toEqual({ 1: 2, 2: 1 }));
  await answer('cart');
  await cartsSettled();
  expect(shown()).toEqual({ 1: 2, 2: 1 });
});

test('another customer sees none of it, even if the answer comes late', async () => {
  await open();
  loadCarts();
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: { user: { id: 6 }, token: 'b' } });
  // Empty at once, without an answer, since the stored carts belong to another origin key.
  expect(currentCarts()).toEqual([]);
  await answer('cart');
  await cartsSettled();
  expect(currentCarts()).toEqual([]);
});

test('after a look into another section nobody takes the carts for empty', async () => {
  const { result } = showHook(useCarts, { customer: { id: 5 } });
  await act(open);
  expect(result.current.isLoaded).toBe(true);
  const lookInto = (kind: ServerKind) =>
    act(() => store.dispatch({ type: 'CHANGE_SERVER', data: { country: 0, kind } }));
  lookInto('market');
  lookInto('meat');
  // `loadedFor` still names this origin, but the store has forgotten the carts; going by the
  // former alone would show an empty cart.
  expect(result.current.isLoaded).toBe(false);
});

describe('a customer who moves to another country with a change on its way', () => {
  const moveTo = (country: number) =>
    store.dispatch({ type: 'CHANGE_SERVER', data: { country, kind: 'meat' } });
  // Back to the first server, or the next test would start in the other country.
  afterEach(() => moveTo(0));

  // Shows that no old wish is left for the line: with one still held, `changeQuantity` would only
  // replace it and no request would go out.
  const canChangeIt = async () => {
    changeQuantity(1, 3);
    await answer('cart/edit 1 3');
    await answer('cart');
    expect(await cartsSettled()).toBe(true);
    expect(shown()).toEqual({ 1: 3, 2: 1 });
  };

  test('finds the line as it was answered meanwhile', async () => {
    await open();
    changeQuantity(1, 2);
    moveTo(1);
    // Settled although the edit is unanswered: a change left behind on another server doesn't hold
    // up this one.
    expect(await cartsSettled()).toBe(true);
    await answer('cart/edit 1 2');
    // No load follows, because the origin of the change is no longer in force.
    await waitFor(() => expect(waiting).toEqual([]));
    moveTo(0);
    await open();
    await canChangeIt();
  });

  test('finds the carts there as they are, though a line has the same id', async () => {
    await open();
    changeQuantity(1, 2);
    const change = waiting.shift()!;
    moveTo(1);
    await open();
    change.answer();
    // Lets the promises that follow the answer run out first; nothing visible should happen that
    // could be waited for.
    await new Promise((taken) => setTimeout(taken));
    expect(shown()).toEqual({ 1: 1, 2: 1 });
  });

  test('may change another line with the same id there', async () => {
    await open();
    changeQuantity(1, 2);
    moveTo(1);
    // Wishes are kept by origin, so this is a first change of its own and not a replacement of the
    // 2 still on its way.
    changeQuantity(1, 5);
    moveTo(0);
    await answer('cart/edit 1 2');
    await answer('cart/edit 1 5');
    await answer('cart');
    await cartsSettled();
    await canChangeIt();
  });
});
