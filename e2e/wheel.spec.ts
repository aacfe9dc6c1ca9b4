import type { Locator } from '@playwright/test';

import { button, expect, openSample, radio, returningCustomer, sent, tab, test, uae } from './app';

test.use({ site: 'e2e/stage/dist' });

test('the wheel stops on today’s prize, not on an older one, and keeps it for the day', async ({
  page,
  context,
  standIn,
}) => {
  // The page needs these rights to copy the code, and the test to read it back.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const { luck } = standIn.world.books['market/uae'];
  // A win from the beginning of computer time, surely not today's. Its prize is 1, so the later 5
  // shows that the new spin was stored over it.
  luck.set(0, { prize: 1, wonAt: new Date(0) });
  standIn.next('wheel_of_luck', { cutOff: true });
  await openSample(page, standIn, 'WheelOfLuck');
  await button(page, 'Try again').click();
  // The older win must neither show its code nor use up today's spin.
  await expect(page.getByText(/LUCK/)).toBeHidden();
  await button(page, 'Spin').dblclick();
  await expect(button(page, 'Spin')).toBeHidden();

  await expect(page.getByText('LUCK15')).toBeVisible();
  await expect.poll(() => luck.get(0)!.prize).toBe(5);
  await button(page, 'Copy Promocode').click();
  await expect(page.getByRole('alert')).toHaveText('Promocode has been copied successfully');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('LUCK15');

  await button(page, 'Close').click();
  await expect(button(page, 'Become a special customer now')).toBeVisible();
  await page.reload();
  await expect(page.getByText('LUCK15')).toBeVisible();
  await expect(button(page, 'Spin')).toBeHidden();
  // One win in all, although the button was clicked twice and the page loaded again.
  expect(sent(standIn, 'wheel_of_luck/winning')).toHaveLength(1);
});

test('a day without prizes has no wheel', async ({ page, standIn }) => {
  standIn.next('wheel_of_luck', { body: { status: 200, data: { wheel_items: [], status: 1 } } });
  await openSample(page, standIn, 'WheelOfLuck');
  await expect(page.getByText('There are no coupons today')).toBeVisible();
  await expect(button(page, 'Spin')).toBeHidden();
});

test('a chosen section shows its departments, which open above its home', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'SectionStart', 'en', returningCustomer(standIn, uae));
  await expect(page.getByRole('button', { name: /^Delivery Address/ })).toContainText('Abu Dhabi');
  await button(page, 'Market').click();
  await expect(button(page, 'Animal care')).toBeVisible();
  // The page beneath may have a button of the same name; the last one belongs to the page on top.
  await button(page, 'Back').last().click();

  // Set after Market has loaded, so the refusal meets Kalvat. It holds for one request, and 'Try
  // again' succeeds.
  standIn.next('categories', { refuse: 'Not now' });
  await button(page, 'Kalvat').click();
  await expect(page.getByRole('alert')).toHaveText('Not now');
  await button(page, 'Try again').click();
  await button(page, 'Butcher').click();
  await expect(button(page, 'Lamb')).toBeVisible();
  await button(page, 'Back').last().click();
  await expect(radio(page, 'Kalvora')).toBeChecked();
  await expect(tab(page, 'Cart')).toBeVisible();
});

test('the auctions to come ask the meat server, and lead to the other sections', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'SectionStart');
  await button(page, 'Market').click();
  await button(page, 'Back').last().click();
  await button(page, 'riruv').click();
  await expect(button(page, 'Butcher')).toBeVisible();
  // Compares the whole list: one question for each section opened, in this order, with the
  // auctions going to the meat server.
  expect(sent(standIn, 'categories').map(({ server }) => server)).toEqual([
    'market/uae',
    'meat/uae',
  ]);

  await button(page, 'More').click();
  await expect(page.getByText('This department will be available soon')).toBeVisible();
  await radio(page, 'Kalvora').click();
  await expect(page.getByRole('heading', { name: 'Categories' })).toBeVisible();
});

for (const language of ['en', 'ar'] as const) {
  test(`the round menu can be dragged round, which opens nothing (${language})`, async ({
    page,
    standIn,
  }) => {
    await openSample(page, standIn, 'SectionStart', language);
    const market = button(page, language === 'en' ? 'Market' : 'السوق');
    const auctions = button(page, language === 'en' ? 'riruv' : 'المزاد');
    const middle = async (tile: Locator) => {
      const { x, y, width, height } = (await tile.boundingBox())!;
      return [x + width / 2, y + height / 2] as const;
    };
    // A new page lies under a cover for a moment.
    await auctions.click({ trial: true });
    // Measured before the drag, because the tiles move with it. This is where the other tile
    // should arrive.
    const place = await middle(market);
    await page.mouse.move(...(await middle(auctions)));
    await page.mouse.down();
    // Moves in twenty small steps, so that the page sees a drag and not one jump.
    await page.mouse.move(...place, { steps: 20 });
    await page.mouse.up();

    // The first few points don't count yet.
    const missing = async () => Math.abs((await middle(auctions))[0] - place[0]);
    // Polled, as the tile may still be moving. Up to 25 points may be lacking, and sideways
    // distance alone is compared.
    await expect.poll(missing).toBeLessThan(25);
    // Checked before the real click below, which does ask; a request here would mean that letting
    // go had opened the section.
    expect(sent(standIn, 'categories')).toEqual([]);
    await auctions.click();
    await expect.poll(() => sent(standIn, 'categories').length).toBe(1);
  });
}
