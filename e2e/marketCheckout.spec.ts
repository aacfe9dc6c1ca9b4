import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  choice,
  choosePicture,
  expect,
  field,
  fill,
  fillMarket,
  freeTime,
  heldBack,
  newcomer,
  openMarketCart,
  placed,
  radio,
  ready,
  returningCustomer,
  sent,
  StorageKeys,
  tab,
  test,
  uae,
} from './app';

const AJWA_DATES = 43;
const FEED = 3001;
const SADDLE = 3101;
const GLOVE = 3305;
const WOODEN_HORSE = 3601;
/**
 * A voucher: on its own it asks for neither an address nor a time.
 */
const RIDING_LESSON = 3604;

/**
 * Label and amount run together in the text, as in "Total162.75", so a digit must follow directly.
 * Totals on pages that are hidden are left out.
 */
const total = (page: Page) => page.getByText(/^Total\d/).filter({ visible: true });
const coupon = (page: Page) => field(page, 'Enter the coupon');
const orders = ({ world }: StandIn) => world.books['market/uae'].orders;

async function completeCart(page: Page, department = 'All') {
  // Tabs carry a count behind their name, as in "Veterinary clinics 1", so the name is matched
  // from its start.
  await page.getByRole('tab', { name: new RegExp(`^${department}`) }).click();
  await ready(page, 'Complete the order').click();
}

/** Goes from the home to the page behind the cart. */
async function openCheckout(page: Page, department?: string) {
  // `openMarketCart` opens the cart, and `completeCart` picks the department and goes on. Tests
  // that are already in the cart call `completeCart` alone.
  await openMarketCart(page);
  await completeCart(page, department);
}

/**
 * Anchored at the end alone, because a day's text may have more in front of its date. Without the
 * g flag `exec` keeps no position between calls, so the pattern can be shared.
 */
const DATE = /\d{4}-\d\d-\d\d$/;

/** Takes one of the days and tells its date. It may move in the list while another way to deliver loads. */
async function chooseDay(page: Page, index: number) {
  // The position is used just once, to read the date; the click then goes by the date. With index
  // 2 and a third entry ending in 2030-05-03, that day is chosen even if it has moved to second
  // place by then.
  const [date] = DATE.exec((await choice(page, DATE).nth(index).textContent())!)!;
  await choice(page, new RegExp(`${date}$`)).click();
  return date;
}

/**
 * Shipments count from 1, as a person would, while `days` is a position in the list that starts at
 * 0. The default of 1 is therefore the second day offered.
 */
interface Wish {
  shipment?: number;
  method?: string;
  days?: number;
}

/** Takes the first free time of a day. */
async function chooseDelivery(
  page: Page,
  { shipment = 1, method = 'Standard delivery', days = 1 }: Wish = {},
) {
  // The button stays after a shipment has its time, so the positions don't shift: shipment 2 is at
  // position 1 whether or not the first is arranged.
  await button(page, 'Select Date & Time')
    .nth(shipment - 1)
    .click();
  // The way comes first, then the day, then the time, because each choice decides what the next
  // one offers.
  await choice(page, new RegExp(`^${method}`)).click();
  await chooseDay(page, days);
  await freeTime(page).click();
  await ready(page, 'done').click();
  // Waits until the sheet has closed, so that the next shipment's button can be reached and its
  // sheet isn't confused with this one.
  await expect(button(page, 'done')).toBeHidden();
}

/** Goes to the last page with the least that has to be chosen. */
async function openReview(page: Page) {
  // Arranges the first shipment alone, so it suits carts with a single one.
  await openCheckout(page);
  await chooseDelivery(page);
  await ready(page, 'paying off').click();
  await choice(page, 'Cash on Delivery').click();
}

