import { Named } from '../catalogue/records';
import { flag, id, list, maybe, number, price, record, type Read } from '../core/requests/readers';

/** How long an offer lasts. Both times are of the server's clock. */
export interface LimitedOffer {
  has_limited_offer: boolean;
  limited_offer_expired_at?: string;
  server_time?: string;
}
const LimitedOffer = record<LimitedOffer>({ has_limited_offer: flag });

/** A size or weight in which a product is sold, at a price of its own. */
export interface ProductWeight {
  id: number;
  /** As it is shown, like the age of the animal. */
  weight?: string;
  age?: string;
  price?: number | string;
  old_price?: number | string;
}
export const ProductWeight = record<ProductWeight>({ id, price, old_price: price });

/** The least quantity that is sold, and by how much it can grow. */
export interface QuantitySettings {
  min: number;
  step: number;
}
const amountOrOne: Read<number> = (sent) => Math.max(0, number(sent) ?? 0) || 1;
const quantities = record<QuantitySettings>({ min: amountOrOne, step: amountOrOne });
export const QuantitySettings: Read<QuantitySettings> = (sent = {}) => quantities(sent);

/** How much of a product the customer's cart holds. */
export interface CartLine {
  cart_details_id: number;
  quantity?: number;
}
const CartLine = record<CartLine>({ cart_details_id: id, quantity: number });

/** A product as cards show it. */
export interface Product {
  id: number;
  name?: string;
  image?: string;
  price?: number | string;
  old_price?: number | string;
  /** Its seller; the app's own products have none. */
  shop?: Named;
  department?: Named;
  category?: Named;
  /** What is special about it. */
  badges?: Named[];
  /** The menu of its shop in which it stands; without one it stands in all. */
  menu_id?: number;
  sub_product?: ProductWeight[];
  in_favourite?: boolean;
  /** It has options to choose before it can go into the cart. */
  has_attributes?: boolean;
  limited_offer?: LimitedOffer;
  /** Missing while the product is not in the cart. */
  cart?: CartLine;
}
export const productFields = {
  id,
  price,
  old_price: price,
  shop: maybe(Named),
  department: maybe(Named),
  category: maybe(Named),
  badges: maybe(list(Named)),
  menu_id: number,
  sub_product: maybe(list(ProductWeight)),
  in_favourite: flag,
  has_attributes: flag,
  limited_offer: maybe(LimitedOffer),
  cart: maybe(CartLine),
};
const ProductAsSent = record<Product>(productFields);

/** One that is sold in sizes costs what its first size costs. */
export function Product(sent: unknown): Product {
  const product = ProductAsSent(sent);
  const [size] = product.sub_product ?? [];
  return size?.price ? { ...product, price: size.price, old_price: size.old_price } : product;
}
