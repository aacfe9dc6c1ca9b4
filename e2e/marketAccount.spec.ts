/*
 * Drives the market's account page in a browser while `standIn` plays the server. A test first
 * chooses who uses the app, a guest or a returning customer, then opens the app and walks to the
 * account. From there it signs in and out, edits the profile, keeps addresses or invites a number.
 * Expectations on the page wait for the app to settle, and the counts of recorded requests come
 * after them, because those counts are plain checks that don't wait. Many double clicks stand for
 * impatient taps, which must reach the server once.
 */
import type { Page } from '@playwright/test';

import {
  button,
  choosePicture,
  enterAsGuest,
  expect,
  field,
  fillMarket,
  guest,
  home,
  radio,
  ready,
  returningCustomer,
  sent,
  signIn,
  tab,
  test,
  uae,
} from './app';

const toAccount = async (page: Page) => {
  await radio(page, 'Market').click();
  await tab(page, 'My account').click();
};

test('a guest signs in from the account of the market and is back in it, and out at a tap', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(guest(standIn, uae));
  await enterAsGuest(page);
  await toAccount(page);
  await button(page, 'Login').click();
  await signIn(page);

  await expect(page.getByRole('button', { name: 'My Wallet' })).toContainText('250 AED');
  await button(page, 'Log out').dblclick();
  await expect(button(page, 'Guest Entry')).toBeVisible();
  expect(standIn.world.sessions.size).toBe(0);
  expect(sent(standIn, 'user/logout')).toHaveLength(1);
});

test('what customers change about themselves in the market shows in the meat section', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await toAccount(page);
  await button(page, 'Edit profile').last().click();
  await button(page, 'Select Image').click();
  await choosePicture(page);
  await field(page, 'First Name').fill('Salman');
  // An address without an @ has to be stopped with an alert about the mail; the same form is then
  // sent again with a full address.
  await field(page, 'Email').fill('salman');
  await field(page, 'Mobile number').fill('0507654321');
  await button(page, 'Update').click();
  await expect(page.getByRole('alert')).toContainText('mail');
  await field(page, 'Email').fill('salman@example.com');
  await button(page, 'Update').dblclick();
  await button(page, 'SMS').last().click();
  const { codes } = standIn.world;
  // The number was typed as 0507654321, but the code is filed under 507654321, without the leading
  // zero. Polling until the code exists is what allows the `!` in the next step.
  await expect.poll(() => codes.get('507654321')).toBeTruthy();
  // The keys go to whatever has the focus, so the place for the code must have taken it by itself.
  await page.keyboard.type(codes.get('507654321')!);
  await expect(page.getByText('Salman Al Marri')).toBeVisible();
  // Update was pressed three times, once alone and once as a double click, yet two requests may go
  // out.
  expect(sent(standIn, 'user/update')).toHaveLength(2);

  await tab(page, 'Home').click();
  await home(page).click();
  await tab(page, 'My account').click();
  await expect(page.getByText('Salman Al Marri')).toBeVisible();
  await expect(page.getByText('+971507654321')).toBeVisible();
  // The picture's address is read from the customer's record at this point, after the update, so
  // the page is compared with what the server now holds.
  const picture = page.locator(`img[src="${standIn.world.customers[0]!.image}"]`);
  await expect(picture).toBeVisible();
});

