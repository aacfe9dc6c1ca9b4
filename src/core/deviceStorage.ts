import { keyValueStore } from '../platform/keyValueStore';
import type { StorageKey } from './StorageKeys';

/** Runs one step on the device's store; a failure is logged and ends that step only. */
function attempt<T>(step: () => T, otherwise: T): T {
  try {
    return step();
  } catch (error) {
    console.warn('device storage:', error instanceof Error ? error.message : error);
    return otherwise;
  }
}

export const readText = (key: StorageKey) => attempt(() => keyValueStore.read(key), null);

export const readRecord = <T extends object>(key: StorageKey) =>
  attempt((): T | null => {
    const record = JSON.parse(keyValueStore.read(key) ?? 'null');
    return typeof record === 'object' ? record : null;
  }, null);

/** Tells whether the text was stored. */
export const writeText = (key: StorageKey, text: string) =>
  attempt(() => {
    keyValueStore.write(key, text);
    return true;
  }, false);

export const writeRecord = (key: StorageKey, record: object) =>
  writeText(key, JSON.stringify(record));

export const removeStored = (key: string) => attempt(() => keyValueStore.remove(key), undefined);
