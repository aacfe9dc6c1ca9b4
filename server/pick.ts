/*
 * Looks up a list entry by a sent id, or throws a Refusal.
 */
import type { Bilingual } from './answer';
import { Refusal } from './refusal';
import { numberIn } from './sentFields';

/** The entry whose id was sent. */
export function pick<Entry extends { id: number }>(
  list: Entry[],
  sentId: unknown,
  reason: Bilingual,
) {
  // A missing id becomes NaN, which equals nothing.
  const found = list.find(({ id }) => id === numberIn(sentId));
  if (!found) throw new Refusal(reason);
  return found;
}
