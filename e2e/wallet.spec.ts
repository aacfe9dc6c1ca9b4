import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  enterAsGuest,
  expect,
  field,
  heldBack,
  home,
  openSample,
  ready,
  returningCustomer,
  sent,
  StorageKeys,
  test,
} from './app';

/**
 * Leaves hidden headings out, so `toBeHidden` also passes when one of that name stays in the
 * document behind another page.
 */
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name }).filter({ visible: true });
const party = (page: Page, name: RegExp) => page.getByRole('radio', { name });
/**
 * In the order of the customers: the first is the one signed in, the second the one who receives
 * the transfer below.
 */
const balances = ({ world }: StandIn) => world.customers.map(({ balance }) => Number(balance));

test.describe('money in and out', () => {
  test.use({ site: 'e2e/stage/dist' });
  test.beforeEach(({ page, standIn }) =>
    openSample(page, standIn, 'Wallet', 'en', returningCustomer(standIn)),
  );

  test('a new party gets the amount once', async ({ page, standIn }) => {
    const [own, mariam] = balances(standIn) as [number, number];
    await button(page, 'Transfer').click();
    // The first is the customer's own number with a leading zero. The last is 0502223344 in Arabic
    // digits; its empty text means that it is accepted.
    for (const [mobile, problem] of [
      ['0501234567', 'You cannot transfer to your number'],
      ['599999999', 'Number is not exist in our records'],
      ['٠٥٠٢٢٢٣٣٤٤', ''],
    ] as const) {
      await button(page, 'Add a new party').click();
      await field(page, 'Mobile number').fill(mobile);
      await button(page, 'addition').click();
      if (problem) await expect(page.getByText(problem)).toBeVisible();
    }

    await expect(page.getByText('502223344').last()).toBeVisible();
    // The last amount is just over the balance: 250 gives 250.01. Putting the text together this
    // way needs a balance in whole numbers.
    for (const [amount, problem] of [
      ['0', 'Charge amount should be over 0'],
      ['10.5055', 'Please enter a number with up to three decimals'],
      [`${own}.01`, "You don't have this amount in your balance"],
    ] as const) {
      await field(page, 'Enter the amount *').fill(amount);
      await button(page, 'send').click();
      await expect(page.getByText(problem)).toBeVisible();
    }
    expect(sent(standIn, 'user/balance/transfer')).toEqual([]);

    // This is 25.5 in Arabic digits with the Arabic decimal sign.
    await field(page, 'Enter the amount *').fill('٢٥٫٥');
    // The second click must not send again, or 51 would be missing from the balance instead of
    // 25.5.
    await button(page, 'send').dblclick();
    await expect(page.getByText('The amount has been transferred successfully')).toBeVisible();
    expect(balances(standIn).slice(0, 2)).toEqual([own - 25.5, mariam + 25.5]);
    await button(page, 'Back to wallet').click();
    await expect(button(page, 'Transfer')).toBeVisible();
    await expect(heading(page, 'It will be converted to:')).toBeHidden();
  });

  test('a transfer without an answer is not repeated before the balance is known', async ({
    page,
    standIn,
  }) => {
    await button(page, 'Transfer').click();
    await party(page, /502223344/).click();
    await button(page, 'Next').click();
    await field(page, 'Enter the amount *').fill('20');

    // Used up in turn: the first transfer is refused, which is a clear answer, and the second is
    // cut off, which leaves open whether the money went.
    standIn.next('user/balance/transfer', { refuse: 'Closed for today' }, { cutOff: true });
    const before = heldBack();
    // The first profile answer waits until `before.release()`, and the one after it fails. So the
    // page can learn the balance only when the customer asks for it again.
    standIn.next('user/profile', before, { cutOff: true });
    const refreshed = page.waitForResponse(/user\/profile/);
    await button(page, 'send').click();
    await expect(page.getByText('Closed for today')).toBeVisible();
    await expect(page.getByText('250 AED', { exact: true })).toBeVisible();

    await button(page, 'send').click();
    await expect(heading(page, 'Was the amount sent?')).toBeVisible();
    // What was asked before the money left doesn't tell.
    before.release();
    await refreshed;
    await expect(ready(page, 'Show my balance')).toBeVisible();
    // Plays a transfer that did arrive although its answer was lost: 250 less 20.
    standIn.world.customers[0]!.balance = 230;
    await button(page, 'Show my balance').click();
    await expect(page.getByText('230 AED')).toBeVisible();
    // The refused one and the cut-off one; the page has repeated nothing by itself.
    expect(sent(standIn, 'user/balance/transfer')).toHaveLength(2);
    await button(page, 'send').click();
    await button(page, 'Back to home').click();
    // The third transfer is a new one and takes 20 from 230.
    expect(balances(standIn)[0]).toBe(210);
  });

  test('a late answer about a new party changes nothing', async ({ page, standIn }) => {
    const late = heldBack();
    standIn.next('user/balance/check_mobile', { wait: late.wait });
    await button(page, 'Transfer').click();
    await button(page, 'Add a new party').click();
    await field(page, 'Mobile number').fill('503334455');
    // Made before the click so that the response can't slip by. It is awaited after the release,
    // because a check made before the late answer arrived would prove nothing.
    const checked = page.waitForResponse(/check_mobile/);
    await button(page, 'addition').click();
    await party(page, /502223344/).click();
    late.release();
    await checked;
    await expect(party(page, /502223344/)).toBeChecked();
    await button(page, 'Next').click();
    await expect(heading(page, 'It will be converted to:')).toBeVisible();
    await expect(page.getByText('502223344').last()).toBeVisible();
  });

  test('a recharge is paid on a page of the server and then in the balance', async ({
    page,
    standIn,
  }) => {
    const [own] = balances(standIn) as [number];
    await button(page, 'Recharge').click();
    await field(page, 'Enter the amount *').fill('40.5');
    standIn.next('user/balance/payment', { cutOff: true });
    await button(page, 'Recharge').click();
    await button(page, 'Try again').click();
    // Only the page itself can say that it is done.
    await page.evaluate(() => window.postMessage('success', '*'));
    await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click();
    await expect(button(page, 'Transfer')).toBeVisible();

    // Skips the first request, which was cut off, and takes the one made by 'Try again'.
    const [, request] = sent(standIn, 'user/balance/payment?amount=40.5');
    expect(request!.headers.authorization).toMatch(/^Bearer ./);
    await button(page, 'Transfer').click();
    await party(page, /502223344/).click();
    await button(page, 'Next').click();
    // The transfer page shows the new balance: 250 and 40.5 make 290.5.
    await expect(page.getByText(`${own + 40.5} AED`)).toBeVisible();
  });
});

