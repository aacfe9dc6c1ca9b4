/** Why an ad is removed. */
export interface CancelReason {
  id: number;
  reason: string;
}
