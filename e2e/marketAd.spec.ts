/*
 * Plays the visitor and the owner of market ads, opening the app directly on an ad by the id in
 * its path. Customers comment, reply, remove an ad or mark it as sold, while a guest is stopped by
 * a request to sign in. Failures are queued on `standIn` just before the step that is to meet
 * them, so the same step can then be repeated with success. The recorded requests show at the end
 * how often the server was really asked.
 */
import type { Page } from '@playwright/test';

import {
  button,
  expect,
  field,
  guest,
  home,
  radio,
  returningCustomer,
  sent,
  signIn,
  test,
  uae,
} from './app';

const CAMEL = 1;
/**
 * The returning customer must own this ad, since the tests remove it and change its state.
 */
const OWN_SHEEP = 2;

/**
 * Looks inside the dialog alone, so an alert elsewhere on the page can't be taken for the dialog's
 * own.
 */
const alert = (page: Page) => page.getByRole('dialog').getByRole('alert');

test('a comment and a reply stay typed until they are accepted', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae), `/app/product/market/${CAMEL}`);
  await button(page, 'Add a comment').click();
  const add = button(page, 'Add');
  await add.click();
  await expect(alert(page)).toHaveText('Please write your comment first');

  await field(page, 'Write your comment').fill('Is she still there?');
  // The answers are used in this order, and the loop expects their messages in the same order. A
  // refusal shows the server's own words; after a 500 nobody knows the outcome, so the text says
  // the comment may have arrived.
  standIn.next('ads/add-review', { refuse: 'Not now' }, { status: 500 });
  for (const reason of ['Not now', /may have arrived/]) {
    await add.click();
    await expect(alert(page)).toHaveText(reason);
  }
  // Answers now take 400 ms, which lets the second click of the double click arrive while the
  // first request is under way.
  standIn.always('ads/add-review', { wait: 400 });
  await add.dblclick();
  await expect(add).toBeHidden();
  await expect(page.getByText('Is she still there?')).toBeVisible();
  // Refused, failed and accepted make three. The press with an empty field and the second half of
  // the double click add none.
  expect(sent(standIn, 'ads/add-review')).toHaveLength(3);
  await button(page, 'Add a comment').click();
  // The text survived both failures, but once accepted it must not come back when the dialog is
  // opened again.
  await expect(field(page, 'Write your comment')).toHaveValue('');
  await button(page, 'Close').click();

  await button(page, 'Add reply').first().click();
  await field(page, 'Write a reply').fill('Thank you');
  // The same locator now finds the button of the reply dialog.
  await add.click();
  await expect(add).toBeHidden();
  await expect(page.getByText('Thank you')).toBeVisible();
  await expect(button(page, 'Hide replies')).toBeVisible();
});

test('a guest is asked to sign in, and nothing is sent', async ({ page, standIn, openApp }) => {
  await openApp(guest(standIn, uae), `/app/product/market/${CAMEL}`);
  const prompt = page.getByText('Please login first');
  const favorite = page.getByRole('checkbox', { name: 'Favorite' });
  for (const control of [
    favorite,
    button(page, 'Add reply').first(),
    button(page, 'Add a comment'),
  ]) {
    await control.click();
    await expect(prompt).toBeVisible();
    // The prompt has to be gone before the next control is pressed, or it would be in the way and
    // its text would pass the next check too early.
    await page.keyboard.press('Escape');
    await expect(prompt).toBeHidden();
  }
  // Filters by a part of the path, so any request with "add" in its path would show up here,
  // whichever control caused it.
  expect(standIn.requests.filter(({ path }) => /add/.test(path))).toEqual([]);
});

test('an ad that its owner removes is left once the server has agreed', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae), `/app/product/market/${OWN_SHEEP}`);
  const remove = async () => {
    await button(page, 'Remove Ad').click();
    await button(page, 'done').click();
  };
  standIn.next('ads/change-status', { refuse: 'Not now' });
  await remove();
  await expect(page.getByText('Not now')).toBeVisible();
  // This works only if the refusal left the customer on the ad, because the button is pressed
  // there again.
  await remove();
  await expect(page.getByText('Ten Naimi sheep from our farm')).toBeHidden();
  expect(sent(standIn, 'ads/change-status')).toHaveLength(2);
});

test('the own ads follow what their owner does with them', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn, uae), `/app/product/market/${OWN_SHEEP}`);
  await page.getByText('Click to verify').first().click();
  await page.getByRole('button', { name: 'SMS' }).click();
  // The code is filed under the number without a country code, and it exists only after the SMS
  // was requested.
  await expect.poll(() => standIn.world.codes.get('509998877')).toBeTruthy();
  await page.getByRole('textbox').fill(standIn.world.codes.get('509998877')!);
  await button(page, 'My Ads').click();

  // The ad itself may still be in the page behind the list, so hidden matches are left out of both
  // locators.
  const sheep = page.getByRole('button', { name: /^Ten Naimi sheep/ }).filter({ visible: true });
  const ewe = page.getByRole('button', { name: /^Najdi ewe/ }).filter({ visible: true });
  await button(page, 'Options, Ten Naimi sheep from our farm').click();
  await button(page, 'Change the ad to Sold').click();
  await expect(sheep).toBeHidden();
  await ewe.click();
  await button(page, 'Remove Ad').click();
  await button(page, 'done').click();
  // One ad was sold and the other removed, which empties the list; both then have to turn up under
  // Expired.
  await expect(page.getByText('No data available')).toBeVisible();
  await radio(page, 'Expired').click();
  await expect(sheep).toBeVisible();
  await expect(ewe).toBeVisible();
});

test('a guest who signs in from a linked ad goes on to the home', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(guest(standIn, uae), `/app/product/market/${CAMEL}`);
  // Waits for the price, such as "900 AED", as a sign that the ad has loaded. `\s` accepts a
  // non-breaking space as well.
  await expect(page.getByText(/^\d+\sAED$/).first()).toBeVisible();
  await page.getByRole('checkbox', { name: 'Favorite' }).click();
  await button(page, 'Login').click();
  await signIn(page);
  // A guest would get the prompt to sign in here, so a dialog that can be closed shows that the
  // customer is back on the ad and signed in.
  await button(page, 'Add a comment').click();
  await button(page, 'Close').click();
  await button(page, 'Back').click();
  // The app was opened on the ad, so the way back first passes the choice of an address before it
  // reaches the home.
  await page.getByRole('button', { name: /^Delivery to Home/ }).click();
  await expect(home(page)).toBeVisible();
});