async function openWallet(page: Page) {
  await page.getByRole('tab', { name: 'Menu' }).click();
  await button(page, 'Wallet').click();
}

test('the wallet shows the present balance', async ({ page, standIn, openApp }) => {
  await openApp(returningCustomer(standIn));
  // Lets the app finish its start first, so the changed balance has to be fetched when the wallet
  // opens.
  await home(page).waitFor();
  standIn.world.customers[0]!.balance = 1234.5;
  await openWallet(page);
  await expect(page.getByText('1234.5 SAR')).toBeVisible();
});

test('guests find the way to sign in in the wallet', async ({ page, openApp }) => {
  await openApp({ [StorageKeys.skipOnBoard]: 'true', [StorageKeys.SelectedLanguage]: 'en' });
  await enterAsGuest(page);
  await openWallet(page);
  await expect(page.getByText('Please login first')).toBeVisible();
  await expect(page.getByText('Available Balance')).toBeHidden();
});

test('a customer becomes a member', async ({ page, standIn, openApp }) => {
  standIn.next('vip_packages', { cutOff: true });
  await openApp(returningCustomer(standIn));
  await button(page, 'Become a special customer now').click();
  await button(page, 'Subscribe now').click();
  await button(page, 'Try again').click();
  // Two buttons may bear this name, and the last is the one on the list of packages. It stays
  // disabled until a period is chosen.
  await expect(button(page, 'Subscribe now').last()).toBeDisabled();
  await party(page, /^One year/).click();
  await button(page, 'Subscribe now').last().click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click();
  await expect(page.frameLocator('iframe').getByText(/premium customer now/)).toBeVisible();

  await page.goBack();
  await expect(heading(page, 'You are a special customer')).toBeVisible();
});
