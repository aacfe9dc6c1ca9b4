import type { Page } from '@playwright/test';

import {
  button,
  enterAsGuest,
  expect,
  fill,
  guest,
  heldBack,
  returningCustomer,
  sent,
  signIn,
  tab,
  test,
  uae,
} from './app';

const SACRIFICE = 1;
const LAMB = 10;
const HAMOUR = 30;
const DATES = 42;
const AJWA_DATES = 43;

const openCart = (page: Page) => tab(page, 'Cart').click();
const shipments = (page: Page) => page.getByText(/^Shipment No/);
/**
 * The exact match keeps one amount from being found inside a longer one, as '69.00 AED' would be
 * in '169.00 AED'.
 */
const total = (page: Page, amount: string) => page.getByText(`${amount} AED`, { exact: true });

test('shops have carts of their own, and the checkout waits until each is large enough', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB], [DATES], [HAMOUR]);
  await openApp(returningCustomer(standIn, uae));
  await openCart(page);
  await expect(shipments(page)).toHaveCount(3);
  // The sum of lamb at 69, dates at 35 and hamour at 65, which the later totals bear out.
  await expect(total(page, '169.00')).toBeVisible();

  // Of quick presses the last one counts, also for whoever orders at once.
  const edited = heldBack();
  // Holding back the first edit makes the second press happen while the first is still unanswered.
  standIn.next('cart/edit', { wait: edited.wait });
  const more = button(page, 'Increase, Khalas dates');
  await more.click();
  await more.click();
  // The parent of the button holds the quantity. It reads 3 before any answer is released, so the
  // page counts ahead of the server.
  await expect(more.locator('..')).toHaveText('3');
  await button(page, 'Complete the order').click();
  edited.release();
  const tooSmall = page.getByRole('dialog');
  await expect(tooSmall).toContainText('The minimum order from Harbour Fish is 100 AED');
  // This check doesn't retry, so it has to follow the wait for the dialog. The quantities are sent
  // as totals and not as steps, and as strings.
  expect(sent(standIn, 'cart/edit').map(({ fields }) => fields.quantity)).toEqual(['2', '3']);
  // Two more packs of dates at 35 each: 169 + 70 = 239.
  await expect(total(page, '239.00')).toBeVisible();

  // Clears only the shop that is too small: 239 less 65 for the hamour leaves 174.
  await button(page, 'Cancel & Clear cart').click();
  await expect(shipments(page)).toHaveCount(2);
  await expect(total(page, '174.00')).toBeVisible();

  const remove = button(page, 'Take Lamb shoulder out of the cart');
  // The refusal serves one request only, so the same two presses succeed the second time and leave
  // three packs of dates, 3 x 35 = 105.
  standIn.next('cart/delete', { refuse: 'Not now' });
  await remove.click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await remove.click();
  await button(page, 'Yes').click();
  await expect(shipments(page)).toHaveCount(1);
  await expect(total(page, '105.00')).toBeVisible();
});

test('a question about one line outlasts the removal of another', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB], [HAMOUR], [DATES]);
  await openApp(returningCustomer(standIn, uae));
  await openCart(page);
  const deleted = heldBack();
  // The lamb is still being removed when the question about the dates opens. The release then
  // redraws the list under the open question, which must still be there for the next 'Yes'.
  standIn.next('cart/delete', { wait: deleted.wait });
  await button(page, 'Take Lamb shoulder out of the cart').click();
  await button(page, 'Yes').click();
  await button(page, 'Take Khalas dates out of the cart').click();
  deleted.release();
  await expect(shipments(page)).toHaveCount(2);
  await button(page, 'Yes').click();
  // The array also fixes the number of shipments, and the fish that was third is now numbered 1.
  await expect(shipments(page)).toHaveText(['Shipment No (1) : Harbour Fish']);
});

test('the keyboard reaches the cart, and nothing of the page behind it', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await openCart(page);
  await expect(shipments(page)).toBeVisible();
  // The click left the focus on the tab, so it is taken away before the presses of Tab are
  // counted.
  await tab(page, 'Cart').blur();
  // A locator is looked up anew at each use, so this one follows the focus through the loop.
  const focus = page.locator(':focus');
  for (const name of ['All', 'Like Lamb shoulder', 'Take Lamb shoulder out of the cart']) {
    await page.keyboard.press('Tab');
    await expect(focus).toHaveAccessibleName(name);
  }
});

