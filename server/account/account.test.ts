import {
  addReferral,
  checkContactTransfer,
  confirmTransfer,
  deleteAccount,
  fetchReferers,
  getBalanceHistory,
  getProfile,
  updatePassword,
  updateProfile,
} from '../../src/account/accountRequests';
import { savePhoneNumber } from '../../src/auth/authRequests';
import type { UserRecord } from '../../src/auth/records';
import { ApiClient } from '../../src/core/requests/ApiClient';
import type { Failure } from '../../src/core/requests/request';
import type { StandIn } from '../standIn';
import { startForApp } from '../startForApp';
import type { SampleCustomer } from './sampleCustomers';

jest.spyOn(console, 'warn').mockImplementation();

let standIn: StandIn;
let salem: SampleCustomer;
let mariam: SampleCustomer;
beforeEach(async () => {
  standIn = await startForApp();
  // The order of the sample customers matters: the first is Salem, with 250 in his wallet, and the
  // second Mariam, with 80.5.
  [salem, mariam] = standIn.world.customers as [SampleCustomer, SampleCustomer];
});
afterEach(() => standIn.close());

/**
 * Gives the status in the answer's body, 200 for a login that worked. A refused one has no such
 * body and gives undefined.
 */
const signIn = async (fields: object) =>
  (await ApiClient.post('user/login', { country_code: '+971', ...fields })).data?.status;

/** The two callbacks of a request; `words` says why it was refused. */
function refusal() {
  const told = { words: '' };
  // Writes into an object because the words come only later: a plain string returned here would
  // stay empty. A refusal without a message becomes 'no words', so it can't pass for a success,
  // which leaves the words empty.
  const failed = ({ body }: Failure) => void (told.words = body?.msg ?? 'no words');
  return { told, done: [undefined, failed] as const };
}

describe('a transfer', () => {
  // A function, so that each call reads the balances as they are by then.
  const balances = () => [salem.balance, mariam.balance];

  test('moves money, and both wallets tell of it', async () => {
    // Amounts that binary fractions don't add up exactly.
    for (const amount of ['0.1', '0.200', '٢٤٩٫٧']) {
      expect(await confirmTransfer({ mobile: '+971 50 222 3344', amount })).toBeTruthy();
    }
    // 0.1, 0.2 and 249.7, the last in Arabic digits, make exactly 250: Salem is left with 0 and
    // Mariam has 80.5 + 250 = 330.5. A rounding error would show here or get the last transfer
    // refused.
    expect(balances()).toEqual([0, 330.5]);
    const sent = { operation: 'transfer_out', user_mobile: '502223344', amount: 249.7 };
    // The newest entry comes first, so this is the transfer of 249.7.
    expect((await getBalanceHistory())?.data[0]).toEqual(sent);
    const contacts = await ApiClient.get('user/balance/contacts');
    // Three transfers to Mariam make one contact. Khalid got nothing in this test and is known
    // from the sample data.
    expect(contacts.data?.data).toEqual([
      { id: 2, user_name: 'Mariam Al Suwaidi', user_mobile: '502223344' },
      { id: 3, user_name: 'Khalid Hassan', user_mobile: '503334455' },
    ]);

    // From here on Mariam asks, and the same transfer must appear from her side, with Salem's
    // number.
    ApiClient.setClientToken(standIn.world.signIn(mariam));
    const got = { operation: 'transfer_in', user_mobile: '501234567', amount: 249.7 };
    expect((await getBalanceHistory())?.data[0]).toEqual(got);
  });

  // 250.01 is just one fils above the balance. 1.005 is refused for its third decimal, though
  // 0.200 passes above, where the third one is a zero. 'Infinity' is there because JavaScript can
  // read it as a number.
  test.each([
    ['more than there is', '502223344', '250.01', 'Your balance is not enough'],
    ['less than nothing', '502223344', '-5', 'Please enter a valid amount'],
    ['nothing', '502223344', '0.00', 'Please enter a valid amount'],
    ['a part of a fils', '502223344', '1.005', 'Please enter a valid amount'],
    ['words', '502223344', 'Infinity', 'Please enter a valid amount'],
    ['money for nobody', '509999999', '5', /^No customer/],
    ['money for oneself', '0501234567', '5', 'You can not send money to yourself'],
  ])('of %s is refused', async (_what, mobile, amount, words) => {
    const { told, done } = refusal();
    await confirmTransfer({ mobile, amount }, ...done);
    expect(told.words).toMatch(words);
    // A refusal must leave both wallets as they began, not only the sender's.
    expect(balances()).toEqual([250, 80.5]);
  });

  test('names whoever will get it', async () => {
    const check = async (mobile: string) =>
      (await checkContactTransfer({ name: 'Someone', mobile }))?.data;
    expect(await check('0502223344')).toMatchObject({
      exists: true,
      user: { first_name: 'Mariam', mobile: '502223344' },
    });
    expect(await check('509999999')).toMatchObject({ exists: false });
    // A number of another country is somebody else's.
    mariam.country_code = '968';
    // The digits are still Mariam's, but her country is now another, so they must not lead to her.
    expect(await check('502223344')).toMatchObject({ exists: false });
  });
});

