import type { Page } from '@playwright/test';

import { button, expect, field, ready, returningCustomer, sent, tab, test, uae } from './app';

async function openFromAccount(page: Page, name: 'Share App' | 'Direct contact VIP') {
  await tab(page, 'My account').click();
  await button(page, name).click();
}

test('a friend is invited by number, and then waits for approval', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn, uae));
  await openFromAccount(page, 'Share App');
  const card = page.getByRole('button', { name: /^Get 1000 Point/ }).last();
  await expect(page.getByText('FRIEND25')).toBeVisible();

  await card.click();
  const number = field(page, 'Phone number');
  // Nothing may be sent for an empty field. The counts below have room for one earlier request,
  // that for the customer's own number.
  await button(page, 'Send').click();
  await number.fill('0501234567');
  await number.press('Enter');
  await expect(page.getByText('You can not invite yourself')).toBeVisible();
  await expect(number).not.toBeAttached();

  await card.click();
  standIn.next('user/referral/add', { cutOff: true }, { status: 503 });
  await expect(number).toHaveValue('');
  await number.fill('0561112233');
  // An open dialog blocks the page, so the listener has to be there before the first failure and
  // must answer.
  page.on('dialog', (message) => message.accept());
  for (const failures of [1, 2]) {
    await ready(page, 'Send').click();
    // The refused own number is the 1 here: 2 requests after the first failure, 3 after the
    // second.
    await expect.poll(() => sent(standIn, 'user/referral/add').length).toBe(1 + failures);
    await expect(ready(page, 'Send')).toBeVisible();
    await expect(number).toHaveValue('0561112233');
  }
  await button(page, 'Send').dblclick();
  await expect(page.getByText('Invitation sent successfully')).toBeVisible();
  await expect(page.getByText('561112233')).toBeVisible();
  // Own number, two failures and one success make 4, so the double click sent a single request.
  expect(sent(standIn, 'user/referral/add')).toHaveLength(4);
});

test('friends are invited out of the address book', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn, uae));
  await openFromAccount(page, 'Share App');
  await page
    .getByRole('button', { name: /^Get 1000 Point/ })
    .last()
    .click();
  await button(page, 'Allow your contacts to be uploaded').click();
  const send = button(page, 'send a claim');
  const all = page.getByRole('checkbox', { name: 'send to all' });
  const sultan = page.getByRole('checkbox', { name: /^Sultan/ });
  await expect(send).toBeDisabled();
  await expect(page.getByRole('checkbox', { name: 'Grandmother' })).toBeDisabled();

  await all.click();
  await expect(sultan).toBeChecked();
  await sultan.click();
  await expect(all).not.toBeChecked();
  await sultan.click();
  await expect(all).toBeChecked();
  // Clears the whole choice, so that just the two friends picked next are left.
  await all.click();
  await sultan.click();
  await page.getByRole('checkbox', { name: /^Mariam/ }).click();

  standIn.next('user/referral/add', { wait: 300 });
  await send.click();
  // The answer takes 300 ms, so a button gone within 250 ms cannot be pressed again while the
  // request is under way.
  await expect(send).not.toBeAttached({ timeout: 250 });
  await expect(page.getByText('Invitation sent successfully')).toBeVisible();
  await expect(page.getByText('502003001')).toBeVisible();
  expect(sent(standIn, 'user/referral/add').map(({ fields }) => fields)).toEqual([
    { referral_mobile: '055 200 3003', country_code: '971' },
    { referral_mobile: '+971 50 200 3001', country_code: '971' },
  ]);
});

test('the live chat greets the customer by name', async ({ page, standIn, openApp }) => {
  // An ampersand, a hash and Arabic letters get lost or cut off where a name is put into an
  // address without encoding.
  Object.assign(standIn.world.customers[0]!, { first_name: 'سالم & Sons #1', is_vip: 1 });
  await openApp(returningCustomer(standIn, uae));
  await openFromAccount(page, 'Direct contact VIP');
  const chat = page.frameLocator('iframe');
  await expect(chat.getByText('Hello سالم & Sons #1, how can we help you?')).toBeVisible();
});
