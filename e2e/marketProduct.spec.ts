import type { Page } from '@playwright/test';

import { button, expect, returningCustomer, sent, test, uae } from './app';

const SADDLE = 3101;
const MINERAL_LICK = 3008;

/**
 * Options are radios or checkboxes depending on their section, so both roles are tried and the
 * first match in the page is taken.
 */
const choose = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).or(page.getByRole('checkbox', { name })).first().click();

const product = (id: number) => `/app/product/darvo/${id}`;

test('a configured saddle costs the same on its page, when it is added and in the cart', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae), product(SADDLE));

  await choose(page, /^17 inches/);
  await choose(page, /^Two colours/);
  await choose(page, /^Wooden chest/);
  // Girth is ticked, joined by Stirrups and ticked off again, so Stirrups alone must remain.
  await choose(page, /^Girth/);
  await choose(page, /^Stirrups/);
  await choose(page, /^Girth/);
  await choose(page, 'Wide');
  // In this section the later choice replaces the earlier one: Sheepskin stays, Suede goes.
  await choose(page, /^Suede/);
  await choose(page, /^Sheepskin/);
  await choose(page, /^Saddle pad/);
  await choose(page, /^Leather soap/);
  await page.getByPlaceholder('Name on the plate').fill('Najm');
  await button(page, 'Increase, Quantity').click();

  // One saddle comes to 1759.5 with its extras, two to 3519. The same figure is expected on the
  // page, in the dialog and in the cart line.
  const price = 2 * (1520 + 120 + 95 + 24.5);
  await expect(page.getByText(`${price} AED`)).toBeVisible();
  // The delay keeps the first request open while the second click of the double click arrives,
  // which must not add the saddle again.
  standIn.always('cart/add', { wait: 400 });
  // Listening starts before the click, since a reply that came earlier would be missed.
  const reply = page.waitForResponse((response) => response.url().endsWith('cart/add'));
  await button(page, 'Add to cart').dblclick();
  const added = page.getByRole('dialog', { name: 'A new product has been added' });
  await expect(added).toContainText(`Endurance saddle${price} AED`);

  const { data: line } = await (await reply).json();
  // The chosen size is not among the attributes below; the line carries a sub_product instead.
  expect(line).toMatchObject({ price, quantity: 2, product: { sub_product: { id: 31012 } } });
  // Turned into an object by section name, so the order of the sections does not matter, but a
  // surplus or absent one fails.
  expect(
    Object.fromEntries(
      line.attributes.map((section: { attribute: string; values: string[] }) => [
        section.attribute,
        section.values,
      ]),
    ),
  ).toEqual({
    Leather: ['Two colours'],
    Packing: ['Wooden chest'],
    'Comes with': ['Stirrups'],
    'Back of your horse': ['Wide'],
    Seat: ['Sheepskin'],
    'To go with it': ['Saddle pad', 'Leather soap'],
    'Name on the plate': ['Najm'],
  });
  expect(sent(standIn, 'cart/add')).toHaveLength(1);
});

test('what is added from a suggestion shows on its tile too, where it can be taken away', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae), product(3104));
  await button(page, 'Add to cart').click();
  const suggestions = page.getByRole('dialog');
  await suggestions.getByRole('button', { name: 'Add Lead rope to cart' }).click();
  // The dialog has to close first, as the tile with the count lies on the page behind it.
  await button(page, 'Continue Shopping').click();
  await expect(button(page, '1 in cart, one more Lead rope')).toBeVisible();
  await button(page, 'One less Lead rope').click();
  // At zero the tile must offer its first label again.
  await expect(button(page, 'Add Lead rope to cart')).toBeVisible();
});

test('the chosen shop stays marked, can be changed, and sells the product', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae), product(MINERAL_LICK));
  const [own, other] = ['Green Pasture Feeds', 'Herd Depot'].map((name) =>
    page.getByRole('radio', { name: new RegExp(`^${name}`) }),
  );
  await expect(own!).toBeChecked();
  // Changed there, back and there again, so that the mark is seen to follow each way and ends on
  // the other shop.
  await other!.click();
  await own!.click();
  await other!.click();
  await expect(other!).toBeChecked();
  await expect(own!).not.toBeChecked();
  await button(page, 'Add to cart').first().click();
  // Waits until the cart has taken the product, so that the request is there to be looked at. The
  // list must hold exactly one, with the id as text.
  await expect(button(page, 'Go to cart')).toBeVisible();
  expect(sent(standIn, 'cart/add')).toMatchObject([{ fields: { shop_id: '44' } }]);
});
