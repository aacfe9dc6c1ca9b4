import type { Page } from '@playwright/test';

import {
  button,
  enterAsGuest,
  expect,
  guest,
  heldBack,
  home,
  newcomer,
  radio,
  returningCustomer,
  scrollTo,
  sent,
  StorageKeys,
  stored,
  tab,
  test,
} from './app';

/**
 * Exact, because a name otherwise matches any part of a heading: 'Shops' would also find 'Shops
 * near you'.
 */
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('the rows stand in their order, without those that have no entries', async ({
  page,
  standIn,
  openApp,
}) => {
  // Without earlier orders the row for ordering again has no entries, and its title must be
  // missing from the list below.
  standIn.world.books['meat/saudi'].orders = [];
  await openApp(returningCustomer(standIn));
  // Gathers the titles in the order in which they first appear, since one look need not find all
  // the rows of a long page.
  const titles: string[] = [];
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the rows first.
  await page.mouse.move(200, 600);
  // Each failed try has still read the headings and scrolled 300 further, so the retries
  // themselves move down the page until the last title turns up.
  await expect(async () => {
    for (const title of await page.getByRole('heading').allTextContents()) {
      if (!titles.includes(title)) titles.push(title);
    }
    await page.mouse.wheel(0, 300);
    expect(titles).toContain('Restaurants');
  }).toPass();
  expect(titles).toEqual([
    'Categories',
    'Limited Offer',
    'Best of the butcher',
    'Shops near you',
    'Ready to eat',
    'For your kitchen',
    'Restaurants',
  ]);
});

test('the section switch comes first, and cards are called by what they sell', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  // One name holds product, shop, price and former price, so a card makes sense when it is read
  // aloud on its own.
  await expect(button(page, 'Barbecue box, Palm Butchery, 89 SAR, was 119')).toBeVisible();
  await expect(button(page, 'Add Barbecue box to cart')).toBeVisible();
  await expect(button(page, 'Palm Butchery, Butcher, Rate 4.8').first()).toBeVisible();
  // The first Tab after the start reaches the switch before any card.
  await page.keyboard.press('Tab');
  await expect(radio(page, '30 Minutes')).toBeFocused();
});

test('the section switch changes server and tabs, and a restart is back in the meat section', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await expect(heading(page, 'Categories')).toBeVisible();
  // The double press must load the market once; the list of home requests at the end would show a
  // second one.
  await radio(page, 'Market').dblclick();
  await expect(heading(page, 'Shop by category')).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(3);
  expect(await stored(page, StorageKeys.SelectedApp)).toBe('MARKET');

  await radio(page, 'Auction').click();
  await expect(radio(page, 'Auction')).toBeChecked();
  await radio(page, '30 Minutes').click();
  // Entering the 30-minute section asks for its zone, and does not ask for a home.
  await expect.poll(() => sent(standIn, 'thirty_min_zone').length).toBe(1);

  await page.reload();
  await expect(heading(page, 'Categories')).toBeVisible();
  // The market was stored as the chosen section earlier in this run, yet the restart begins with
  // meat.
  await expect(home(page)).toBeChecked();
  // One request each for the start, the market and the restart. The auction and the 30-minute
  // section add none.
  expect(sent(standIn, 'home').map(({ server }) => server)).toEqual([
    'meat/saudi',
    'market/saudi',
    'meat/saudi',
  ]);
});

test('the pop-up opens over the home once in each run of the app', async ({
  page,
  standIn,
  openApp,
}) => {
  const popup = { picture: 'welcome-offer', page: 'vip', page_id: 0 };
  // One pop-up for the meat section and one for the market, so that each can be seen to open once
  // by itself.
  standIn.world.popups = [popup, { ...popup, inMarket: true }];
  await openApp(returningCustomer(standIn));
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('Escape');
  // Escape leaves the pop-up open. Role queries skip what is hidden from assistive technology, so
  // the home behind it is not found.
  await expect(heading(page, 'Categories')).not.toBeAttached();
  await button(page, 'Close').click();
  await expect(heading(page, 'Categories')).toBeVisible();

  // That of the market can also be left by the back key.
  await radio(page, 'Market').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('dialog')).not.toBeAttached();
  // Coming back to the meat section within the same run must not open its pop-up again.
  await home(page).click();
  await expect(heading(page, 'Categories')).toBeVisible();

  // A reload counts as a new run, so the pop-up is back. This time it is pressed, and leads to the
  // page that it names.
  await page.reload();
  await page.getByRole('dialog').getByRole('button', { name: 'Offers 1' }).click();
  await expect(button(page, 'Subscribe now')).toBeVisible();
});

