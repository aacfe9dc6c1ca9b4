import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  choice,
  chooseDelivery,
  choosePicture,
  expect,
  field,
  fill,
  heldBack,
  newcomer,
  placed,
  returningCustomer,
  sent,
  tab,
  test,
  uae,
} from './app';

const SACRIFICE = 1;
const LAMB = 10;
const CHICKEN = 20;
const AJWA_DATES = 43;

/**
 * Label and amount are read as one text, such as 'Total72.00 AED'. The digit is required, so a
 * label without a price doesn't match, and the total counts as hidden while none is known.
 */
const total = (page: Page) => page.getByText(/^Total\d/);

/** Goes from the home to the page that places the order, or to the first one before it. */
async function openCheckout(page: Page, department = 'All') {
  await tab(page, 'Cart').click();
  await page.getByRole('tab', { name: new RegExp(`^${department}`) }).click();
  await button(page, 'Complete the order').click();
}

/** The button of the page, once it has its price. */
const complete = (page: Page) =>
  button(page, 'Complete the order').last().and(page.locator('[aria-busy="false"]'));
/**
 * Leaves out the orders with ids from 70000 up. The counts below hold only while new orders get
 * smaller ids.
 */
const orders = ({ world }: StandIn) =>
  world.books['meat/uae'].orders.filter(({ id }) => id < 70000);

test('two shops are ordered at once at the price that the page shows', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB], [CHICKEN]);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  // The mark beside whatever is still missing. It moves on as things are filled in: first to the
  // payment, then to the delivery.
  const mark = page.getByRole('note');
  await complete(page).click();
  await expect(page.getByText('Please select payment method')).toBeVisible();
  await expect(mark).toBeFocused();
  await choice(page, 'Credit/Debit Card').click();
  await expect(mark).toHaveCount(0);
  await complete(page).click();
  await expect(page.getByText('Please select delivery date and time')).toBeVisible();
  // Far above the button.
  await expect(mark).toBeInViewport({ ratio: 1 });
  // Once for each of the two shops, as every shipment has its own time.
  await chooseDelivery(page);
  await chooseDelivery(page);

  await button(page, 'Browse').click();
  await page.getByRole('button', { name: /KALVORA10/ }).click();
  await button(page, 'activation').click();
  await expect(button(page, 'Remove coupon KALVORA10')).toBeVisible();
  await button(page, 'Use: My Points').click();
  await choice(page, /^Custom/).click();
  await field(page, 'Custom Amount').fill('7.5');
  await choice(page, /4821/).click();
  await field(page, 'Enter').fill('Ring twice');
  await expect(page.getByText('+7.50 AED')).toBeVisible();
  // Read before the press, so that it can be compared with what the order finally costs.
  const shown = await total(page).textContent();
  await complete(page).click();

  // Another tap on the tab would lead away from the only page that takes the payment.
  const pay = page.frameLocator('iframe').getByRole('button', { name: 'Pay' });
  await expect(pay).toBeVisible();
  // While the payment is open, the tab leads to a button back to it, and the cart button of a
  // product page does the same. Both ways must end at the payment already begun.
  await tab(page, 'Cart').click();
  await button(page, 'Back to payment').click();
  await tab(page, 'Home').click();
  await page
    .getByRole('button', { name: /^Barbecue box/ })
    .first()
    .click();
  await button(page, 'Cart').last().click();
  await pay.click();
  await expect(placed(page)).toBeVisible();
  const [order, ...others] = orders(standIn);
  // The detours must not have created a second order.
  expect(others).toEqual([]);
  expect(order).toMatchObject({ state: 'placed', notes: 'Ring twice', address: { id: 1 } });
  // `textContent` returns the text as it is, so the non-breaking space before the currency has to
  // be written out. `toHaveText` evens out white space, which is why the other totals here use a
  // plain one.
  expect(shown).toBe(`Total${order!.sums.due.toFixed(2)}\u00A0AED`);
  expect(order!.shipments).toHaveLength(2);

  // Nothing leads back to an order that is placed.
  await page.goBack();
  await expect(page.getByText('No data available')).toBeVisible();
});

