import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  expect,
  fingers,
  radio,
  returningCustomer,
  scrollTo,
  sent,
  tab,
  test,
  uae,
} from './app';

const track = 'user/track-order';
/**
 * Origin is the driver's place and destination the order's address, so these numbers must agree
 * with those given to `driverAt` and in `follow`.
 */
const directions = 'directions/json?origin=24.43,54.61&destination=24.42,54.57&key=';

/**
 * Takes unknown values because the tests send null, text and numbers; null for both stands for a
 * driver without a position.
 */
const driverAt = (lat: unknown, lng: unknown) => ({ body: { status: 200, data: { lat, lng } } });

/** Opens the map of an order that has come so many steps far. */
async function follow(page: Page, standIn: StandIn, steps = 2) {
  // With 2 steps, the first two are checked and the third is not.
  const status = [1, 2, 3].map((id) => ({ id, status: `Step ${id}`, checked: id <= steps }));
  const order = {
    id: 80412,
    status,
    address: { name: 'Home', lat: '24.42', lng: '54.57' },
    driver: { name: 'Yousef Hamdan', mobile: '+971 50 123-4567' },
  };
  standIn.always('user/orders/80412', { body: { status: 200, data: order } });
  const card = page.getByRole('button', { name: /#80412/ }).first();
  await scrollTo(page, card);
  await card.click();
  await page.getByRole('button', { name: /Track Order/ }).click();
}

const notYet = (page: Page) => page.getByText('You cannot track your order yet.');
/**
 * Finds the drawn route by its colour, so a new colour in the app has to be changed here too.
 */
const way = (page: Page) => page.locator('path[stroke="#30BE76"]');
const asked = (standIn: StandIn) => sent(standIn, track).length;

test('the map shows the driver and his way once he has set out', async ({
  page,
  standIn,
  openApp,
}) => {
  await page.clock.install();
  await openApp(returningCustomer(standIn));
  standIn.always(track, driverAt(null, null));
  await follow(page, standIn);
  await expect(notYet(page)).toBeVisible();
  await expect(button(page, 'My position')).toBeHidden();

  // One coordinate comes as text and the other as a number; both must be understood.
  standIn.always(track, driverAt('24.43', 54.61));
  await page.clock.runFor(5000);
  await expect(notYet(page)).toBeHidden();
  await expect(way(page)).toBeVisible();
  expect(sent(standIn, directions)).toHaveLength(1);

  // A `tel:` link loads no page that could be checked, so the browser's own protocol reports the
  // navigation asked for. Such a session exists in Chromium only.
  const phone = await page.context().newCDPSession(page);
  await phone.send('Page.enable');
  // Listens before the click, or the event could be gone by the time it is awaited.
  const called = new Promise((call) =>
    phone.on('Page.frameRequestedNavigation', ({ url }) => call(url)),
  );
  await page.getByRole('button', { name: /^Call Yousef Hamdan/ }).click();
  expect(await called).toBe('tel:+971501234567');
});

// The steps on either side of 2, the one at which the test above can call the driver.
for (const steps of [1, 3]) {
  test(`nobody calls the driver at step ${steps}`, async ({ page, standIn, openApp }) => {
    await openApp(returningCustomer(standIn));
    await follow(page, standIn, steps);
    await expect(page.getByText('Yousef Hamdan')).toBeVisible();
    await expect(page.getByText('123-4567')).toBeHidden();
    await expect(page.getByRole('button', { name: /^Call/ })).toBeHidden();
  });
}

test('whoever looks at another page asks nothing, and sees the driver at once on return', async ({
  page,
  standIn,
  openApp,
}) => {
  await page.clock.install();
  await openApp(returningCustomer(standIn));
  standIn.always(track, driverAt(24.43, 54.61));
  await follow(page, standIn);
  await expect(way(page)).toBeVisible();

  await tab(page, 'Cart').click();
  // The map must be gone before the requests are counted, or one sent while leaving would spoil
  // the comparison.
  await expect(button(page, 'My position')).toBeHidden();
  const before = asked(standIn);
  await page.clock.runFor(30_000);
  expect(asked(standIn)).toBe(before);
  await tab(page, 'Home').click();
  await expect(way(page)).toBeVisible();
  // The new question comes from the return itself: the clock isn't pushed forward here.
  await expect.poll(() => asked(standIn)).toBe(before + 1);
});

test('a lost connection is told until the server answers again, however slowly', async ({
  page,
  standIn,
  openApp,
}) => {
  await page.clock.install();
  await openApp(returningCustomer(standIn));
  standIn.always(track, driverAt(24.43, 54.61));
  await follow(page, standIn);
  await expect(way(page)).toBeVisible();

  const lost = page.getByText('We can’t see where the driver is right now');
  standIn.always(track, { cutOff: true });
  // Ten seconds of failures are still kept quiet; after twenty the message shows, and the last
  // known way stays on the map.
  await page.clock.runFor(10_000);
  await expect(lost).toBeHidden();
  await page.clock.runFor(10_000);
  await expect(lost).toBeVisible();
  await expect(way(page)).toBeVisible();

  standIn.always(track, { ...driverAt(24.43, 54.61), wait: 1500 });
  await page.clock.runFor(10_000);
  await expect(lost).toBeHidden();
});

test('the page of a 30-minute order shows its first five steps and scrolls under a finger on the map', async ({
  page,
  standIn,
  openApp,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openApp(returningCustomer(standIn, uae));
  const status = [1, 2, 3, 4, 5, 6].map((id) => ({ id, status: `Step ${id}`, checked: 0 }));
  const address = { lat: '24.42', lng: '54.57' };
  const order = { id: 70597, status, address, time: { from: '10:00 AM', to: '10:30 AM' } };
  standIn.always('user/orders/70597', { body: { status: 200, data: order } });
  await radio(page, '30 Minutes').click();
  await page.getByRole('timer').click();
  await expect(page.getByText('10:30 AM')).toBeVisible();
  await expect(page.getByText('Step 5')).toBeVisible();
  await expect(page.getByText('Step 6')).toBeHidden();

  const touch = await fingers(page);
  const title = page.getByText('Track Order');
  const { y } = (await title.boundingBox())!;
  // The page takes no touch as long as one may belong to the page before.
  await expect(async () => {
    await touch('touchStart', { x: 180, y: y + 80 });
    for (let way = 20; way <= 120; way += 20) {
      await touch('touchMove', { x: 180, y: y + 80 - way });
    }
    await touch('touchEnd');
    // The finger goes from 80 below the title to 40 above its first place, 120 in all, and the
    // title must have risen by more than 50. `y` is measured once, so what an earlier try scrolled
    // counts as well.
    expect((await title.boundingBox())!.y).toBeLessThan(y - 50);
  }).toPass();
});