test('a home that can’t load offers to try again, and keeps what it has', async ({
  page,
  standIn,
  openApp,
}) => {
  // With the connection cut there is nothing to show but the error, while the section switch stays
  // usable.
  standIn.always('home', { cutOff: true });
  await openApp(returningCustomer(standIn));
  await expect(page.getByText('network error')).toBeVisible();
  await expect(home(page)).toBeVisible();

  // An answer with the wrong shapes: a number for the slider, an empty section and a shop without
  // fields. The rest of the home has to appear all the same.
  standIn.always('home', {
    body: {
      status: 200,
      data: { slider: 7, home_sections: [null, { type: 'shop', items: [{}] }] },
    },
  });
  await button(page, 'Try again').click();
  await expect(button(page, 'Become a special customer now')).toBeVisible();

  standIn.always('home', { refuse: 'We are closed' });
  // Leaving the tab and returning makes the home ask again. The refusal is reported, and the
  // content already loaded stays.
  await tab(page, 'Cart').click();
  await tab(page, 'Home').click();
  await expect(page.getByRole('alert')).toHaveText('We are closed');
  await expect(button(page, 'Become a special customer now')).toBeVisible();
  await expect.poll(() => sent(standIn, 'settings').length).toBe(2);
});

test('the message that the customer came with opens once', async ({ page, standIn, openApp }) => {
  const link = `${standIn.url}/pictures/sheep.png`;
  await openApp({
    ...returningCustomer(standIn),
    [StorageKeys.PushNotificationData]: JSON.stringify({ data: { link } }),
  });
  await expect(page.locator('iframe')).toHaveAttribute('src', link);
  await button(page, 'Back').click();
  await expect(heading(page, 'Categories')).toBeVisible();

  // The params are broken JSON. The app must still reach its home and remove the entry, or the
  // same message would meet it at every start.
  await openApp({ [StorageKeys.PushNotificationData]: '{"data":{"page":"order","params":"{"}}' });
  await expect(heading(page, 'Categories')).toBeVisible();
  expect(await stored(page, StorageKeys.PushNotificationData)).toBeNull();
});

// The two sides of the border: four stars end with the rating, five go on to ask for one in the
// store.
for (const { stars, asks } of [
  { stars: 4, asks: false },
  { stars: 5, asks: true },
]) {
  test(`an order with ${stars} stars ${asks ? 'leads' : 'does not lead'} to the store`, async ({
    page,
    standIn,
    openApp,
  }) => {
    await openApp({ ...returningCustomer(standIn), [StorageKeys.RateOrderId]: '70412' });
    await page
      .getByRole('radio')
      .nth(stars - 1)
      .click();
    await button(page, 'Send Rating').click();
    await expect(heading(page, 'Rate your order')).not.toBeAttached();
    expect(sent(standIn, 'user/rate-order')[0]!.fields).toMatchObject({ order_id: '70412' });
    // With visible set to false the same check demands that the button is not shown, so one line
    // serves both cases.
    await expect(button(page, 'Rate Now')).toBeVisible({ visible: asks });
    // The stored order is forgotten once it is rated, so the next start does not ask about it
    // again.
    expect(await stored(page, StorageKeys.RateOrderId)).toBeNull();
  });
}

test('an earlier order goes into the cart once, however often it is asked for', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await scrollTo(page, heading(page, "Want to order a product you've ordered before?"));
  // The delay keeps the first request open while the second press of the double click arrives; an
  // instant answer might hide a repeated request.
  standIn.next('user/repeat-order/add', { wait: 200 });
  await button(page, 'Reorder').first().dblclick();
  await button(page, 'Go to cart').click();
  await expect(tab(page, 'Cart')).toHaveAttribute('aria-selected', 'true');
  expect(sent(standIn, 'user/repeat-order/add').map(({ fields }) => fields)).toEqual([
    { order_id: '80412' },
  ]);
});

/** Where a word of a line stands, in points from the left. */
const placeOf = (page: Page, word: string) =>
  page
    .getByText(word)
    .last()
    .evaluate((line, sought) => {
      // A range measures the word alone, where the element would give the box of the whole line.
      // The word must stand in the first text of the element, in the same upper and lower case, or
      // indexOf gives -1 and setStart throws.
      const range = document.createRange();
      const letters = line.firstChild!;
      const start = letters.textContent!.indexOf(sought);
      range.setStart(letters, start);
      range.setEnd(letters, start + sought.length);
      return range.getBoundingClientRect().x;
    }, word);

test('in Arabic lines keep the order of their parts, in whatever letters', async ({
  page,
  standIn,
  openApp,
}) => {
  // Language and direction are both stored beforehand, so the first start already runs from right
  // to left.
  const arabic = { [StorageKeys.SelectedLanguage]: 'ar', 'layout-direction': 'rtl' };
  await openApp({ ...newcomer(standIn), ...arabic });
  await expect(page.getByText('Al Raihan Street')).toBeVisible();
  // A larger distance from the left is earlier in a line read from the right, so the label
  // precedes the street although both are in Latin letters.
  expect(await placeOf(page, 'Home')).toBeGreaterThan(await placeOf(page, 'Al Raihan Street'));

  await page.getByRole('button', { name: 'Al Raihan Street' }).click();
  await radio(page, '30 دقيقة').click();
  const hours = page.getByText('09:00').first();
  await expect(hours).toBeVisible();
  // The opening hour stands to the right of the closing one, so the span reads from 09:00 to
  // 23:00.
  expect(await placeOf(page, '09:00')).toBeGreaterThan(await placeOf(page, '23:00'));
});