describe('the profile', () => {
  test('takes over what a customer may change, and nothing else', async () => {
    const fields = {
      first_name: ' Salim ',
      email: 'salim@example.com',
      is_vip: true,
      balance: 9e9,
    };
    await updateProfile({ ...fields, id: 7 });
    // The name arrives trimmed and the last name, which wasn't sent, stays. The id, the VIP mark
    // and the balance were sent and must be ignored.
    expect(salem).toMatchObject({
      id: 1,
      first_name: 'Salim',
      last_name: 'Al Marri',
      email: 'salim@example.com',
      is_vip: 0,
      balance: 250,
      is_verified: '1',
    });
  });

  test.each<[string, Partial<UserRecord>, string]>([
    ['no name', { first_name: ' ' }, 'Please enter your name'],
    ['half an e-mail address', { email: 'salem@example' }, 'Please enter a valid e-mail address'],
    ["somebody else's e-mail address", { email: 'Mariam@example.com' }, 'already registered'],
    ['a number without its proof', { mobile: '505556677' }, 'could not be changed'],
  ])('refuses %s', async (_what, fields, words) => {
    // A copy, because the server changes this very object: without it the record would be compared
    // with itself. Each case but the first also sends a valid new name, so a half-done update
    // would show.
    const before = { ...salem };
    const { told, done } = refusal();
    await updateProfile({ first_name: 'Salim', ...fields }, ...done);
    expect(told.words).toContain(words);
    expect(salem).toEqual(before);
  });

  test('asks for a code after the number has changed', async () => {
    const { told, done } = refusal();
    // This is Mariam's number, so it is refused before the free one below is tried.
    await savePhoneNumber('502223344', '971', ...done);
    expect(told.words).toBe('This mobile number is already registered');

    await savePhoneNumber('91234567', '968');
    const phone = { mobile: '91234567', country_code: '968', country_symbol: 'OM' };
    // The record keeps '0' or '1' for this, while the fetched profile further down has true or
    // false.
    expect(salem).toMatchObject({ ...phone, is_verified: '0' });
    await ApiClient.post('user/verify/resend', { mobile: '91234567' });
    // The code is read from the server's world, where it is filed under the number without its
    // country code.
    const code = standIn.world.codes.get('91234567');
    await ApiClient.post('user/verify', { mobile: '91234567', calling_code: '+968', code });
    expect((await getProfile())?.data).toMatchObject({ ...phone, is_verified: true });
  });

  test('shows its photo to everybody, and keeps no other file', async () => {
    // The test browser lacks fetch.
    global.fetch = async () => ({ arrayBuffer: async () => Buffer.from('a photo') }) as never;
    const path = 'data:image/png;base64,';
    await updateProfile({ first_name: 'Salim', picture: { path, mime: 'image/png' } });
    // Asks without the client's token, as somebody who isn't signed in would.
    const photo = await ApiClient.get(salem.image!, { headers: { Authorization: null } });
    expect([salem.first_name, photo.data]).toEqual(['Salim', 'a photo']);

    const { told, done } = refusal();
    // Same path as before, so only the type can be the reason for the refusal.
    await updateProfile({ picture: { path, mime: 'image/svg+xml' } }, ...done);
    expect(told.words).toBe('Please choose a photo');
  });
});

