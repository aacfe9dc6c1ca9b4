import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  choice,
  expect,
  field,
  fill,
  freeTime,
  openSample,
  placed,
  ready,
  returningCustomer,
  sent,
  StorageKeys,
  test,
  uae,
} from './app';

test.use({ site: 'e2e/stage/dist' });

const SACRIFICE = 1;
const COOKED = { restaurant_id: '8', cooking_id: '801', cooking_persons: '2' };
const LAMB = 10;
const CHICKEN = 20;
const AJWA_DATES = 43;

/**
 * Reads the book afresh at every call, so it can be polled. Orders numbered 70000 and up are left
 * out. `toMatchObject` wants arrays of equal length, so a pattern with one entry also proves that
 * one order was placed.
 */
const orders = ({ world }: StandIn) =>
  world.books['meat/uae'].orders.filter(({ id }) => id < 70000);

/** Begins with what is in a tab of the cart. */
async function begin(page: Page, standIn: StandIn, department: string) {
  await openSample(page, standIn, 'StepByStep', 'en', {
    ...returningCustomer(standIn, uae),
    [StorageKeys.MultiCartLastDate]: '1',
  });
  await button(page, department).click();
}

/**
 * Needs the day and time to be chosen already. With Tamara the last click doesn't finish the
 * order: the instalments are asked first, and the caller has to press the button again.
 */
async function order(page: Page, payment: string | RegExp) {
  await ready(page, 'paying off').click();
  await choice(page, payment).click();
  await ready(page, 'Complete the order').click();
}

test('a sacrifice is picked up on a day counted from its order, and paid in parts', async ({
  page,
  standIn,
}) => {
  fill(standIn, [SACRIFICE]);
  await begin(page, standIn, 'Sacrifices');
  await choice(page, 'Delivery Points').click();
  await choice(page, /Khalifa City Market/).click();
  // Pressed too early on purpose: without a day the page must stay and say what is needed.
  await ready(page, 'paying off').click();
  await expect(page.getByText('Please select delivery date and time')).toBeVisible();
  await choice(page, 'Third day').click();
  await freeTime(page).click();
  await order(page, /^Tamara/);
  await expect(page.getByText('Select instalment option')).toBeVisible();
  await choice(page, 'Pay in 4 instalments').click();
  await ready(page, 'Complete the order').click();
  // The third day is stored as the count 3, not as a date.
  await expect
    .poll(() => orders(standIn))
    .toMatchObject([{ deliveryPoint: expect.any(Number), shipments: [{ delivery: { day: 3 } }] }]);
  expect(sent(standIn, 'orders/create')).toMatchObject([{ fields: { instalment: '4' } }]);
});

test('where nobody can pick a sacrifice up, nothing else is asked', async ({ page, standIn }) => {
  fill(standIn, [SACRIFICE]);
  standIn.always('delivery_points', { body: { status: 200, data: [] } });
  await begin(page, standIn, 'Sacrifices');
  // Seen before the switch to delivery points, so that its absence later means it was taken away,
  // not that it had yet to load.
  await expect(choice(page, 'First day')).toBeChecked();
  await choice(page, 'Delivery Points').click();
  await expect(page.getByText('No available delivery points')).toBeVisible();
  await expect(choice(page, 'First day')).toBeHidden();
  await expect(button(page, 'paying off')).toBeHidden();
  await choice(page, 'To Address').click();
  await expect(choice(page, 'First day')).toBeChecked();
  await expect(button(page, 'paying off')).toBeVisible();
});

test('the review says how a product was chosen', async ({ page, standIn }) => {
  fill(standIn, [SACRIFICE, COOKED]);
  await begin(page, standIn, 'Sacrifices');
  await freeTime(page).click();
  await ready(page, 'paying off').click();
  for (const text of ['18 kg', /^Cutting: /, /^Cooking method: /, /^Persons Number: 2/]) {
    await expect(page.getByText(text).filter({ visible: true })).toBeVisible();
  }
});

test('several shops deliver at once', async ({ page, standIn }) => {
  fill(standIn, [LAMB], [CHICKEN]);
  await begin(page, standIn, 'All');
  const together = page.getByRole('switch', { name: 'Set one return for all orders' });
  // On, choose, off, on again: the choice made for all shops must outlast the switch being turned
  // off.
  await together.click();
  await choice(page, /^Standard delivery/).click();
  await together.click();
  await together.click();
  await expect(choice(page, /^Standard delivery/)).toBeChecked();
  await expect(choice(page, /\d{4}-\d\d-\d\d$/).first()).toBeChecked();
  await freeTime(page).click();
  await ready(page, 'paying off').click();
  await field(page, 'Enter the coupon').fill('NOTHING');
  await button(page, 'activation').click();
  await expect(page.getByText('This voucher is not available')).toBeVisible();
  await button(page, 'OK').click();
  await choice(page, 'Cash on Delivery').click();
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  // The two lists given to `fill` end as two shipments of one order, with equal deliveries.
  const [one, other] = orders(standIn)[0]!.shipments;
  expect(one!.delivery).toEqual(other!.delivery);
  expect(sent(standIn, 'checkout/multi').at(-1)!.fields).toMatchObject({ emirate_id: '1' });
  expect(sent(standIn, 'orders/collection/create')[0]!.fields).not.toHaveProperty('day');
});

test('the recipient of a gift says where it goes', async ({ page, standIn }) => {
  fill(standIn, [AJWA_DATES, { is_gift: 1 }]);
  await begin(page, standIn, 'Gifts');
  await page.getByRole('switch', { name: 'Selecting data from the recipient' }).click();
  await field(page, "Recipient's name *").fill('Mariam');
  await page.getByPlaceholder("Recipient's contact number").fill('512345678');
  await choice(page, 'Dubai').first().click();
  await button(page, 'Select Date & Time').click();
  await choice(page, /^Standard delivery/).click();
  // Opens the last closed part of the page to reach the dates; a closed part added below it would
  // be opened instead.
  await page.locator('[aria-expanded=false]').last().click();
  await choice(page, /\d{4}-\d\d-\d\d$/)
    .first()
    .click();
  await freeTime(page).click();
  await ready(page, 'done').click();
  await order(page, 'Cash on Delivery');
  await expect(placed(page)).toBeVisible();
  expect(orders(standIn)).toMatchObject([
    { recipientName: 'Mariam', address: { receiver_name: 'Mariam', emirate_id: 2 } },
  ]);
});
