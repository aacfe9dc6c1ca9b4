import { strings } from '../core/localisation/Localization';
import type { Done } from '../core/requests/request';
import { downloadPdf, type PdfFile } from '../platform/pdfFile';

/** Takes the receipt from its address, which needs no session, into a file of that name. */
export async function getInvoice(uri: string, name: string, ...[succeeded, failed]: Done<PdfFile>) {
  try {
    const data = await downloadPdf(uri, name);
    succeeded?.({ data });
  } catch (error) {
    const { message, cause } = error as Error;
    console.warn('invoice:', message);
    // An order that is still to be paid has none.
    failed?.(cause === 404 ? { body: { msg: strings('There is no invoice yet') } } : {});
  }
}
