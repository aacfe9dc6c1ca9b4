/*
 * Exercises the app's bottom sheets one at a time on a sample page that prints what a sheet
 * answered in its status element. A test opens a sheet by its button, works in it and reads the
 * status: a value if something was chosen, `closed` if the sheet was left. Requests are checked on
 * the test server, whose replies are queued beforehand where a refusal or a delay matters.
 */
import type { Page } from '@playwright/test';
import { md5 } from 'js-md5';

import type { StandIn } from '../server/standIn';
import { expect, heldBack, openSample, test } from './app';

// These tests run against a separately built site with the samples instead of the app itself.
test.use({ site: 'e2e/stage/dist' });

/**
 * The match is exact, so that SMS does not also find the button Code by SMS.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Returns the expectation itself, so callers add the matcher and its retries cover the time a
 * sheet takes to answer.
 */
const answer = (page: Page) => expect(page.getByRole('status'));
const asked = (standIn: StandIn, path: string) =>
  standIn.requests.filter((request) => request.path === path);

test('the menu answers with the chosen item, or nothing when it is left', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'Sheets', 'ar');
  await press(page, 'Menu');
  await press(page, 'تسجيل كمتجر');
  await answer(page).toContainText('"id":8');

  await press(page, 'Menu');
  // A trial click does everything but click: it waits until the heading stands still and can be
  // reached. The sheet has then arrived, and the real click at 200, 100 lands beside it.
  await page.getByRole('heading', { name: 'القائمة' }).click({ trial: true });
  await page.mouse.click(200, 100);
  await answer(page).toHaveText('closed');
});

test('a code can come both ways unless the server says otherwise', async ({ page, standIn }) => {
  await openSample(page, standIn, 'Sheets');
  await press(page, 'Code channels');
  await press(page, 'Whatsapp');
  await answer(page).toHaveText('"whatsapp"');

  await press(page, 'Code by SMS');
  // `not.toBeAttached` is stricter than a check for hidden: the button must not exist in the page
  // at all.
  await expect(page.getByRole('button', { name: 'Whatsapp' })).not.toBeAttached();
  await press(page, 'SMS');
  await answer(page).toHaveText('"sms"');
});

test('a rating is sent once, and again only after a refusal', async ({ page, standIn }) => {
  // The first reply is a refusal held for 100 ms, long enough for the second half of the double
  // click to fall into the wait. A second request then would use up the success meant for the
  // retry.
  standIn.next(
    'user/rate-order',
    { wait: 100, refuse: 'Not delivered yet' },
    { body: { status: 200, data: null } },
  );
  await openSample(page, standIn, 'Sheets');
  await press(page, 'Rating');
  const send = page.getByRole('button', { name: 'Send Rating' });
  await send.dblclick();
  await expect(send).toHaveAttribute('aria-busy', 'false');
  await expect(page.getByText('"none yet"')).toBeVisible();
  await send.click();
  await answer(page).toHaveText('5');

  const ratings = asked(standIn, 'user/rate-order').map(({ fields }) => fields);
  const rating = { order_id: 1042, rating: 5, rating_suggestion: '' };
  // Two equal entries: the refused rating and its repetition, with the double click adding none.
  expect(ratings).toEqual([rating, rating]);
});

