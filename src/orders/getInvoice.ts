import type { Done } from '../core/request';
import { downloadPdf, type PdfFile } from '../platform/pdfFile';

/** Takes the receipt from its address, which needs no session. */
export async function getInvoice(
  uri: string,
  orderId: number | string,
  ...[succeeded, failed]: Done<PdfFile>
) {
  // The id becomes a part of a path.
  const name = `Invoice-${String(orderId).replace(/[^\w-]/g, '')}`;
  try {
    const data = await downloadPdf(uri, name);
    succeeded?.({ data });
  } catch (error) {
    console.warn('invoice:', (error as Error).message);
    failed?.({});
  }
}
