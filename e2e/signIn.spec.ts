/*
 * Covers the ways into an account: password, registration, forgotten password, outside services
 * and the confirmation of a number by code. The first tests run the whole app from a phone with
 * stored settings, the last group opens the same pages from a sample that prints the customer in a
 * status element. A test acts through the page, then reads the requests and the customers, codes
 * and passwords kept by the test server. Codes are read from there too, so a test must wait until
 * one exists before typing it. Many buttons are double-clicked to prove that one request is sent.
 */
import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  enterAsGuest,
  expect,
  field,
  home,
  openSample,
  radio,
  returningCustomer,
  sent,
  signIn,
  StorageKeys,
  stored,
  tab,
  test,
  uae,
} from './app';

/**
 * Has the form in which the app stores the selected country, and is passed to `usedPhone` to be
 * written there as JSON.
 */
const saudi = { id: 2, name: 'السعودية', name_en: 'Saudi Arabia' };

/** A phone that has been used, but by nobody who is signed in. */
const usedPhone = (country?: object, language = 'en') => ({
  [StorageKeys.SelectedLanguage]: language,
  [StorageKeys.skipOnBoard]: 'true',
  'layout-direction': language === 'ar' ? 'rtl' : 'ltr',
  ...(country && { [StorageKeys.SelectedCountry]: JSON.stringify(country) }),
});

test('a customer signs in by keyboard, on the server of the chosen country', async ({
  page,
  standIn,
  openApp,
}) => {
  const [customer] = standIn.world.customers;
  // The customer has to belong to the country chosen below, whose calling code the login sends
  // along.
  Object.assign(customer!, { country_code: '966' });
  await openApp(usedPhone());
  await button(page, 'Login').click();
  await expect(page.getByRole('alert')).toHaveText('Region is required');
  // Without a country there is no server to ask, so the form stops before sending.
  expect(sent(standIn, 'user/login')).toHaveLength(0);

  await button(page, 'Country').click();
  await expect(button(page, 'Saudi Arabia')).toBeVisible();
  // The choice stands over the page.
  await expect(field(page, 'Mobile number')).toBeVisible();
  await button(page, 'Saudi Arabia').click();
  await field(page, 'Mobile number').fill('0501234567');
  // Enter leads from the number to the password, which is why the next text can be typed without
  // choosing a field. The second Enter submits.
  await page.keyboard.press('Enter');
  await page.keyboard.type('wrong');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Mobile number or password is wrong')).toBeVisible();
  // Spaces, the dash and the country code are removed, so this becomes 501234567, the same as
  // 0501234567 typed earlier.
  await field(page, 'Mobile number').fill('+966 50 123-4567');
  await field(page, 'Password').fill('kalvora');
  await button(page, 'Login').dblclick();
  await expect(page.getByText('Grandparents')).toBeVisible();

  const logins = sent(standIn, 'user/login');
  // One login failed on the password and one came from the double click.
  expect(logins).toHaveLength(2);
  expect(logins[1]).toMatchObject({
    server: 'meat/saudi',
    // The same number as before, in other signs.
    headers: { 'otp-token': logins[0]!.headers['otp-token'] },
    fields: {
      mobile: '501234567',
      country_code: '966',
      password: 'kalvora',
      device_type: 'android',
      device_token: 'browser-sample-token',
      device_brand: 'Browser',
    },
  });
  // The customer is also written to storage, not just shown on the page.
  expect(await stored(page, StorageKeys.UserData)).toContain('Salem');
});

test('a guest who is asked to sign in is back where it was', async ({ page, standIn, openApp }) => {
  await openApp(usedPhone(saudi));
  await enterAsGuest(page);
  const memberships = button(page, 'Become a special customer now');
  await expect(memberships).toBeVisible();
  // The country stored on the phone already decides the server for a guest's first request of this
  // kind.
  expect(sent(standIn, 'geolocation')[0]!.server).toBe('meat/saudi');

  await memberships.click();
  await button(page, 'Login').click();
  // The first sign-in page, with its guest entry, may remain in the document but must not be what
  // the guest sees.
  await expect(button(page, 'Guest Entry').last()).not.toBeInViewport();
  // Sign-in is left once and opened again, so the return is tested both without and with a login.
  await button(page, 'Back').click();
  await memberships.click();
  await button(page, 'Login').click();
  await signIn(page);
  await expect(home(page)).toBeVisible();
  await expect(tab(page, 'Home')).toBeVisible();
  // The sign-in page has to be out of sight after the login, not merely covered in part.
  await expect(field(page, 'Password')).not.toBeInViewport();
});

