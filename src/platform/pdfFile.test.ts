import { sharePdf } from './pdfFile.web';

test('a browser that can share files gets the invoice as one, with its name', async () => {
  const share = jest.fn();
  Object.assign(navigator, { share, canShare: ({ files }: ShareData) => !!files });
  await sharePdf(new Blob(['%PDF']), { title: 'Invoice7', message: 'For you' });
  const [{ files, ...texts }] = share.mock.calls[0];
  expect(texts).toEqual({ title: 'Invoice7', text: 'For you' });
  expect(files).toMatchObject([{ name: 'Invoice7.pdf', type: 'application/pdf', size: 4 }]);
});
