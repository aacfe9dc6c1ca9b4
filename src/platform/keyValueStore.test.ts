/*
 * Starts the key-value store three times over one fake disk and one fake keychain, and checks
 * which session each start finds. The first start writes a token, a step then disturbs the
 * keychain, and the later starts show whether the token survived.
 */
import * as SecureStore from 'expo-secure-store';

// The phone's own module, with a disk on which a store is lost to every other key.
const mockDisk = new Map<string, { encryptionKey: string; texts: Map<string, string> }>();
/**
 * Jest lifts the mock factories above the imports and lets them use outer variables only when
 * their names begin with "mock".
 */
const mockKeychain = new Map<string, string>();

jest.mock('react-native-mmkv', () => ({
  createMMKV({ id, encryptionKey }: { id: string; encryptionKey: string }) {
    const store = mockDisk.get(id) ?? { encryptionKey, texts: new Map<string, string>() };
    // A store opened with a new key fails here unless the old one was deleted first.
    if (store.encryptionKey !== encryptionKey) throw new Error('unreadable');
    mockDisk.set(id, store);
    return {
      getString: (key: string) => store.texts.get(key),
      set: (key: string, text: string) => void store.texts.set(key, text),
    };
  },
  deleteMMKV: (id: string) => mockDisk.delete(id),
}));
// Real random bytes, so that a key made after a loss differs from the lost one.
jest.mock('expo-crypto', () => ({ getRandomBytes: jest.requireActual('crypto').randomBytes }));
jest.mock('expo-secure-store', () => ({
  getItem: jest.fn((key: string) => mockKeychain.get(key) ?? null),
  setItem: jest.fn((key: string, value: string) => void mockKeychain.set(key, value)),
}));

/**
 * The store opens while its module loads, so a fresh module registry amounts to a restart; the two
 * maps stay outside it.
 */
function startApp(): (typeof import('./keyValueStore'))['keyValueStore'] {
  let started: typeof import('./keyValueStore') | undefined;
  jest.isolateModules(() => (started = jest.requireActual('./keyValueStore.ts')));
  return started!.keyValueStore;
}

const refuse = () => {
  throw new Error('refused');
};
const { getItem, setItem } = jest.mocked(SecureStore);

test.each([
  ['stays signed in', () => {}, 'a token', 'a token'],
  ['starts afresh when the key is lost', () => mockKeychain.clear(), null, 'another'],
  [
    'starts afresh when the key is refused',
    () => getItem.mockImplementationOnce(refuse),
    null,
    'another',
  ],
  [
    'keeps the session of an iPhone that was still locked',
    () => {
      // With the key neither read nor kept, "another" goes to a store under a different id, and
      // the next start finds "a token" again.
      getItem.mockImplementationOnce(refuse);
      setItem.mockImplementationOnce(refuse);
    },
    null,
    'a token',
  ],
])('a customer %s', (_, before, found, later) => {
  jest.spyOn(console, 'warn').mockImplementation();
  mockDisk.clear();
  mockKeychain.clear();
  startApp().write('session', 'a token');

  before();
  const store = startApp();
  expect(store.read('session')).toBe(found);
  // Where the token was found nothing is written, so the third start must find the same one.
  if (!found) store.write('session', 'another');
  expect(startApp().read('session')).toBe(later);
});