test('both sections share one address book', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn, uae));
  await toAccount(page);
  await button(page, 'My saved addresses').click();
  // A locator is looked up anew at each use. This one matches one entry now, two after a second
  // Khalifa City address is added, and one again after a removal.
  const atHome = page.getByRole('radio', { name: /Khalifa City/ });
  const office = page.getByRole('radio', { name: /Al Barsha/ });
  await expect(atHome).toBeChecked();

  // The two answers are used up in order: the first tap is refused and must leave the old tick in
  // place, the second waits 400 ms so that both clicks of the double tap fall into one request.
  // That makes two requests for three clicks.
  standIn.next('user/address/update', { refuse: 'Not now' }, { wait: 400 });
  await office.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(atHome).toBeChecked();
  await office.dblclick();
  await expect(office).toBeChecked();
  await expect(atHome).not.toBeChecked();
  expect(sent(standIn, 'user/address/update')).toHaveLength(2);

  await button(page, 'Add a new location').click();
  await field(page, 'Search').fill('khalifa');
  await page.getByRole('button', { name: /^Khalifa City/ }).click();
  await button(page, 'Location Selected').click();
  await button(page, 'add address').dblclick();
  await expect(atHome).toHaveCount(2);
  expect(sent(standIn, 'user/address/add')).toHaveLength(1);

  // Playwright's `click` insists on a single match, so just one entry may have a delete button
  // whose name begins with "Delete, Home".
  const remove = async () => {
    await page.getByRole('button', { name: /^Delete, Home/ }).click();
    await ready(page, 'Yes').dblclick();
  };
  // The connection breaks during the first removal: the entry has to stay in the list, and a
  // second attempt has to work.
  standIn.next('user/address/delete', { cutOff: true });
  await remove();
  await expect(page.getByText('network error')).toBeVisible();
  await expect(atHome).toHaveCount(2);
  await remove();
  await expect(atHome).toHaveCount(1);

  await tab(page, 'Home').click();
  await home(page).click();
  await tab(page, 'My account').click();
  await button(page, 'My saved addresses').click();
  // Two addresses at the start, one added and one removed leave two, and the tick is still on Al
  // Barsha.
  await expect(page.getByRole('radio', { name: /^Delivery to/ })).toHaveCount(2);
  await expect(page.getByRole('radio', { name: /Al Barsha/ })).toBeChecked();
});

test('orders of the market go to the address that is ticked', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await toAccount(page);
  await button(page, 'My saved addresses').click();
  await page.getByRole('radio', { name: /Al Barsha/ }).click();
  await expect(page.getByRole('radio', { name: /Al Barsha/ })).toBeChecked();

  // The cart is filled on the server while the app is already running, after the address was
  // ticked.
  fillMarket(standIn, 3001);
  await tab(page, 'Menu').click();
  await button(page, 'Cart').last().click();
  await button(page, 'Complete the order').last().click();
  await expect(button(page, 'paying off')).toBeVisible();
  // Hidden matches are filtered out, so an address in a page that is no longer in view can't
  // satisfy this check.
  await expect(page.getByText(/Al Barsha/).filter({ visible: true })).toHaveCount(1);
});

test('a number invited in the market goes out as it was typed', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await toAccount(page);
  const share = page.getByRole('button', { name: /Get 1000 Point/ });
  await share.click();
  const number = field(page, 'Phone number');
  // Pressed while the field is empty; the list of requests at the end shows that this sent
  // nothing.
  await button(page, 'Send').click();
  await number.fill('0561112233');
  standIn.next('user/referral/add', { status: 503 });
  // The listener has to be in place before Enter is pressed. Once a page has a dialog listener,
  // Playwright leaves closing the dialog to it, and an open dialog would block the page.
  page.on('dialog', (message) => message.accept());
  await number.press('Enter');
  await expect.poll(() => sent(standIn, 'user/referral/add').length).toBe(1);
  await expect(ready(page, 'Send')).toBeVisible();
  await expect(number).toHaveValue('0561112233');
  await button(page, 'Send').dblclick();
  await expect(page.getByText('Invitation sent successfully')).toBeVisible();
  await expect(number).not.toBeAttached();
  // One entry is the attempt answered with 503, the other the double click. Both keep the leading
  // zero, unlike the profile's mobile number.
  expect(sent(standIn, 'user/referral/add').map(({ fields }) => fields)).toEqual([
    { referral_mobile: '0561112233' },
    { referral_mobile: '0561112233' },
  ]);
});
