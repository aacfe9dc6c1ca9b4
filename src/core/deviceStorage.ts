import { keyValueStore } from '../platform/keyValueStore';
import type { Read } from './requests/readers';
import type { StorageKey } from './StorageKeys';

/** Runs one step on the device's store; a failure is logged and ends that step only. */
function attempt<T>(key: string, step: () => T, otherwise: T): T {
  try {
    return step();
  } catch (error) {
    // Not the message: for an unreadable record it quotes what is stored.
    console.warn(`device storage: ${key}, ${(error as Error).name}`);
    return otherwise;
  }
}

export const readText = (key: StorageKey) => attempt(key, () => keyValueStore.read(key), null);

/** Nothing where nothing readable is stored. */
export const readRecord = <T>(key: StorageKey, read: Read<T>) =>
  attempt(
    key,
    (): T | undefined => {
      const text = keyValueStore.read(key);
      return text ? read(JSON.parse(text)) : undefined;
    },
    undefined,
  );

/** Tells whether the text was stored. */
export const writeText = (key: StorageKey, text: string) =>
  attempt(
    key,
    () => {
      keyValueStore.write(key, text);
      return true;
    },
    false,
  );

export const writeRecord = (key: StorageKey, record: object) =>
  writeText(key, JSON.stringify(record));

export const removeStored = (key: string) =>
  attempt(key, () => keyValueStore.remove(key), undefined);
