import { heldValue } from '../core/heldValue';
import { tellFailure } from '../core/messages';
import type { Failure } from '../core/request';
import { originKey, useOriginKey } from '../core/server';
import { dispatch, store, useAppSelector } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { editCart, emptyCart, getCart, removeFromCart } from './cartRequests';
import type { Cart, CartItem } from './records';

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

/** Quantities on their way to the server, by line; 0 takes a line out. */
const changes = heldValue<{ owner?: string; quantities: Quantities }>({ quantities: none });

const quantitiesOf = (owner: string) => (held: ReturnType<typeof changes.get>) =>
  held.owner === owner ? held.quantities : none;
const wanted = () => quantitiesOf(originKey())(changes.get());
const want = (quantities: Quantities) => changes.set({ owner: originKey(), quantities });

const noCarts: Cart[] = [];

/** What is known of the carts in force. */
export function currentCarts() {
  const { data, owner } = store.getState().cart;
  return owner === originKey() ? data : noCarts;
}

export function useCarts() {
  const owner = useOriginKey();
  const carts = useAppSelector(({ cart }) => (cart.owner === owner ? cart.data : noCarts));
  const { loadedFor, isLoading, ...rest } = loading.useValue();
  const isChanging = changes.usePart((held) => quantitiesOf(owner)(held).size > 0);
  return {
    ...rest,
    carts,
    isLoaded: loadedFor === owner,
    /** Totals don't hold now. */
    isChanging: isLoading || isChanging,
  };
}

type Line = Pick<CartItem, 'id' | 'quantity'>;

/** How much of a line the customer wants, and what the server still has to hear of it. */
export function useQuantity(line?: Line) {
  const owner = useOriginKey();
  const change = changes.usePart((held) => line && quantitiesOf(owner)(held).get(line.id));
  return {
    quantity: change || (line ? (line.quantity ?? 1) : 0),
    isChanging: change !== undefined,
    isLeaving: change === 0,
  };
}

/** What the checkout has to wait for, each with whether it went well. */
const underWay = new Set<Promise<boolean>>();

export function follow(work: Promise<boolean>) {
  underWay.add(work);
  return work.finally(() => underWay.delete(work));
}

/** Waits for everything under way, and tells whether all of it went well. */
export async function cartsSettled() {
  let isFine = true;
  while (underWay.size) isFine = (await Promise.all(underWay)).every(Boolean) && isFine;
  return isFine;
}

const isFilled = ({ details }: Cart) => details.length > 0;

/** Answers that are older than the last request or change are dropped. */
let latest = 0;

async function load() {
  latest += 1;
  const turn = latest;
  const owner = originKey();
  loading.set({ ...loading.get(), isLoading: true, failure: undefined });

  let failure: Failure | undefined;
  const answer = await getCart(undefined, (reason) => void (failure = reason));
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

/** Changes how much of a line the customer wants; 0 takes it out. */
export function changeQuantity(lineId: number, quantity: number) {
  const change = wanted().get(lineId);
  // What is on its way out can't be changed any more.
  if (change === 0) return;
  want(new Map(wanted()).set(lineId, quantity));
  if (change === undefined) follow(send(lineId));
}

/** Takes out all that is in a cart. */
export const clearCart = (cart: Cart) => follow(clear(cart));

// On another server the ids of these lines are those of others.

async function clear({ id, details }: Cart) {
  const owner = originKey();
  const lines = details.map((line) => line.id);
  want(new Map([...wanted(), ...lines.map((line) => [line, 0] as const)]));
  const isEmpty = !!(await emptyCart({ id }, undefined, tellFailure()));
  if (owner !== originKey()) return true;
  if (isEmpty) keep(lines, 0);
  return (await settle(lines)) && isEmpty;
}

/** One change after the other, so that the last one is the last to arrive. */
async function send(lineId: number) {
  const owner = originKey();
  let sent: number | undefined;
  let hasArrived = true;
  while (hasArrived && sent !== wanted().get(lineId)) {
    sent = wanted().get(lineId)!;
    const change = sent ? editCart(lineId, sent) : removeFromCart({ cartDetailsId: lineId });
    hasArrived = !!(await change);
    if (owner !== originKey()) return true;
    if (hasArrived) keep([lineId], sent);
  }
  return (await settle([lineId])) && hasArrived;
}

/** Changes of these lines have ended. After the last one the carts are loaded again. */
async function settle(lines: readonly number[]) {
  const others = new Map([...wanted()].filter(([line]) => !lines.includes(line)));
  want(others);
  return others.size > 0 || load();
}

/** Takes over what the server has just confirmed. Its totals come with the next answer. */
function keep(lines: readonly number[], quantity: number) {
  latest += 1;
  const { data, owner } = store.getState().cart;
  const changed = data.map((cart) => ({
    ...cart,
    details: cart.details.flatMap((line) => {
      if (!lines.includes(line.id)) return line;
      return quantity ? { ...line, quantity } : [];
    }),
  }));
  dispatch({ type: CartActionTypes.CART_DATA, data: changed.filter(isFilled), owner });
}