test('three shops deliver each in its way, and what is shown is ordered and charged', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, FEED, SADDLE, GLOVE);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  // Pressed too early on purpose: the app must name what it still needs instead of going on.
  await ready(page, 'paying off').click();
  await expect(page.getByText('Please select delivery date and time')).toBeVisible();
  await chooseDelivery(page);
  // Each shipment gets a different way and a different day, so a mix-up between them would show in
  // the stored order.
  await chooseDelivery(page, { shipment: 2, method: 'Cooled delivery', days: 2 });
  await chooseDelivery(page, { shipment: 3, method: 'Evening delivery', days: 3 });
  await ready(page, 'paying off').click();

  await button(page, 'Browse').click();
  await page.getByRole('button', { name: /KALVORA10/ }).click();
  await button(page, 'activation').click();
  await expect(button(page, 'Remove coupon KALVORA10')).toBeVisible();
  await button(page, 'Use: My Points').click();
  await button(page, 'Use: my wallet').click();
  await choice(page, /^Custom/).click();
  // An uneven tip shows that the fils survive the way to the order.
  await field(page, 'Custom Amount').fill('7.55');
  await page.getByLabel('Have feedback?').fill('Ring twice');
  await expect(page.getByText('+7.55 AED')).toBeVisible();
  // Takes the number out of the total, "162.75" from "Total162.75" for example. The payment page
  // must then show this amount and the order must be due for it.
  const [due] = /[\d.]+/.exec((await total(page).textContent())!)!;
  // `allTextContents` doesn't wait and returns the texts in page order. That order is what ties
  // `dates[0]` and `times[0]` to the first shipment below.
  const shown = (text: RegExp) => page.getByText(text).filter({ visible: true }).allTextContents();
  const dates = await shown(/^\d{4}-\d\d-\d\d$/);
  const times = await shown(/^\d+:00 .M - \d+:00 .M$/);
  await ready(page, 'Complete the order').click();
  // The first press asks for a card and places nothing; the order goes out with the second press,
  // after one is chosen.
  await choice(page, /3307/).click();
  await ready(page, 'Complete the order').click();

  const payment = page.frameLocator('iframe');
  await expect(payment.getByText(due)).toBeVisible();
  await payment.getByRole('button', { name: 'Pay' }).click();
  await expect(placed(page)).toBeVisible();
  // Three shops still make a single order with three shipments, so `others` has to be empty.
  const [order, ...others] = orders(standIn);
  expect(others).toEqual([]);
  expect(order).toMatchObject({
    state: 'placed',
    notes: 'Ring twice',
    address: { id: 1 },
    payment: { method: 2, card: 2 },
    sums: { tip: 7.55, due: Number(due) },
  });
  // Way, date and hours are stored per shipment and must equal what the page had shown before the
  // order.
  expect(
    order!.shipments.map(({ method, delivery }) => [
      method!.name.en,
      delivery!.date,
      `${delivery!.from} - ${delivery!.to}`,
    ]),
  ).toEqual([
    ['Standard delivery', dates[0], times[0]],
    ['Cooled delivery', dates[1], times[1]],
    ['Evening delivery', dates[2], times[2]],
  ]);
});

test('one choice serves all carts, and the way back and forth loses nothing', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, SADDLE, GLOVE);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  // Arranges just the first of the two shipments. The switch then replaces separate arrangements
  // with one choice that serves both.
  await chooseDelivery(page);
  await page.getByRole('switch', { name: 'Receive shipments in one day' }).click();
  await choice(page, /^Evening delivery/).click();
  // Kept for the end: the order has to carry this date although the way to deliver is changed
  // later.
  const day = await chooseDay(page, 2);
  await freeTime(page).click();
  await ready(page, 'paying off').click();
  await choice(page, 'Cash on Delivery').click();
  // Typed in small letters, yet it is accepted and shown as WELCOME50.
  await coupon(page).fill('welcome50');
  await button(page, 'activation').click();
  await expect(button(page, 'Remove coupon WELCOME50')).toBeVisible();
  await page.getByLabel('Have feedback?').fill('Ring twice');

  await button(page, 'Edit: Delivery').click();
  // Coming back by the edit button, the time chosen earlier is still ticked; it goes only when
  // another way is chosen.
  await expect(freeTime(page)).toBeChecked();
  await choice(page, /^Standard delivery/).click();
  // The new way has other times.
  await ready(page, 'paying off').click();
  await expect(page.getByText('Please select delivery date and time')).toBeVisible();
  // A new time is enough. The day isn't picked again, since the change of the way has kept it.
  await freeTime(page).click();
  await ready(page, 'paying off').click();
  await expect(choice(page, 'Cash on Delivery')).toBeChecked();
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  // The same expectation is used for both shipments, as one choice was made for the two of them.
  const shipment = { method: { id: 1 }, delivery: { date: day } };
  expect(orders(standIn)).toMatchObject([
    { notes: 'Ring twice', sums: { discount: 50 }, shipments: [shipment, shipment] },
  ]);
});

