/*
 * Runs the browser's PDF download and sharing against a fake fetch and a fake share sheet.
 */
import { Blob as FileContents } from 'node:buffer';

import { downloadPdf, sharePdf } from './pdfFile.web';

// Both answers have status 200, so the contents alone decide; the mark needn't be the very first
// bytes.
test.each([
  ['is one with a line before it', '\r\n%PDF-1.7', true],
  ['is no page', '<!doctype html>', false],
])('an invoice %s', async (_, contents, isTaken) => {
  const blob = async () => new FileContents([contents]);
  globalThis.fetch = jest.fn().mockResolvedValue({ status: 200, blob });
  // Replaced so that no real 60-second limit is started.
  AbortSignal.timeout = jest.fn();
  const outcome = downloadPdf('https://kalvora.example/receipt/7').then(
    () => true,
    () => false,
  );
  expect(await outcome).toBe(isTaken);
});

test('a browser that can share files gets the invoice as one, with its name', async () => {
  const share = jest.fn();
  // Says yes only when asked about files, which leads sharePdf to the sheet rather than to saving.
  Object.assign(navigator, { share, canShare: ({ files }: ShareData) => !!files });
  await sharePdf(new Blob(['%PDF']), { title: 'Invoice7', message: 'For you' });
  const [{ files, ...texts }] = share.mock.calls[0];
  expect(texts).toEqual({ title: 'Invoice7', text: 'For you' });
  expect(files).toMatchObject([{ name: 'Invoice7.pdf', type: 'application/pdf', size: 4 }]);
});
