/*
 * Tries single components on a stage site, where openSample shows one named sample at a time,
 * instead of walking through the whole app. Lists get their pages from queued answers, and the
 * requests tell which pages were asked for. Gestures go through fingers(), which takes the touch
 * points of every start and move, so a test decides itself when the fingers are lifted. Much of
 * the rest is measured in the page: sizes, colours and what lies under a point.
 */
import type { StandIn } from '../server/standIn';
import { button, choosePicture, expect, fingers, openSample, scrollTo, test } from './app';

test.use({ site: 'e2e/stage/dist' });

/**
 * Builds one page of orders with both ends included: orders(11, 20) has ten. With last one below
 * first, as in orders(1, 0, 1), the page is empty.
 */
const orders = (first: number, last: number, last_page = 3) => ({
  status: 200,
  data: Array.from({ length: last - first + 1 }, (_, index) => ({ id: first + index })),
  meta: { last_page },
});

test.describe('a list that loads its own pages', () => {
  // Takes the page number out of each request's path, one digit long; a request without a page
  // would show up as undefined.
  const asked = (standIn: StandIn) =>
    standIn.requests.map(({ path }) => path.match(/page=(\d)/)?.[1]);

  test('asks for each page once and for a refused one again', async ({ page, standIn }) => {
    standIn.next(
      'user/orders',
      { body: orders(1, 10) },
      { refuse: 'Not now' },
      { body: orders(11, 20) },
      { body: orders(21, 25) },
    );
    await openSample(page, standIn, 'PagedList');
    await expect(page.getByText('Order 1', { exact: true })).toBeVisible();
    // Ten orders are enough for the start, so page 2 has to wait until somebody scrolls.
    expect(asked(standIn)).toEqual(['1']);

    await scrollTo(page, page.getByRole('button', { name: 'Try again' }));
    await page.getByRole('button', { name: 'Try again' }).click();
    await scrollTo(page, page.getByText('Order 25'));
    // Page 2 stands here twice because its first answer was a refusal; pages 1 and 3 came at once.
    expect(asked(standIn)).toEqual(['1', '2', '2', '3']);
    await page.mouse.wheel(0, -5000);
    await expect(page.getByText('Order 1', { exact: true })).toBeInViewport();
  });

  test('fills the screen by itself, but for what was refused', async ({ page, standIn }) => {
    const slowly = (first: number, last: number) => ({ body: orders(first, last, 9), wait: 200 });
    const refused = { refuse: 'Not now', wait: 200 };
    // One order and then two more leave the screen unfilled, so the list goes on to page 3 without
    // any scrolling. There it is refused.
    standIn.next('user/orders', slowly(1, 1), slowly(2, 3), refused, slowly(4, 9));
    await openSample(page, standIn, 'PagedList');
    const again = page.getByRole('button', { name: 'Try again' });
    await expect(again).toBeVisible();
    // Three times as long as an answer takes. A list that repeats the refused page by itself would
    // have done so by now.
    await page.waitForTimeout(600);
    expect(asked(standIn)).toEqual(['1', '2', '3']);

    await again.click();
    await expect(page.getByText('Order 9', { exact: true })).toBeAttached();
    await page.waitForTimeout(600);
    // Nine orders fill the screen, so page 4 is not asked for, although last_page says that there
    // are nine.
    expect(asked(standIn)).toEqual(['1', '2', '3', '3']);
  });

  test('says that there is nothing, and loads again when it is pulled', async ({
    page,
    standIn,
  }) => {
    standIn.next('user/orders', { body: orders(1, 0, 1) }, { body: orders(1, 3) });
    await openSample(page, standIn, 'PagedList');
    await expect(page.getByText('No data available')).toBeVisible();

    const touch = await fingers(page);
    await touch('touchStart', { x: 200, y: 200 });
    // The finger goes down by 220 px in several moves, since a pull is recognised by its way and
    // not by its end alone.
    for (const y of [250, 320, 400, 420]) await touch('touchMove', { x: 200, y });
    await touch('touchEnd');
    await expect(page.getByText('Order 3')).toBeVisible();
  });
});

