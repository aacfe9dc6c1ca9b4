/*
 * Tests how the app starts, from an empty storage, with a returning customer and when the server
 * fails, refuses or demands an update. Each test prepares the answers of `standIn`, opens the app
 * with chosen storage entries, and then checks the page, the storage or the recorded requests. The
 * answers have to be prepared before `openApp`, because the start asks for them right away.
 */
import { DOUBLE_TAP } from '../src/core/after';
import { button, expect, home, returningCustomer, sent, StorageKeys, stored, test } from './app';

test('a first start asks for language and country and ends at sign-in, in Arabic', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp();
  await page.getByRole('radio', { name: 'عربي' }).click();
  await expect(page.getByRole('button', { name: 'متابعه' })).toBeVisible();
  // Choosing a language already changes the page, but nothing is stored until it is confirmed with
  // the button.
  expect(await stored(page, StorageKeys.SelectedLanguage)).toBeNull();

  const startApp = standIn.requests.find(({ path }) => path === 'start-app')!;
  expect(startApp).toMatchObject({ server: 'meat/uae', encoding: 'application/json' });
  expect(startApp.fields).toEqual({
    app_version: '8.0',
    device_brand: 'Browser',
    enabled_notification: true,
  });
  // There is no session, branch or confirmed language yet, so the first request must go out
  // without the headers that carry them.
  for (const header of ['authorization', 'version', 'app-version', 'lang', 'branch-id']) {
    expect(startApp.headers).not.toHaveProperty(header);
  }

  await page.getByRole('button', { name: 'متابعه' }).click();
  // Marking Oman is enough to send the next request to that country's server, before the button is
  // pressed.
  await page.getByRole('radio', { name: 'عمان' }).click();
  await expect
    .poll(() => standIn.requests.at(-1))
    .toMatchObject({ server: 'meat/oman', path: 'settings' });
  // The button of the country page would take a press this soon after the last one for a double
  // tap and ignore it.
  await page.waitForTimeout(DOUBLE_TAP);
  await page.getByRole('button', { name: 'متابعه' }).click();

  await expect(page.getByText('نوفر لك خيارات كثيرة، اختر منها ما تريد')).toBeInViewport();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');
  await page.getByRole('button', { name: 'التالي' }).click();
  await expect(page.getByText('على ذوقك')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'التالي' }).click();
  await page.getByRole('button', { name: 'أبدا' }).click();

  const signIn = page.getByText('مرحباً بك، سجل دخولك');
  await expect(signIn).toBeVisible();
  // The second start must skip the introduction and go to sign-in, with language and country read
  // from the storage.
  await page.reload();
  await expect(signIn).toBeVisible();
  expect(standIn.requests.at(-1)).toMatchObject({ server: 'meat/oman', headers: { lang: 'ar' } });
});

test('a returning customer comes straight in', async ({ page, standIn, openApp }) => {
  const customer = returningCustomer(standIn);
  // Stored as if the app had been opened from a notification, whose id has to reach the server
  // exactly once.
  const message = { data: { notification_id: '77' } };
  await openApp({
    ...customer,
    [StorageKeys.PushNotificationData]: JSON.stringify(message),
    [StorageKeys.SelectedEmira]: JSON.stringify({ id: 41 }),
    [StorageKeys.SelectedRegion]: JSON.stringify({ id: 411 }),
  });
  await expect(home(page)).toBeVisible();
  await expect.poll(() => standIn.world.clickedNotifications).toEqual(['77']);

  // The token is taken from the same storage entry that the app reads, so the header is compared
  // with what was really stored.
  const { token } = JSON.parse(customer[StorageKeys.UserData]!);
  // Each of these requests must go out once: a second one would mean that the start ran twice. The
  // path is given to `expect` so that a failure names it.
  for (const path of ['start-app', 'user/profile', 'user/update_token']) {
    const asked = standIn.requests.filter((request) => request.path === path);
    expect(asked, path).toHaveLength(1);
    expect(asked[0], path).toMatchObject({
      server: 'meat/saudi',
      headers: { authorization: `Bearer ${token}`, version: '8.0', 'app-version': '8.0' },
    });
  }
  const updateToken = standIn.requests.find(({ path }) => path === 'user/update_token')!;
  // This request is form encoded, unlike `start-app`, which the first test expects as JSON.
  expect(updateToken.encoding).toBe('application/x-www-form-urlencoded');
  expect(updateToken.fields).toEqual({ device_token: 'browser-sample-token' });
  // The stored emirate 41 and region 411 travel as headers, and as strings.
  const branches = standIn.requests.find(({ path }) => path === 'branches')!;
  expect(branches.headers).toMatchObject({ 'emirate-id': '41', 'region-id': '411' });
});

test('a session without a country waits for the server and still comes in', async ({
  page,
  standIn,
  openApp,
}) => {
  // The slow answer keeps the welcome page up long enough to be seen before the home follows.
  standIn.next('start-app', { wait: 500 });
  // Takes the country out of the customer's storage entries and keeps the rest.
  const { [StorageKeys.SelectedCountry]: _, ...customer } = returningCustomer(standIn);
  await openApp(customer);
  await expect(page.getByText('Welcome', { exact: true })).toBeVisible();
  await expect(home(page)).toBeVisible();
  // The settings depend on the country, so they are asked for once it is known, and not a second
  // time.
  await expect.poll(() => sent(standIn, 'settings')).toHaveLength(1);
});

