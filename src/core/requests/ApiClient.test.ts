/*
 * Drives the client against a local server that answers with queued replies and keeps the requests
 * it received. The client's address and headers are module state shared by all tests here. The
 * address is reset before each test, but a token stays once set, so the test of JSON bodies must
 * run before any test that sets one.
 */
import { startStandIn, type StandIn } from '../../../server/standIn';
import { uploadFile } from '../../platform/uploadFile';
import { AppType } from '../AppType';
import { buildSettings } from '../buildSettings';
import { ApiClient, otpToken } from './ApiClient';

// The client warns about each failed request, and several tests provoke failures.
jest.spyOn(console, 'warn').mockImplementation();

let standIn: StandIn;
const signOut = jest.fn();

beforeAll(async () => {
  standIn = await startStandIn();
  buildSettings.meatServers.uae = `${standIn.url}/meat/uae/api/`;
  ApiClient.onUnauthorized(signOut);
});
// Picks up the address that beforeAll put into the settings; the client had worked out that of the
// accounts on import, before the change.
beforeEach(() => ApiClient.changeURL(undefined));
afterAll(() => standIn.close());

// Auction has no server, so changeURL keeps the address in force: country 1 still shows meat/uae,
// left by the reset, and not meat/oman. The market of country 3 is served by market/uae.
test.each([
  [0, undefined, 'meat/uae'],
  [2, undefined, 'meat/saudi'],
  [3, AppType.MINUTES, 'meat/kuwait'],
  [10, AppType.KALVA, 'meat/uae'],
  [1, AppType.MARKET, 'market/oman'],
  [3, AppType.MARKET, 'market/uae'],
  [1, AppType.Auction, 'meat/uae'],
  [2, AppType.RIRUV, 'meat/saudi'],
])('country %s and section %s lead to %s', (country, section, server) => {
  ApiClient.changeURL(country, section);
  expect(ApiClient.getURL()).toContain(`/${server}/api/`);
});

test('the accounts of a country are with its meat server', () => {
  ApiClient.changeURL(1, AppType.MARKET);
  expect(ApiClient.ofAccounts().baseURL).toContain('/meat/oman/api/');
});

test('a body is JSON until a token is applied, then a form with bracket keys', async () => {
  const fields = {
    cart_id: [5, 6],
    gift_sticker: { title: 'Eid' },
    collection: [{ cart_id: 5 }],
    note: '',
    coupon: undefined,
    card: null,
    days: [],
  };
  // A form has no types, so 5 arrives as '5'. undefined, null and an empty list send no field at
  // all, while an empty string is kept.
  const read = {
    cart_id: ['5', '6'],
    gift_sticker: { title: 'Eid' },
    collection: [{ cart_id: '5' }],
    note: '',
  };
  const sent = () => standIn.requests.at(-1)!;

  await ApiClient.post('start-app', fields);
  expect(sent().encoding).toBe('application/json');
  expect(sent().fields).toMatchObject({ cart_id: [5, 6], gift_sticker: { title: 'Eid' } });

  ApiClient.setClientToken('secret');
  await ApiClient.post('start-app', fields);
  expect(sent().encoding).toBe('application/x-www-form-urlencoded');
  expect(sent().fields).toEqual(read);
  expect(sent().headers).toMatchObject({ authorization: 'Bearer secret', version: '8.0' });

  // The content type given with a request outranks the form type that setClientToken made the
  // default.
  await ApiClient.post('start-app', fields, ApiClient.withFiles);
  expect(sent().encoding).toBe('multipart/form-data');
  expect(sent().fields).toEqual(read);
});

test('an upload carries files beside the other fields', async () => {
  // The test browser lacks fetch.
  global.fetch = async (address) =>
    ({ arrayBuffer: async () => Buffer.from(String(address).split(',')[1]!, 'base64') }) as never;
  // The size expected below counts the decoded bytes, not the base64 characters.
  const picture = await uploadFile('data:image/png;base64,aGVsbG8=', 'image/png', 'me.png');
  const fieldsWithFiles = { name: 'Salem', image: picture, images: [picture] };
  await ApiClient.post('start-app', fieldsWithFiles, ApiClient.withFiles);
  const { fields, files } = standIn.requests.at(-1)!;
  expect(fields).toEqual({ name: 'Salem' });
  expect(files).toEqual([
    { field: 'image', name: 'me.png', type: 'image/png', size: 5 },
    { field: 'images[]', name: 'me.png', type: 'image/png', size: 5 },
  ]);
});

// The message is left open because axios words it.
test('a failure comes back as a value, and only a 401 signs out', async () => {
  standIn.next('settings', { status: 422, body: { status: 422, msg: 'No' } });
  const refused = await ApiClient.get('settings');
  expect(refused).toEqual({
    error: {
      message: expect.any(String),
      response: { status: 422, data: { status: 422, msg: 'No' } },
    },
  });
  expect(signOut).not.toHaveBeenCalled();

  standIn.next('settings', { status: 401 });
  expect((await ApiClient.get('settings')).error?.response?.status).toBe(401);
  expect(signOut).toHaveBeenCalledTimes(1);
});

// With the market of country 0 in force, its accounts are still at meat/uae, so a 401 from either
// address ends the session. Addresses are compared as whole strings, down to the last slash.
test.each([
  ['the server in force', 'market/uae', true],
  ['the accounts', 'meat/uae', true],
  ['another section, which may not know the customer', 'market/oman', false],
])('a 401 of %s signs out: %s, %s', async (_whose, server, isSignedOut) => {
  signOut.mockClear();
  buildSettings.marketServers.uae = `${standIn.url}/market/uae/api/`;
  // Must follow the new market address, since changeURL copies it from the settings.
  ApiClient.changeURL(0, AppType.MARKET);
  standIn.next('settings', { status: 401 });
  await ApiClient.get('settings', { baseURL: `${standIn.url}/${server}/api/` });
  expect(signOut).toHaveBeenCalledTimes(isSignedOut ? 1 : 0);
});

test('a session that was over before the answer came signs nobody out', async () => {
  signOut.mockClear();
  ApiClient.setClientToken('old');
  standIn.next('settings', { status: 401, wait: 50 });
  // Not awaited: send notes the session as it starts, and the token has to change while the answer
  // is held back.
  const late = ApiClient.get('settings');
  ApiClient.setClientToken('new');
  expect((await late).error?.response?.status).toBe(401);
  expect(signOut).not.toHaveBeenCalled();
});

test('the one-time-code token is the digest of number and suffix', () => {
  buildSettings.oneTimeCodeSuffix = 'abcdefg';
  expect(otpToken('501234567')).toBe('6b7e0fdd30a406ee0a6197fd471de515');
});
