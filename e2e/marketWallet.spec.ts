import type { Page } from '@playwright/test';

import { button, expect, field, home, radio, returningCustomer, sent, tab, test, uae } from './app';

/** Opens an entry of the market's account page. */
async function openEntry(page: Page, name: RegExp) {
  await tab(page, 'My account').click();
  await page.getByRole('button', { name }).click();
}

test.beforeEach(async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
});

test('money that is sent or added in the market is in the wallet of the meat section', async ({
  page,
  standIn,
}) => {
  const [own, mariam] = standIn.world.customers;
  own!.balance = 1500;
  await openEntry(page, /^My Wallet/);
  await button(page, 'Transfer').click();
  await page.getByRole('radio', { name: /502223344/ }).click();
  await button(page, 'Next').click();
  const amount = field(page, 'Enter the amount *');
  const limit = page.getByText('The amount allowed for transfer is 1000 AED');
  // Once as the standing hint; a second copy appears as the complaint about too high an amount.
  await expect(limit).toHaveCount(1);
  // Half a dirham above the limit, which the page must stop itself, without a request.
  await amount.fill('1000.5');
  await button(page, 'send').click();
  await expect(limit).toHaveCount(2);
  expect(sent(standIn, 'user/balance/transfer')).toEqual([]);

  const before = Number(mariam!.balance);
  // The first try is refused and the second is slow, so that the double click below meets a
  // request still under way.
  standIn.next('user/balance/transfer', { refuse: 'Closed for today' }, { wait: 400 });
  await amount.fill('1000');
  await button(page, 'send').click();
  await expect(page.getByText('Closed for today')).toBeVisible();
  await button(page, 'send').dblclick();
  await button(page, 'Back to wallet').click();
  await expect(page.getByText('500 AED', { exact: true }).last()).toBeVisible();
  await expect(page.getByText('-1000 AED')).toBeVisible();
  // Exactly 1000 more: a transfer sent twice would show here as 2000.
  expect(mariam!.balance).toBe(before + 1000);

  await button(page, 'Recharge').click();
  await field(page, 'Enter the amount *').fill('40.5');
  // The same name opened the form two steps earlier and now submits it, which leads to the payment
  // frame.
  await button(page, 'Recharge').click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click();
  // 1500 less 1000 leaves 500, and 40.5 on top makes 540.5.
  await expect(page.getByRole('button', { name: 'My Wallet 540.5 AED' })).toBeVisible();

  await tab(page, 'Home').click();
  await home(page).click();
  await tab(page, 'Menu').click();
  await button(page, 'Wallet').click();
  await expect(page.getByText('540.5 AED')).toBeVisible();
});

test('the market has favourites of its own', async ({ page, standIn }) => {
  const { books, customers } = standIn.world;
  const [market, meat] = [books['market/uae'], books['meat/uae']].map((book) =>
    book.favouritesOf(customers[0]!),
  );
  market!.add(3001).add(3101);
  // A copy, because comparing the set with itself afterwards would hold whatever had happened to
  // it.
  const inMeat = [...meat!];

  await openEntry(page, /^Favorite/);
  const hearts = page.getByRole('checkbox', { name: /^Like/ });
  await expect(hearts).toHaveCount(2);
  await page.getByRole('checkbox', { name: 'Like Endurance saddle' }).click();
  await expect(hearts).toHaveCount(1);
  expect([...market!]).toEqual([3001]);
  expect([...meat!]).toEqual(inMeat);
});
