/*
 * Opens the first bill of a returning customer and follows its PDF from the request to the moment
 * its memory is given back. Three useless answers come first, each of which must end in an error
 * with a way to try again. The fourth is shown in a frame from a blob address, which is read
 * before and after the page is left.
 */
import { button, expect, returningCustomer, scrollTo, sent, test } from './app';

const receipt = 'receipt/70412';
const PDF = '%PDF-1.4\ntrailer<</Root<</Pages<</Kids[<</MediaBox[0 0 99 99]>>]/Count 1>>>>>>';

test('an invoice is asked for until it comes, can be saved, and is let go with its page', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(returningCustomer(standIn));
  await scrollTo(page, button(page, 'Bill').first());
  standIn.next(
    receipt,
    { status: 404 },
    { body: '<h1>Please sign in</h1>' },
    { cutOff: true },
    { body: Buffer.from(PDF), wait: 300 },
  );
  await button(page, 'Bill').first().click();

  const share = button(page, 'Share').last();
  // The names follow the order of the queued answers. Each "Try again" uses up the next one, so
  // the third click fetches the PDF.
  for (const [index, failure] of ['missing', 'nonsense', 'cut off'].entries()) {
    await expect.poll(() => sent(standIn, receipt).length).toBe(index + 1);
    await expect(page.getByRole('alert'), failure).toHaveText('network error');
    await expect(share).toBeDisabled();
    await button(page, 'Try again').click();
  }

  const frame = page.getByTitle('Invoice', { exact: true });
  await expect(frame).toHaveAttribute('src', /^blob:/);
  const address = (await frame.getAttribute('src'))!;
  // Fetching a blob address fails once it has been revoked, which gives undefined here.
  const readFrame = () =>
    page.evaluate(async (blob) => {
      const file = await fetch(blob).catch(() => undefined);
      return file && { type: file.headers.get('Content-Type'), text: await file.text() };
    }, address);
  expect(await readFrame()).toEqual({ type: 'application/pdf', text: PDF });

  // Listening starts before the click, or a quick download could be missed.
  const saved = page.waitForEvent('download');
  await share.click();
  expect((await saved).suggestedFilename()).toBe('Invoice70412.pdf');

  const [request] = sent(standIn, receipt);
  expect(request!.headers).not.toHaveProperty('authorization');

  await page.goBack();
  await expect(frame).toBeHidden();
  expect(await readFrame()).toBeUndefined();
});
