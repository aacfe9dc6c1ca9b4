import { Named, Shop } from '../catalogue/records';
import {
  amount,
  flag,
  id,
  list,
  maybe,
  number,
  price,
  record,
  webAddress,
} from '../core/requests/readers';
import { Product, productFields, QuantitySettings } from './records';

/** What can be chosen in a section. */
export interface OptionValue {
  id: number;
  value?: string;
  /** What the value tells: "Weight" beside "6.5 kg". */
  title?: string;
  /** Comes on top when chosen, where the kind of the section counts prices. */
  price?: number | string;
  /** Goes off when a part is left out. */
  discount?: number | string;
  image?: string;
  shop?: Named;
  /** The address of its video. */
  vidro?: string;
}
const OptionValue = record<OptionValue>({
  id,
  price,
  discount: amount,
  shop: maybe(Named),
});

/** A section in which the customer says how the product is wanted. */
export interface ProductOption {
  id: number;
  name?: string;
  /** Its kind. */
  section_name?: string;
  description?: string;
  is_required: boolean;
  values: OptionValue[];
}
const ProductOption = record<ProductOption>({ id, is_required: flag, values: list(OptionValue) });

/** The shops among which the customer chooses, under a heading. */
interface AvailableShops {
  section_name?: string;
  shops: Shop[];
}
const AvailableShops = record<AvailableShops>({ shops: list(Shop) });

/** Cooks a product, for a price of each person and plate beyond those of the package. */
export interface CookingRestaurant {
  id: number;
  name?: string;
  image?: string;
  person_price?: number | string;
  plate_price?: number | string;
}
const CookingRestaurant = record<CookingRestaurant>({
  id,
  person_price: amount,
  plate_price: amount,
});

/** A way in which a restaurant cooks a product. */
export interface CookingPackage {
  id: number;
  name?: string;
  image?: string;
  price?: number | string;
  /** How many it fills, or a range such as "3 - 4". */
  plates?: number | string;
}
export const CookingPackage = record<CookingPackage>({ id, price, plates: amount });

/** A product that belongs to a bundle, and how many of it. */
export interface BundleItem {
  product: Product;
  quantity?: number;
}
const BundleItem = record<BundleItem>({ product: Product, quantity: number });

/** What comes with a product for nothing. */
export interface ProductGift {
  quantity?: number;
  gift?: { image?: string; image_url?: string };
}
export const ProductGift = record<ProductGift>({
  quantity: number,
  gift: maybe(record<NonNullable<ProductGift['gift']>>({})),
});

interface PaymentMethods {
  /** It can be paid in instalments. */
  tabby: boolean;
}
const PaymentMethods = record<PaymentMethods>({ tabby: (sent) => sent === true });

/** A product as its own page shows it. */
export interface FullProduct extends Product {
  description?: string;
  /** Pictures beside the product's own. */
  images: string[];
  badge?: Named;
  /** In per cent. */
  discount?: number;
  attributes: ProductOption[];
  available_shops?: AvailableShops;
  available_restaurants: CookingRestaurant[];
  allow_gift: boolean;
  /** A part of it can be given to a charity. */
  allow_donate: boolean;
  quantity_settings: QuantitySettings;
  payment_methods?: PaymentMethods;
  bundles: BundleItem[];
  gifts: ProductGift[];
  related_products: Product[];
  /** Offered once it is in the cart. */
  suggested_products: Product[];
}
export const FullProduct = record<FullProduct>({
  ...productFields,
  images: list(webAddress),
  badge: maybe(Named),
  discount: number,
  attributes: list(ProductOption),
  available_shops: maybe(AvailableShops),
  available_restaurants: list(CookingRestaurant),
  allow_gift: flag,
  allow_donate: flag,
  quantity_settings: QuantitySettings,
  payment_methods: maybe(PaymentMethods),
  bundles: list(BundleItem),
  gifts: list(ProductGift),
  related_products: list(Product),
  suggested_products: list(Product),
});
