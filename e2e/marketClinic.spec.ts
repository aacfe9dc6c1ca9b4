import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  choice,
  expect,
  field,
  fillMarket,
  freeTime,
  openMarketCart,
  placed,
  radio,
  ready,
  returningCustomer,
  sent,
  test,
  uae,
} from './app';

/** Of a clinic with dates, and of one that counts the days. */
const CHECK = 3506;
const DENTIST = 3513;
/** For which nobody has to come. */
const CONSULTATION = 3507;

const book = (standIn: StandIn) => standIn.world.books['market/uae'];
const next = (page: Page) => ready(page, 'Next');
const description = (page: Page) =>
  page.getByRole('textbox', { name: 'Describe the disease state' }).last();

async function openBooking(page: Page) {
  await openMarketCart(page);
  await page.getByRole('tab', { name: /^Veterinary clinics/ }).click();
  await button(page, 'Complete the order').click();
}

/** Takes a free hour of tomorrow, or of the second day. */
async function chooseTime(page: Page, shipment: number, method: string) {
  await button(page, 'Select Date & Time').nth(shipment).click();
  await choice(page, new RegExp(`^${method}`)).click();
  await page.getByRole('button', { expanded: false }).last().click();
  // Counted from zero, so this is the second entry: for the clinic that counts days it becomes the
  // day 2 expected in the order below.
  await page.getByRole('radiogroup', { name: 'Available Dates' }).getByRole('radio').nth(1).click();
  await freeTime(page).click();
  await button(page, 'done').click();
  // The sheet has to be gone before the caller goes on, or its next click could land while the
  // sheet still covers the page.
  await expect(button(page, 'done')).toBeHidden();
}

test('two clinics are booked at once, and what was said and chosen stays on the way', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, CHECK, DENTIST);
  await openApp(returningCustomer(standIn, uae));
  await openBooking(page);
  await description(page).fill('It limps');
  await chooseTime(page, 0, 'At the clinic');
  // Only the first of two clinics has its time here, so this step must be refused, and the note
  // about it must lie wholly in view.
  await next(page).click();
  await expect(page.getByText('Not All Options Selected')).toBeVisible();
  await expect(page.getByRole('note')).toBeInViewport({ ratio: 1 });
  await chooseTime(page, 1, 'Home visit');
  await next(page).click();
  await next(page).click();

  await expect(description(page)).toHaveValue('It limps');
  await description(page).fill('It limps on the left');
  // Back to where the times were chosen, past the address.
  await button(page, 'Edit: Day and time of receipt').last().click();
  await expect(description(page)).toHaveValue('It limps on the left');
  await next(page).click();
  await next(page).click();
  await choice(page, 'Cash on Delivery').click();
  await expect(ready(page, 'Complete the order')).toBeVisible();
  // Read before the order is placed, because the page with the total gives way to the
  // confirmation. The pattern wants a digit straight after the word, which passes over a bare
  // label.
  const total = await page
    .getByText(/^Total\d/)
    .last()
    .textContent();
  // Two quick clicks must still make a single order, which the empty rest of the list proves
  // further down.
  await button(page, 'Complete the order').last().dblclick();
  await expect(placed(page)).toBeVisible();

  const [order, ...others] = book(standIn).orders.filter(({ id }) => id < 70000);
  expect(others).toEqual([]);
  expect(order).toMatchObject({ notes: 'It limps on the left', address: { id: 1 } });
  // Shipments keep the order in which the times were chosen: the first clinic stores a calendar
  // date, the second a day number.
  expect(order!.shipments).toMatchObject([
    { method: { id: 11 }, delivery: { date: expect.stringMatching(/^20/) } },
    { method: { id: 12 }, delivery: { day: 2 } },
  ]);
  // An exact comparison, so a due sum of 120 would have to read Total120.00, a no-break space and
  // AED.
  expect(total).toBe(`Total${order!.sums.due.toFixed(2)}\u00A0AED`);
  expect(book(standIn).carts).toEqual([]);
});

test('whoever has no address yet adds one on the way', async ({ page, standIn, openApp }) => {
  fillMarket(standIn, CONSULTATION, DENTIST);
  await openApp(returningCustomer(standIn, uae));
  // Start-up has to be through while the addresses still exist; only then does their removal
  // happen unnoticed by the running app.
  await expect(radio(page, 'Market')).toBeVisible();
  // Deleted on another phone.
  standIn.world.addresses = [];
  await openBooking(page);
  await expect(page.getByText('Please choose a saved address first')).toBeVisible();
  await next(page).click();
  await expect(page.getByText('Please select your delivery address')).toBeVisible();
  await button(page, 'Add a new location').click();
  await field(page, 'Search').fill('khalifa');
  await page.getByRole('button', { name: /^Khalifa City/ }).click();
  await button(page, 'Location Selected').click();
  await field(page, 'Adress name *').fill('Stable');
  await field(page, 'Mobile number').fill('501234567');
  await page.getByRole('radio', { name: 'Work' }).click();
  await button(page, 'add address').click();
  // On its card, and above its time.
  await expect(page.getByRole('heading', { name: 'Caravan Vets' })).toHaveCount(2);
  // One time is enough to get past Next here, unlike in the test above, since the consultation
  // needs none.
  await chooseTime(page, 0, 'Home visit');
  await next(page).click();
  // The new address must already be chosen, without a tap on it.
  await expect(choice(page, /Stable/)).toBeChecked();
  await next(page).click();
  await expect(page.getByText(/Stable/).last()).toBeVisible();
  expect(sent(standIn, 'user/address/add')).toHaveLength(1);
});
