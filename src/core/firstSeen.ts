const times = new WeakMap<object, number>();

/**
 * When a record was first shown, by the phone's clock. A card that is scrolled away and back goes on
 * counting from there.
 */
export function firstSeen(record: object) {
  const time = times.get(record) ?? Date.now();
  times.set(record, time);
  return time;
}
