/*
 * Searches a shop, adds goods from the rows it finds and checks that the market's own search shows
 * the same count. The cart is thus changed in one list and read in another, without a reload in
 * between.
 */
import { button, expect, field, radio, returningCustomer, scrollTo, sent, test, uae } from './app';

/**
 * The label of goods already in the cart; the same button adds one more, so its name changes with
 * every click.
 */
const inCart = (name: string, count: number) => `${count} in cart, one more ${name}`;

test('what a shop sells is found in all its menus, goes into the cart from its row, and every list knows', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
  const shop = page.getByRole('button', { name: /^Green Pasture Feeds/ });
  await scrollTo(page, shop);
  await shop.click();

  // The first menu shows feed alone.
  await expect(page.getByRole('button', { name: /^Barley, 40 kg/ })).toBeAttached();
  await button(page, 'Search').first().click();
  // Typed without naming a field, so this works only if opening the search has put the focus
  // there.
  await page.keyboard.type('Bale of');
  await page.keyboard.press('Enter');
  const bales = page.getByRole('button', { name: /^Bale of/ });
  // Exactly these two in this order, which makes the last one the straw that is added below.
  await expect(bales).toHaveText([/alfalfa/, /straw/]);
  await expect(bales.first()).toBeInViewport();

  await bales.last().click();
  await expect(button(page, inCart('Bale of straw', 1))).toBeVisible();
  await button(page, inCart('Bale of straw', 1)).click();
  await expect(button(page, inCart('Bale of straw', 2))).toBeVisible();
  await radio(page, 'Feed').click();
  await expect(bales).toHaveCount(0);
  // Searching and changing menus must both make do with the shop as it was first loaded.
  expect(sent(standIn, 'shop/41')).toHaveLength(1);

  await scrollTo(page, button(page, 'Back').last());
  await button(page, 'Back').last().click();
  await scrollTo(page, field(page, 'What are you looking for?'));
  await field(page, 'What are you looking for?').fill('straw');
  await page.keyboard.press('Enter');
  await expect(button(page, inCart('Bale of straw', 2))).toBeVisible();
});
