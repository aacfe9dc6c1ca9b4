/*
 * Lets two people talk through the same `standIn`, each in a browser page of their own, and checks
 * how a conversation is shown. A message can be lost on its way back, sent twice by a double click
 * or arrive while the other side is elsewhere. The second test opens a conversation of 300
 * messages to see where the view starts and where it goes after sending.
 */
import type { Page } from '@playwright/test';

import {
  button,
  expect,
  field,
  loseAnswer,
  openOn,
  radio,
  returningCustomer,
  sent,
  tab,
  test,
  uae,
} from './app';

/** Of the sample customer. */
const SHEEP = 2;
/**
 * The buyer has to be someone other than the owner of the ad, who is the default returning
 * customer.
 */
const KHALID = 3;

const message = (page: Page) => field(page, 'write a message');

/**
 * Expects the market to be chosen already; both callers do that first. The exact match keeps
 * longer texts that contain "chat" out.
 */
async function openConversations(page: Page) {
  await tab(page, 'Menu').click();
  await page.getByText('Chat', { exact: true }).click();
}

test('the owner of an ad and a buyer write to each other', async ({
  page: owner,
  standIn,
  openApp,
  browser,
}) => {
  // A page from `browser.newPage` has its own context, so the buyer's session and storage are
  // apart from the owner's. The test made it, so the test closes it.
  const buyer = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const customer = returningCustomer(standIn, uae, KHALID);
  await openOn(buyer, standIn, customer, `/app/product/market/${SHEEP}`);
  await button(buyer, 'Chat Kalvora').click();
  await message(buyer).fill('Is the ram for sale too?');
  expect(sent(standIn, 'chat/details')).toEqual([]);
  // The server takes the message but the buyer's browser gets no answer. So the text must stand in
  // the conversation and also stay in the field, as the buyer can't know which is true.
  await loseAnswer(buyer, 'chat/send');
  await button(buyer, 'Send').click();
  await expect(buyer.getByText(/your message may have arrived/)).toBeVisible();
  await expect(buyer.getByText('Is the ram for sale too?')).toBeVisible();
  await expect(message(buyer)).toHaveValue('Is the ram for sale too?');
  await message(buyer).fill('He looks strong');
  standIn.next('chat/send', { wait: 400 });
  await button(buyer, 'Send').dblclick();
  await expect(buyer.getByText('He looks strong')).toBeVisible();
  await expect(message(buyer)).toHaveValue('');
  // One request for the message whose answer was lost and one for the double click.
  expect(sent(standIn, 'chat/send')).toHaveLength(2);

  await openApp(returningCustomer(standIn, uae));
  await radio(owner, 'Market').click();
  await openConversations(owner);
  await owner.getByRole('button', { name: /^Khalid Hassan.*He looks/ }).click();
  await message(owner).fill('He stays with us');
  await button(owner, 'Send').click();
  // Two messages from the buyer and one from the owner.
  await expect(owner.getByText(/^Today/)).toHaveCount(3);
  // As a screen reader says it: with the writers, from the oldest on.
  await expect(owner.locator('body')).toHaveText(
    /Khalid HassanToday.*Is the ram for sale too\?.*He looks.*YouHe stays with us/,
  );
  await owner.getByRole('button', { name: 'Back' }).last().click();
  await expect(owner.getByRole('button', { name: /^Khalid Hassan.*He stays/ })).toBeVisible();

  // The buyer leaves for the ad and comes back, and the owner's answer has to be there on return.
  await button(buyer, 'See the advertisement').click();
  await button(buyer, 'Chat Kalvora').click();
  await expect(buyer.getByText('He stays with us')).toBeVisible();
  await buyer.close();
});

test('a long conversation opens at its end', async ({ page, standIn, openApp }) => {
  const [room] = standIn.world.books['market/uae'].rooms;
  const [first] = room!.messages;
  // The first message is copied 300 times with numbered texts, before the app opens and asks for
  // the conversation.
  room!.messages = Array.from({ length: 300 }, (_, index) => ({
    ...first!,
    message: `Message ${index + 1}`,
  }));
  await openApp(returningCustomer(standIn, uae));
  await radio(page, 'Market').click();
  await openConversations(page);
  await page.getByRole('button', { name: /^Saeed/ }).click();
  // The list behind it ends with the same words.
  const newest = page.getByText('Message 300', { exact: true }).last();
  await expect(newest).toBeInViewport();
  // The wheel acts on whatever is under the pointer, so the pointer is first moved over the
  // messages.
  await page.mouse.move(200, 400);
  // Scrolling is repeated until the newest message has left the view; only then does the next step
  // prove that sending brings the view back to the end.
  await expect(async () => {
    await page.mouse.wheel(0, -600);
    await expect(newest).not.toBeInViewport({ timeout: 200 });
  }).toPass();
  await message(page).fill('And one more');
  await button(page, 'Send').click();
  await expect(page.getByText('And one more')).toBeInViewport();
});
