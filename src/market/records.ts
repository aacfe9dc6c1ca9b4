import { id, record } from '../core/readers';

/** Why an ad is removed. */
export interface CancelReason {
  id: number;
  reason: string;
}
export const CancelReason = record<CancelReason>({ id });