test('a new password counts from now on', async () => {
  const { told, done } = refusal();
  await updatePassword({ old_password: 'wrong', password: 'new secret' }, ...done);
  expect(told.words).toBe('Your current password is wrong');
  await updatePassword({ old_password: 'kalvora', password: 'new secret' });
  expect(await signIn({ mobile: '501234567', password: 'new secret' })).toBe(200);
  expect(await signIn({ mobile: '501234567', password: 'kalvora' })).toBeUndefined();
});

// The token stands for Mona. In the first case the app claims Salem's address with it, in the
// second it sends none. Both times the sessions must be Salem's from the start and a new one for
// Mona.
test.each(['salem@example.com', undefined])(
  'an outside service signs nobody in as the customer whose address is %s',
  async (email) => {
    // Takes Mariam's address away too, so that a lookup by a missing address would find her and
    // fail the test.
    if (!email) delete mariam.email;
    const fields = { social_type: 'apple', social_token: 'apple-token-mona', email };
    await ApiClient.post('user/login/social', fields);
    expect([...standIn.world.sessions.values()].map((customer) => customer.email)).toEqual([
      'salem@example.com',
      'mona@example.com',
    ]);
  },
);

test('a deleted customer is gone, and can begin anew', async () => {
  // Gives the deletion a cart to remove, so that the empty carts below prove something.
  await ApiClient.post('cart/add', { product_id: 42, quantity: 1 });
  await deleteAccount();
  const { told, done } = refusal();
  await getProfile(...done);
  expect(told.words).toBe('Please login first');
  expect(await signIn({ mobile: '501234567', password: 'kalvora' })).toBeUndefined();
  const { customers, books, addresses, cards } = standIn.world;
  // Two of three customers are left. The sample addresses and cards must all have been Salem's, so
  // a sample added for someone else changes this line.
  expect([customers.length, addresses, cards]).toEqual([2, [], []]);
  for (const { carts, orders, favourites } of Object.values(books)) {
    expect([carts, orders, favourites.size]).toEqual([[], [], 0]);
  }

  const names = { first_name: 'Salem', last_name: 'Al Marri' };
  const phone = { mobile: '501234567', country_code: '971' };
  await ApiClient.post('user/register', { ...names, ...phone, password: 'kalvora' });
  expect(standIn.world.customers.at(-1)).toMatchObject({ ...names, balance: 0 });
});

test('a number is invited once', async () => {
  const invite = async (referral_mobile: string) => {
    const { told, done } = refusal();
    await addReferral({ referral_mobile, country_code: '971' }, ...done);
    return told.words;
  };
  // No words means that it was accepted. The next call writes the same number with its country
  // code, and it must be recognised.
  expect(await invite('050 777 8899')).toBe('');
  expect(await invite('+971507778899')).toBe('You have already invited this number');
  expect(await invite('501234567')).toBe('You can not invite yourself');
  expect(await invite('12')).toBe('Please enter a valid mobile number');
  expect((await fetchReferers())?.data).toMatchObject([
    { mobile: '507778899', code: 'Pending' },
    { code: 'FRIEND25' },
    { code: 'Pending' },
  ]);
});

test('notifications are unread until they were seen', async () => {
  const unread = async () => (await ApiClient.get('home')).data?.data;
  const seen = async () =>
    ((await ApiClient.get('user/notifications')).data!.data as { is_read: boolean }[]).map(
      ({ is_read }) => is_read,
    );
  expect(await unread()).toMatchObject({ counts: { notificaions: 3 } });
  // Shows the flags as they were before this request, three unread to match the count. Asking for
  // the home page didn't mark them, but this list does, so the count after it is 0.
  expect(await seen()).toEqual([false, false, false, true, true, true]);
  expect(await unread()).toMatchObject({ counts: { notificaions: 0 } });
  expect(new Set(await seen())).toEqual(new Set([true]));
});
