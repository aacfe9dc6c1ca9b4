import { after } from '../core/after';
import { originKey } from '../core/requests/server';

// What changes the customer's carts and has not ended yet, and those who wait for that.

/** Each with whether it went well, and whose it is. */
const underWay = new Map<Promise<boolean>, string>();

export function follow(work: Promise<boolean>) {
  underWay.set(work, originKey());
  return work.finally(() => underWay.delete(work));
}

/** How long anybody waits for what they don't see, in milliseconds. */
export const PATIENCE = 5000;

/** Follows what may fail, and is only waited for so long. */
export function followBriefly<Outcome>(work: Promise<Outcome>) {
  follow(Promise.race([work, after(PATIENCE)]).then(() => true));
  return work;
}

let order: Promise<unknown> | undefined;

/** Places an order. What would change a cart meanwhile waits for its end: it would be ordered unseen. */
export async function placing<Outcome>(place: () => Promise<Outcome>) {
  const placed = place();
  order = placed;
  try {
    return await placed;
  } finally {
    order = undefined;
  }
}

const afterOrder = <Outcome>(change: () => Promise<Outcome>) =>
  order ? order.then(change, change) : change();

/** Follows a change of a quantity. */
export const followChange = (change: () => Promise<boolean>) => follow(afterOrder(change));

/** Follows what goes into a cart. */
export const followAdded = <Outcome>(add: () => Promise<Outcome>) => followBriefly(afterOrder(add));

/** Waits for everything under way, and tells whether all of it went well. */
export async function cartsSettled(owner = originKey()) {
  const works = () => [...underWay.keys()].filter((work) => underWay.get(work) === owner);
  let isFine = true;
  while (works().length) isFine = (await Promise.all(works())).every(Boolean) && isFine;
  return isFine;
}

/** Waits for what is on its way to the server now: with a restart of the app it would be lost. */
export const cartsSaved = () => Promise.race([Promise.all(underWay.keys()), after(PATIENCE)]);
