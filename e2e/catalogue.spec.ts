/*
 * Walks from the home through departments, searches, shops and reviews, and checks which products
 * appear and which requests were made for them. Product cards are recognised by their accessible
 * names, which start with the product's name and a comma and contain a price in SAR. Pages that
 * were left stay in the document beneath the present one, so the helpers and many lookups have to
 * pick the right copy. Several tests queue slow, failing or made-up answers just before the step
 * that triggers them, because an earlier request to the same path would use them up.
 */
import type { Page } from '@playwright/test';

import {
  button,
  expect,
  field,
  home,
  newcomer,
  radio,
  returningCustomer,
  scrollTo,
  sent,
  tab,
  test,
} from './app';

/**
 * The comma after the name ends it, so 'Cut 1' doesn't also match 'Cut 12'. The name goes into the
 * expression unescaped and must not contain special characters.
 */
const product = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}, .* SAR`) });

/** The names of the products that the page shows now, in their order. */
const productsShown = async (page: Page) => {
  // `evaluateAll` reads the page once without waiting, so callers first wait for a product they
  // expect, or poll.
  const labels = await page.getByRole('button', { name: / SAR/ }).evaluateAll((cards) =>
    // Pages below the present one are still there.
    cards.filter((card) => card.checkVisibility()).map((card) => card.getAttribute('aria-label')!),
  );
  // The name is what stands before the first comma of the label.
  return labels.map((label) => label.split(',')[0]!);
};

/**
 * Expects the home to be open. It returns only when the tab 'All' is marked, so that answers
 * queued afterwards aren't taken by the shop's own first request.
 */
async function openShop(page: Page) {
  await scrollTo(page, page.getByRole('button', { name: /^Palm Butchery, Butcher/ }).first());
  await page
    .getByRole('button', { name: /^Palm Butchery, Butcher/ })
    .first()
    .click();
  await expect(tab(page, 'All')).toHaveAttribute('aria-selected', 'true');
}

test('a department leads to its products in the order of their prices', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await button(page, 'Sacrifices').click();
  await button(page, 'Goats').click();
  await expect(product(page, 'Shami goat')).toBeVisible();
  expect(await productsShown(page)).toEqual(['Shami goat', 'Mountain goat']);
  await radio(page, 'Lowest price').click();
  // The click doesn't wait for the new answer, so the order is polled until it has turned round.
  await expect.poll(() => productsShown(page)).toEqual(['Mountain goat', 'Shami goat']);
  // The dearest come first without a choice, and the exact list also shows that nothing was loaded
  // twice.
  expect(sent(standIn, 'products').map(({ fields }) => fields)).toEqual([
    { category_id: '2', sub_category_id: '202', order_by: 'price-desc' },
    { category_id: '2', sub_category_id: '202', order_by: 'price-asc' },
  ]);
});

test('the search of the home opens for a text, and not for whoever goes on to something else', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  const searchField = field(page, 'What are you looking for?');
  await searchField.click();
  // Moves the focus out of the field and back, which alone must not start a search.
  await page.keyboard.press('Tab');
  await searchField.fill('saffron');
  await button(page, 'Butcher').click();
  await expect(button(page, 'Lamb')).toBeVisible();
  await button(page, 'Back').last().click();
  // A text that was typed but never sent with Enter asks for no products.
  expect(sent(standIn, 'products')).toEqual([]);

  await searchField.fill('mandi');
  await searchField.press('Enter');
  await expect(product(page, 'Lamb mandi')).toBeVisible();
  // Only the search for 'kabsa' fails. 'Try again' has to repeat that text, and the earlier
  // results must not remain among the new ones.
  standIn.next('products', { cutOff: true });
  await searchField.fill('kabsa');
  await searchField.press('Enter');
  await expect(page.getByText('network error')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(product(page, 'Chicken kabsa')).toBeVisible();
  expect(await productsShown(page)).not.toContain('Lamb mandi');
});

test('a menu brings each product once, although its second page failed at first', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await openShop(page);
  const menu = { id: 77, name: 'Long menu' };
  // Makes one page of a menu: `pageOf(13, 3)` gives 'Cut 13' to 'Cut 15' with ids 5013 to 5015,
  // and a length of 0 gives an empty page.
  const pageOf = (start: number, length: number) => ({
    body: {
      status: 200,
      data: {
        id: 1,
        products: Array.from({ length }, (_, index) => ({
          id: 5000 + start + index,
          name: `Cut ${start + index}`,
          price: 10,
        })),
        menus: [menu],
      },
    },
  });
  // Queued after the shop is open, so its first request has the usual answer. Then come page 1
  // with 12 products, a refusal of page 2, page 2 with 3 products, and an empty page 3.
  standIn.next('shop/1', pageOf(1, 12), { refuse: 'Not now' }, pageOf(13, 3), pageOf(16, 0));
  await tab(page, 'Lamb').click();
  await expect(product(page, 'Cut 1')).toBeVisible();
  await scrollTo(page, button(page, 'Try again'));
  await button(page, 'Try again').click();
  await scrollTo(page, product(page, 'Cut 15'));
  await expect.poll(() => sent(standIn, 'shop/1?page=3&shop_menu_id=1001').length).toBe(1);
  // Scrolling on after the empty page must not ask for a page 4.
  await page.mouse.wheel(0, 500);

  // A set drops repeated names, so equal sizes mean that no product is shown twice.
  expect(new Set(await productsShown(page)).size).toBe((await productsShown(page)).length);
  const asked = standIn.requests
    .map(({ path }) => path)
    .filter((path) => path.startsWith('shop/1'));
  // The 2 appears twice for the refused attempt and its repetition; page 1 isn't loaded again.
  expect(asked).toEqual([
    'shop/1',
    ...[1, 2, 2, 3].map((number) => `shop/1?page=${number}&shop_menu_id=1001`),
  ]);
});

test('the products are those of the marked tab, however late other answers come', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await openShop(page);
  // The tab pressed first is answered last: 'Lamb' after 900 ms, 'Beef' after 100 ms.
  standIn.next('shop/1', { wait: 900 }, { wait: 100 });
  await tab(page, 'Lamb').click();
  await tab(page, 'Beef').click();
  await expect(product(page, 'Beef steak')).toBeVisible();
  // Outlasts the 900 ms, so that the late answer for 'Lamb' has come before the products are
  // checked again.
  await page.waitForTimeout(1000);
  await expect(product(page, 'Beef steak')).toBeVisible();
  expect(await productsShown(page)).not.toContain('Lamb shoulder');

  await tab(page, 'Best Selling').click();
  await expect(product(page, 'Barbecue box')).toBeVisible();
  await field(page, 'What are you looking for?').fill('ribs');
  await page.keyboard.press('Enter');
  // A search covers the whole shop, so it moves the mark from 'Best Selling' to 'All'.
  await expect(tab(page, 'All')).toHaveAttribute('aria-selected', 'true');
  await expect(product(page, 'Lamb ribs')).toBeVisible();
  // Collects the names that don't fit, so a failure shows which they are.
  expect((await productsShown(page)).filter((name) => !name.includes('ribs'))).toEqual([]);

  // The tab is marked already, yet pressing it ends the search and empties the field.
  await tab(page, 'All').click();
  await expect(product(page, 'Lamb shoulder')).toBeVisible();
  await expect(field(page, 'What are you looking for?')).toHaveValue('');
});

test('a closed department says so and leads back', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn));
  await button(page, 'Gifts').click();
  await expect(page.getByRole('dialog', { name: /not currently available/ })).toBeVisible();
  await button(page, 'close').click();
  await expect(home(page)).toBeVisible();
});

test('a customer rates a shop through all questions and finds the review in the list', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await openShop(page);
  await button(page, 'Reviews').click();
  await button(page, 'Rate Shop').click();
  const comment = page.getByPlaceholder('أضف هنا أفكارك لتحسين مستوى خدمة المتجر');
  await page.getByRole('radio', { name: '4' }).click();
  await page.getByRole('checkbox').first().click();
  // The number of questions isn't assumed: 'Next' is pressed until the comment field shows. The
  // short timeouts let an attempt fail quickly while the page is changing, and the whole block is
  // then tried again.
  await expect(async () => {
    if (!(await comment.isVisible())) await button(page, 'Next').click({ timeout: 500 });
    await expect(comment).toBeVisible({ timeout: 500 });
  }).toPass();
  await comment.fill('Well cut');
  await button(page, 'Add').click();
  await expect(page.getByText('Well cut')).toBeVisible();
});

test('all shops of a kind come page by page, and lead on with their 30 minutes', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(newcomer(standIn));
  await page.getByRole('button', { name: 'Al Raihan Street' }).click();
  // Chosen on the home; the list of all groceries is opened with this choice in force.
  await radio(page, '30 Minutes').click();
  await page.getByRole('button', { name: 'Groceries All' }).click();
  await expect(page.getByRole('heading', { name: 'Groceries (All)' })).toBeVisible();
  // The same shop may also stand on the home beneath, so the last match is taken.
  await scrollTo(page, page.getByRole('button', { name: /^Saffron Spices/ }).last());
  await expect(page.getByRole('button', { name: /^Saffron Spices/ }).last()).toHaveCSS(
    'opacity',
    '0.5',
  );
});
