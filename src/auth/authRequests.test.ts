import Toast from 'react-native-toast-message';

import { readText, writeRecord, writeText } from '../core/deviceStorage';
import { ApiClient, type Reply } from '../core/requests/ApiClient';
import { restart } from '../core/restart';
import { StorageKeys, type StorageKey } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import {
  FogrotPasswordVerifyCode,
  loginRequest,
  logOut,
  registerRequest,
  verifyCode,
  verifyExtraPhone,
} from './authRequests';
import { keepSession } from './session';

jest.mock('../core/restart', () => ({ restart: jest.fn() }));
jest.spyOn(console, 'warn').mockImplementation();
const post = jest.spyOn(ApiClient, 'post');
const get = jest.spyOn(ApiClient, 'get');
const toast = jest.spyOn(Toast, 'show').mockImplementation(() => {});

const reply = (data: unknown, status = 200, msg = '') =>
  ({ status: 200, data: { status, data, msg } }) as Reply;
const httpError = (msg?: string): Reply => ({
  error: { message: 'failed', response: msg ? { status: 422, data: { msg } } : undefined },
});

const salem = { id: 1, first_name: 'Salem', mobile: '501234567', token: 'new' };
const succeeded = jest.fn();
const failed = jest.fn();
const told = () => toast.mock.calls.map(([message]) => message.text1);
const user = () => store.getState().session.user;
const stored = (key: StorageKey) => JSON.parse(readText(key) ?? 'null');

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: {} });
  localStorage.clear();
  writeRecord(StorageKeys.SelectedAddress, { id: 7 });
});

test.each([
  ['login', loginRequest],
  ['registration', registerRequest],
])('a %s is kept everywhere before its caller hears of it', async (_name, ask) => {
  post.mockResolvedValue(reply(salem));
  const known: unknown[] = [];
  await ask({}, () => known.push(user()), failed);

  expect(known).toMatchObject([{ user: salem, token: 'new' }]);
  expect(failed).not.toHaveBeenCalled();
  expect(stored(StorageKeys.UserData)).toMatchObject({ user: salem, token: 'new' });
  expect(ApiClient.getAuthorization()).toBe('Bearer new');
  expect(stored(StorageKeys.SelectedAddress)).toBeNull();
});

test.each<[string, Reply, string]>([
  ['a refusal', reply(null, 422, 'Wrong password'), 'Wrong password'],
  ['an HTTP error', httpError('Wrong password'), 'Wrong password'],
  ['no answer', httpError(), 'network error'],
  ['an answer without a customer', reply(null), 'network error'],
])('%s signs nobody in and is told once', async (_name, answer, text) => {
  post.mockResolvedValue(answer);
  await loginRequest({}, succeeded, failed);
  expect(told()).toEqual([text]);
  expect(failed).toHaveBeenCalledTimes(1);
  expect(succeeded).not.toHaveBeenCalled();
  expect(user()).toEqual({});
  expect(stored(StorageKeys.SelectedAddress)).toEqual({ id: 7 });
});

describe('a code for the own number', () => {
  const fields = { mobile: '501234567', calling_code: '971', code: '1234' };
  beforeEach(() => keepSession({ user: { ...salem, is_verified: false }, token: 'old' }));

  test.each([
    ['the profile', reply({ id: 1, first_name: 'Salem', is_verified: '1' })],
    ['a confirmed customer if there is no profile', httpError()],
  ])('brings %s, and keeps token and address', async (_name, profile) => {
    post.mockResolvedValue(reply([]));
    get.mockResolvedValue(profile);
    await verifyCode(fields, undefined, succeeded, failed);
    expect(succeeded).toHaveBeenCalledTimes(1);
    expect(user()).toMatchObject({ user: { id: 1, is_verified: true }, token: 'old' });
    expect(stored(StorageKeys.UserData)).toEqual(user());
    expect(stored(StorageKeys.SelectedAddress)).toEqual({ id: 7 });
  });

  test('that is spent without an answer is known to the profile', async () => {
    post.mockResolvedValue({ error: { message: 'no answer' } });
    get.mockResolvedValue(reply({ id: 1, is_verified: '1' }));
    await verifyCode(fields, undefined, succeeded, failed);
    expect(succeeded).toHaveBeenCalledTimes(1);
    expect(told()).toEqual([]);
  });

  test('that is wrong changes nothing', async () => {
    post.mockResolvedValue(reply(null, 422, 'Wrong code'));
    await verifyCode(fields, undefined, succeeded, failed);
    expect(told()).toEqual(['Wrong code']);
    expect(get).not.toHaveBeenCalled();
    expect(user()).toMatchObject({ user: { is_verified: false } });
  });
});

test('a refused code is a refusal for other numbers and passwords too', async () => {
  post.mockResolvedValue(reply(null, 400, 'Wrong code'));
  await verifyExtraPhone({ mobile: '5', code: '1' }, succeeded, failed);
  post.mockResolvedValue(reply(null));
  await FogrotPasswordVerifyCode({ mobile: '5', calling_code: '971', code: '1' }, ({ data }) =>
    succeeded(data.forget_password_token),
  );
  expect(succeeded).not.toHaveBeenCalled();
  expect(told()).toEqual(['Wrong code', 'network error']);
});

test('whoever signs out is forgotten here even if the server does not hear of it', async () => {
  keepSession({ user: salem, token: 'old' });
  writeText(StorageKeys.FirebaseToken, 'push');
  store.dispatch({ type: 'RESTORE_GIFT_CARD_DATA', data: { message: 'My dear' } });
  get.mockResolvedValue(httpError());
  await logOut();
  expect(get).toHaveBeenCalledWith('user/logout', ApiClient.ofAccounts());
  for (const key of ['UserData', 'FirebaseToken', 'SelectedAddress', 'AuthBanners'] as const) {
    expect(readText(StorageKeys[key])).toBeNull();
  }
  expect(user()).toEqual({});
  expect(store.getState().giftCard.message).toBe('');
  expect(restart).toHaveBeenCalledTimes(1);
});
