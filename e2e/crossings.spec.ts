import type { Page } from '@playwright/test';

import {
  button,
  choice,
  chooseDelivery,
  expect,
  fill,
  fillMarket,
  heldBack,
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

// What is under way when the customer goes on to something else.

const LAMB = 10;
const FEED = 3001;

/**
 * Serves as the sign that the market's home is showing. Playwright refuses to act on a locator
 * with several matches, hence first().
 */
const marketHome = (page: Page) => button(page, 'Livestock market').first();

/** Goes from the home of the meat section to its checkout, where only the order itself is left to do. */
async function readyToOrder(page: Page, method = 'Cash on Delivery') {
  await tab(page, 'Cart').click();
  // This press leads from the cart to the checkout. The button with the same caption there would
  // place the order, and is left to the caller.
  await ready(page, 'Complete the order').click();
  await chooseDelivery(page);
  await choice(page, method).click();
  // Its price has come.
  await expect(ready(page, 'Complete the order')).toBeVisible();
}

/**
 * Returns after the press without waiting for the server, so a caller can hold back the answer to
 * 'cart/add' and go on meanwhile.
 */
async function addBarbecueBox(page: Page) {
  await tab(page, 'Home').click();
  await page
    .getByRole('button', { name: /^Barbecue box/ })
    .first()
    .click();
  await button(page, 'Add to cart').click();
}

/** Goes on to the page that takes the payment, and finds its button. */
async function openPayment(page: Page) {
  await readyToOrder(page, 'Credit/Debit Card');
  await ready(page, 'Complete the order').click();
  // Page locators do not look into frames, so the button is sought through the iframe. A locator
  // is resolved anew at each use, so callers can keep this one to ask later whether the payment is
  // still open.
  const pay = page.frameLocator('iframe').getByRole('button', { name: 'Pay' });
  await expect(pay).toBeVisible();
  return pay;
}

test('an order stays with its section until it is placed', async ({ page, standIn, openApp }) => {
  fill(standIn, [LAMB]);
  fillMarket(standIn, FEED);
  await openApp(returningCustomer(standIn, uae));
  await readyToOrder(page);
  const price = heldBack();
  // The answer must be queued before the press, or the request could be answered at once and leave
  // no time for the crossing.
  standIn.next('checkout', price);
  await ready(page, 'Complete the order').click();
  await tab(page, 'Home').click();
  await radio(page, 'Market').click();
  // Neither the switch to the market nor logging out takes the checkout away while the price is
  // outstanding.
  await expect(page.getByText('Review Order')).toBeVisible();
  await tab(page, 'My account').click();
  await button(page, 'Log out').click();
  await expect(page.getByText('Review Order')).toBeVisible();

  price.release();
  await expect(placed(page)).toBeVisible();
  // The order used up the cart of the meat section, where it began. The market's own cart is still
  // there, so the switch did not redirect the order.
  expect(standIn.world.books['meat/uae'].carts).toHaveLength(0);
  expect(standIn.world.books['market/uae'].carts).toHaveLength(1);
});

test('what has yet to be paid is not closed without a question', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  const pay = await openPayment(page);

  // Functions rather than promises, since a promise would already be running. Each way starts only
  // when the loop calls it, with the payment open again.
  const ways: (() => Promise<unknown>)[] = [
    async () => {
      await tab(page, 'Home').click();
      await radio(page, 'Market').click();
    },
    async () => {
      await tab(page, 'My account').click();
      await button(page, 'Change the language').click();
      await choice(page, 'اللغة العربية').click();
    },
    async () => {
      await tab(page, 'My account').click();
      await button(page, 'Log out').click();
    },
  ];
  for (const leave of ways) {
    await leave();
    // Staying is the answer each time, which also brings the page back to where the next way can
    // begin.
    await button(page, 'Back to payment').click();
    await expect(pay).toBeVisible();
  }
  await tab(page, 'Home').click();
  await radio(page, '30 Minutes').click();
  // Choosing the 30-minute section raises no question. The market does, and there the customer
  // leaves for good.
  await expect(button(page, 'Back to payment')).toBeHidden();
  await radio(page, 'Market').click();
  await button(page, 'Leave').click();
  await expect(marketHome(page)).toBeVisible();
  await expect(pay).toBeHidden();
});

test('an order waits for what is on its way into its cart, and shows what it costs', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await readyToOrder(page);
  const added = heldBack();
  // The box is still on its way when the order is pressed, so the cart on the page is older than
  // the one the server is about to have.
  standIn.next('cart/add', added);
  await addBarbecueBox(page);
  await tab(page, 'Cart').click();
  await ready(page, 'Complete the order').click();
  added.release();
  await expect(page.getByText(/^The price has changed/)).toBeVisible();
  await expect(page.getByText('Barbecue box').filter({ visible: true })).toBeVisible();
  // The press ended in a notice about the new price, not in an order at a price that the customer
  // had not seen.
  expect(sent(standIn, 'orders/create')).toEqual([]);
});

test('what is added while an order is placed waits for the next one', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await readyToOrder(page);
  const price = heldBack();
  standIn.next('checkout', price);
  await ready(page, 'Complete the order').click();
  await addBarbecueBox(page);
  price.release();
  // The expected order of arrival: the box is added before the price is released, yet its request
  // must follow that of the order, or it would slip into the order being placed.
  const changes = ['orders/create', 'cart/add'];
  // Reads the requests afresh at each poll. Comparing the whole list also rules out that either
  // request is sent twice.
  const done = () =>
    standIn.requests.map(({ path }) => path).filter((path) => changes.includes(path));
  await expect.poll(done).toEqual(changes);
});