test('a gift is arranged with its recipient, and gets a card with a picture', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, WOODEN_HORSE);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page, 'Gifts');
  await button(page, 'Gift Card Content').click();
  await field(page, "Gift recipient's name *").fill('Mariam');
  await page.getByRole('switch', { name: 'Show a picture on the card' }).click();
  await button(page, 'Add Images').click();
  await choosePicture(page);
  await button(page, 'Continue').click();
  // With this switch on, the address comes from the recipient, and the page asks for a contact
  // number and an emirate instead of a saved address.
  await page.getByRole('switch', { name: 'Selecting data from the recipient' }).click();
  await chooseDelivery(page);
  await ready(page, 'paying off').click();
  await expect(page.getByText('Please fill the missing fields')).toBeVisible();
  await field(page, 'Contact number').fill('512345678');
  await choice(page, 'Dubai').click();
  // The address is saved on the way to the next page, and a double click must not save it twice;
  // the single request below proves that.
  await ready(page, 'paying off').dblclick();
  await choice(page, 'Cash on Delivery').click();
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  expect(sent(standIn, 'user/address/add')).toHaveLength(1);
  // The name was typed once for the card and has to appear in the order, its address and its card.
  expect(orders(standIn)).toMatchObject([
    {
      recipientName: 'Mariam',
      address: { receiver_name: 'Mariam', emirate_id: 2, is_gift: true },
      giftCard: { receive_name: 'Mariam', image: expect.stringMatching(/^data:image/) },
    },
  ]);
});

test('a voucher needs neither a place nor a time, unless something is delivered with it', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, RIDING_LESSON);
  // Enough to pay for either order from the wallet, which brings the total to 0 and makes another
  // way to pay needless.
  standIn.world.customers[0]!.balance = 1000;
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  // No delivery is arranged first: with a voucher alone the cart leads straight to the page for
  // paying.
  await button(page, 'Use: my wallet').click();
  await expect(total(page)).toHaveText(/^Total0/);
  await expect(choice(page, 'Credit card')).toBeHidden();
  await expect(button(page, 'Edit: Delivery')).toBeHidden();
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();

  fillMarket(standIn, RIDING_LESSON, GLOVE);
  await page.goBack();
  await completeCart(page);
  // Two products but one button, since the voucher isn't a shipment.
  await expect(button(page, 'Select Date & Time')).toHaveCount(1);
  await chooseDelivery(page);
  await ready(page, 'paying off').click();
  await button(page, 'Use: my wallet').click();
  await expect(total(page)).toHaveText(/^Total0/);
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  // The newest order comes first in the list.
  const [both, voucher] = orders(standIn);
  expect(voucher!.address).toBeUndefined();
  // The delivery costs 15, and the wallet covers that too, so nothing is due.
  expect(both).toMatchObject({ address: { id: 1 }, sums: { delivery: 15, due: 0 } });
});

