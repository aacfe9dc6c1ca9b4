import { ApiClient } from '../core/ApiClient';

/** Receipts lie beside the server's own paths. */
export const receiptAddress = (orderId: number) =>
  `${ApiClient.getURL()?.replace(/api\/$/, '')}receipt/${orderId}`;