test('the account page has its sign-in over the tabs', async ({ page, openApp }) => {
  await openApp(usedPhone(saudi));
  await enterAsGuest(page);
  await tab(page, 'My account').click();
  await button(page, 'Login').click();
  await expect(field(page, 'Password')).toBeVisible();
  // The tabs must be gone for queries by role while sign-in lies over them.
  await expect(page.getByRole('tab')).toHaveCount(0);
  // Leaving and opening again must not leave a second sign-in page behind or lose the way back to
  // the account.
  await button(page, 'Back').click();
  await button(page, 'Login').click();
  await signIn(page);
  await expect(page.getByText('Salem Al Marri')).toBeVisible();
  await expect(tab(page, 'My account')).toHaveAttribute('aria-selected', 'true');
});

test('another country at a sign-in that is left takes the place along', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(usedPhone(uae));
  await enterAsGuest(page);
  const place = page.getByRole('button', { name: 'Deliver to:' });
  await expect(place).toContainText('Khalifa City');
  // Chooses a country on the sign-in page and then leaves without signing in. `last` is needed
  // because a page below can hold buttons of the same name.
  const choose = async (country: string) => {
    await button(page, 'Become a special customer now').click();
    await button(page, 'Login').click();
    await page
      .getByRole('button', { name: /^Country/ })
      .last()
      .click();
    await button(page, country).click();
    await button(page, 'Back').last().click();
  };
  // Choosing the country already in force must leave the delivery place alone.
  await choose('UAE');
  await expect(place).toContainText('Khalifa City');
  await choose('Oman');
  await expect(place).toContainText('Determine your location from the map');
  // The home page is loaded again after the change, so the latest request is polled until it goes
  // to the new country.
  await expect.poll(() => sent(standIn, 'home').at(-1)!.server).toBe('meat/oman');
  // These ids belong to the place in the former country. Sent on to the new one, they would name a
  // branch or region it does not know.
  for (const header of ['branch-id', 'emirate-id', 'region-id']) {
    expect(sent(standIn, 'home').at(-1)!.headers).not.toHaveProperty(header);
  }
  await place.click();
  await expect(button(page, 'Confirm').last()).toBeVisible();
});

test('a new account is confirmed by a code, in Arabic', async ({ page, standIn, openApp }) => {
  await openApp(usedPhone(saudi, 'ar'));
  await button(page, 'ليس لديك حساب؟ أنشئ حساباً').click();
  // Enter moves through the fields in their order, so only the first one is addressed by its
  // label.
  await field(page, 'الاسم الاول').fill('نورة');
  await page.keyboard.press('Enter');
  await page.keyboard.type('العتيبي');
  await page.keyboard.press('Enter');
  // The number is typed in Arabic digits with a leading zero, and must reach the server as
  // 555555555.
  await page.keyboard.type('٠٥٥٥٥٥٥٥٥٥');
  await page.keyboard.press('Enter');
  await page.keyboard.type('secret1');
  await button(page, 'تسجيل').dblclick();

  await button(page, 'Whatsapp').click();
  // The code exists only after the server has handled the request, and is filed under the number
  // without its zero.
  await expect.poll(() => standIn.world.codes.get('555555555')).toBeTruthy();
  // No field is clicked first: the code field must have taken the focus by itself, and a complete
  // code is submitted without a button.
  await page.keyboard.type(standIn.world.codes.get('555555555')!);
  // Nobody delivers to a new customer yet.
  await expect(button(page, 'تأكيد الموقع المحدد')).toBeVisible();

  // The rest must be empty, which shows that the double click registered the customer once.
  const [registration, ...others] = sent(standIn, 'user/register');
  expect(others).toHaveLength(0);
  expect(registration!.fields).toMatchObject({
    mobile: '555555555',
    country_code: '966',
    country_symbol: 'SA',
    first_name: 'نورة',
    last_name: 'العتيبي',
  });
  const [sending, ...again] = sent(standIn, 'user/verify/resend');
  expect(again).toHaveLength(0);
  expect(sending!.fields).toMatchObject({ mobile: '555555555', channel: 'whatsapp' });
  // The password was part of the registration and must not travel with the request for a code.
  expect(sending!.fields).not.toHaveProperty('password');
  expect(standIn.world.customers.at(-1)).toMatchObject({ is_verified: '1' });
});