test('a new customer adds the address on the way', async ({ page, standIn, openApp }) => {
  fillMarket(standIn, GLOVE);
  await openApp(newcomer(standIn));
  await button(page, 'New Address').click();
  await field(page, 'What are you looking for?').fill('khalifa');
  await page.getByRole('button', { name: /^Khalifa City/ }).click();
  await button(page, 'Confirm').click();
  // The address was needed to get into the app. Emptying the list on the server afterwards makes a
  // signed-in customer who reaches checkout with none saved.
  standIn.world.addresses = [];
  await openCheckout(page);
  await expect(page.getByText('Please choose a saved address first')).toBeVisible();
  // Going on without an address must name the address as what is needed.
  await ready(page, 'paying off').click();
  await expect(page.getByText('Please select your delivery address')).toBeVisible();

  await button(page, 'Add a new location').click();
  await field(page, 'Adress name *').fill('Stable');
  await field(page, 'street *').fill('Al Raihan Street');
  await field(page, 'Building Name/Number *').fill('7');
  await field(page, 'Apartment number *').fill('1');
  await field(page, 'Mobile number').fill('501234567');
  await button(page, 'add address').click();
  // The time is chosen after the address is saved, and the order below must go to that new
  // address.
  await chooseDelivery(page);
  await ready(page, 'paying off').click();
  await choice(page, 'Cash on Delivery').click();
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  expect(orders(standIn)).toMatchObject([{ address: { name: 'Stable' } }]);
});

test('an order is placed once, whatever the connection does', async ({
  page,
  standIn,
  openApp,
}) => {
  // Slow answers on these paths leave room for a second tap while a request is still under way.
  for (const path of ['cart', 'checkout/settings', 'checkout', 'orders/create']) {
    standIn.always(path, { wait: 400 });
  }
  fillMarket(standIn, GLOVE);
  await openApp(returningCustomer(standIn, uae));
  // An answer given with `next` comes before the standing one from `always`, so just the first
  // request for the settings is refused.
  standIn.next('checkout/settings', { refuse: 'Not now' });
  await openCheckout(page);
  await expect(page.getByText('Not now')).toBeVisible();
  await button(page, 'Try again').click();
  // A double tap chooses nothing of what appears below.
  await button(page, 'Select Date & Time').click();
  await choice(page, /^Evening delivery/).dblclick();
  // The list has to be there first, otherwise counting no ticked days would pass while it is still
  // loading.
  await expect(choice(page, DATE).first()).toBeVisible();
  await expect(page.getByRole('radio', { name: DATE, checked: true })).toHaveCount(0);
  await button(page, 'Close').last().click();
  await chooseDelivery(page);
  // The price fails to load, but the customer still gets to the page for paying.
  standIn.next('checkout', { cutOff: true });
  await ready(page, 'paying off').dblclick();
  await choice(page, 'Cash on Delivery').click();
  // Nobody orders without a price.
  await ready(page, 'Complete the order').click();
  await expect(total(page)).toBeVisible();

  // The wait for the dialog starts before the press, or the event could pass unnoticed.
  const said = page.waitForEvent('dialog');
  standIn.next('orders/create', { status: 422, body: { status: 422, msg: 'We are closed' } });
  // The alert holds the page until it is closed.
  const pressed = ready(page, 'Complete the order').click();
  const alert = await said;
  expect(alert.message()).toBe('We are closed');
  // The click can finish only when the alert is closed, so `pressed` is awaited after this. The
  // other way round the test would wait for itself.
  await alert.accept();
  await pressed;

  // Unlike the 422 before it, a 500 leaves open whether the order exists, so the app asks the
  // customer.
  standIn.next('orders/create', { status: 500 });
  await ready(page, 'Complete the order').click();
  await expect(page.getByText('Was your order placed?')).toBeVisible();
  await page.goBack();
  expect(orders(standIn)).toEqual([]);

  // It was not, and nothing is left of the first attempt.
  await completeCart(page);
  // After an attempt with an unknown outcome the arrangement starts over, which is why a delivery
  // and a way to pay are chosen again.
  await expect(page.getByText('Standard delivery')).toBeHidden();
  await chooseDelivery(page);
  await ready(page, 'paying off').click();
  await choice(page, 'Cash on Delivery').click();
  // Holds the answer until the customer has gone back and moved to another tab. The confirmation
  // has to come up even there.
  const created = heldBack();
  standIn.next('orders/create', { wait: created.wait });
  await ready(page, 'Complete the order').dblclick();
  await page.goBack();
  await tab(page, 'My account').click();
  created.release();
  await expect(placed(page)).toBeVisible();
  // The 422, the 500 and the final double click are three requests. The press without a price and
  // the second click sent none, and one order exists.
  expect(sent(standIn, 'orders/create')).toHaveLength(3);
  expect(orders(standIn)).toHaveLength(1);
  await page.goBack();
  await expect(page.getByText('Your cart is empty!')).toBeVisible();
});

