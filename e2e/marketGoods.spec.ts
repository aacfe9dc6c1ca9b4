/*
 * Walks through the departments of the market, once to put feed into the cart and once to leave a
 * department and come back. The second test holds an answer back to show that the goods appear
 * before it arrives.
 */
import {
  button,
  expect,
  heldBack,
  radio,
  returningCustomer,
  scrollTo,
  sent,
  test,
  uae,
} from './app';

test('feed lies in the cart three taps after the home of the market', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
  await scrollTo(page, button(page, 'Animal care').first());

  await button(page, 'Animal care').first().click();
  await button(page, 'Feed').click();
  await page.getByRole('button', { name: /^Bran for sheep, 5 kg,/ }).click();
  await expect(button(page, '1 in cart, one more Bran for sheep, 5 kg')).toBeVisible();
});

test('whoever looks into another department finds the goods where they were', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
  await scrollTo(page, button(page, 'Animal care').first());
  await button(page, 'Animal care').first().click();
  await expect(button(page, 'Feed')).toBeVisible();
  // The same label now stands in the department itself as well, where its last match opens the
  // choice of departments.
  await button(page, 'Animal care').last().click();
  const sheet = page.getByRole('dialog', { name: 'Choose Department' });
  await sheet.getByRole('button', { name: 'Livestock market' }).click();
  await expect(button(page, 'Camels')).toBeVisible();

  // Only answers from here on are held, so the first visit to the department has loaded normally.
  const answer = heldBack();
  standIn.always('categories/4', { wait: answer.wait });
  await button(page, 'Back').last().click();
  // The second request proves that the app is asking anew. As its answer is still held, Feed can
  // only come from what was kept.
  await expect.poll(() => sent(standIn, 'categories/4')).toHaveLength(2);
  await expect(button(page, 'Feed')).toBeVisible();
  answer.release();
});
