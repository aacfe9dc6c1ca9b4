import type { Page } from '@playwright/test';

import {
  button,
  choosePicture,
  expect,
  field,
  markPlace,
  openSample,
  returningCustomer,
  sent,
  test,
  uae,
} from './app';

// The samples exist only in this site, so openSample depends on it.
test.use({ site: 'e2e/stage/dist' });

/**
 * Picks a breed from the full list, then checks that the step itself shows it as chosen.
 */
const chooseBreed = async (page: Page, name: string) => {
  await button(page, 'Breeds').click();
  await button(page, name).click();
  await expect(page.getByRole('radio', { name })).toBeChecked();
};

const addFile = async (page: Page, name: string, mimeType: string) => {
  // Starts listening before the key is pressed and is awaited only afterwards. Awaited here, it
  // would wait for a chooser that nothing has opened yet.
  const chooser = page.waitForEvent('filechooser');
  // By key: a message may slide over it.
  await button(page, 'Add File').press('Enter');
  await (await chooser).setFiles({ name, mimeType, buffer: Buffer.from(name) });
};

test('an ad is posted in separate steps, with a paper and a link to its video', async ({
  page,
  standIn,
}) => {
  standIn.always('ads/fields', { wait: 400 });
  // Cuts off the first request for the fields, which brings up the button to try again. The
  // requests after it are answered late.
  standIn.next('ads/fields', { cutOff: true });
  await openSample(page, standIn, 'AdPages', 'en', returningCustomer(standIn, uae));
  await button(page, 'New ad').click();
  await button(page, 'Next').click();
  await button(page, 'Try again').click();

  // A choice comes again after another one.
  await chooseBreed(page, 'Shami goat');
  await page.getByRole('radio', { name: 'Ardi goat' }).click();
  await chooseBreed(page, 'Shami goat');
  // Sex is still open, so the step must not be left.
  await button(page, 'Next').click();
  await expect(page.getByText('Sex is required')).toBeVisible();
  await page.getByRole('radio', { name: 'Female' }).click();
  await addFile(page, 'song.mp3', 'audio/mpeg');
  await expect(page.getByText('This file can’t be used')).toBeVisible();
  await addFile(page, 'health.pdf', 'application/pdf');
  await expect(page.getByText('health.pdf')).toBeVisible();
  await button(page, 'Next').click();

  // The step with the pictures holds the ad back twice: first without any picture, then with a
  // text that is no link.
  await button(page, 'Next').click();
  await expect(page.getByText('Please upload at least one image')).toBeVisible();
  await button(page, 'Add Images').click();
  await choosePicture(page);
  await field(page, 'Add the link to the video here').fill('my goat');
  await button(page, 'Next').click();
  await expect(page.getByText('Please enter a valid link')).toBeVisible();
  await field(page, 'Add the link to the video here').fill('videos.test/goat');
  // Going back and forth must lose neither the paper of the first step nor the link of the second.
  await button(page, 'Go to previous step').click();
  await expect(page.getByText('health.pdf')).toBeVisible();
  // The second click must not carry on past the next step: the link field has to be in front
  // afterwards.
  await button(page, 'Next').dblclick();
  await expect(field(page, 'Add the link to the video here')).toHaveValue('videos.test/goat');
  await button(page, 'Next').click();

  await markPlace(page);
  await page.getByPlaceholder('Contact number').first().fill('0501234567');
  await button(page, 'Post Ad').click();
  // The question is confirmed twice in quick succession, yet one ad may be created.
  await page.getByRole('dialog').getByRole('button', { name: 'Post Ad' }).dblclick();
  await expect(page.getByText('Your ad has been uploaded successfully')).toBeVisible();
  expect(sent(standIn, 'ads/create')).toHaveLength(1);
  // Choices are stored as numbers, the breed as 7 and the sex as 1, and the paper as the name of a
  // PDF file.
  expect(standIn.world.books['market/uae'].ads.at(-1)).toMatchObject({
    name: 'Shami goat',
    price: 900,
    answers: { breed: 7, sex: 1, certificate: expect.stringMatching(/\.pdf$/) },
    video: 'https://videos.test/goat',
  });
});

test('an ad that is changed in separate steps keeps what they leave alone', async ({
  page,
  standIn,
}) => {
  await openSample(page, standIn, 'AdPages', 'en', returningCustomer(standIn, uae));
  const ad = standIn.world.books['market/uae'].ads.find(({ id }) => id === 2)!;
  ad.video = 'https://videos.test/sheep';
  // The ad is the server's own object and changes when the update arrives. Without a copy from
  // before, it would be compared with itself.
  const { pictures, video, answers } = structuredClone(ad);
  await button(page, 'Own ad').click();
  // The one answer that the customer changes. Pictures, video and the other answers have to come
  // through the steps untouched.
  await page.getByRole('radio', { name: 'Female' }).click();
  await button(page, 'Next').click();
  await expect(field(page, 'Add the link to the video here')).toHaveValue(ad.video);
  await button(page, 'Next').click();
  await button(page, 'Modify').click();
  await expect(page.getByText('Your ad has been uploaded successfully')).toBeVisible();
  // Its texts have had two languages before.
  expect(ad).toMatchObject({ pictures, video, answers: { ...answers, colour: 'Cream', sex: 1 } });
});

test('a kind is chosen from a page of its own, also after a failure', async ({ page, standIn }) => {
  await openSample(page, standIn, 'AdPages', 'ar', returningCustomer(standIn, uae));
  // Only the first request for the kinds fails, so trying again brings the list.
  standIn.next('categories/sub-categories', { refuse: 'Not now' });
  await button(page, 'Kinds').click();
  await button(page, 'حاول مرة أخرى').click();
  await button(page, 'الماعز').dblclick();
  await expect(page.getByRole('status')).toHaveText('103 الماعز');
});

test('a comment from the page of comments is sent once', async ({ page, standIn }) => {
  await openSample(page, standIn, 'AdPages', 'en', returningCustomer(standIn, uae));
  await button(page, 'Comments').click();
  await button(page, 'Add a comment').click();
  await field(page, 'Write your comment').fill('Is she calm?');
  // Queues two answers: the first request is refused, the second is answered late, so that the
  // double click falls into the time when it is still on its way.
  standIn.next('ads/add-review', { refuse: 'Not now' }, { wait: 400 });
  await button(page, 'Add').click();
  await expect(page.getByText('Not now')).toBeVisible();
  // The comment is not typed again, so the page has to keep it through the refusal.
  await button(page, 'Add').dblclick();
  await expect(page.getByText('Your Comment is Currently reviewing')).toBeVisible();
  // Three presses make two requests: the refused one and one for the double click.
  expect(sent(standIn, 'ads/add-review')).toHaveLength(2);
  await expect(page.getByText('Is the price final?')).toBeVisible();
});