test('where codes are switched off, a new account goes straight on', async ({
  page,
  standIn,
  openApp,
}) => {
  // This answer stands for every request for the settings in the test, while the 500 below is used
  // up by the first registration.
  standIn.always('settings', { body: { status: 200, data: { currency: 'AED', allow_otp: 0 } } });
  standIn.next('user/register', { status: 500 });
  await openApp(usedPhone(uae));
  await button(page, 'Don’t have an account? Create').click();
  await field(page, 'First Name').fill('Omar');
  await field(page, 'Last Name').fill('Saeed');
  await field(page, 'Mobile number').fill('509998877');
  await field(page, 'Password').fill('secret1');
  await button(page, 'Register').click();
  await expect(page.getByRole('alert')).toHaveText('HTTP status 500');
  await button(page, 'Register').dblclick();
  await expect(button(page, 'Location Selected')).toBeVisible();
  // The failed attempt and the double click make two. No code may be requested, since `allow_otp`
  // is 0.
  expect(sent(standIn, 'user/register')).toHaveLength(2);
  expect(sent(standIn, 'user/verify/resend')).toHaveLength(0);
});

test('a forgotten password is replaced, and sign-in is back in front', async ({
  page,
  standIn,
  openApp,
}) => {
  // The clock is replaced before the app opens, so that its timers, among them the countdown, can
  // be moved forward by the test.
  await page.clock.install();
  await openApp(usedPhone(uae));
  await button(page, 'Forgot Password?').click();
  await field(page, 'Mobile number').fill('501234567');
  await button(page, 'Send').dblclick();
  // The refusal is queued before a channel is chosen, because that choice is what sends the code.
  standIn.next('user/forget_password/send_code', { body: { status: 422 } });
  await radio(page, 'WhatsApp').click();
  // Runs the timers of 600 ms at once. The message may depend on one of them.
  await page.clock.runFor(600);
  await expect(page.getByText('Please make sure your number connected to whatsapp.')).toBeVisible();
  // Lets the countdown of a minute run out, after which the button to resend can be used. Pressing
  // it starts the count again, seen at 59.
  await page.clock.runFor(60_000);
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('Resend OTP after 59 second')).toBeVisible();

  // Three digits are not the code that was sent, so the check has to fail visibly and leave the
  // page open for another try.
  await page.keyboard.type('123');
  await button(page, 'Verify').click();
  await expect(page.getByText('This code is not right')).toBeVisible();
  // Emptying the field also puts the focus in it, so the right code can be typed straight after.
  await page.getByRole('textbox', { name: 'OTP Verification' }).fill('');
  await page.keyboard.type(standIn.world.codes.get('501234567')!);
  await button(page, 'Verify').dblclick();

  await expect(page.getByRole('heading', { name: 'Reset password' })).toBeVisible();
  await field(page, 'Password').fill('new secret');
  await page.keyboard.press('Enter');
  // One letter differs from the password above, so the two must be found unequal before anything
  // is sent.
  await page.keyboard.type('new secrot');
  await page.keyboard.press('Enter');
  await expect(page.getByText("New password and confirm password don't match")).toBeVisible();
  await field(page, 'Confirm Password').fill('new secret');
  await button(page, 'Reset password').dblclick();

  await expect(page.getByText('Your password has been resetted')).toBeVisible();
  await expect(button(page, 'Guest Entry')).toBeInViewport();
  // The pages of the reset must be removed, not just covered, so that Back cannot lead into a
  // finished reset.
  await expect(field(page, 'Confirm Password')).not.toBeAttached();
  // Neither the mismatch nor the second half of the double click sent a request of its own.
  expect(sent(standIn, 'user/forget_password/reset_password')).toHaveLength(1);
  expect(standIn.world.passwords.get(1)).toBe('new secret');
});