test('whoever pays with the wallet needs no other way to pay, and a new address gets the order', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  // More than the order costs, so the wallet can bring the amount due down to 0.
  standIn.world.customers[0]!.balance = 1000;
  await openApp(newcomer(standIn));
  await button(page, 'New Address').click();
  await field(page, 'What are you looking for?').fill('khalifa');
  await page.getByRole('button', { name: /^Khalifa City/ }).click();
  await button(page, 'Confirm').click();
  await openCheckout(page);
  // Pressed too early on purpose: the address is asked for before anything else.
  await complete(page).click();
  await expect(page.getByText('Please select your delivery address')).toBeVisible();
  await page.getByRole('button', { name: /No Address/ }).click();
  await choice(page, /Office|Home/)
    .first()
    .click();
  await chooseDelivery(page);
  await button(page, 'Use: my wallet').click();
  // With nothing left to pay, the order goes through below without any way to pay being chosen.
  await expect(total(page)).toHaveText('Total0.00 AED');
  await complete(page).click();
  await expect(placed(page)).toBeVisible();
  // An array matches only at the same length, so this also means exactly one order.
  expect(orders(standIn)).toMatchObject([{ state: 'placed', sums: { due: 0 } }]);
});

test('an order is placed once, whatever the connection does', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  await chooseDelivery(page);
  await choice(page, 'Cash on Delivery').click();
  // The counting below doesn't retry, so the price has to be settled first.
  await expect(complete(page)).toBeVisible();
  // Once for the page, and once for the price with the delivery.
  expect(sent(standIn, 'checkout/settings/payment')).toHaveLength(2);

  // A refusal says why, and everything that was chosen stays.
  const said = new Promise((hear) =>
    page.once('dialog', (dialog) => {
      hear(dialog.message());
      dialog.accept();
    }),
  );
  standIn.next('orders/create', { status: 422, body: { status: 422, msg: 'We are closed' } });
  await complete(page).click();
  expect(await said).toBe('We are closed');
  await expect(choice(page, 'Cash on Delivery')).toBeChecked();

  // Neither a second press nor the way back disturbs an order on its way.
  const created = heldBack();
  standIn.next('orders/create', { wait: created.wait });
  await complete(page).dblclick();
  await page.goBack();
  created.release();
  await expect(placed(page)).toBeVisible();
  // The refused attempt and the one that was held back; the double click added no third.
  expect(sent(standIn, 'orders/create')).toHaveLength(2);
  expect(orders(standIn)).toHaveLength(1);
});

test('without an answer the page leads to the orders instead of a second one', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  await chooseDelivery(page);
  await choice(page, 'Cash on Delivery').click();
  // The connection breaks without an answer, so the app can't know whether the order exists.
  standIn.next('orders/create', { cutOff: true });
  await complete(page).click();
  await expect(page.getByText('Was your order placed?')).toBeVisible();
  await page.goBack();

  // It was not, so it can be ordered now, and nothing is left of the first attempt.
  await openCheckout(page);
  await expect(choice(page, 'Cash on Delivery')).not.toBeChecked();
  await chooseDelivery(page);

  // No page could pay the order that may be there.
  await choice(page, 'Credit/Debit Card').click();
  standIn.next('orders/create', { cutOff: true });
  await complete(page).click();
  // With a card the uncertain order would also be unpaid, so the message differs from the one for
  // cash.
  await expect(page.getByText(/it is not paid yet. Please contact us/)).toBeVisible();
});

test('a price that could not be loaded says so, and an older one never stands for it', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  // Set before the app opens, so that the very first price fails.
  standIn.next('checkout', { refuse: 'No price now' });
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  await expect(page.getByText('No price now')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(total(page)).toHaveText(/^Total72/);

  // The answer about the points comes after the one that they are not used.
  standIn.next('checkout', { wait: 1500 });
  await button(page, 'Use: My Points').click();
  // The old total disappears as soon as the points are switched on, before the new price is there.
  await expect(total(page)).toBeHidden();
  await button(page, 'Cancel: My Points').click();
  await expect(total(page)).toHaveText(/^Total72/);
  // Lets the late answer arrive; it must not replace the price that belongs to the present choice.
  await page.waitForTimeout(1500);
  await expect(total(page)).toHaveText(/^Total72/);
});

