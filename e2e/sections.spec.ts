/*
 * Moves a customer between countries while a product, a cart or an order is open, and checks which
 * country's data the pages then show. `moveTo` changes the country through the saved addresses,
 * while the second test does it from the home page. Currencies serve as the sign: AED must vanish
 * after a move to Muttrah and return with Khalifa. The steps of a test build on each other, since
 * each move starts from the pages left open before it.
 */
import type { Page } from '@playwright/test';

import { button, expect, field, fill, returningCustomer, sent, tab, test, uae } from './app';

const LAMB = 10;

/**
 * Tabs keep their pages in the document while another is in front, so hidden matches have to be
 * left out.
 */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first();

/** Saves an address there, which is in force from then on, and gives up the carts if asked to. */
async function moveTo(page: Page, place: string, hasCarts = false) {
  await tab(page, 'My account').click();
  await button(page, 'My saved addresses').click();
  await button(page, 'Add a new location').click();
  await field(page, 'Search').fill(place);
  // The search is typed in small letters, and the `i` flag lets muttrah find an entry written
  // Muttrah.
  await page.getByRole('button', { name: new RegExp(`^${place}`, 'i') }).click();
  await button(page, 'Location Selected').click();
  await button(page, 'add address').click();
  // The question about the carts is answered only where the caller expects it. The list of
  // addresses must be back before the helper leaves the page.
  if (hasCarts) await button(page, 'Change').click();
  await expect(button(page, 'Add a new location')).toBeVisible();
  await button(page, 'Back').click();
}

test('an open product and the cart are those of the country', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [LAMB]);
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'Cart').click();
  await expect(shown(page, '69.00 AED')).toBeVisible();
  await tab(page, 'Home').click();
  await button(page, 'Butcher').click();
  await button(page, 'Lamb').click();
  await page
    .getByRole('button', { name: /^Lamb chops/ })
    .first()
    .click();
  await expect(shown(page, '92 AED')).toBeVisible();
  await page.getByRole('radio', { name: '2 cm' }).click();

  // The first request for the settings after this fails, so the move has to succeed without them.
  standIn.next('settings', { status: 500 });
  await moveTo(page, 'muttrah', true);
  // From another phone, which is still served there.
  fill(standIn, [LAMB]);
  await tab(page, 'Home').click();
  // The number 92 remains but AED has to go, and the thickness chosen before the move must not
  // carry over to the other country's product.
  await expect(shown(page, /^92/)).toBeVisible();
  await expect(shown(page, /AED/)).toBeHidden();
  await expect(page.getByRole('radio', { name: '2 cm' })).not.toBeChecked();
  await tab(page, 'Cart').click();
  await expect(shown(page, 'No data available')).toBeVisible();

  // What the country does not know says so, and leads back.
  standIn.always('product/12', { status: 404, body: { status: 404, msg: 'Not sold here' } });
  await moveTo(page, 'khalifa');
  await tab(page, 'Cart').click();
  await expect(shown(page, '69.00 AED')).toBeVisible();
  await tab(page, 'Home').click();
  await expect(shown(page, 'Not sold here')).toBeVisible();
  // Back leads from the product that is not sold here to a page with prices in the country's own
  // currency.
  await button(page, 'Back').last().click();
  await expect(shown(page, /AED/)).toBeVisible();
});

test('an open order stays where it was placed', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'My account').click();
  await button(page, 'Orders').click();
  await page
    .getByRole('button', { name: /#70288/ })
    .first()
    .click();
  await expect(shown(page, /AED/)).toBeVisible();

  await tab(page, 'Home').click();
  await page.getByRole('button', { name: 'Deliver to:' }).click();
  await button(page, 'New Address').last().click();
  await field(page, 'What are you looking for?').fill('muttrah');
  await page.getByRole('button', { name: /^Muttrah/ }).click();
  await button(page, 'Confirm').click();
  await button(page, 'add address').click();
  await expect(page.getByRole('button', { name: 'Deliver to:' })).toContainText('Muttrah');

  await tab(page, 'My account').click();
  await expect(button(page, 'Try again')).toBeVisible();
  // Neither currency may appear: an amount from the first country must not stay, nor be relabelled
  // with that of the second.
  await expect(shown(page, /AED|OMR/)).toBeHidden();
  await button(page, 'Back').last().click();
  await expect(shown(page, 'No data available')).toBeVisible();
  // The latest request for the order went to the new country's server, which explains the offer to
  // try again. Going back then shows that country's list of orders, which is empty.
  expect(sent(standIn, 'user/orders/70288').at(-1)!.server).toBe('meat/oman');
});
