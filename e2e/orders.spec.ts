import dayjs from 'dayjs';

import type { StandIn } from '../server/standIn';
import { button, expect, fill, returningCustomer, sent, StorageKeys, test, uae } from './app';

const LAMB = 10;
const DATES = 42;

/** Opens the orders of the sample customer in the Emirates. */
const withOrders = (standIn: StandIn) => ({
  ...returningCustomer(standIn, uae),
  [StorageKeys.PushNotificationData]: JSON.stringify({ data: { page: 'orders' } }),
});

test('the list shows why it failed, keeps its place, and brings what is new', async ({
  page,
  standIn,
  openApp,
}) => {
  // Only the next answer fails, so trying again gets the real list.
  standIn.next('user/orders', { status: 500 });
  await openApp(withOrders(standIn));
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Try again').click();

  const card = (name: string | RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true });
  await card(/#70288/)
    .first()
    .click();
  await expect(page.getByText('Delivered').last()).toBeVisible();

  const { orders } = standIn.world.books['meat/uae'];
  // A copy under a new number at the head of the list, which the open app learns of only by asking
  // again.
  orders.unshift({ ...orders[0]!, id: 70600, placed: dayjs() });
  await page.goBack();
  await expect(card(/#70600/).first()).toBeVisible();
  await expect(card(/#70288/)).toHaveCount(2);
});

test('an order is followed from the kitchen to the door, and ordered again', async ({
  page,
  standIn,
  openApp,
}) => {
  const order = standIn.world.books['meat/uae'].orders.find(({ id }) => id === 70288)!;
  const [shipment] = order.shipments;
  // Placed just now and not yet watched, the order counts as being prepared and cannot be tracked.
  Object.assign(order, { placed: dayjs() });
  shipment!.watched = 0;
  await openApp(withOrders(standIn));
  await page.getByRole('button', { name: /#70288, Being prepared/ }).click();
  await page.getByRole('button', { name: /^Order status, Being prepared/ }).click();
  await expect(page.getByText('You cannot track your order yet.')).toBeVisible();

  // A minute further back, the order is past the kitchen. The page stays open and must notice by
  // itself, hence the longer wait for the driver.
  order.placed = dayjs().subtract(1, 'minute');
  const driver = page.getByRole('button', { name: /^Call .+ \+971/ });
  await expect(driver).toBeVisible({ timeout: 20_000 });
  // Enough to count as delivered, so the status page below must show it on return.
  shipment!.watched = 1e6;
  await page.goBack();
  await expect(page.getByRole('button', { name: /^Order status, Delivered/ })).toBeVisible();

  await button(page, 'Reorder').click();
  await expect(page.getByRole('heading', { name: /^Shipment No/ })).toBeVisible();
});

test('what was ordered again shows in the cart under the tab that it lies in', async ({
  page,
  standIn,
  openApp,
}) => {
  // The cart already holds goods and a gift, so the tab of the repeated order has to be picked
  // among others.
  fill(standIn, [LAMB], [DATES, { is_gift: 1 }]);
  await openApp(withOrders(standIn));
  await page.getByRole('button', { name: /^Naimi sheep, #70251/ }).click();
  await button(page, 'Reorder').click();
  await expect(page.getByRole('tab', { name: /^Sacrifices/, selected: true })).toBeVisible();
});

const receipt = 'receipt/70288';
const PDF = '%PDF-1.4\ntrailer<</Root<</Pages<</Kids[<</MediaBox[0 0 99 99]>>]/Count 1>>>>>>';

test('an invoice is asked for until it comes, can be saved, and is let go with its page', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(withOrders(standIn));
  // Answers are used up in this order: a missing invoice, a web page in place of a PDF, a broken
  // connection and at last the file.
  standIn.next(
    receipt,
    { status: 404 },
    { body: '<h1>Please sign in</h1>' },
    { cutOff: true },
    { body: Buffer.from(PDF), wait: 300 },
  );
  await button(page, 'Bill #70288').click();

  const share = button(page, 'Share').last();
  const failures = ['There is no invoice for this order yet', 'network error', 'network error'];
  for (const [index, failure] of failures.entries()) {
    // Two failures share their wording, so the old alert could pass for the new one. Waiting for
    // the request first, the third for index 2, reduces that risk.
    await expect.poll(() => sent(standIn, receipt).length).toBe(index + 1);
    await expect(page.getByRole('alert')).toHaveText(failure);
    await expect(share).toBeDisabled();
    await button(page, 'Try again').click();
  }

  const frame = page.getByTitle('Invoice', { exact: true });
  await expect(frame).toHaveAttribute('src', /^blob:/);
  const address = (await frame.getAttribute('src'))!;
  // Reads the file from within the page, where the blob address is valid. Once that address is
  // released the fetch fails and the result is undefined.
  const readFrame = () =>
    page.evaluate(async (blob) => {
      const file = await fetch(blob).catch(() => undefined);
      return file && { type: file.headers.get('Content-Type'), text: await file.text() };
    }, address);
  expect(await readFrame()).toEqual({ type: 'application/pdf', text: PDF });

  // Awaited from before the click, so that a quick download is not missed.
  const saved = page.waitForEvent('download');
  await share.click();
  expect((await saved).suggestedFilename()).toBe('Invoice70288.pdf');

  const [request] = sent(standIn, receipt);
  expect(request!.headers).not.toHaveProperty('authorization');

  await page.goBack();
  // The frame has to be gone first; after that its address must no longer lead to the file.
  await expect(frame).toBeHidden();
  expect(await readFrame()).toBeUndefined();
});
