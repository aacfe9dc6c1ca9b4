/*
 * Drives the livestock market's ad form in a browser and compares the result with the ads held by
 * the test server. The helpers open the form, choose an entry from a list and hand files to the
 * browser's file chooser. The first test takes one ad through validation, three failed attempts, a
 * successful one and an edit, so its later steps rely on the ad made by the earlier ones. The
 * second watches what happens to a draft when the form is closed or a link arrives.
 */
import type { Page } from '@playwright/test';

import {
  button,
  expect,
  field,
  markPlace,
  radio,
  returningCustomer,
  sent,
  tab,
  test,
  uae,
} from './app';

const open = async (page: Page) => {
  await radio(page, 'Market').click();
  await button(page, 'Livestock market').first().click();
  await button(page, 'Add Ad').click();
};

const choose = async (page: Page, list: string, entry: string) => {
  await button(page, list).click();
  await page.getByRole('radio', { name: entry }).click();
};

/**
 * The wait for the chooser starts before the click on Gallery and is awaited after it. Awaiting it
 * first would hang, and starting it later could miss the event.
 */
const pick = async (page: Page, opener: string, ...files: object[]) => {
  await button(page, opener).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles(files as never);
};

/**
 * The bytes are those of the name, so goat.mp4 and kid.mp4 differ in content as well as in name.
 */
const film = (name: string) => ({ name, mimeType: 'video/mp4', buffer: Buffer.from(name) });

test('an ad is posted once, however often that fails, and changed', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  const { ads } = standIn.world.books['market/uae'];
  // The ad is counted against this number, because the market already holds ads.
  const before = ads.length;
  await open(page);

  await button(page, 'Next').click();
  await expect(page.getByText('Product Type is required')).toBeVisible();
  await choose(page, 'Product Type', 'Goats');
  await field(page, 'Name').fill('Shami goat');
  await field(page, 'Description').fill('Gives milk');
  await field(page, 'Price').fill('900');
  await choose(page, 'Breed', 'Shami goat');
  await choose(page, 'Sex', 'Female');
  await field(page, 'Weight').fill('40');
  await button(page, 'Increase, Number of animals').click();
  await pick(page, 'Add File', 'src/assets/PNG/country.png' as never);
  await pick(
    page,
    'Add Images',
    ...(['sheep', 'cowMarket'].map((name) => `src/assets/PNG/${name}.png`) as never[]),
  );
  await expect(button(page, 'delete, Picture 2')).toBeVisible();
  // One press of Tab has to lead to the first picture's delete button, so the pictures can be
  // managed by keyboard.
  await page.keyboard.press('Tab');
  await expect(button(page, 'delete, Picture 1')).toBeFocused();
  await pick(page, 'Add Video', film('goat.mp4'));
  await button(page, 'Next').click();

  await markPlace(page);
  await page.getByPlaceholder('Contact number').first().fill('0501234567');
  await button(page, 'Post Ad').click();
  const post = page.getByRole('dialog').getByRole('button', { name: 'Post Ad' });
  // The answers are used up in this order: a refusal with a message, a 413, then a cut connection.
  // A fourth attempt meets no prepared answer and goes through.
  standIn.next('ads/create', { refuse: 'Not now' }, { status: 413 }, { cutOff: true });
  // After either failure the page's own button opens the dialog again, so the next round, and the
  // attempt after the loop, find the button in it.
  for (const reason of ['Not now', /too large/]) {
    await post.click();
    await expect(page.getByText(reason)).toBeVisible();
    await button(page, 'Post Ad').click();
  }
  // It may have arrived: its owner looks, and finds the form as it was.
  await post.click();
  await button(page, 'My Ads').click();
  await expect(page.getByRole('button', { name: /^Najdi ewe with twins/ })).toBeVisible();
  await tab(page, 'Home').click();
  await button(page, 'Post Ad').click();
  await post.dblclick();
  await expect(page.getByText('Your ad has been uploaded successfully')).toBeVisible();
  // Three failed attempts and one request for the double click make four, while the list has grown
  // by a single ad.
  expect(sent(standIn, 'ads/create')).toHaveLength(4);
  expect(ads).toHaveLength(before + 1);
  const ad = ads.at(-1)!;
  expect(ad).toMatchObject({
    name: 'Shami goat',
    price: 900,
    answers: { breed: 7, sex: 1, weight: 40, count: 1, certificate: expect.any(String) },
    mobile: { mobile: '501234567' },
    region: 11,
  });
  expect(ad.pictures).toHaveLength(2);
  expect(ad.video).toBeTruthy();
  await button(page, 'Back to home').click();
  await expect(button(page, 'Livestock market').first()).toBeVisible();

  // Its owner changes it.
  const [main, other] = ad.pictures;
  const { video } = ad;
  await page.goto(`${standIn.url}/app/product/market/${ad.id}`);
  await button(page, 'Edit').click();
  await expect(field(page, 'Name')).toHaveValue('Shami goat');
  // Making the second picture the main one moves it to the front. The former main picture is then
  // Picture 2 and is the one deleted, which leaves only `other`.
  await page.getByRole('switch', { name: 'main picture, Picture 2' }).click();
  await button(page, 'delete, Picture 2').click();
  await pick(page, 'Add Video', film('kid.mp4'));
  await button(page, 'Next').click();
  await button(page, 'Modify').click();
  await expect(page.getByText('Your ad has been uploaded successfully')).toBeVisible();
  expect(ad.pictures).toEqual([other]);
  expect(ad.pictures).not.toContain(main);
  expect(ad.video).not.toBe(video);
  // The answers and the certificate were not touched in the edit and must come through it whole.
  expect(ad.answers).toMatchObject({ breed: 7, weight: 40, certificate: expect.any(String) });
});

test('a filled form asks before it is left, an empty one does not', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await open(page);
  await button(page, 'Close').click();
  await expect(button(page, 'Add Ad')).toBeVisible();

  await button(page, 'Add Ad').click();
  await field(page, 'Name').fill('Goat');
  const question = page.getByText('Leave your ad? What you have written will be lost.');
  await button(page, 'Close').click();
  await expect(question).toBeVisible();
  await button(page, 'Back to the ad').click();
  // The links arrive through the hash while the form is open. Neither the one to home nor the one
  // to a product may take the draft away.
  for (const link of ['kalvora://home', 'kalvora://kalvora/16']) {
    await page.evaluate((hash) => (window.location.hash = hash), link);
    await expect(field(page, 'Name')).toHaveValue('Goat');
  }
  await button(page, 'Close').click();
  await button(page, 'Leave').click();
  // The product of the other section has waited.
  await expect(button(page, 'Add to cart')).toBeVisible();
  await button(page, 'Back').click();
  await open(page);
  // A draft given up with Leave must not come back when the form is opened anew.
  await expect(field(page, 'Name')).toHaveValue('');
});
