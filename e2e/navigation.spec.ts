/*
 * Checks how tabs, menu, links and the browser's back button work together, and where a message is
 * placed. The tests count start-app requests to tell a move within the app from a fresh load of
 * the page. The back button test depends on the order in which its pages are stacked.
 */
import { button, expect, home, returningCustomer, sent, StorageKeys, tab, test } from './app';

test('the menu opens over the tab in front, which stays marked', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await expect(page.getByRole('tab')).toHaveCount(5);
  const cart = tab(page, 'Cart');
  await cart.click();
  // The second click must not close the menu that the first one opened.
  await page.getByRole('tab', { name: 'Menu' }).dblclick();
  const item = page.getByRole('button', { name: 'Register Store' });
  // A trial click only checks that the entry is visible, at rest and not covered, without
  // following it.
  await item.click({ trial: true });

  // A point beside the menu, which must close it and leave the cart marked.
  await page.mouse.click(200, 100);
  await expect(item).not.toBeAttached();
  await expect(cart).toHaveAttribute('aria-selected', 'true');
});

test('a link to the home waits for start-up, leads to its tab, and leaves no trace in the address', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  const tabs = page.getByRole('tablist');
  await expect(tabs).toBeVisible();

  // Set after the first start, so the delay falls on the load that the link causes.
  standIn.next('start-app', { wait: 300 });
  await page.goto(`${standIn.url}/app/product/home`);
  await expect(home(page)).toBeVisible();
  await expect(tabs).toBeVisible();
  await expect(page).toHaveURL(`${standIn.url}/`);
  // One for each load. Taking the path out of the address must not start the app a third time.
  expect(sent(standIn, 'start-app')).toHaveLength(2);

  await page.reload();
  await expect(tabs).toBeVisible();
});

test("the browser's back button leaves what is in front, and on a home the site", async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  const menu = page.getByRole('tab', { name: 'Menu' });
  const offers = page.getByRole('button', { name: 'Offers', exact: true });
  await menu.click();
  await offers.click();
  await expect(page.getByRole('heading', { name: 'Offers' })).toBeInViewport();
  await tab(page, 'Cart').click();
  // From here the layers are home, Offers, Cart and the open menu, and each step back must remove
  // just the uppermost.
  await menu.click();
  await expect(offers).toBeInViewport({ ratio: 1 });

  await page.goBack();
  await expect(offers).not.toBeAttached();
  await expect(tab(page, 'Cart')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Offers' })).toBeInViewport();
  await page.goBack();
  await expect(home(page)).toBeInViewport();

  // All the steps back stayed within one load.
  expect(sent(standIn, 'start-app')).toHaveLength(1);
  // Nothing of the app is left in the history, so this step goes to the page that the browser had
  // shown before it.
  await page.goBack();
  await expect(page).toHaveURL(/metadata.json/);
});

test('a message leaves the button free that is needed next', async ({ page, standIn, openApp }) => {
  await openApp({ [StorageKeys.SelectedLanguage]: 'en', [StorageKeys.skipOnBoard]: 'true' });
  await button(page, 'Guest Entry').click();
  const confirm = button(page, 'Confirm');
  standIn.next('geolocation', { refuse: 'Nobody delivers here' });
  await confirm.click();
  const message = page.getByRole('alert');
  // The gap between the lower edge of the message and the button: a message at 600 that is 40 high
  // and a button at 690 give 50. While either is not on the page the result is null.
  const room = async () => {
    const [above, below] = [await message.boundingBox(), await confirm.boundingBox()];
    return above && below && Math.round(below.y - above.y - above.height);
  };
  // Asked repeatedly, as the message may not have come to rest at first.
  await expect.poll(room).toBe(50);
});
