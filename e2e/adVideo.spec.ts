/*
 * Follows the one video of an ad through the form: chosen from the gallery, replaced by a
 * recording and deleted. Files are made up in memory and handed to the browser's file chooser, and
 * the test then reads back what the video on the page really holds. Between the changes come
 * choosers that are cancelled or answered too late, which must leave the video as it was.
 */
import type { Page } from '@playwright/test';

import { button, expect, openSample, test } from './app';

test.use({ site: 'e2e/stage/dist' });

/**
 * The content is the file's own name, so contents tells which file the form holds.
 */
const file = (name: string, mimeType = 'video/mp4') => ({
  name,
  mimeType,
  buffer: Buffer.from(name),
});

const chooser = async (page: Page, name: string) => {
  // Listens before the click, as the chooser may open at once.
  const opened = page.waitForEvent('filechooser');
  await button(page, name).click();
  return opened;
};

/** What would be sent with the ad. */
const contents = (page: Page) =>
  page
    .getByLabel('Product video')
    .and(page.locator('video'))
    .evaluate(async (video: HTMLVideoElement) => (await fetch(video.src)).text());

test('an ad has one video: chosen, replaced by a recorded one, deleted', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'AdForm');
  await button(page, 'Add Video').click();
  const notices: string[] = [];
  // A listener has to answer each dialog, or the page stays blocked.
  page.on('dialog', (notice) => {
    notices.push(notice.message());
    notice.accept();
  });
  await (await chooser(page, 'Gallery')).setFiles(file('goat.pdf', 'application/pdf'));
  await expect.poll(() => notices.join()).toContain('This video can’t be used');
  await (await chooser(page, 'Gallery')).setFiles(file('goat.mp4'));
  await expect(button(page, 'Gallery')).toBeHidden();
  expect(await contents(page)).toBe('goat.mp4');

  // What is left half-way changes nothing.
  await button(page, 'Update Video').click();
  await button(page, 'Camera').click();
  // The chooser is left open while the customer goes back, and its file comes only afterwards. It
  // must not replace goat.mp4.
  const late = await chooser(page, 'Start Recording');
  await button(page, 'Back').click();
  await late.setFiles(file('late.mp4'));
  await button(page, 'Update Video').click();
  // Plays the part of a customer who closes the gallery without a choice.
  await (await chooser(page, 'Gallery')).element().dispatchEvent('cancel');
  expect(await contents(page)).toBe('goat.mp4');

  await button(page, 'Camera').click();
  // After cancelling, the same button must open a chooser again.
  await (await chooser(page, 'Start Recording')).element().dispatchEvent('cancel');
  await (await chooser(page, 'Start Recording')).setFiles(file('camel.mp4'));
  await expect(button(page, 'Back')).toBeHidden();
  expect(await contents(page)).toBe('camel.mp4');

  await button(page, 'Delete the video').click();
  await expect(page.locator('video')).toBeHidden();
  await expect(button(page, 'Add Video')).toBeVisible();
});
