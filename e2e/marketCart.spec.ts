import type { Page } from '@playwright/test';

import {
  button,
  enterAsGuest,
  expect,
  fill,
  fillMarket,
  fingers,
  guest,
  heldBack,
  openMarketCart,
  radio,
  returningCustomer,
  scrollTo,
  sent,
  signIn,
  test,
  uae,
} from './app';

const DATES = 42;
const FEED = 3001;
const MINERAL_LICK = 3008;
const SADDLE = 3101;
const GLOVE = 3305;
const VISIT = 3506;

/**
 * The amount is text and has to be written as the page shows it: two decimals for a filled cart,
 * but a plain 0 for an empty one.
 */
const title = (page: Page, amount: string) =>
  page.getByRole('heading', { name: `Cart (${amount} AED)` });

test('departments can be ordered together, but clinics, and never the carts of another section', async ({
  page,
  standIn,
  openApp,
}) => {
  // These dates go into the cart of the meat section, which the end of the test expects to be
  // still there.
  fill(standIn, [DATES]);
  fillMarket(standIn, SADDLE, GLOVE, VISIT);
  await openApp(returningCustomer(standIn, uae));
  await openMarketCart(page);
  // The saddle for 1450 and one glove for 140 make 1590. The visit to the clinic, 420, isn't part
  // of it, as clinics are ordered separately.
  await expect(title(page, '1590.00')).toBeVisible();
  await expect(page.getByText('X2')).toBeVisible();

  // Of quick presses the last one counts, and what comes with each grows along.
  const edited = heldBack();
  // The first edit is held back so that the second press happens while it is under way. X6 must
  // appear before any answer; after the release the quantities 2 and 3 have been sent, and two
  // more gloves raise 1590 to 1870.
  standIn.next('cart/edit', { wait: edited.wait });
  const more = button(page, 'Increase, Falconer’s glove');
  await more.dblclick();
  await expect(page.getByText('X6')).toBeVisible();
  edited.release();
  await expect(title(page, '1870.00')).toBeVisible();
  expect(sent(standIn, 'cart/edit').map(({ fields }) => fields.quantity)).toEqual(['2', '3']);

  await page.getByRole('tab', { name: 'Veterinary clinics 1' }).click();
  await expect(title(page, '420.00')).toBeVisible();
  // The visit costs 420, so the 80 asked for here put the minimum at 500 AED.
  await expect(page.getByText('Add more products worth 80 AED')).toBeVisible();
  await expect(more).toHaveCount(0);

  const remove = button(page, 'Delete Product, Check before you buy');
  standIn.next('cart/delete', { refuse: 'Not now' });
  await remove.click();
  await expect(page.getByText('Not now')).toBeVisible();
  await remove.dblclick();
  // With its last product gone the clinic's tab has nothing to show, and the heading returns to
  // the departments that are ordered together.
  await expect(title(page, '1870.00')).toBeVisible();
  expect(sent(standIn, 'cart/delete')).toHaveLength(2);
  expect(standIn.world.books['meat/uae'].carts).toHaveLength(1);
});

test('too small a cart leads to its shop, where it grows, and on to the number to confirm', async ({
  page,
  standIn,
  openApp,
}) => {
  const stored = returningCustomer(standIn, uae);
  // Set before the app opens: an unverified customer must be sent to confirm the number, but not
  // before the cart is large enough.
  Object.assign(standIn.world.customers[0]!, { is_verified: 0 });
  fillMarket(standIn, MINERAL_LICK);
  await openApp(stored);
  await openMarketCart(page);
  const order = button(page, 'Complete the order');
  await order.click();
  const tooSmall = page.getByRole('dialog');
  await expect(tooSmall).toContainText('The minimum order from Green Pasture Feeds is 50 AED');
  await button(page, 'Continue Shopping').click();

  const barley = page.getByRole('button', { name: /^Barley, 40 kg/ });
  await scrollTo(page, barley);
  await barley.click();
  await expect(button(page, '1 in cart, one more Barley, 40 kg')).toBeVisible();
  await page.goBack();
  // 82 is above the minimum of 50, so the same button that opened the dialog now leads on.
  await expect(title(page, '82.00')).toBeVisible();
  await order.click();
  await expect(page.getByRole('heading', { name: 'Confirm phone number' })).toBeVisible();
});

test('an empty cart suggests what can go into it at once', async ({ page, standIn, openApp }) => {
  // The first request for the cart breaks off, which is what brings up the button to try again.
  standIn.next('cart', { cutOff: true });
  await openApp(returningCustomer(standIn, uae));
  await openMarketCart(page);
  await button(page, 'Try again').click();
  await expect(page.getByText('Your cart is empty!')).toBeVisible();
  await page.getByRole('button', { name: /^Alfalfa pellets/ }).click();
  await expect(title(page, '52.00')).toBeVisible();

  // Swiped aside, its card uncovers a button that takes it out again.
  const { x, y } = (await page.getByText('Alfalfa pellets').last().boundingBox())!;
  const touch = await fingers(page);
  // The finger starts 100 pixels right of the text and moves 80 to the left in steps of 20, as a
  // real swipe would.
  await touch('touchStart', { x: x + 100, y });
  for (const moved of [20, 40, 60, 80]) await touch('touchMove', { x: x + 100 - moved, y });
  await touch('touchEnd');
  // The uncovered button is clicked by position, at the height of the card. The click is repeated
  // until the total is 0, and the short timeout lets a try that came too early end quickly.
  await expect(async () => {
    await page.mouse.click(340, y);
    await expect(title(page, '0')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button(page, 'Continue Shopping').click();
  await expect(radio(page, 'Market')).toBeVisible();
});

test('a product leads to the cart, and the cart back', async ({ page, standIn, openApp }) => {
  fillMarket(standIn, GLOVE, VISIT);
  await openApp(returningCustomer(standIn, uae), `/app/product/darvo/${FEED}`);
  await button(page, 'Add to cart').first().click();
  await button(page, 'Go to cart').click();
  // The glove for 140 and the product just added for 52 make 192; the clinic's visit is again left
  // out.
  await expect(title(page, '192.00')).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(radio(page, 'Market')).toBeVisible();
});

test('a guest signs in to see the cart', async ({ page, standIn, openApp }) => {
  fillMarket(standIn, SADDLE);
  await openApp(guest(standIn, uae));
  await enterAsGuest(page);
  await openMarketCart(page);
  await expect(page.getByText('Please login first')).toBeVisible();
  // Being asked to sign in comes instead of loading: no cart may have been requested for a guest.
  expect(sent(standIn, 'cart')).toEqual([]);
  await button(page, 'Login').click();
  await signIn(page);
  await expect(title(page, '1450.00')).toBeVisible();
});