test('a phone number is saved with its proof on this request alone', async ({ page, standIn }) => {
  standIn.next(
    'user/update',
    { refuse: 'This number is taken' },
    { body: { status: 200, data: {} } },
  );
  await openSample(page, standIn, 'Sheets');
  await press(page, 'Phone number');
  await press(page, 'Submit');
  await expect(page.getByText('Fill the mobile')).toBeVisible();
  // An empty number is stopped in the sheet, before anything reaches the server.
  expect(asked(standIn, 'user/update')).toEqual([]);

  await page.getByRole('textbox', { name: 'Mobile number' }).fill('0501234567');
  await press(page, 'Submit');
  // It lies above the sheet.
  await page.getByRole('alert').getByText('This number is taken').click({ trial: true });
  await press(page, 'Submit');
  await answer(page).toHaveText('"saved"');

  // The first request was refused, so the second is the one that saved the number.
  const [, saved] = asked(standIn, 'user/update');
  // The leading zero is dropped: 0501234567 goes out as 501234567, with the country code in its
  // own field.
  expect(saved!.fields).toEqual({ mobile: '501234567', country_code: '971' });
  // The proof is computed from the number in its sent form, without the zero. A digest of the
  // typed form would not match.
  expect(saved!.headers['otp-token']).toBe(md5('501234567kalvora'));
  await press(page, 'Reason for removal');
  await expect.poll(() => asked(standIn, 'cancel_reasons')).toHaveLength(1);
  // A later request without the header shows that the proof was not left among the headers shared
  // by all requests.
  expect(asked(standIn, 'cancel_reasons')[0]!.headers).not.toHaveProperty('otp-token');
});

test('a number that is saved after its sheet was left still leads on', async ({
  page,
  standIn,
}) => {
  // The reply is held until `release` is called, so the sheet can be left while the number is
  // still being saved.
  const updated = heldBack();
  standIn.next('user/update', { wait: updated.wait, body: { status: 200, data: {} } });
  await openSample(page, standIn, 'Sheets');
  await press(page, 'Phone number');
  await page.getByRole('textbox', { name: 'Mobile number' }).fill('501234567');
  await press(page, 'Submit');
  await page.mouse.click(200, 100);
  await answer(page).toHaveText('closed');
  updated.release();
  // The status changes a second time: the late success is still reported after `closed`.
  await answer(page).toHaveText('"saved"');
});

test('an ad is removed for the last chosen reason, or for none', async ({ page, standIn }) => {
  await openSample(page, standIn, 'Sheets');
  await press(page, 'Reason for removal');
  await page.getByRole('radio', { name: 'I sold it here' }).click();
  await page.getByRole('radio', { name: 'I sold it elsewhere' }).click();
  await press(page, 'done');
  await answer(page).toHaveText('2');

  // A reply without a list leaves nothing to choose from. The sheet reports an error but can still
  // be finished, and answers with an empty list.
  standIn.next('cancel_reasons', { body: { status: 200, data: null } });
  await press(page, 'Reason for removal');
  await expect(page.getByRole('alert')).toHaveText('network error');
  await press(page, 'done');
  await answer(page).toHaveText('[]');
});

test('a sheet has the focus to itself until Escape closes it', async ({ page, standIn }) => {
  await openSample(page, standIn, 'Sheets');
  const opener = page.getByRole('button', { name: 'Phone number' });
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('dialog', { name: 'Add your Mobile Number' })).toBeFocused();
  const field = page.getByRole('textbox', { name: 'Mobile number' });
  // Waiting for `attached` rather than `visible` lets Tab be pressed before the animation is over.
  await field.waitFor({ state: 'attached' });
  // The sheet is still on its way up.
  await page.keyboard.press('Tab');
  await expect(field).toBeFocused();
  // The opener is hidden from the queries by role while the sheet is up, so the page behind cannot
  // be reached that way.
  await expect(opener).toBeHidden();
  // Focusing a field that is still off the screen can make the browser scroll its containers. No
  // element may have been moved like that, or the sheet would sit in the wrong place.
  await expect
    .poll(() => page.evaluate(() => [...document.querySelectorAll('*')].filter((e) => e.scrollTop)))
    .toEqual([]);

  const code = page.getByRole('button', { name: /^Select Country Code/ });
  await code.click();
  // The list of countries takes the place of the first sheet for assistive technology: two dialogs
  // must not be exposed at once.
  await expect(page.getByRole('dialog')).toHaveCount(1);
  await press(page, 'Close');
  await expect(code).toBeFocused();
  await field.focus();
  await page.keyboard.press('Escape');
  await answer(page).toHaveText('closed');
  // Focus goes back to where it came from at both levels: to the country button after the inner
  // sheet, to the opener after the outer one.
  await expect(opener).toBeFocused();
});
