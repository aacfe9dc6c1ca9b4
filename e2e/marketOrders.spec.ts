import type { Page } from '@playwright/test';

import { sampleAddresses } from '../server/addresses';
import { sampleOrder } from '../server/orders/sampleOrders';
import type { StandIn } from '../server/standIn';
import {
  button,
  choice,
  expect,
  fill,
  freeTime,
  openSample,
  radio,
  ready,
  returningCustomer,
  scrollTo,
  sent,
  test,
  uae,
} from './app';

const FEED = 3001;
const BARLEY = 3003;
const SADDLE = 3101;
const GLOVE = 3305;
const VISIT = 3506;

/**
 * A day in minutes, so the oldest sample below gets an age of 40 * 1440 = 57600.
 */
const DAY = 24 * 60;
const server = 'market/uae';
const atHome = { address: sampleAddresses[0] };

/** A booking, an order from one shop and one from two, and one that has arrived. */
function orderBefore({ world }: StandIn) {
  // Newest first, and later steps rely on the position: orders[1] is number 903. Order 900 has two
  // shops and shows up as 901 and 902, which is why those numbers are not used for others.
  world.books[server].orders = [
    sampleOrder(904, 0, [[VISIT]], {}, { server }),
    sampleOrder(903, 90, [[FEED, BARLEY]], atHome, { server }),
    sampleOrder(900, 120, [[SADDLE], [GLOVE]], atHome, { server }),
    sampleOrder(899, 40 * DAY, [[GLOVE]], atHome, { server }),
  ];
}

/**
 * Matches that are in the document but hidden are left out, so counts cover what can be seen.
 */
const card = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

test('what was just ordered is among the orders, and can be had again', async ({
  page,
  standIn,
  openApp,
}) => {
  // The server is named so that the goods land in the market's cart.
  fill({ ...standIn, server }, [FEED], [BARLEY]);
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Cart').last().click();
  await ready(page, 'Complete the order').click();
  await button(page, 'Select Date & Time').click();
  await choice(page, /^Standard delivery/).click();
  await choice(page, /\d{4}-\d\d-\d\d$/)
    .nth(1)
    .click();
  await freeTime(page).click();
  await ready(page, 'done').click();
  await ready(page, 'paying off').click();
  await choice(page, 'Cash on Delivery').click();
  await ready(page, 'Complete the order').click();
  await button(page, 'Track your order').click();

  // The order just placed is expected at the head of the book, and its id leads to its card.
  const [order] = standIn.world.books[server].orders;
  await expect(page.getByText('+2')).toBeVisible();
  await card(page, new RegExp(`#${order!.id}, Being prepared`)).click();
  await expect(page.getByText('Not Paid')).toBeVisible();
  await expect(page.getByText('+15 AED')).toBeVisible();

  // Two answers in a row: the first attempt is refused, the second succeeds after a delay.
  standIn.next('user/repeat-order/add', { refuse: 'Sold out' }, { wait: 400 });
  const again = button(page, 'Reorder').last();
  await again.click();
  await expect(page.getByText('Sold out')).toBeVisible();
  // The second click falls into the delay and must send nothing. One refused and one accepted
  // request make the two counted below.
  await again.dblclick();
  await expect(page.getByRole('heading', { name: 'Cart (120.00 AED)' })).toBeVisible();
  expect(sent(standIn, 'user/repeat-order/add')).toHaveLength(2);
});

test('the home leads to earlier orders, their bills, and a booking to have again', async ({
  page,
  standIn,
  openApp,
}) => {
  orderBefore(standIn);
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
  const all = page.getByRole('button', { name: /^All: Want to order/ });
  await scrollTo(page, all);
  await all.click();

  await button(page, 'Bill #903').click();
  await expect(page.getByTitle('Invoice', { exact: true })).toBeVisible();
  // The bill lies over the list, so going back must bring the list with its cards again.
  await page.goBack();
  await card(page, /#900/).click();
  // An order from two shops opens into one card for each shop, with a number of its own.
  await expect(card(page, /^Order number, #90[12], On its way/)).toHaveCount(2);
  await page.goBack();
  await expect(card(page, /#899, Delivered/)).toBeVisible();

  await card(page, /#904, Booked/).click();
  await expect(page.getByText('At the clinic')).toBeVisible();
  // A booking that is had again must end under the clinics, not under the goods.
  await button(page, 'Reorder').last().click();
  await expect(
    page.getByRole('tab', { name: /^Veterinary clinics/, selected: true }),
  ).toBeVisible();
});

test.describe('reservations', () => {
  // Applies to this group alone; the tests above keep the usual site.
  test.use({ site: 'e2e/stage/dist' });

  test('an order moves to the previous ones once it has arrived', async ({ page, standIn }) => {
    orderBefore(standIn);
    await openSample(page, standIn, 'Reservations', 'en', returningCustomer(standIn, uae));
    await expect(card(page, /^Order number/)).toHaveCount(2);
    await card(page, /#903, On its way/).click();
    await expect(page.getByText('Standard delivery')).toBeVisible();
    // Such a high count makes the shipment of order 903 arrive. The open app is not told, so the
    // list must find out when it is shown again.
    standIn.world.books[server].orders[1]!.shipments[0]!.watched = 1e6;
    await page.getByRole('button', { name: 'Back' }).click();
    await expect(card(page, /^Order number/)).toHaveCount(1);

    await radio(page, 'my previous requests').click();
    // Order 903 joins 899, which had arrived from the start.
    await expect(card(page, /^Order number, #(903|899), Delivered/)).toHaveCount(2);
  });
});