test('a long list draws only what is near, also where its edge lies between two rows', async ({
  page,
  standIn,
}) => {
  // Nearly seven rows with their distances, so that both upper edges can lie between rows at once.
  await page.setViewportSize({ width: 390, height: 7 * 112 - 4 });
  await openSample(page, standIn, 'LongList');
  const list = page.locator('div').filter({ hasText: 'Product 1' });
  for (const row of [20, 40, 60, 80, 100]) {
    await expect(async () => {
      // Sets the position on every div around the text, because those that cannot scroll ignore
      // it. A row takes 112 px with its distance, so row 20 gives 2240 - 14 = 2226, and the screen
      // of 780 px then ends at 3006.
      await list.evaluateAll(
        (parts, top) => parts.forEach((part) => (part.scrollTop = top)),
        row * 112 - 14,
      );
      await expect(page.getByText(`Product ${row + 7}`, { exact: true })).toBeInViewport({
        timeout: 100,
      });
    }).toPass();
  }
  // After scrolling past row 100, a list that kept all its rows would have more than 80 of them in
  // the page.
  expect(await page.getByText(/^Product/).count()).toBeLessThan(80);
});

test('a deletion question is left by its buttons only, a notice by the back key too', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'Modals');
  await page.getByRole('button', { name: 'Question' }).click();
  const question = page.getByText('Do you really want to delete this Product?');
  const no = page.getByRole('button', { name: 'No', exact: true });
  // A new window lies under a cover for a moment.
  await no.click({ trial: true });
  // Neither the back key, played by Escape, nor a tap beside the window may count as an answer.
  await page.keyboard.press('Escape');
  await page.mouse.click(200, 800);
  // Leaves time for a window that is closing to disappear, so that the next check cannot pass too
  // early.
  await page.waitForTimeout(400);
  await expect(question).toBeVisible();
  await no.click();
  await expect(question).toBeHidden();

  await page.getByRole('button', { name: 'Notice' }).click();
  // The key is pressed again until it works, because a press that comes before the notice is ready
  // would be lost.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(page.getByText('Please login first')).toBeHidden({ timeout: 500 });
  }).toPass();
});

test('a picture is cropped to the size asked for', async ({ page, standIn }) => {
  await openSample(page, standIn, 'Modals');
  await page.getByRole('button', { name: 'Pictures' }).click();
  await choosePicture(page);
  await expect(button(page, 'Gallery')).toBeHidden();
  const picture = page.getByRole('img', { name: 'Picked' });
  // naturalWidth and naturalHeight are the picture's own pixels, whatever size it is drawn at.
  // They are 0 until it has loaded, hence the polling.
  await expect
    .poll(() => picture.evaluate((img: HTMLImageElement) => [img.naturalWidth, img.naturalHeight]))
    .toEqual([200, 200]);
});

test('a tap tells which of a product’s pictures it hit, where the page has a viewer', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'ProductPictures');
  const inView = page.getByRole('button');
  // The check fails on more than one match, so the picture in view has to be the only button.
  await expect(inView).toHaveAccessibleName('Picture 1');
  const touch = await fingers(page);
  await touch('touchStart', { x: 100, y: 150 });
  // The finger goes 250 px to the right, and picture 1 gives way to picture 3 and not to 2.
  for (let x = 125; x <= 350; x += 25) await touch('touchMove', { x, y: 150 });
  await touch('touchEnd');
  // They need eight seconds to get there by themselves.
  await expect(inView).toHaveAccessibleName('Picture 3', { timeout: 7000 });
  await inView.click();
  // The tap reports a position counted from zero, so picture 3 is 2.
  await expect(page.getByText('Tapped: 2')).toBeVisible();
});

test('a price handle stops at the other one, in a mirrored page too', async ({ page, standIn }) => {
  await openSample(page, standIn, 'Choices', 'ar');
  const low = page.getByRole('slider', { name: 'أدنى سعر' });
  const { x, y } = (await low.boundingBox())!;
  await page.mouse.move(x + 22, y + 22);
  await page.mouse.down();
  // The page is mirrored, so the price rises towards the left. The way of 33 px is cut into 30
  // moves of about a pixel, whose small parts must add up to the step to 4000.
  await page.mouse.move(x - 11, y + 22, { steps: 30 });
  await expect(low).toHaveAttribute('aria-valuenow', '4000');
  // Goes far beyond the other handle; the value has to stay at 7000.
  await page.mouse.move(x - 300, y + 22, { steps: 5 });
  await page.mouse.up();
  await expect(low).toHaveAttribute('aria-valuenow', '7000');
});