test('a dead token ends at sign-in, with nothing left of the session', async ({
  page,
  standIn,
  openApp,
}) => {
  const customer = returningCustomer(standIn);
  await openApp(customer);
  await expect(home(page)).toBeVisible();
  // What this run still asks for would start the app anew in the middle of the reload.
  await page.waitForLoadState('networkidle');
  // The server forgets its sessions while the browser keeps its token, so the next start sends a
  // token that is no longer valid.
  standIn.world.sessions.clear();
  // The app starts anew as soon as it hears of it, maybe before the page has loaded.
  await page.reload({ waitUntil: 'commit' });
  await expect(page.getByText('Welcome to Login')).toBeVisible();
  // The session lies in two places, its own entry and the persisted store, and both have to be
  // cleared.
  expect(await stored(page, StorageKeys.UserData)).toBeNull();
  expect(await stored(page, 'persist:root')).not.toContain('Salem');
});

test.describe('without a server', () => {
  // A new customer is stopped on the language page and a returning one on the welcome page, but
  // both have to read the error.
  const cases = [
    { phone: 'new', opens: 'Choose Language' },
    { phone: 'returning', opens: 'Welcome' },
  ];
  for (const { phone, opens } of cases) {
    test(`a ${phone} customer reads why nothing goes on`, async ({ page, standIn, openApp }) => {
      // `always` rather than `next`, so that repeated attempts fail too and the message stays.
      for (const path of ['start-app', 'settings', 'available_countries', 'user/profile']) {
        standIn.always(path, { cutOff: true });
      }
      await openApp(phone === 'new' ? {} : returningCustomer(standIn));
      await expect(page.getByText(opens, { exact: true })).toBeVisible();
      await expect(page.getByText('network error')).toBeVisible();
    });
  }
});

test('a refused start says why, and goes on once it is let in', async ({
  page,
  standIn,
  openApp,
}) => {
  // Only the next start is refused, so the press on "Try again" gets the usual answer and leads
  // home.
  standIn.next('start-app', { refuse: 'We are closed for maintenance' });
  await openApp(returningCustomer(standIn));
  await expect(page.getByText('We are closed for maintenance')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(home(page)).toBeVisible();
});

test('a double tap does not skip the choice of a country, whose list can be asked for again', async ({
  page,
  standIn,
  openApp,
}) => {
  // The first request for the countries fails and the one after "Try again" succeeds.
  standIn.next('available_countries', { cutOff: true });
  await openApp();
  // The second click may land on the country page that has just opened. Had it gone on from there,
  // the "Try again" of the list would not be found.
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('radio', { name: 'Oman' }).click();
  // Oman was marked but not confirmed. After the reload the language page comes again, and the
  // country page still has to show the mark.
  await page.reload();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('radio', { name: 'Oman' })).toBeChecked();
});

test('the country that is marked at the start is the one to sign in with', async ({
  page,
  openApp,
}) => {
  await openApp();
  await page.getByRole('button', { name: 'Continue' }).click();
  // UAE is marked without a press, and the test confirms it as it is, so a preset country must
  // count like a chosen one.
  await expect(page.getByRole('radio', { name: 'UAE' })).toBeChecked();
  await page.waitForTimeout(DOUBLE_TAP);
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  // A ratio of 1 waits until the slide is entirely in view, so the next press doesn't fall in the
  // middle of the movement.
  await expect(page.getByText('Like what you like')).toBeInViewport({ ratio: 1 });
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Start' }).click();
  await expect(page.getByRole('button', { name: 'Country, UAE' })).toBeVisible();
});

test('a demanded update stands in front of everything and can’t be left', async ({
  page,
  standIn,
  openApp,
}) => {
  // Answers each start this way, since the test opens the app twice.
  standIn.always('start-app', { body: { status: 200, data: { should_update: true }, msg: '' } });
  const prompt = page.getByText('There is a new version');

  await openApp();
  // Only attached, not visible, because the prompt lies in front of the language page.
  await expect(page.getByText('Choose Language')).toBeAttached();
  await expect(prompt).toBeVisible();

  await openApp(returningCustomer(standIn));
  // A new window lies under a cover for a moment.
  await button(page, 'Update').click({ trial: true });
  // Neither the Escape key nor a click near the corner, beside the window, may close the prompt.
  await page.keyboard.press('Escape');
  await page.mouse.click(10, 10);
  await expect(prompt).toBeVisible();
  // For a returning customer the home isn't even built behind the prompt.
  await expect(home(page)).not.toBeAttached();
});

test('a connection that fails once delays the slides only', async ({ page, openApp }) => {
  let attempts = 0;
  // `attempts++` gives the count before it is raised: the first request sees 0 and is aborted, the
  // second sees 1 and goes through.
  await page.route(/laterPart.*\.js/, (route) => (attempts++ ? route.continue() : route.abort()));
  await openApp({ [StorageKeys.SelectedLanguage]: 'en' });
  await expect(page.getByRole('button', { name: 'Next' })).toBeVisible();
  // Two requests mean one failure and one retry that worked, with no further loading after it.
  expect(attempts).toBe(2);
});
