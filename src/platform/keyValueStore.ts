import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';

const keyName = 'kalvora.storage.key';
const keyOptions = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The key can be refused: by Android on a new phone, say, or by an iPhone that is still locked. */
function attempt<T>(step: () => T) {
  try {
    return step();
  } catch (error) {
    console.warn(`device storage: key, ${(error as Error).name}`);
    return undefined;
  }
}

const open = (id: string, encryptionKey: string) =>
  createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });

/** The stored session holds the bearer token, so the store is encrypted with a key that the platform guards. */
function openStore() {
  const known = attempt(() => SecureStore.getItem(keyName, keyOptions));
  if (known) return open('kalvora', known);

  const bytes = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0'));
  const created = bytes.join('');
  const isKept = attempt(() => {
    SecureStore.setItem(keyName, created, keyOptions);
    return true;
  });
  // While no key can be kept, the old one may come back: its store is left alone.
  const id = isKept ? 'kalvora' : 'kalvora.unkept';
  // No new key can read what was written with another.
  deleteMMKV(id);
  return open(id, created);
}

const mmkv = openStore();

/** Texts by key that outlive the app's restarts. Each call may throw. */
export const keyValueStore = {
  read: (key: string): string | null => mmkv.getString(key) ?? null,
  write: (key: string, text: string) => mmkv.set(key, text),
  remove: (key: string) => void mmkv.remove(key),
};
