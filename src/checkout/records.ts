import { amount, flag, id, list, maybe, number, record, text } from '../core/requests/readers';

/** The server names the ways to pay by these numbers. */
export const PaymentMethod = {
  CashOnDelivery: 1,
  /** On the server's payment page, with a saved card or a new one. */
  CreditCard: 2,
  Tamara: 6,
  Tabby: 7,
  Fatoorah: 8,
} as const;
export type PaymentMethod = (typeof PaymentMethod)[keyof typeof PaymentMethod];

/** Whether nothing is left to pay in the app. */
export const isPaidAtDoor = (method?: number) => method === PaymentMethod.CashOnDelivery;

/** A bank card that the server keeps. */
export interface SavedCard {
  /** 0 stands for a new card. */
  id: number;
  /** The masked number. */
  card?: string;
  type?: string;
  imageUri?: string;
}
export const SavedCard = record<SavedCard>({ id });

export interface InstalmentOption {
  instalment: number;
  payment_type?: string;
  description_en?: string;
  description_ar?: string;
}
const InstalmentOption = record<InstalmentOption>({ instalment: id });

/** How some carts can be paid. */
export interface PaymentSettings {
  payments: number[];
  instalment?: { available_payment_labels: InstalmentOption[] };
}
export const PaymentSettings = record<PaymentSettings>({
  payments: list(id),
  instalment: maybe(record({ available_payment_labels: list(InstalmentOption) })),
});

export interface DriverTipOption {
  /** 0 stands for an amount of the customer's own. */
  id: number;
  name?: string;
  image?: string;
  amount: number | string;
}
export const DriverTipOption = record<DriverTipOption>({ id, amount: text });

/** An offered code. It takes off a percentage, or else an amount. */
export interface PromoCode {
  code?: string;
  percentage?: number;
  value?: number | string;
}
export const PromoCode = record<PromoCode>({ percentage: number, value: amount });

/** Whether a code holds for a cart. */
export interface CodeCheck {
  exists: boolean;
  /** As the server spells it. */
  code?: string;
}
export const CodeCheck = record<CodeCheck>({ exists: flag });

/** The loyalty points that can be used for a cart, and their worth. */
export interface PointsOffer {
  points?: number;
  discount?: number;
}
export const PointsOffer = record<PointsOffer>({ points: number, discount: number });

/** A code in the summary of an order. Where nothing else is said, it holds. */
type AppliedCode = CodeCheck;
const AppliedCode = record<AppliedCode>({ exists: (sent) => sent === undefined || flag(sent) });

/** What an order comes to. */
export interface CheckoutSummary {
  subtotal?: number;
  delivery?: number;
  tax?: number;
  discount_total?: number;
  total: number;
  /** What is left to pay where points or the wallet pay a part. */
  collect?: number;
  used_balance?: number;
  points?: { used?: number; discount?: number };
  driver_tips?: number;
  cards?: SavedCard[];
  /** What the whole can be paid with. */
  payments?: number[];
  promocode?: AppliedCode;
  /** Only where several carts were asked for, in their order. */
  carts: { cards: SavedCard[]; promocode?: AppliedCode }[];
}
export const CheckoutSummary = record<CheckoutSummary>({
  subtotal: number,
  delivery: number,
  tax: number,
  discount_total: number,
  // Without one the answer says nothing.
  total: id,
  collect: number,
  used_balance: number,
  points: maybe(record({ used: number, discount: number })),
  driver_tips: number,
  cards: maybe(list(SavedCard)),
  payments: maybe(list(id)),
  promocode: maybe(AppliedCode),
  carts: list(record({ cards: list(SavedCard), promocode: maybe(AppliedCode) })),
});

/** What is left to pay. */
export const dueOf = ({ collect, total }: CheckoutSummary) => collect ?? total;

/** One text for all that is paid, and with what: two prices are the same if theirs are. */
export const amountsOf = ({ total, collect, used_balance, points }: CheckoutSummary) =>
  [total, collect, used_balance, points?.used, points?.discount].join();

/** The customer's saved cards, where the server tells of them. */
export const cardsOf = ({ cards, carts }: CheckoutSummary) => cards ?? carts[0]?.cards;

/** What became of the codes that were asked for: for all carts at once, or by carts. */
export const codesOf = ({ promocode, carts }: CheckoutSummary) =>
  promocode ? [promocode] : carts.map((cart) => cart.promocode);

export interface CreatedOrder {
  id: number;
  /** What is still to be paid. */
  total?: number;
}
export const CreatedOrder = record<CreatedOrder>({ id, total: number });