test('outside services sign in, and a new customer is asked for a number', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(usedPhone(uae));
  const choose = async (service: string, account: string) => {
    // The wait for the popup starts before the click that opens it, as the event could otherwise
    // be missed.
    const opened = page.waitForEvent('popup');
    await button(page, service).click();
    const choice = (await opened).getByRole('button', { name: account });
    // Its window closes at the click, which a click from here would not survive.
    await choice.evaluate((element: HTMLElement) => void setTimeout(() => element.click()));
    // The question for a new customer's number may hide it from screen readers by then.
    await expect(page.getByLabel('Login', { exact: true })).toHaveAttribute('aria-busy', 'false');
  };
  // A cancelled and a refused choice come first. The form must be ready again after both, or the
  // sign-in with Google could not start.
  await choose('Facebook', 'Cancel');
  await choose('Apple', 'Refuse');
  await choose('Google', 'Mona');
  await expect(page.getByText('Add your Mobile Number')).toBeVisible();
  await field(page, 'Mobile number').fill('507776655');
  await button(page, 'Submit').click();
  await expect(button(page, 'Location Selected')).toBeVisible();

  // A single request proves that the cancelled and the refused attempt never reached the server.
  const [social, ...others] = sent(standIn, 'user/login/social');
  expect(others).toHaveLength(0);
  expect(social!.fields).toMatchObject({
    social_type: 'google',
    social_profile_id: '1002',
    first_name: 'Mona',
    app_version: '8.0',
  });
  // The field for Apple must be absent, even though Apple was tried before Google.
  expect(social!.fields).not.toHaveProperty('appleAuth');
});