test('a time that has begun leads back to the others, where everything else still is', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, SADDLE, GLOVE);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  await chooseDelivery(page);
  // One day later than the first shipment, so its time is still ahead when the clock is moved.
  await chooseDelivery(page, { shipment: 2, days: 2 });
  await ready(page, 'paying off').click();
  await choice(page, 'Cash on Delivery').click();
  await page.getByLabel('Have feedback?').fill('Ring twice');
  // The first visible date is that of the first shipment.
  const day = await page
    .getByText(/^\d{4}-\d\d-\d\d$/)
    .filter({ visible: true })
    .first()
    .textContent();
  // Moves the page's clock to nine in the evening of that day. The text has no time zone, so it is
  // read in the zone of the test process.
  await page.clock.setFixedTime(new Date(`${day}T21:00`));
  await ready(page, 'Complete the order').click();
  await expect(page.getByText(/^Excuse us! We cannot complete your order/)).toBeVisible();
  await button(page, 'OK').click();

  await ready(page, 'paying off').click();
  // One note for two shipments: only the first has lost its time, and the second keeps its own.
  await expect(page.getByRole('note')).toHaveCount(1);
  await button(page, 'Select Date & Time').first().click();
  // At this hour each time listed for the day has begun, so none of them can be taken.
  for (const time of await choice(page, /:00/).all()) await expect(time).toBeDisabled();
  await button(page, 'Close').last().click();
  // Arranges the first shipment again, on a day that is still to come.
  await chooseDelivery(page, { days: 3 });
  await ready(page, 'paying off').click();
  await expect(choice(page, 'Cash on Delivery')).toBeChecked();
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  expect(orders(standIn)).toMatchObject([{ notes: 'Ring twice' }]);
  // Two shipments go out through this path, while the tests with a single glove count
  // `orders/create`. The press that was turned back for the time sent nothing.
  expect(sent(standIn, 'orders/collection/create')).toHaveLength(1);
});

test('no card is kept where nobody was asked', async ({ page, standIn, openApp }) => {
  fillMarket(standIn, GLOVE);
  await openApp(returningCustomer(standIn, uae));
  await openReview(page);
  // Replaces the cash that `openReview` had chosen.
  await choice(page, /^Pay in 4/).click();
  await ready(page, 'Complete the order').click();
  // The customer was never asked about keeping a card, so the payment page has to be opened with
  // tokenise=0.
  await expect(page.locator('iframe')).toHaveAttribute('src', /payment\?.*tokenise=0/);
});

