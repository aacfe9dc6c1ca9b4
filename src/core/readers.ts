/** Makes what the app works with of something that was sent or stored; throws if that can't be done. */
export type Read<T> = (sent: unknown) => T;

/** Wherever nothing is read of an answer. */
export const anything: Read<unknown> = (sent) => sent;

/** A yes may come as 1 and as "1". */
export const flag: Read<boolean> = (sent) => !!Number(sent);

/** A number that the app counts with or compares. Amounts that are only shown stay as they were sent. */
export function number(sent: unknown) {
  const value = typeof sent === 'string' && sent.trim() ? Number(sent) : sent;
  return typeof value === 'number' && !Number.isNaN(value) ? value : undefined;
}

export function text(sent: unknown) {
  if (typeof sent !== 'string') throw new Error('no text');
  return sent;
}

/** A text that may come as a number, such as that of a phone. */
export const written: Read<string> = (sent = '') => String(sent);

export function id(sent: unknown) {
  const value = number(sent);
  if (value === undefined) throw new Error('no id');
  return value;
}

/** For what may be missing. */
export const maybe =
  <T>(read: Read<T>): Read<T | undefined> =>
  (sent) =>
    sent == null ? undefined : read(sent);

/** For an answer that is nothing without it. */
export const needed =
  <T>(read: Read<T>): Read<T> =>
  (sent) => {
    if (!sent) throw new Error('no data');
    return read(sent);
  };

/** A missing list is empty. An entry that can't be read costs nothing but itself. */
export const list =
  <Item>(read: Read<Item>): Read<Item[]> =>
  (sent = []) => {
    if (!Array.isArray(sent)) throw new Error('no list');
    return sent.flatMap((entry) => {
      try {
        return [read(entry)];
      } catch (error) {
        console.warn('an entry was left out:', (error as Error).message);
        return [];
      }
    });
  };

/** Everything but texts, and amounts that are sent as text or as number. */
type Needed<T> = {
  [
    Name in keyof T as NonNullable<T[Name]> extends string
      ? never
      : string extends NonNullable<T[Name]>
        ? never
        : Name
  ]-?: Read<T[Name]>;
};
/** What has to be made, and what can be. */
type Made<T> = Needed<T> & { [Name in Exclude<keyof T, keyof Needed<T>>]?: Read<T[Name]> };

/**
 * A record, whose texts and shown amounts stay as they were sent. null counts as missing, and so does a
 * field of another kind. The reader of a record has the record's name.
 */
export const record =
  <T extends object>(fields: Made<T>): Read<T> =>
  (sent) => {
    if (typeof sent !== 'object' || sent === null || Array.isArray(sent)) {
      throw new Error('no record');
    }
    const all: Record<string, unknown> = { ...sent };
    const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number';
    const made = Object.fromEntries(Object.entries(all).filter(([, value]) => isPlain(value)));
    for (const [name, read] of Object.entries<Read<unknown>>(fields)) {
      made[name] = readField(read, all[name] ?? undefined);
    }
    return made as T;
  };

function readField(read: Read<unknown>, sent: unknown) {
  try {
    return read(sent);
  } catch {
    return read(undefined);
  }
}