test('a gift has a tab of its own, to which the confirmation of a number leads back', async ({
  page,
  standIn,
  openApp,
}) => {
  const [customer] = standIn.world.customers;
  const stored = returningCustomer(standIn, uae);
  // Has to happen before the app opens, so that the app meets a customer whose number is
  // unconfirmed.
  Object.assign(customer!, { is_verified: 0 });
  fill(standIn, [LAMB], [AJWA_DATES, { is_gift: 1 }]);
  await openApp(stored);
  await openCart(page);
  const gifts = page.getByRole('tab', { name: 'Gifts 1' });
  await gifts.click();
  await expect(shipments(page)).toHaveCount(1);
  await button(page, 'Complete the order').click();

  await button(page, 'Next').click();
  await button(page, 'SMS').last().click();
  await expect.poll(() => standIn.world.codes.get('501234567')).toBeTruthy();
  await page.keyboard.type(standIn.world.codes.get('501234567')!);
  await expect(gifts).toHaveAttribute('aria-selected', 'true');
  await expect(shipments(page)).toHaveText('Shipment No (1) : Valley Greens');

  // The chosen tab survives the confirmation but not a fresh visit: coming from the home, the cart
  // starts at 'All' again.
  await tab(page, 'Home').click();
  await openCart(page);
  await expect(page.getByRole('tab', { name: 'All' })).toHaveAttribute('aria-selected', 'true');
});

test('without a connection the cart shows what it last held, and says so', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB], [DATES]);
  await openApp(returningCustomer(standIn, uae));
  await openCart(page);
  await expect(total(page, '104.00')).toBeVisible();
  // Unlike `next`, `always` holds for every later request to the path, including those after the
  // reload, until it is set again.
  for (const path of ['cart', 'cart/edit', 'categories']) standIn.always(path, { cutOff: true });

  const more = button(page, 'Increase, Khalas dates');
  await more.click();
  await expect(button(page, 'Try again')).toBeVisible();
  // The failed edit is taken back, from the 2 that was asked for to the 1 that the server still
  // has.
  await expect(more.locator('..')).toHaveText('1');
  await expect(button(page, 'Complete the order')).toBeHidden();

  // The reload empties the page's memory while requests still fail, so the two shipments below
  // must come from something kept beyond it.
  await page.reload();
  await openCart(page);
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(shipments(page)).toHaveCount(2);
  for (const path of ['cart', 'cart/edit', 'categories']) standIn.always(path);
  await button(page, 'Try again').click();
  await expect(total(page, '104.00')).toBeVisible();
});

test('a guest is asked to sign in, and can go elsewhere', async ({ page, standIn, openApp }) => {
  fill(standIn, [LAMB]);
  await openApp(guest(standIn));
  await enterAsGuest(page);
  await openCart(page);
  await expect(page.getByText('Please login first')).toBeVisible();
  await tab(page, 'Home').click();
  await openCart(page);
  // Two visits to the cart as a guest must not have asked the server for one.
  expect(sent(standIn, 'cart')).toEqual([]);

  await button(page, 'Login').click();
  await signIn(page);
  await expect(shipments(page)).toHaveText('Shipment No (1) : Palm Butchery');
});

test('a sacrifice is picked up at a point that the customer chooses', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [SACRIFICE]);
  await openApp(returningCustomer(standIn, uae));
  await openCart(page);
  await page.getByRole('tab', { name: 'Sacrifices 1' }).click();
  await button(page, 'Complete the order').click();
  standIn.next('delivery_points', { refuse: 'Not now' });
  await button(page, 'Delivery Points').click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(button(page, 'Continue')).toHaveCount(0);

  await button(page, 'Try again').click();
  const points = page.getByRole('radio');
  await expect(points.first()).toBeChecked();
  await points.last().click();
  await expect(points.last()).toBeChecked();
  // Together with the check before it, this needs at least two points; with a single one, first
  // and last would be the same.
  await expect(points.first()).not.toBeChecked();
  await expect(button(page, 'Continue')).toBeVisible();
});
