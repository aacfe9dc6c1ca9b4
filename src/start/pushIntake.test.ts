/*
 * Drives push intake with mocked answers from the push platform and a mocked post, while device
 * storage and the store stay real. Each test awaits preparePush, then reads its effects back from
 * storage and state. Taps are played by taking the callback that listenForOpenedMessages registers
 * and calling it directly.
 */
import { signOut } from '../auth/session';
import { readRecord, readText } from '../core/deviceStorage';
import { PushMessage } from '../core/PushMessage';
import { ApiClient } from '../core/requests/ApiClient';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { pushMessages } from '../platform/pushMessages';
import { listenForOpenedMessages, preparePush } from './pushIntake';

jest.mock('../core/restart', () => ({ restart() {} }));

const answer = (name: keyof typeof pushMessages) => jest.spyOn(pushMessages, name) as jest.Mock;
const post = jest.spyOn(ApiClient, 'post').mockResolvedValue({ status: 200, data: { data: null } });
jest.spyOn(console, 'warn').mockImplementation();

beforeEach(() => {
  localStorage.clear();
  // Forgets recorded calls but keeps the resolved answer set above, which mockReset would drop.
  post.mockClear();
  // The store outlives each test. Without this, the failing question, which dispatches nothing,
  // would still see the true left by the case before it.
  store.dispatch({ type: 'UPDATE_PN_STATUS', status: false });
});

test.each([
  ['granted', async () => true, async () => 'new', { enabled: true, token: 'new' }],
  ['refused', async () => false, async () => 'new', { enabled: false, token: 'old' }],
  ['without a token', async () => true, async () => '', { enabled: true, token: 'old' }],
  [
    'with a failing token',
    async () => true,
    () => Promise.reject('x'),
    { enabled: true, token: 'old' },
  ],
  [
    'with a failing question',
    () => Promise.reject('x'),
    async () => 'new',
    { enabled: false, token: 'old' },
  ],
])('start-up goes on with push %s', async (_, permission, token, expected) => {
  localStorage.setItem(StorageKeys.FirebaseToken, 'old');
  answer('askPermission').mockImplementation(permission);
  answer('deviceToken').mockImplementation(token);
  await preparePush();
  expect(store.getState().session.pushNotificationEnabled).toBe(expected.enabled);
  // preparePush doesn't wait for the token; the mocked one settles within the few promise turns
  // before preparePush resolves.
  expect(readText(StorageKeys.FirebaseToken)).toBe(expected.token);
});

test('a tapped message is kept, and its click is reported once a session is known', async () => {
  const message = { data: { notification_id: '5', page: 'cart' } };
  answer('askPermission').mockResolvedValue(false);
  answer('openingMessage').mockResolvedValue(message);
  await preparePush();
  expect(readRecord(StorageKeys.PushNotificationData, PushMessage)).toEqual(message);
  expect(readText(StorageKeys.UpdatePushNotificationCount)).toBe('1');
  expect(post).not.toHaveBeenCalled();

  const onOpened = answer('onOpened');
  listenForOpenedMessages();
  const [tap] = onOpened.mock.calls[0];
  // From here keepMessage reports a tap at once. Tap '6' is posted; the next has no id, so it
  // posts nothing yet still replaces the stored message.
  ApiClient.setClientToken('token');
  tap({ data: { notification_id: '6' } });
  tap({ data: { page: 'orders' } });
  expect(post.mock.calls).toEqual([['user/notifications/clicks', { notification_id: '6' }]]);
  expect(readRecord(StorageKeys.PushNotificationData, PushMessage)).toEqual({
    data: { page: 'orders' },
  });
});

test('the message that opened the app is followed once, whatever was tapped and whoever signed out since', async () => {
  const opening = { messageId: 'a', data: { page: 'cart' } };
  const kept = () => readRecord(StorageKeys.PushNotificationData, PushMessage);
  answer('askPermission').mockResolvedValue(false);
  answer('openingMessage').mockResolvedValue(opening);
  await preparePush();
  expect(kept()).toEqual(opening);

  const onOpened = answer('onOpened');
  listenForOpenedMessages();
  // The spy may still hold the previous test's listener, so the last call is taken.
  onOpened.mock.lastCall[0]({ messageId: 'b', data: { page: 'orders' } });
  await signOut();
  // Message 'a' comes again, but its id still matches OpenedPushNotification, which neither tap
  // 'b' nor signing out changed, so it isn't stored anew.
  await preparePush();
  expect(kept()).toBeUndefined();

  const next = { messageId: 'c', data: { page: 'orders' } };
  answer('openingMessage').mockResolvedValue(next);
  await preparePush();
  expect(kept()).toEqual(next);
});
