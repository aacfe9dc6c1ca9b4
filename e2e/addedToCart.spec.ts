import type { Page } from '@playwright/test';

import { button, expect, fill, openSample, returningCustomer, sent, test, uae } from './app';

test.use({ site: 'e2e/stage/dist' });

const dialog = (page: Page) => page.getByRole('dialog', { name: 'A new product has been added' });

test('the sheet answers where to go on, and opens a suggestion in the page below', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'AddedToCart');
  // The open sheet hides the page behind it from assistive technology, and the status stands
  // there, so hidden elements have to be included.
  const answer = page.getByRole('status', { includeHidden: true });
  for (const [choice, answered] of [
    ['Go to cart', '1'],
    ['Continue Shopping', '2'],
  ] as const) {
    await button(page, 'Sheet').click();
    await button(page, choice).click();
    await expect(answer).toHaveText(answered);
  }

  await button(page, 'Sheet').click();
  await page.getByRole('button', { name: /^Lamb shoulder/ }).click();
  await expect(page.getByRole('heading', { name: 'ProductDetails {"productId":1}' })).toBeVisible();
  await expect(dialog(page)).toBeHidden();
  await expect(answer).toHaveText('3');
});

test('a suggestion changes what the cart holds of it, one change at a time', async ({
  page,
  standIn,
}) => {
  fill(standIn, [10]);
  Object.assign(standIn.world.books['meat/uae'].carts[0]!.lines[0]!, { id: 7, quantity: 2 });
  // The first change is answered late, so that a second press falls into it. The second change is
  // refused, and those after it succeed.
  standIn.next('cart/edit', { wait: 200 }, { refuse: 'Sold out' });
  await openSample(page, standIn, 'AddedToCart', 'en', returningCustomer(standIn, uae));
  await button(page, 'Suggestions').click();

  // The count is part of the button's name, so finding the button also proves the amount shown.
  const more = (count: number) => button(page, `${count} in cart, one more Lamb chops`);
  const less = button(page, 'One less Lamb chops');
  const ended = (count: number) => expect(more(count)).toHaveAttribute('aria-busy', 'false');
  await more(2).dblclick();
  await ended(3);
  await more(3).click();
  // Before the press takes effect the button already shows 3 and is idle. Only the second request
  // proves that the refusal, not the old state, is what follows.
  await expect.poll(() => sent(standIn, 'cart/edit')).toHaveLength(2);
  await ended(3);
  await less.click();
  await ended(2);
  await less.click();
  await ended(1);
  await less.dblclick();
  await expect(less).toBeHidden();
  // Each request carries the new total, not the difference. The 4 was refused, so the next step
  // down from 3 asks for 2.
  expect(sent(standIn, 'cart/edit').map(({ fields }) => fields.quantity)).toEqual([
    '3',
    '4',
    '2',
    '1',
  ]);
  // Taking away the last one deletes the line and sends no amount of 0, and the double click does
  // so once.
  expect(sent(standIn, 'cart/delete').map(({ fields }) => fields)).toEqual([
    { cart_detail_id: '7' },
  ]);

  await page.keyboard.press('Escape');
  await expect(dialog(page)).toBeHidden();
  // Opened anew, the sheet has to offer the product as one that is not in the cart.
  await button(page, 'Suggestions').click();
  await expect(button(page, 'Add Lamb chops to cart')).toBeAttached();
});

test('a guest who signs in from a suggestion leaves the dialog', async ({ page, standIn }) => {
  // Without stored values nobody is signed in, so adding a product leads to the question to log
  // in.
  await openSample(page, standIn, 'AddedToCart');
  await button(page, 'Suggestions').click();
  await button(page, 'Add Minced lamb to cart').click();
  await button(page, 'Login').click();
  await expect(page.getByRole('heading', { name: /^LoginStackNavigation/ })).toBeVisible();
  await expect(dialog(page)).toBeHidden();
});
