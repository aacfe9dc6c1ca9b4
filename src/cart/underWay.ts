import { after } from '../core/after';
import { originKey } from '../core/server';

// What changes the customer's carts and has not ended yet, and those who wait for that.

/** Each with whether it went well, and whose it is. */
const underWay = new Map<Promise<boolean>, string>();

export function follow(work: Promise<boolean>) {
  underWay.set(work, originKey());
  return work.finally(() => underWay.delete(work));
}

/** How long anybody waits for what they don't see, in milliseconds. */
export const PATIENCE = 5000;

/** Follows what goes into a cart. Where that fails, nothing has changed. */
export function followAdded<Outcome>(added: Promise<Outcome>) {
  follow(Promise.race([added, after(PATIENCE)]).then(() => true));
  return added;
}

/** Waits for everything under way, and tells whether all of it went well. */
export async function cartsSettled(owner = originKey()) {
  const works = () => [...underWay.keys()].filter((work) => underWay.get(work) === owner);
  let isFine = true;
  while (works().length) isFine = (await Promise.all(works())).every(Boolean) && isFine;
  return isFine;
}

/** Waits for what is on its way to the server now: with a restart of the app it would be lost. */
export const cartsSaved = () => Promise.race([Promise.all(underWay.keys()), after(PATIENCE)]);