test('another language waits for the carts before it asks what may end', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'Cart').click();
  const changed = heldBack();
  standIn.next('cart/edit', changed);
  await page.getByRole('button', { name: /^Increase/ }).click();
  await tab(page, 'My account').click();
  await button(page, 'Change the language').click();
  const arabic = choice(page, 'اللغة العربية');
  await arabic.click();
  await page.keyboard.press('Escape');
  // Escape was pressed while the change was unanswered, and the choice is still there and busy.
  await expect(arabic).toHaveAttribute('aria-busy', 'true');
  changed.release();
  await expect(tab(page, 'حسابي')).toBeVisible();
  // One press makes 1.5 here and three make 2.5 in the next test, so the line starts at 1 and
  // grows by 0.5. The edit was not lost to the change of language.
  expect(standIn.world.books['meat/uae'].carts[0]!.lines[0]!.quantity).toBe(1.5);
});

test('quantities still reach the cart that they were chosen in', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'Cart').click();
  const answer = heldBack();
  standIn.next('cart/edit', answer);
  const more = page.getByRole('button', { name: /^Increase/ }).filter({ visible: true });
  // All three presses come while the first edit is unanswered, so the later ones have to be kept
  // until it is: 1 + 3 × 0.5 = 2.5.
  for (let press = 0; press < 3; press++) await more.click();
  await tab(page, 'Home').click();
  await radio(page, 'Market').click();
  await expect(marketHome(page)).toBeVisible();
  answer.release();
  // The poll looks at this one cart object again and again, so it sees changes made to the object
  // itself, not a cart put in its place.
  const [cart] = standIn.world.books['meat/uae'].carts;
  await expect.poll(() => cart!.lines[0]!.quantity).toBe(2.5);
});

test('an order is not repeated in another section', async ({ page, standIn, openApp }) => {
  // The stored notification names the orders page, which brings the app there at the start.
  await openApp({
    ...returningCustomer(standIn, uae),
    [StorageKeys.PushNotificationData]: JSON.stringify({ data: { page: 'orders' } }),
  });
  await page
    .getByRole('button', { name: /#70288/ })
    .first()
    .click();
  const carts = heldBack();
  // Reordering asks for the cart first. Holding that answer lets the section change before
  // anything is added.
  standIn.next('cart', carts);
  await button(page, 'Reorder').click();
  // The first press shows the tab, the second one its first page.
  await tab(page, 'Home').click();
  await radio(page, 'Market').click();
  carts.release();
  await expect(page.getByText(/^Nothing was ordered/)).toBeVisible();
  expect(sent(standIn, 'user/repeat-order/add')).toEqual([]);
});

/**
 * A new hash does not load the page again, so the app keeps its state. The link is passed as an
 * argument because the function runs in the browser, where variables of the test are out of reach.
 */
const follow = (page: Page, link: string) =>
  page.evaluate((hash) => void (window.location.hash = hash), link);

test('a link waits for a payment, and then until its outcome has been read', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  const pay = await openPayment(page);
  await follow(page, `kalvora://darvo/${FEED}`);
  // The payment can still be used after the link was followed, so the link is waiting. It opens
  // only after the customer has left the page with the outcome.
  await pay.click();
  await expect(placed(page)).toBeVisible();
  await button(page, 'Back to home').click();
  await expect(page.getByRole('heading', { name: 'Alfalfa pellets, 25 kg' })).toBeVisible();
});

test('a link closes the sheet over the pages, which belongs to another cart', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'Cart').click();
  await ready(page, 'Complete the order').click();
  await page.getByRole('button', { name: /^Select Delivery Method/ }).click();
  // Waits for the sheet to open, since a sheet that never opened would pass the check for a hidden
  // one as well.
  await expect(button(page, 'Confirm')).toBeVisible();
  await follow(page, `kalvora://darvo/${FEED}`);
  await expect(button(page, 'Confirm')).toBeHidden();
});

test('who begins another checkout finds the earlier one back at its cart', async ({
  page,
  standIn,
  openApp,
}) => {
  fillMarket(standIn, FEED);
  await openApp(returningCustomer(standIn, uae));
  await openMarketCart(page);
  await ready(page, 'Complete the order').click();
  const step = button(page, 'paying off');
  await expect(step).toBeVisible();

  await follow(page, `kalvora://darvo/${FEED}`);
  await button(page, 'Cart').last().click();
  await ready(page, 'Complete the order').click();
  await expect(step).toBeVisible();
  await tab(page, 'Home').click();
  // The first checkout, left at its payment step, now shows its cart again: the button to begin is
  // there and the step is gone.
  await expect(ready(page, 'Complete the order')).toBeVisible();
  await expect(step).toBeHidden();
});

test('a checkout closes once its order is refused, if its cart has gone meanwhile', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await readyToOrder(page);
  const answer = heldBack();
  // Spreading the held answer makes a refusal that also waits. The release is still called on the
  // original object.
  standIn.next('orders/create', { ...answer, refuse: 'Sold out' });
  await ready(page, 'Complete the order').click();
  // The order must have reached the server before the cart is emptied, or the app could find the
  // cart gone before it orders.
  await expect.poll(() => sent(standIn, 'orders/create').length).toBe(1);
  standIn.world.books['meat/uae'].carts = [];
  await tab(page, 'Home').click();
  await tab(page, 'Cart').click();
  // As long as the order has no answer its checkout stays open, even though the server no longer
  // has the cart.
  await expect(page.getByText('Review Order')).toBeVisible();
  answer.release();
  await expect(page.getByText('No data available')).toBeVisible();
});
