import type { ShareOptions } from './pdfFile';
import { openShareSheet } from './shareText.web';

export type PdfFile = Blob;

const TIME_OUT = 60_000;
const type = 'application/pdf';

export async function downloadPdf(address: string): Promise<PdfFile> {
  const answer = await fetch(address, {
    credentials: 'omit',
    signal: AbortSignal.timeout(TIME_OUT),
  });
  const contents = await answer.blob();
  const start = await contents.slice(0, 1024).text();
  if (answer.status !== 200 || !start.includes('%PDF')) {
    throw new Error(`no PDF, HTTP ${answer.status}`, { cause: answer.status });
  }
  // Whatever type the server calls it, it must never be shown as a page.
  return new Blob([contents], { type });
}

/** Browsers that can't share files save it. */
export async function sharePdf(contents: PdfFile, { title, message }: ShareOptions) {
  const file = new File([contents], `${title}.pdf`, { type });
  const sheet = { files: [file], title, text: message };
  if (navigator.canShare?.(sheet)) return openShareSheet(sheet);

  const href = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), { href, download: file.name }).click();
  // The browser reads it after the click.
  setTimeout(() => URL.revokeObjectURL(href), TIME_OUT);
}
