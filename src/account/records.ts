import { amount, flag, id, maybe, record, textOrNone } from '../core/requests/readers';

/** Somebody who gets money out of the customer's wallet. */
export interface TransferRecipient {
  first_name?: string;
  last_name?: string;
  mobile: string;
  image?: string;
}
const TransferRecipient = record<TransferRecipient>({ mobile: textOrNone });

/** Whether a phone number belongs to a customer, and to whom. */
export interface NumberCheck {
  exists: boolean;
  user?: TransferRecipient;
}
export const NumberCheck = record<NumberCheck>({ exists: flag, user: maybe(TransferRecipient) });

/** Somebody who got money before. */
export interface TransferContact {
  id: number;
  user_name?: string;
  user_mobile: string;
}
export const TransferContact = record<TransferContact>({ id, user_mobile: textOrNone });

export interface WalletTransaction {
  /** Anything but a transfer is a recharge. */
  operation?: 'transfer_out' | 'transfer_in' | string;
  /** Of the other one in a transfer. */
  user_mobile?: string;
  amount?: number | string;
}
export const WalletTransaction = record<WalletTransaction>({ amount });

/** Somebody whom the customer has invited. */
export interface Referral {
  full_name?: string;
  mobile?: string;
  /** "Pending", and later the code of the coupon that the invitation has won. */
  code?: string;
}
export const Referral = record<Referral>({});

/** Of memberships. */
export interface VipPackage {
  id: number;
  name?: string;
  price?: number | string;
}
export const VipPackage = record<VipPackage>({ id, price: amount });

export interface AppNotification {
  message?: string;
  is_read: boolean;
  /** Shown as it comes. */
  created_at?: string;
}
export const AppNotification = record<AppNotification>({ is_read: flag });
