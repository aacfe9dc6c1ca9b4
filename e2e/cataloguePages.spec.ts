import { button, expect, field, fingers, openSample, sent, test } from './app';

test.use({ site: 'e2e/stage/dist' });

test('a department chosen in the sheet stands in the bar, after a failed load too', async ({
  page,
  standIn,
}) => {
  // Set before the sample opens, because the list loads at once.
  standIn.next('categories', { refuse: 'Not now' });
  await openSample(page, standIn, 'DepartmentsList');
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();

  const bar = page.getByRole('button', { name: 'Sacrifices' }).first();
  await bar.click();
  const sheet = page.getByRole('dialog', { name: 'Choose Department' });
  await sheet.getByRole('button', { name: 'Spices' }).click();
  await expect(sheet).toBeHidden();
  // Lookups by role leave out hidden elements, so the entry in the closed sheet isn't one of the
  // two.
  await expect(page.getByRole('button', { name: 'Spices' })).toHaveCount(2);
  // The refused load and its repetition; opening the sheet and choosing in it ask for nothing
  // more.
  expect(sent(standIn, 'categories')).toHaveLength(2);
});

test('the filter of products keeps its choices while it is hidden', async ({ page, standIn }) => {
  // Ids start at 1, which gives 'Steaks' the id 2 that the last answer contains.
  const data = ['Chops', 'Steaks', 'Minced meat'].map((name, index) => ({ id: index + 1, name }));
  standIn.always('categories/sub-categories', { body: { status: 200, data } });
  await openSample(page, standIn, 'ProductsFilter');
  const open = page.getByRole('button', { name: 'Open' });
  const done = page.getByRole('button', { name: 'filter results' });
  const answer = page.getByRole('status');
  const asked = () => sent(standIn, 'categories/sub-categories').map(({ fields }) => fields);
  // A trial click waits until the button could be pressed but doesn't press it. So the page is
  // ready, and still nothing has been requested.
  await open.click({ trial: true });
  expect(asked()).toEqual([]);

  await open.click();
  await done.click();
  // The answer holds the kind, the range of prices and whether the highest price comes first; null
  // stands for no choice.
  await expect(answer).toHaveText('[null,null,false]');

  await open.click();
  await page.getByRole('radio', { name: 'Steaks' }).click();
  await page.getByRole('radio', { name: 'Highest price' }).click();
  // With a finger, which could also scroll the panel.
  const low = page.getByRole('slider', { name: 'Lowest price' });
  // The touch starts 22 pixels inside the slider's box and moves right in ten steps of 12, 120
  // pixels in all. Small steps make it a drag and not a jump.
  const { x, y } = (await low.boundingBox())!;
  const touch = await fingers(page);
  await touch('touchStart', { x: x + 22, y: y + 22 });
  for (let step = 1; step <= 10; step++) {
    await touch('touchMove', { x: x + 22 + step * 12, y: y + 22 });
  }
  await touch('touchEnd');
  // Read from the slider, since the value reached depends on its width. The answer below is
  // compared with it.
  const from = Number(await low.getAttribute('aria-valuenow'));
  expect(from).toBeGreaterThan(0);
  // Closes the panel without confirming, so what the next opening shows was kept while it was
  // hidden.
  await page.keyboard.press('Escape');
  await expect(done).toBeHidden();

  await open.click();
  await done.click();
  // The upper end was never moved and stays null, while the lower one has the value of the drag.
  await expect(answer).toHaveText(`[{"id":2,"name":"Steaks"},[${from},null],true]`);
  // One request for each of the three openings, all for the same category.
  expect(asked()).toEqual(Array(3).fill({ category_id: 4 }));
});

test('a link to a page of the video site plays in its player', async ({ page, standIn }) => {
  await openSample(page, standIn, 'Video');
  // The player sits in a frame within a frame, so both have to be entered.
  const player = page.frameLocator('iframe').frameLocator('iframe');
  await expect(player.getByText('lamb', { exact: true })).toBeVisible();
});

test('the rows of the sample filter are chosen apart and cleared together', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'Restaurants');
  // The other one belongs to the tabs.
  await page.getByRole('button', { name: 'Filter' }).first().click();
  const chips = page.getByRole('radio', { name: 'أضاحي' });
  const chosen = page.getByRole('radio', { checked: true });
  // Radio buttons of one group would release each other. Three that stay chosen show that each row
  // is a group of its own.
  for (const chip of await chips.all()) await chip.click();
  await expect(chosen).toHaveCount(3);
  await page.getByRole('button', { name: 'Reset' }).click();
  await expect(chosen).toHaveCount(0);
});

test('general products are found, and lead to what the shops take for them', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'GeneralProducts');
  const product = (name: string) => page.getByRole('button', { name });
  await expect(product('Horse shampoo')).toBeVisible();
  // The first search fails, and its repetition takes 400 ms. The old products must be gone once
  // the new ones are there.
  standIn.next('main_products', { cutOff: true }, { wait: 400 });
  const search = field(page, 'What are you looking for?');
  await search.fill('barley');
  await search.press('Enter');
  await button(page, 'Try again').click();
  await expect(product('Barley')).toBeVisible();
  await expect(product('Horse shampoo')).toBeHidden();
  await product('Barley').click();
  await expect(page.getByRole('heading', { name: 'Barley' })).toBeVisible();
  // The id of the general product goes along with the request, which is how the shops' offers for
  // it are found.
  expect(sent(standIn, 'products')[0]!.fields).toMatchObject({ main_product_id: 102 });
});