test('in Arabic the rows and the hours read from the right', async ({ page, standIn, openApp }) => {
  await openApp({ ...returningCustomer(standIn), [StorageKeys.SelectedLanguage]: 'ar' });
  // The direction holds from the next start.
  await expect(home(page)).toBeVisible();
  await page.reload();
  const first = page.getByRole('button', { name: 'الأضاحي' });
  const second = page.getByRole('button', { name: 'التبرعات' });
  await expect(first).toBeVisible();
  // The entry that comes first stands further right once the direction has taken hold.
  expect((await first.boundingBox())!.x).toBeGreaterThan((await second.boundingBox())!.x);
  await scrollTo(page, heading(page, 'تريد طلب منتج طلبته من قبل؟'));
  await expect(page.getByText(/10:00 صباحاً.* - .*12:00 مساءاً/).first()).toBeVisible();
});

test('a heart is kept by the server, or turns back', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn));
  await scrollTo(page, heading(page, 'Limited Offer'));
  const heart = page.getByRole('checkbox', { name: 'Like Barbecue box' });
  await heart.click();
  // The optional call covers the time before the server has any favourites under this key; the
  // poll then sees undefined and tries again.
  await expect.poll(() => standIn.world.books['meat/saudi'].favourites.get(1)?.has(16)).toBe(true);
  await expect(heart).toBeChecked();

  const { wait, release } = heldBack();
  // A refusal that waits for release, so the heart can be seen in the state between the press and
  // the answer.
  standIn.next('user/favourites/delete/product', { refuse: 'Not now', wait });
  await heart.click();
  // The heart turns at once, before the server has spoken. Checking this before the release
  // matters, as the refusal turns it back.
  await expect(heart).not.toBeChecked();
  release();
  await expect(page.getByRole('alert')).toHaveText('Not now');
  await expect(heart).toBeChecked();
});

test('a guest is asked to sign in, and no request goes out', async ({ page, standIn, openApp }) => {
  await openApp(guest(standIn));
  await enterAsGuest(page);
  await scrollTo(page, heading(page, 'Limited Offer'));
  await page.getByRole('checkbox', { name: 'Like Barbecue box' }).dblclick();
  await expect(page.getByText('Please login first')).toBeVisible();
  // The second of two taps has not closed what the first has opened; a later one does.
  await expect(async () => {
    // Presses outside the message until it closes. The short timeout makes a failed try give up
    // quickly, so the next press follows soon.
    await page.mouse.click(10, 10);
    await expect(page.getByText('Please login first')).not.toBeAttached({ timeout: 100 });
  }).toPass();
  expect(sent(standIn, 'user/favourites/add/product')).toEqual([]);

  await radio(page, '30 Minutes').click();
  await expect(page.getByText('Please choose a saved address first')).toBeVisible();
  await button(page, 'Delivery Address').click();
  await expect(page.getByText('Please login first')).toBeVisible();
  // The zone depends on an address, which a guest does not have, so the section must not ask for
  // it.
  expect(sent(standIn, 'thirty_min_zone')).toEqual([]);
});

test('the 30-minute section shows who delivers to the address in force', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(newcomer(standIn));
  await page.getByRole('button', { name: 'Al Raihan Street' }).click();
  await radio(page, '30 Minutes').click();

  await expect(page.getByRole('button', { name: 'Palm Butchery' })).toBeEnabled();
  // Accepts anything from 20:00 to 21:59, as the timer keeps running while the page loads.
  await expect(page.getByRole('timer')).toHaveText(/^2[01]:\d\d$/);
  // The coordinates are sent as text, which keeps the closing zero of 54.5790.
  expect(sent(standIn, 'thirty_min_zone')[0]!.fields).toEqual({
    address_id: '1',
    lat: '24.4202',
    lng: '54.5790',
  });
  await scrollTo(page, heading(page, 'Groceries'));
  // A shop that can't be ordered from now is still listed, but can't be pressed.
  await expect(page.getByRole('button', { name: 'Saffron Spices' })).toBeDisabled();

  // Goes back up to the address button, which was left behind by the scroll to the groceries.
  await page.mouse.wheel(0, -2000);
  await page.getByRole('button', { name: 'Deliver to:' }).click();
  await page.getByRole('button', { name: 'Palm Tower' }).click();
  await expect(heading(page, 'Soon')).toBeVisible();
  await expect(heading(page, 'Groceries')).not.toBeAttached();
  // One request for each address: the other one brings its own shops and does not reuse the first
  // answer.
  expect(sent(standIn, 'thirty_min_zone')).toHaveLength(2);
});

test('the offers of the menu', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn));
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Offers').click();
  await expect(page.getByRole('button', { name: /^Naimi sheep/ })).toBeVisible();
  await expect(button(page, 'Notifications 3')).toBeVisible();
  // The shops stand further down among the offers, so this also shows that the page scrolls to its
  // later rows.
  await scrollTo(page, heading(page, 'Shops'));
  await button(page, 'Back').click();
  await expect(heading(page, 'Categories')).toBeVisible();
});
