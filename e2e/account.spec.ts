import type { Page } from '@playwright/test';

import {
  button,
  choosePicture,
  expect,
  field,
  fill,
  returningCustomer,
  sent,
  tab,
  test,
  uae,
} from './app';

/**
 * Found by its position, because its name changes with the language and the Arabic journey uses
 * this too.
 */
const toAccount = (page: Page) => page.getByRole('tab').nth(3).click();
async function toProfile(page: Page) {
  await toAccount(page);
  await page.getByRole('button', { name: 'Edit profile' }).first().click();
}

test('a changed name and picture show everywhere, and a refusal keeps what was typed', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await toProfile(page);

  await button(page, 'Select Image').click();
  await choosePicture(page);
  await field(page, 'First Name').fill('Salman');
  // This is no mail address. It still reaches the server, as the count of requests below shows.
  await field(page, 'Email').fill('salman');
  await button(page, 'Update').click();
  await expect(page.getByRole('alert')).toContainText('mail');
  await field(page, 'Email').fill('salman@example.com');
  await button(page, 'Update').dblclick();

  await expect(page.getByText('Salman Al Marri')).toBeVisible();
  // Update was pressed three times, but the double click counts as one request: the refused one
  // and the accepted one make two.
  expect(sent(standIn, 'user/update')).toHaveLength(2);
  expect(sent(standIn, 'user/update')[1]).toMatchObject({
    // The number is the customer's own, wherever they order.
    fields: { mobile: '501234567', country_code: '971', country_symbol: 'AE' },
    files: [{ field: 'image', type: 'image/jpeg' }],
  });
  // The address is read from the server's world after the update, so the page has to show the
  // picture that the server stored.
  const picture = page.locator(`img[src="${standIn.world.customers[0]!.image}"]`);
  await expect(picture).toBeVisible();
});

test('a changed number is confirmed before the profile closes', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await toProfile(page);
  // Typed with the leading zero that people use at home. The server keeps the number without it,
  // which is why the code is looked up under 507654321.
  await field(page, 'Mobile number').fill('0507654321');
  await button(page, 'Update').click();

  const { codes } = standIn.world;
  // The code exists only once the server has handled the request, hence the polling.
  const askForCode = async () => {
    await button(page, 'SMS').last().click();
    await expect.poll(() => codes.get('507654321')).toBeTruthy();
  };
  // Whoever leaves the code page without the code is asked for it again.
  await askForCode();
  // Without this the next poll would find the first code at once and prove nothing about the
  // second request.
  codes.clear();
  await button(page, 'Back').last().click();
  await button(page, 'Update').click();
  await askForCode();
  await page.keyboard.type(codes.get('507654321')!);

  await expect(page.getByText('+971507654321')).toBeVisible();
  await expect(button(page, 'Update')).not.toBeAttached();
  expect(standIn.world.customers[0]).toMatchObject({ mobile: '507654321', is_verified: '1' });
});

test('the password changes only with the old one', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn));
  await toProfile(page);
  await page.getByRole('button', { name: /Password/ }).click();

  // The profile behind has an Update button as well, so the last one is meant. A locator searches
  // anew at each use and stays valid through all the attempts.
  const save = button(page, 'Update').last();
  await save.click();
  await expect(page.getByText('All fields is required')).toBeVisible();
  await field(page, 'Current Password').fill('wrong');
  await field(page, 'New Password').fill('new-secret');
  // Differs from the new password only in its capital letter, so the comparison has to mind the
  // case.
  await field(page, 'Confirm Password').fill('New-secret');
  await save.click();
  await expect(page.getByText("New password and confirm password don't match")).toBeVisible();
  await field(page, 'Confirm Password').fill('new-secret');
  await save.click();
  await expect(page.getByText('Your current password is wrong')).toBeVisible();
  await field(page, 'Current Password').fill('kalvora');
  await save.click();
  await expect(field(page, 'Current Password')).not.toBeAttached();
  expect(standIn.world.passwords.get(1)).toBe('new-secret');
});

test('a deleted account is gone, unless the server refuses', async ({ page, standIn, openApp }) => {
  // Applies to one request only: the first deletion is refused and the second goes through.
  standIn.next('user/delete', { refuse: 'An order is on its way' });
  await openApp(returningCustomer(standIn));
  await toProfile(page);
  await button(page, 'Delete Account').click();
  await button(page, 'Yes').click();
  await expect(page.getByText('An order is on its way')).toBeVisible();
  await button(page, 'Delete Account').click();
  await button(page, 'Yes').dblclick();
  await expect(button(page, 'Guest Entry')).toBeVisible();
  expect(standIn.world.customers.some(({ id }) => id === 1)).toBe(false);
});

test('a heart takes a product out of the favourites, once the server has stored it', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await toAccount(page);
  await button(page, 'Favorite').click();
  const hearts = page.getByRole('checkbox', { name: /^Like/ });
  await expect(hearts).toHaveCount(2);

  // The refusal is used up by the first press, so the same heart succeeds when it is pressed
  // again.
  standIn.next('user/favourites/delete/product', { refuse: 'Not now' });
  await hearts.first().click();
  await expect(page.getByText('Not now')).toBeVisible();
  await expect(hearts).toHaveCount(2);
  await hearts.first().click();
  await expect(hearts).toHaveCount(1);
});

test('the account speaks the other language after a restart, and signs out', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await toAccount(page);
  await button(page, 'Log out').click();
  // The second tap must not press what lies behind the question.
  await button(page, 'No').dblclick({ delay: 20 });
  // That this button still answers shows that No has kept the customer signed in.
  await button(page, 'Change the language').click();
  await page.getByRole('radio', { name: 'اللغة العربية' }).click();
  await toAccount(page);
  await expect(page.getByRole('heading', { name: 'حساب تعريفي' })).toBeVisible();

  await button(page, 'تسجيل خروج').click();
  await button(page, 'نعم').click();
  await expect(button(page, 'الدخول كضيف')).toBeVisible();
  // The server has to forget the session too, not just the phone.
  expect(standIn.world.sessions.size).toBe(0);
});

test('signing out leaves nothing on the phone but where the app delivers', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [10]);
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'Cart').click();
  await button(page, 'Complete the order').click();
  await expect(page.getByText('Home').filter({ visible: true }).first()).toBeVisible();
  const kept = () => page.evaluate(() => JSON.stringify(localStorage));
  const { first_name, mobile } = standIn.world.customers[0]!;
  // Traces of the customer, the order and the addresses. The quote before Home limits the match to
  // texts that begin with the word, since it may also occur inside others.
  const personal = [first_name, mobile, 'Lamb shoulder', 'Grandparents', '"Home'];
  // Makes sure that the order has left its trace first. Otherwise finding nothing after signing
  // out would prove little.
  await expect.poll(kept).toContain('Lamb shoulder');

  await toAccount(page);
  await button(page, 'Log out').click();
  await button(page, 'Yes').click();
  await expect(button(page, 'Guest Entry')).toBeVisible();
  const left = (await kept()).replaceAll('\\', '');
  // Comparing the list itself, not its length, makes a failure name the texts that were left.
  expect(personal.filter((text) => left.includes(text!))).toEqual([]);
  // The emirate of the saved address stays, so that a guest is still served in the same place.
  expect(left).toContain('Abu Dhabi');
});
