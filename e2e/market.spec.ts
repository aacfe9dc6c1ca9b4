/*
 * Visits the livestock market next to the ordinary shop, as a returning customer and as a guest.
 * The tests switch between the two on the home page and check that search, prices and departments
 * belong to the side that is shown. The market opens only once the settings have come, so the last
 * group delays them, loses them or enters through a linked ad.
 */
import type { Page } from '@playwright/test';

import {
  button,
  enterAsGuest,
  expect,
  field,
  guest,
  home,
  radio,
  returningCustomer,
  sent,
  tab,
  test,
  uae,
} from './app';

const cards = /AED/;

test('a camel is found by its kind, its price and its words', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
  await button(page, 'Livestock market').first().click();
  await button(page, 'Camels').click();
  // Screens that were left can stay in the page below the current one, so hidden cards must not
  // count.
  const found = page.getByRole('button', { name: cards }).filter({ visible: true });
  await expect(found.first()).toHaveAccessibleName(/camel/i);

  await button(page, 'filter').click();
  await page.getByText('Highest price').click();
  // The menu button comes where this one was.
  await button(page, 'filter results').dblclick();
  await expect.poll(() => sent(standIn, 'ads?page=1').at(-1)!.fields.order_by).toBe('price-desc');
  await field(page, 'What are you looking for?').click();
  // The keys go to whatever has the focus, so a tap on the search field must leave it ready for
  // typing.
  await page.keyboard.type('milk');
  await page.keyboard.press('Enter');
  await expect(found).toHaveCount(1);
});

test('Kuwait gets the market of the Emirates, each with its own money', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, { id: 3, name: 'الكويت', name_en: 'Kuwait' }));
  // Matches a text that is nothing but a price, such as 12.50 KWD. The \s also accepts a no-break
  // space.
  const priceIn = (currency: string) =>
    page.getByText(new RegExp(`^[\\d.]+\\s${currency}$`)).filter({ visible: true });
  await expect(priceIn('KWD').first()).toBeVisible();
  await radio(page, 'Market').click();
  await expect(priceIn('AED').first()).toBeVisible();
  await button(page, 'Livestock market').first().click();
  await button(page, 'Camels').click();
  // Filtering loads the ads anew, and they must still be priced in AED for a customer from Kuwait.
  await button(page, 'filter').click();
  await button(page, 'filter results').click();
  await expect(priceIn('AED').first()).toBeVisible();
  await tab(page, 'Home').click();
  await radio(page, 'Kalvora').click();
  await expect(priceIn('KWD').first()).toBeVisible();
  // Back in the shop, no price of the market may be left in view.
  await expect(priceIn('AED')).toHaveCount(0);
});

test.describe('the home of an open market shows', () => {
  const department = (page: Page) => button(page, 'Livestock market').first();

  test('below a linked ad, while the settings take their time', async ({
    page,
    standIn,
    openApp,
  }) => {
    standIn.always('settings', { wait: 600 });
    await openApp(returningCustomer(standIn, uae));
    await expect(home(page)).toBeVisible();
    // Forgets the requests of the first start, so that the count below covers the visit through
    // the ad alone.
    standIn.requests.length = 0;
    await page.goto(`${standIn.url}/app/product/market/1`);
    await button(page, 'Back').click();
    await expect(department(page)).toBeVisible();
    const asked = sent(standIn, 'settings').filter(({ server }) => server === 'meat/uae');
    // The page of the ad and the home behind it have to share one request for the settings of the
    // shop.
    expect(asked).toHaveLength(1);
  });

  test('to a guest who came to an ad of another country', async ({ page, standIn, openApp }) => {
    // The guest starts directly at the ad, before any home page was shown, and has to enter after
    // going back.
    await openApp(guest(standIn), '/app/product/market/1');
    await button(page, 'Back').click();
    await enterAsGuest(page);
    await expect(department(page)).toBeVisible();
  });

  test('although the first answer was lost', async ({ page, standIn, openApp }) => {
    standIn.next('settings', { cutOff: true });
    // Listening starts before the app opens, because the request fails during the start.
    const lost = page.waitForEvent('requestfailed', (asked) => asked.url().endsWith('settings'));
    await openApp(returningCustomer(standIn, uae));
    // Makes sure that the first answer is really lost before the market is chosen; the department
    // can then come only from a later one.
    await lost;
    await radio(page, 'Market').click();
    await expect(department(page)).toBeVisible();
  });
});