// Here the pages are opened as other features open them, and what counts is the customer they hand
// back.
test.describe('opened by other features', () => {
  test.use({ site: 'e2e/stage/dist' });
  const customer = (page: Page) => page.getByRole('status');
  // Waits for the choice of channels, asks for the code by SMS and types it once the server has
  // it. `mobile` must be in the server's form, without zero or country code, or the poll never
  // finds an entry.
  const typeCode = async (page: Page, standIn: StandIn, mobile: string) => {
    await expect(button(page, 'Whatsapp')).toBeVisible();
    await button(page, 'SMS').last().click();
    await expect.poll(() => standIn.world.codes.get(mobile)).toBeTruthy();
    await page.keyboard.type(standIn.world.codes.get(mobile)!);
  };

  test('sign-in over the tabs closes itself', async ({ page, standIn }) => {
    await openSample(page, standIn, 'SignIn');
    await button(page, 'Account').click();
    await button(page, 'Country').click();
    await button(page, 'UAE').click();
    await signIn(page);
    await expect(customer(page)).toHaveText('Salem Al Marri, 501234567, confirmed');
    // This login carries no proof of the number, and the start request is left out, unlike what
    // one might expect from a full launch.
    expect(sent(standIn, 'user/login')[0]!.headers).not.toHaveProperty('otp-token');
    expect(sent(standIn, 'start-app')).toHaveLength(0);
  });

  test('both questions before a checkout lead back to the cart', async ({ page, standIn }) => {
    const [salem] = standIn.world.customers;
    // The customer lacks both things a checkout asks for: a confirmed number and a first name.
    Object.assign(salem!, { is_verified: '0', first_name: '' });
    await openSample(page, standIn, 'SignIn', 'en', returningCustomer(standIn));
    const alerts: string[] = [];
    // The dialogs have to be accepted here, since Playwright no longer dismisses them once a
    // listener is attached.
    page.on('dialog', (dialog) => {
      alerts.push(dialog.message());
      dialog.accept();
    });

    await button(page, 'Number for a checkout').click();
    // Eight digits are one too few after the leading zero is left off, so this brings the first
    // alert. The number below, nine digits after its zero, is accepted.
    await field(page, 'Mobile number').fill('50123456');
    await page.keyboard.press('Enter');
    await field(page, 'Mobile number').fill('0507654321');
    await button(page, 'Next').dblclick();
    await typeCode(page, standIn, '507654321');
    // The first name is still empty, so the text begins with the surname.
    await expect(customer(page)).toHaveText(' Al Marri, 507654321, confirmed');

    await button(page, 'Name for a checkout').click();
    await button(page, 'Next').click();
    await field(page, 'First Name').fill('Salman');
    // The first Enter moves on to the last name, which is already filled, and the second submits.
    await page.keyboard.press('Enter');
    await page.keyboard.press('Enter');
    await expect(customer(page)).toHaveText('Salman Al Marri, 507654321, confirmed');
    // One alert for the short number and one for the missing name, in this order, and none for the
    // valid entries.
    expect(alerts).toEqual([
      expect.stringContaining('Please enter valid phone number'),
      expect.stringContaining('Please enter your first and last name'),
    ]);
  });

  test('a changed number is confirmed before its page closes', async ({ page, standIn }) => {
    await openSample(page, standIn, 'SignIn', 'ar', returningCustomer(standIn));
    await button(page, 'Changed number').click();
    await button(page, 'Whatsapp').click();
    await expect.poll(() => standIn.world.codes.get('559998877')).toBeTruthy();
    // Queued before the code is typed, because the fourth digit sends it without a button.
    standIn.next('user/verify', { refuse: 'Not this one' });
    await page.keyboard.type('1234');
    await expect(page.getByText('Not this one')).toBeVisible();
    // Replacing the refused code with the right one is enough to have it checked again.
    await page.getByRole('textbox').fill(standIn.world.codes.get('559998877')!);
    await expect(customer(page)).toHaveText('Salem Al Marri, 559998877, confirmed');
    const checked = sent(standIn, 'user/verify')[0]!.fields;
    // The country travels in two fields, both with the plus sign, unlike the plain digits used at
    // registration and login.
    expect(checked).toMatchObject({ code: '1234', calling_code: '+971', country_code: '+971' });
  });

  test('a refused code goes out again by the button only, a corrected one by itself', async ({
    page,
    standIn,
  }) => {
    await openSample(page, standIn, 'SignIn', 'en', returningCustomer(standIn));
    await button(page, 'Changed number').click();
    await button(page, 'Whatsapp').click();
    await expect.poll(() => standIn.world.codes.get('559998877')).toBeTruthy();
    const code = page.getByRole('textbox');
    // Lists the codes sent for checking so far, in order. It is a function so that polling reads
    // the requests afresh.
    const checked = () => sent(standIn, 'user/verify').map(({ fields }) => fields.code);

    standIn.next('user/verify', { refuse: 'Not this one' }, { refuse: 'Nor now', wait: 500 });
    await page.keyboard.type('1234');
    await expect(page.getByText('Not this one')).toBeVisible();
    // The field already holds four digits, so these two are ignored and the refused code is not
    // sent again on its own. Confirm sends 1234 a second time.
    await page.keyboard.type('56');
    await button(page, 'Confirm').click();
    await expect.poll(checked).toEqual(['1234', '1234']);

    const right = standIn.world.codes.get('559998877')!;
    // The second check is still held back for 500 ms when the right code goes in, so its late
    // refusal must not stop or undo the new one.
    await code.fill(right);
    await expect(customer(page)).toHaveText('Salem Al Marri, 559998877, confirmed');
    // Three checks in all: the automatic one, the one by the button and the corrected code.
    expect(checked()).toEqual(['1234', '1234', right]);
  });

  test('congratulations follow a confirmed number of an ad', async ({ page, standIn }) => {
    await openSample(page, standIn, 'SignIn', 'en', returningCustomer(standIn));
    await button(page, 'Numbers of an ad').click();
    await expect(page.getByText('+971 551112233')).toBeVisible();
    // The page shows the number with +971, while the code is filed under the nine digits alone.
    await typeCode(page, standIn, '551112233');
    await expect(page.getByText('Congratulations')).toBeVisible();
    // The question for the other number waits until the customer comes back.
    await expect(button(page, 'Whatsapp')).not.toBeVisible();
  });
});