test('nothing is ordered at a price that the page has not shown', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  const [customer] = standIn.world.customers;
  customer!.balance = 1000;
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  await chooseDelivery(page);
  await button(page, 'Use: my wallet').click();
  await expect(total(page)).toHaveText('Total0.00 AED');

  // It is spent on another phone, where there is another lamb in the cart by now.
  customer!.balance = 0;
  fill(standIn, [LAMB]);
  await complete(page).click();
  await expect(page.getByText(/^The price has changed/)).toBeVisible();
  // Two lambs come to between 100 and 199, where one came to 72.
  await expect(total(page)).toHaveText(/^Total1\d\d\./);
  // The new price has been seen now, so this press is taken up, but the empty wallet makes another
  // way to pay necessary.
  await complete(page).click();
  await expect(page.getByText('Please select payment method')).toBeVisible();
  expect(sent(standIn, 'orders/create')).toEqual([]);
});

test('what points and wallet pay together cannot shift between them unseen', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  const [customer] = standIn.world.customers;
  customer!.balance = 1000;
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  await chooseDelivery(page);
  await button(page, 'Use: my wallet').click();
  await button(page, 'Use: My Points').click();
  await expect(total(page)).toHaveText(/^Total0/);
  // The balance of 1000 can cover the whole order, so without the points the total would still be
  // 0 and only the shares would differ. Comparing totals would miss this, and the wallet would be
  // charged more than was shown.
  customer!.points = 0;
  await complete(page).click();
  await expect(page.getByText(/^The price has changed/)).toBeVisible();
  expect(sent(standIn, 'orders/create')).toEqual([]);
});

test('an order that is answered while the customer is elsewhere still tells its outcome', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page);
  await chooseDelivery(page);
  await choice(page, 'Cash on Delivery').click();
  const created = heldBack();
  // Keeps the order unanswered until the customer has gone to another tab.
  standIn.next('orders/create', { wait: created.wait });
  await complete(page).click();
  await tab(page, 'My account').click();
  created.release();
  // The outcome comes to the front although the checkout was left before the answer.
  await expect(placed(page)).toBeVisible();
  // Left, it doesn't wait behind the tab.
  await tab(page, 'My account').click();
  await tab(page, 'Cart').click();
  await expect(page.getByText('No data available')).toBeVisible();
});

test('a sacrifice is picked up at a point on a day after its slaughter', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [SACRIFICE]);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page, 'Sacrifices');
  // A point replaces the address, so it is chosen before the page with the days opens.
  await button(page, 'Delivery Points').click();
  await button(page, 'Continue').click();
  await page.getByRole('button', { name: /^Select Slaughter Day/ }).click();
  await choice(page, 'First day').click();
  await button(page, 'Confirm').click();
  // The slaughter is on the first day, so a later one is taken for the pick-up.
  await chooseDelivery(page, 'Third day');
  await choice(page, 'Cash on Delivery').click();
  await complete(page).click();
  await expect(placed(page)).toBeVisible();
  // Checks that a point was stored with the order, whichever it was.
  expect(orders(standIn)).toMatchObject([{ deliveryPoint: expect.any(Number) }]);
});

test('a gift goes to its recipient with a picture on its card', async ({
  page,
  standIn,
  openApp,
}) => {
  // The option makes the line a gift, which puts it under the tab 'Gifts'.
  fill(standIn, [AJWA_DATES, { is_gift: 1 }]);
  await openApp(returningCustomer(standIn, uae));
  await openCheckout(page, 'Gifts');
  await field(page, "Recipient's name *").fill('Mariam');
  await button(page, 'Gift Card Content').click();
  await page.getByRole('switch', { name: 'Show a picture on the card' }).click();
  await button(page, 'Add Images').click();
  await choosePicture(page);
  await button(page, 'Continue').click();
  // The recipient's number and emirate are given here in place of a stored address.
  await page.getByRole('switch', { name: 'Selecting data from the recipient' }).click();
  await page.getByPlaceholder("Recipient's contact number").fill('512345678');
  await choice(page, 'Dubai').first().click();
  await button(page, 'Next').click();

  await chooseDelivery(page);
  await choice(page, 'Cash on Delivery').click();
  await complete(page).click();
  await expect(placed(page)).toBeVisible();
  // The name is typed once and must arrive in three places: the order, its address and the card.
  // The emirate is stored as a number, 2 for Dubai, and the picture travels as a data URL within
  // the order.
  expect(orders(standIn)).toMatchObject([
    {
      recipientName: 'Mariam',
      address: { receiver_name: 'Mariam', emirate_id: 2 },
      giftCard: { receive_name: 'Mariam', image: expect.stringMatching(/^data:image/) },
    },
  ]);
});
