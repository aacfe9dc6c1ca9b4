import { ApiClient } from '../core/requests/ApiClient';
import { path } from '../core/requests/path';

/** Receipts lie beside the server's own paths. */
export const receiptAddress = (orderId: number) =>
  `${ApiClient.getURL()?.replace(/api\/$/, '')}${path`receipt/${orderId}`}`;