test('a picture follows two fingers and springs back when it is made smaller', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'Zoom');
  const picture = page.getByTestId('zoomed');
  const width = async () => Math.round((await picture.boundingBox())!.width);
  await expect.poll(width).toBe(390);

  const touch = await fingers(page);
  // Two points above each other around y = 400: a reach of 50 puts them at 350 and 450, 100 px
  // apart.
  const apart = (reach: number) => [400 - reach, 400 + reach].map((y) => ({ x: 195, y }));
  // Leaves the fingers on the screen, so that the size can be read before they are lifted. From 50
  // to 150 the five moves have a reach of 70, 90, 110, 130 and 150, which triples the distance.
  const pinch = async (from: number, to: number) => {
    await touch('touchStart', ...apart(from));
    for (let step = 1; step <= 5; step++) {
      await touch('touchMove', ...apart(from + ((to - from) * step) / 5));
    }
  };

  await pinch(50, 150);
  await expect.poll(width).toBeGreaterThan(600);
  await touch('touchEnd');
  await pinch(150, 50);
  await expect.poll(width).toBeLessThan(300);
  // Springing back starts with the lifting; until then the picture stays smaller than the screen.
  await touch('touchEnd');
  await expect.poll(width).toBe(390);
});

test('a field takes taps on its icon and edges, and shows that it has the focus', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'Fields');
  const fields = page.getByPlaceholder('Mobile number');
  await expect(fields).toHaveCount(2);
  for (const field of await fields.all()) {
    const box = field.locator('..');
    const border = () => box.evaluate((element) => getComputedStyle(element).borderTopColor);
    const atRest = await border();
    // Clicks the corner of the box around the input, 3 px from its edges, and not the input
    // itself.
    await box.click({ position: { x: 3, y: 3 } });
    await expect(field).toBeFocused();
    expect(await border()).not.toBe(atRest);
  }
});

test('what can be pressed reacts over 44 points, however small it looks', async ({
  page,
  standIn,
}) => {
  for (const sample of ['Fields', 'Sheets']) {
    await openSample(page, standIn, sample);
    // evaluateAll does not wait for anything, so an empty page would pass as having no small
    // buttons.
    await page.getByRole('button').first().waitFor();
    const tooSmall = () =>
      page.getByRole('button').evaluateAll((buttons) => {
        const reactsAt = (button: Element, x: number, y: number) =>
          button.contains(document.elementFromPoint(x, y));
        return buttons
          .filter((button) => {
            const { left, top, width, height } = button.getBoundingClientRect();
            const [x, y] = [left + width / 2, top + height / 2];
            // Skips buttons whose middle is less than 22 px from the left, upper or lower edge,
            // because a point outside the screen hits nothing.
            if (Math.min(x, y, window.innerHeight - y) < 22) return false;
            // Looks 21 px to each side of the middle, just inside a square of 44. A button also
            // fails where a neighbour covers it, since elementFromPoint gives the topmost element.
            return [-21, 21].some(
              (d) => !reactsAt(button, x + d, y) || !reactsAt(button, x, y + d),
            );
          })
          .map((button) => button.getAttribute('aria-label') ?? button.textContent);
      });
    await expect.poll(tooSmall, sample).toEqual([]);
  }
});

for (const language of ['en', 'ar'] as const) {
  test(`all components can be drawn below each other (${language})`, async ({ page, standIn }) => {
    const errors: string[] = [];
    // Both listeners are set before the sample opens, so errors of the first drawing count too.
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (entry) => entry.type() === 'error' && errors.push(entry.text()));
    await openSample(page, standIn, 'AllComponents', language);
    // Going down to the last of these choices brings the lower components into view before the
    // errors are counted.
    await scrollTo(page, page.getByRole('radio', { name: 'الباقة الذهبية' }).last());
    expect(errors).toEqual([]);
  });
}
