/*
 * Follows a product page from its choices to the cart and compares the requests sent with what the
 * page showed. The tests start from a direct link or from the home page, as a returning customer,
 * a guest or a newcomer. They cover the price, missing choices, sign-in on the way, pages opened
 * on top and the flag for quick delivery. A last group measures how much of a row of choices is
 * visible on narrow screens.
 */
import type { Page } from '@playwright/test';

import {
  button,
  expect,
  guest,
  home,
  newcomer,
  radio,
  returningCustomer,
  scrollTo,
  sent,
  signIn,
  test,
} from './app';

/**
 * A choice may be a radio button or a checkbox, depending on its group, so either role is accepted
 * and the first match is clicked.
 */
const choose = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).or(page.getByRole('checkbox', { name })).first().click();

test('the cart holds exactly what was chosen, at the price of the page', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn), '/app/product/kalvora/1');

  await choose(page, /^22 kg/);
  await choose(page, /^Mandi pieces/);
  await choose(page, /^Trays under film/);
  await choose(page, 'Tripe');
  await choose(page, /^Basmati rice/);
  await choose(page, /^Charcoal/);
  await choose(page, /^Basmati rice/);
  await choose(page, 'Third of Carcass');
  await choose(page, /^Water for All/);
  await page.getByPlaceholder('Notes for the butcher').fill('Thin slices, please');

  await page.getByRole('switch', { name: 'Do You want to Cook it' }).click();
  await button(page, 'Select Restaurant').click();
  const panel = page.getByRole('dialog', { name: 'Choose Restaurant' });
  await panel.getByRole('radio').first().click();
  await panel.getByRole('radio', { name: /^Mandi with rice/ }).click();
  await button(page, 'done').click();
  await button(page, 'Increase, The Number Of Additional People').click();
  await button(page, 'Increase, Quantity').click();
  // The sum for one piece is 1870, with one choice lowering it by 15. Two pieces make 3740, so the
  // page has to show 3740.00 SAR.
  const price = 2 * (1620 + 10 + 5 - 15 + 15 + 220 + 15);
  await expect(page.getByText(`${price}.00 SAR`)).toBeVisible();

  const add = button(page, 'Add to cart');
  standIn.next('cart/add', { refuse: 'Not now' });
  await add.click();
  await expect(page.getByText('Not now')).toBeVisible();
  // The wait begins after the refusal has been shown and before the next click, so it catches the
  // reply to the second attempt and not the refused one.
  const reply = page.waitForResponse((response) => response.url().endsWith('cart/add'));
  await add.dblclick();
  expect((await (await reply).json()).data).toMatchObject({ price, quantity: 2 });
  await expect(page.getByText('New Product has been added to cart')).toBeVisible();
  // One request was refused and one came from the double click. A third would mean that the second
  // click had also ordered.
  expect(sent(standIn, 'cart/add')).toHaveLength(2);

  await button(page, 'Continue Shopping').click();
  await expect(home(page)).toBeVisible();
});

test('a guest with a link is told what is missing, and signs in without losing a choice', async ({
  page,
  standIn,
  openApp,
}) => {
  const alerts: string[] = [];
  // Once a listener is attached, Playwright leaves the dialog to it. Without `accept` the page
  // would stay blocked on the alert.
  page.on('dialog', async (dialog) => {
    alerts.push(dialog.message());
    await dialog.accept();
  });
  Object.assign(standIn.world.customers[0]!, { country_code: '966' });
  await openApp(guest(standIn), '/app/product/kalvora/5');
  await choose(page, /^Bags/);
  const add = button(page, 'Add to cart');
  await add.click();
  await button(page, 'Login').last().click();
  await signIn(page);

  await add.click();
  // The whole array is compared, so a further alert, a missing entry or an extra line in the list
  // fails the test.
  expect(alerts).toEqual([
    'You need to select:\n- Cutting\n- Names of who shares it\n- Choose the shop',
  ]);
  const mark = page.getByRole('note', { name: 'Cutting' });
  // A ratio of 1 asks for the complete mark on the screen, so the page must have brought the
  // customer to the first missing choice.
  await expect(mark).toBeInViewport({ ratio: 1 });
  await choose(page, /^Quarters/);
  await expect(mark).toHaveCount(0);
  await page.getByPlaceholder('Names of who shares it').fill('Salim and Noura');
  await choose(page, /Livestock/);
  // Filling the gaps sends nothing by itself, and neither did the attempt that ended in the alert.
  expect(sent(standIn, 'cart/add')).toEqual([]);
  await add.click();
  await button(page, 'Continue Shopping').click();
  await expect(page.getByText('Select from your previous addresses')).toBeVisible();
});

test('a video and another product open on top of the page, which keeps its choices', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn), '/app/product/kalvora/1');
  await choose(page, /^Halves/);
  await button(page, 'Play the video of Fridge cut, in portions').click();
  await expect(page.locator('iframe')).toBeVisible();
  // The video has its own step in the browser's history, so going back closes it and leaves the
  // product open below.
  await page.goBack();
  await page.getByRole('button', { name: /^Najdi sheep/ }).click();
  await expect(page.getByRole('heading', { name: 'Najdi sheep' }).first()).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('radio', { name: /^Halves/ })).toBeChecked();
});

test('an alternative to a product of the 30 minutes comes as quickly', async ({
  page,
  standIn,
  openApp,
}) => {
  // Pages opened earlier can still be in the document. Hidden matches are dropped and the last
  // visible one is taken, which belongs to the page on top.
  const card = (name: RegExp) =>
    page.getByRole('button', { name }).filter({ visible: true }).last();
  await openApp(newcomer(standIn));
  await page.getByRole('button', { name: 'Al Raihan Street' }).click();
  await radio(page, '30 Minutes').click();
  await card(/^Valley Greens/).click();
  await card(/^Khalas dates/).click();
  await card(/^Ajwa dates/).click();
  await button(page, 'Add to cart').last().click();
  await expect(page.getByText('New Product has been added to cart')).toBeVisible();
  // The product added was reached through two others, yet its request still carries the flag of
  // the 30 minutes. Matching against an array also fixes its length, so exactly one request was
  // sent.
  expect(sent(standIn, 'cart/add')).toMatchObject([
    { fields: { product_id: '43', is_thirty_min: '1' } },
  ]);
});

for (const width of [360, 375, 390]) {
  test(`${width} wide, a row of choices shows that it goes on`, async ({
    page,
    standIn,
    openApp,
  }) => {
    // The size is set before the page loads, so the row is laid out for this width from the start.
    await page.setViewportSize({ width, height: 640 });
    await openApp(returningCustomer(standIn), '/app/product/kalvora/1');
    const row = page.getByRole('radio', { name: /^(Fridge cut|Whole carcass|Halves)/ });
    await scrollTo(page, row.first());
    // Half of the second choice and a tenth of the third must be in view. A row that ended neatly
    // at the edge of the screen would hide that it can be scrolled.
    await expect(row.nth(1)).toBeInViewport({ ratio: 0.5 });
    await expect(row.nth(2)).toBeInViewport({ ratio: 0.1 });
  });
}
