import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

const keyName = 'kalvora.storage.key';
const keyOptions = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The stored session holds the bearer token, so the store is encrypted with a key that the platform guards. */
function encryptionKey() {
  const known = SecureStore.getItem(keyName, keyOptions);
  if (known) return known;
  const created = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0'));
  SecureStore.setItem(keyName, created.join(''), keyOptions);
  return created.join('');
}

const mmkv = createMMKV({
  id: 'kalvora',
  encryptionKey: encryptionKey(),
  encryptionType: 'AES-256',
});

/** Texts by key that outlive the app's restarts. Each call may throw. */
export const keyValueStore = {
  read: (key: string): string | null => mmkv.getString(key) ?? null,
  write: (key: string, text: string) => mmkv.set(key, text),
  remove: (key: string) => void mmkv.remove(key),
};