test('nothing is ordered with a code that doesn’t hold, at another price, or by a banned customer', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, GLOVE);
  await openApp(returningCustomer(standIn, uae));
  await openReview(page);
  await coupon(page).fill('GRILL15');
  await button(page, 'activation').click();
  await expect(page.getByText('This voucher is not available')).toBeVisible();
  await button(page, 'OK').click();
  // A code that was turned down stays in the field, so a typing mistake can be corrected.
  await expect(coupon(page)).toHaveValue('GRILL15');
  // The glove costs 140 and its delivery 15, and 155 with 5 percent on top gives 162.75, so the
  // refused code has taken nothing off.
  await expect(total(page)).toContainText('162.75');

  // Another glove comes into the cart on another phone.
  fillMarket(standIn, GLOVE);
  // The cart now holds two gloves, while the page still shows the price of one. The press must
  // reveal the new price instead of ordering: 280 and 15, with 5 percent on top, make 309.75.
  await ready(page, 'Complete the order').click();
  await expect(page.getByText(/^The price has changed/)).toBeVisible();
  await expect(total(page)).toContainText('309.75');

  // Set in the open page without a reload, so the app must look at this entry when the button is
  // pressed.
  await page.evaluate((key) => localStorage.setItem(key, '1'), StorageKeys.IsBan);
  await ready(page, 'Complete the order').click();
  await expect(page.getByText('The user is banned')).toBeVisible();
  await button(page, 'OK').click();
  // A banned customer is led back to the cart, which still holds the two gloves.
  await expect(page.getByRole('heading', { name: 'Cart (280.00 AED)' })).toBeVisible();
  expect(sent(standIn, 'orders/create')).toEqual([]);
});

test('gifts of the market and of the meat section know nothing of each other', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [AJWA_DATES, { is_gift: 1 }]);
  fillMarket(standIn, WOODEN_HORSE);
  const { books } = standIn.world;
  // Each server counts its carts by itself.
  books['market/uae'].carts[0]!.id = books['meat/uae'].carts[0]!.id;
  // The equal ids are in place before the app loads its carts. Anything it kept under a cart's id
  // alone would now pass from one section to the other.
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page, 'Gifts');
  await button(page, 'Gift Card Content').click();
  await field(page, "Gift recipient's name *").fill('Mariam');
  await button(page, 'Continue').click();
  await chooseDelivery(page);
  await ready(page, 'paying off').click();
  await coupon(page).fill('WELCOME50');
  await button(page, 'activation').click();
  await expect(button(page, 'Remove coupon WELCOME50')).toBeVisible();
  await page.getByLabel('Have feedback?').fill('Ring twice');

  // Leaves a half-finished gift behind, with a recipient, a coupon and a note, and turns to the
  // gift of the meat section.
  await tab(page, 'Home').click();
  await radio(page, 'Kalvora').click();
  await tab(page, 'Cart').click();
  await completeCart(page, 'Gifts');
  const recipient = field(page, "Recipient's name *");
  // Mariam belongs to the market's gift and must not appear here, and the same goes for the coupon
  // below.
  await expect(recipient).toHaveValue('');
  await recipient.fill('Khalid');
  await button(page, 'Next').click();
  await expect(page.getByRole('button', { name: /^Select Delivery Method/ })).toBeVisible();
  await expect(coupon(page)).toHaveValue('');

  await tab(page, 'Home').click();
  // Back in the market the card isn't filled in again, so "Mariam" in the order shows that it was
  // kept and that Khalid hasn't replaced her.
  await openCheckout(page, 'Gifts');
  await chooseDelivery(page);
  await ready(page, 'paying off').click();
  await choice(page, 'Cash on Delivery').click();
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  // The card outlives the trip, but the note and the coupon don't: the order has an empty note and
  // no discount.
  expect(orders(standIn)).toMatchObject([
    {
      address: { name: 'Home' },
      giftCard: { receive_name: 'Mariam' },
      notes: '',
      sums: { discount: 0 },
    },
  ]);
});

test('a price that names no ways to pay takes none away', async ({ page, standIn, openApp }) => {
  fillMarket(standIn, GLOVE);
  // Every price in this test comes with an empty list of ways to pay. The app must read that as no
  // information, not as a ban on each of them.
  standIn.always('checkout', {
    wait: 400,
    body: { status: 200, data: { total: 162.75, payments: [] } },
  });
  await openApp(returningCustomer(standIn, uae));
  await openReview(page);
  await ready(page, 'Complete the order').click();
  await expect(placed(page)).toBeVisible();
  // Cash on Delivery, chosen in `openReview`, is stored as method 1; the card in the first test
  // was method 2.
  expect(orders(standIn)).toMatchObject([{ payment: { method: 1 } }]);
});
