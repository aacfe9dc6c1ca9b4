import { isWebAddress } from '../webPages';

/** Makes what the app works with of something that was sent or stored; throws if that can't be done. */
export type Read<T> = (sent: unknown) => T;

/** Wherever nothing is read of an answer. */
export const anything: Read<unknown> = (sent) => sent;

/** A yes may come as 1 and as "1". */
export const flag: Read<boolean> = (sent) => !!Number(sent);

/** The comma of "1,450.00" only groups; that of "1,45" or "0,250" is none of ours to read. */
const grouped = /^\s*-?[1-9]\d{0,2}(,\d{3})+(\.\d*)?\s*$/;
const withoutGroups = (sent: unknown) =>
  typeof sent === 'string' && grouped.test(sent) ? sent.replaceAll(',', '') : sent;

/** A number that the app counts with or compares. */
export function number(sent: unknown) {
  const value = typeof sent === 'string' && sent.trim() ? Number(withoutGroups(sent)) : sent;
  return typeof value === 'number' && !Number.isNaN(value) ? value : undefined;
}

/** A text that may come as a number, such as that of a phone. */
export function text(sent: unknown) {
  if (typeof sent === 'string') return sent;
  if (typeof sent === 'number') return String(sent);
  throw new Error('no text');
}

export function id(sent: unknown) {
  const value = number(sent);
  if (value === undefined) throw new Error('no id');
  return value;
}

/** What is only shown, or made a number where it counts, stays as it was sent. */
export const amount: Read<number | string | undefined> = (sent) =>
  typeof sent === 'number' ? sent : maybe(text)(withoutGroups(sent));

/** What costs nothing has no price, and "0.00" is nothing too. */
export const price: typeof amount = (sent) => {
  const value = amount(sent);
  return Number(value) === 0 ? undefined : value;
};

/** Where a picture or a page is. */
export const webAddress: Read<string> = (sent) => {
  const address = text(sent);
  if (!isWebAddress(address)) throw new Error('no address');
  return address;
};

/** A text for want of which nothing else is lost. */
export const textOrNone: Read<string> = (sent) => maybe(text)(sent) ?? '';

/** For what may be missing. */
export const maybe =
  <T>(read: Read<T>): Read<T | undefined> =>
  (sent) =>
    sent == null ? undefined : read(sent);

/** For a record that need not hold anything: servers leave an empty one out, or write it as a list. */
export const emptyable =
  <T>(read: Read<T>): Read<T> =>
  (sent = {}) =>
    read(Array.isArray(sent) && !sent.length ? {} : sent);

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

/** A text that may be missing needs no reader of its own. */
type Texts<T> = {
  [Name in keyof T]-?: undefined extends T[Name]
    ? NonNullable<T[Name]> extends string
      ? Name
      : never
    : never;
}[keyof T];

type Fields<T> = { [Name in Exclude<keyof T, Texts<T>>]-?: Read<T[Name]> } & {
  [Name in Texts<T>]?: Read<T[Name]>;
};

/**
 * A record, with a reader for each field that is no text. null counts as missing, and so does a field of
 * another kind. The reader of a record has the record's name; another record that holds all of its fields
 * begins with them.
 */
export function record<T extends object>(fields: Fields<T>): Read<T> & { fields: Fields<T> } {
  const readers = Object.entries<Read<unknown>>(fields);
  const read = (sent: unknown) => {
    if (typeof sent !== 'object' || sent === null || Array.isArray(sent)) {
      throw new Error('no record');
    }
    const all: Record<string, unknown> = { ...sent };
    const made: Record<string, unknown> = {};
    for (const [name, value] of Object.entries(all)) {
      if (['string', 'number'].includes(typeof value)) made[name] = String(value);
    }
    for (const [name, readField] of readers) {
      made[name] = readOrMiss(readField, all[name] ?? undefined);
    }
    return made as T;
  };
  return Object.assign(read, { fields });
}

function readOrMiss(read: Read<unknown>, sent: unknown) {
  try {
    return read(sent);
  } catch {
    return read(undefined);
  }
}
