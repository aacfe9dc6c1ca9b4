import { id, record, text } from '../core/readers';

/** Why an ad is removed. */
export interface CancelReason {
  id: number;
  reason: string;
}
export const CancelReason = record<CancelReason>({ id, reason: text });

/** A part of a department, without what lies below it. */
export interface SubCategory {
  id: number;
  name?: string;
  image?: string;
}
export const SubCategory = record<SubCategory>({ id });
