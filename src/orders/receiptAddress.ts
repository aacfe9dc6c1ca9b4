import { ApiClient } from '../core/ApiClient';
import { path } from '../core/path';

/** Receipts lie beside the server's own paths. */
export const receiptAddress = (orderId: number) =>
  `${ApiClient.getURL()?.replace(/api\/$/, '')}${path`receipt/${orderId}`}`;
