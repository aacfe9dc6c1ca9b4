import { currentCustomer } from '../auth/customer';
import { endFailures } from '../core/failures';
import { heldValue } from '../core/heldValue';
import { tellFailure } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import type { Failed, Failure } from '../core/requests/request';
import { originKey, useOriginKey } from '../core/requests/server';
import { dispatch, store, useAppSelector } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { editCart, emptyCart, getCart, removeFromCart } from './cartRequests';
import type { Cart, CartItem } from './records';
import { cartsSettled, follow, followChange } from './underWay';

// The customer's carts. The store holds what the server last told of them, this module what is on its
// way there. Their page loads and changes them here alone, so that both agree in the end, however quick
// the fingers and slow the connection.

interface Loading {
  isLoading: boolean;
  /** Whose carts the server has told of in this run. */
  loadedFor?: string;
  /** Why the last request failed; what an earlier one brought stays. */
  failure?: Failure;
  hasTabby?: boolean;
}
const loading = heldValue<Loading>({ isLoading: false });

type Quantities = ReadonlyMap<number, number>;
const none: Quantities = new Map();

/**
 * Quantities on their way to the server, by line; 0 takes a line out. Each origin has its own, because
 * the same id is another line there.
 */
const changes = heldValue<Partial<Record<string, Quantities>>>({});

const wantedBy = (owner: string) => changes.get()[owner] ?? none;
const want = (owner: string, quantities: Quantities) =>
  changes.set({ ...changes.get(), [owner]: quantities });

const noCarts: Cart[] = [];

/** What is known of the carts in force. */
export function currentCarts() {
  const { data, owner } = store.getState().cart;
  return owner === originKey() ? data : noCarts;
}

export function useCarts() {
  const owner = useOriginKey();
  // A look into another section forgets them.
  const known = useAppSelector(({ cart }) => (cart.owner === owner ? cart.data : undefined));
  const { loadedFor, isLoading, ...rest } = loading.useValue();
  const isChanging = changes.usePart((held) => !!held[owner]?.size);
  return {
    ...rest,
    carts: known ?? noCarts,
    isLoaded: !!known && loadedFor === owner,
    /** Totals don't hold now. */
    isChanging: isLoading || isChanging,
  };
}

type Line = Pick<CartItem, 'id' | 'quantity'>;

/** How much of a line the customer wants, and what the server still has to hear of it. */
export function useQuantity(line?: Line) {
  const owner = useOriginKey();
  const change = changes.usePart((held) => line && held[owner]?.get(line.id));
  return {
    quantity: change || (line ? (line.quantity ?? 1) : 0),
    isChanging: change !== undefined,
    isLeaving: change === 0,
  };
}

export const isFilled = ({ details }: Cart) => details.length > 0;

/** Answers that are older than the last request or change are dropped. */
let latest = 0;

async function load() {
  latest += 1;
  const turn = latest;
  const owner = originKey();
  loading.set({ ...loading.get(), isLoading: true, failure: undefined });

  let failure: Failure | undefined;
  const answer = await getCart(undefined, undefined, (reason) => void (failure = reason));
  if (turn !== latest || owner !== originKey()) return true;
  if (!answer) {
    loading.set({ ...loading.get(), isLoading: false, failure });
    return false;
  }
  const { global_payment_methods } = answer;
  const data = answer.data.filter(isFilled);
  dispatch({ type: CartActionTypes.CART_DATA, data, owner });
  dispatch({
    type: SessionActionTypes.UPDATE_NOTIFICATIONS_COUNT,
    countType: 'cart',
    count: data.length,
  });
  const hasTabby = !!Number(global_payment_methods?.tabby);
  loading.set({ isLoading: false, loadedFor: owner, hasTabby });
  return true;
}

export const loadCarts = () => follow(load());

/** Loads the carts and waits for whatever still changes them. Tells why nobody knows them. */
export async function askForCarts() {
  loadCarts();
  await cartsSettled();
  return loading.get().failure;
}

/** What was to go into the cart may lie there all the same. */
export const tellNotAdded = tellFailure(
  loadCarts,
  'We got no answer. Please look at your cart before you try again.',
);

/**
 * Changes how much of a line the customer wants; 0 takes it out. Only the first of several changes that
 * follow each other quickly tells that they have arrived.
 */
export function changeQuantity(lineId: number, quantity: number, arrived?: () => void) {
  endFailures();
  const owner = originKey();
  const change = wantedBy(owner).get(lineId);
  // What is on its way out can't be changed any more.
  if (change === 0) return;
  want(owner, new Map(wantedBy(owner)).set(lineId, quantity));
  if (change === undefined) followChange(() => send(owner, lineId, arrived));
}

/** Takes out all that is in a cart, or tells why it can't. */
export const clearCart = (cart: Cart, refused = tellFailure()) =>
  follow(clear(originKey(), cart, refused));

/** Clears all carts at once. Gives back why some of them could not be. */
export async function emptyAllCart() {
  const refusals: Failure[] = [];
  const refused = (failure: Failure) => void refusals.push(failure);
  await Promise.all(currentCarts().map((cart) => clearCart(cart, refused)));
  return refusals;
}

async function clear(owner: string, { id, details }: Cart, refused: Failed) {
  const lines = details.map((line) => line.id);
  want(owner, new Map([...wantedBy(owner), ...lines.map((line) => [line, 0] as const)]));
  const isEmpty = !!(await emptyCart({ id }, undefined, undefined, refused));
  if (isEmpty) keep(owner, lines, 0);
  return (await settle(owner, lines)) && isEmpty;
}

/** One change after the other, so that the last one is the last to arrive. */
async function send(owner: string, lineId: number, arrived?: () => void) {
  let sent: number | undefined;
  let hasArrived = true;
  // The customer may go on to another section, whose server would change another line.
  const there = { baseURL: ApiClient.getURL() };
  const customer = currentCustomer()?.id;
  const isTheirs = () => customer === currentCustomer()?.id;
  while (hasArrived && isTheirs() && sent !== wantedBy(owner).get(lineId)) {
    sent = wantedBy(owner).get(lineId)!;
    const change = sent
      ? editCart(lineId, sent, there)
      : removeFromCart({ cartDetailsId: lineId }, there);
    hasArrived = !!(await change);
    if (hasArrived) keep(owner, [lineId], sent);
  }
  if (hasArrived) arrived?.();
  return (await settle(owner, [lineId])) && hasArrived;
}

/** Changes of these lines have ended. After the last one the carts are loaded again. */
async function settle(owner: string, lines: readonly number[]) {
  const others = new Map([...wantedBy(owner)].filter(([line]) => !lines.includes(line)));
  want(owner, others);
  return others.size > 0 || owner !== originKey() || load();
}

/** Takes over what the server has just confirmed. Its totals come with the next answer. */
function keep(owner: string, lines: readonly number[], quantity: number) {
  if (owner !== originKey()) return;
  latest += 1;
  const data = currentCarts();
  const changed = data.map((cart) => ({
    ...cart,
    details: cart.details.flatMap((line) => {
      if (!lines.includes(line.id)) return line;
      return quantity ? { ...line, quantity } : [];
    }),
  }));
  dispatch({ type: CartActionTypes.CART_DATA, data: changed.filter(isFilled), owner });
}
