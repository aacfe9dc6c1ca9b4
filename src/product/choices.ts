import type { Shop } from '../catalogue/records';
import type { Missing } from '../components/fields/useMissing';
import { strings, type TextKey } from '../core/localisation/Localization';
import { currentServer, type ServerKind } from '../core/requests/server';
import type {
  CookingPackage,
  CookingRestaurant,
  FullProduct,
  OptionValue,
  ProductOption,
} from './fullProduct';
import type { Product, ProductWeight } from './records';

/** What is chosen in a section: one value or several, or a text. */
export type Choice = readonly OptionValue[] | string;

/** How much of a sacrifice goes to a charity. */
export interface DonationShare {
  id: number;
  title: TextKey;
  value: number;
}
export const donationShares: DonationShare[] = [
  { id: 1, title: 'Third of Carcass', value: 0.33 },
  { id: 2, title: 'Two-Thirds of Carcass', value: 0.66 },
];

/** How the product is cooked. Plates and persons come on top of those of the package. */
export interface ResturantInfo {
  choosenResturant: CookingRestaurant;
  resturantPackage: CookingPackage;
  numberOfPlates: number;
  numberOfPresons: number;
}

/** All that can be chosen on the page of a product. */
export interface ProductChoices {
  weight?: ProductWeight;
  /** By the id of the section. */
  choosenItems: Readonly<Record<number, Choice>>;
  shop?: Shop;
  /** The choice of a restaurant is kept while cooking is switched off. */
  addResturant: boolean;
  resturantInfo?: ResturantInfo;
  isGift: boolean;
  partial_donate?: DonationShare;
  charity?: Shop;
  quantity: number;
}

const cards = ['cutting', 'packaging'];
const pricedLists = ['list-single-price', 'list-multi-price'];
const lists = ['without', 'list-single', 'list-multi', ...pricedLists];

interface ChoiceRules {
  /** Whether a "without" section holds the parts that stay, each with its share of the price. */
  keepsParts: boolean;
  /** The kinds of sections whose prices come on top. */
  priced: string[];
  /** Those of which the server gets one id and no list. */
  single: string[];
  /** Where several shops sell the product, one has to be chosen. */
  needsShop: boolean;
}

/** What the two kinds of servers make of the same sections. */
const rules: Record<ServerKind, ChoiceRules> = {
  meat: { keepsParts: true, priced: [...cards, ...pricedLists], single: cards, needsShop: true },
  market: {
    keepsParts: false,
    priced: pricedLists,
    single: [...cards, 'list-single', 'list-single-price'],
    needsShop: false,
  },
};
const rulesInForce = () => rules[currentServer().kind];

/** What a page opens with: the first size, and a carcass with all its parts. */
export const firstChoices = (product: FullProduct, shop?: Shop): ProductChoices => ({
  weight: product.sub_product?.[0],
  choosenItems: Object.fromEntries(
    product.attributes
      .filter(({ section_name }) => section_name === 'without' && rulesInForce().keepsParts)
      .map(({ id, values }) => [id, values]),
  ),
  shop,
  addResturant: false,
  isGift: false,
  quantity: product.quantity_settings.min,
});

type Price = number | string | undefined;
/** One that can't be read makes no sum smaller, but unknown. */
const amount = (price: Price = 0) => Number(price);
const sum = (prices: Price[]) => prices.reduce<number>((total, price) => total + amount(price), 0);

export const valuesOf = (choice: Choice = []) => (typeof choice === 'string' ? [] : choice);

/** Of one piece or one kilo, the way it is chosen; NaN where one of the prices is no number. */
export function calculateTotalPrice(product: FullProduct, choices: ProductChoices) {
  const { weight, choosenItems, addResturant, resturantInfo } = choices;
  const { price, sub_product, attributes } = product;
  const { priced, keepsParts } = rulesInForce();

  const extras = attributes
    .filter(({ section_name = '' }) => priced.includes(section_name))
    .flatMap(({ id }) => valuesOf(choosenItems[id]));

  // Of several such sections only the last one lowers the price.
  const parts = attributes.findLast(({ section_name }) => section_name === 'without' && keepsParts);
  const kept = valuesOf(parts && choosenItems[parts.id]).map(({ id }) => id);
  const leftOut = parts?.values.filter(({ id }) => !kept.includes(id)) ?? [];

  return (
    amount(sub_product?.length ? weight?.price : price) +
    sum(extras.map((value) => value.price)) -
    sum(leftOut.map(({ discount }) => discount)) +
    (addResturant && resturantInfo ? cookingPrice(resturantInfo) : 0)
  );
}

export const personsPrice = ({ choosenResturant, numberOfPresons }: ResturantInfo) =>
  numberOfPresons && amount(choosenResturant.person_price) * numberOfPresons;
export const platesPrice = ({ choosenResturant, numberOfPlates }: ResturantInfo) =>
  numberOfPlates && amount(choosenResturant.plate_price) * numberOfPlates;
const cookingPrice = (info: ResturantInfo) =>
  amount(info.resturantPackage.price) + personsPrice(info) + platesPrice(info);

const isEmpty = (choice: Choice = []) =>
  !(typeof choice === 'string' ? choice.trim() : choice).length;

/** Where nothing can be chosen, nothing can be missing, and nobody has to leave anything out. */
const canLack = ({ section_name = '', values }: ProductOption) => {
  if (section_name === 'textarea') return true;
  if (section_name === 'without' && !rulesInForce().keepsParts) return false;
  return [...cards, ...lists].includes(section_name) && values.length > 0;
};

/** What has to be chosen before the product can go into the cart, by its names. */
export function missingChoices(product: FullProduct, choices: ProductChoices): Missing[] {
  const { weight, choosenItems, shop, addResturant, resturantInfo } = choices;
  const { sub_product, attributes, available_shops } = product;
  const required = attributes.filter((section) => section.is_required && canLack(section));
  const rows = [
    !!sub_product?.length && !weight && { row: 'size', text: strings('Size') },
    ...required.map(({ id, name = '' }) => isEmpty(choosenItems[id]) && { row: id, text: name }),
    addResturant && !resturantInfo && { row: 'restaurant', text: strings('Restaurant') },
    rulesInForce().needsShop &&
      !!available_shops?.shops.length &&
      !shop && { row: 'shop', text: available_shops.section_name ?? '' },
  ];
  return rows.filter((row) => !!row);
}

/** One of a product that has nothing to choose, from its own seller. */
export function plainLine(product: Product) {
  const { id } = product.shop ?? {};
  return cartAddRequest(
    { ...product, attributes: [] },
    { choosenItems: {}, shop: id ? { id } : undefined, quantity: 1 },
  );
}

/** What the server hears of it. */
export function cartAddRequest(
  product: Pick<FullProduct, 'id' | 'department' | 'category' | 'attributes'>,
  choices: Pick<ProductChoices, 'choosenItems' | 'quantity'> & Partial<ProductChoices>,
  /** Left out where nothing comes within 30 minutes. */
  isThirtyMin?: boolean,
) {
  const { weight, choosenItems, shop, quantity, isGift, partial_donate, charity } = choices;
  const cooking = choices.addResturant ? choices.resturantInfo : undefined;
  return {
    department_id: product.department?.id,
    category_id: product.category?.id,
    product_id: product.id,
    sub_product_id: weight?.id,
    quantity,
    attributes: product.attributes
      .filter(({ id }) => !isEmpty(choosenItems[id]))
      .map((section) => ({
        attribute_id: section.id,
        value_id: sentValue(section, choosenItems[section.id]!),
      })),
    partial_donate: partial_donate?.value ?? null,
    partial_donate_shop_id: (partial_donate && charity ? charity : shop)?.id ?? null,
    shop_id: shop?.id ?? null,
    restaurant_id: cooking?.choosenResturant.id ?? null,
    cooking_id: cooking?.resturantPackage.id ?? null,
    cooking_plates: cooking?.numberOfPlates ?? null,
    cooking_persons: cooking?.numberOfPresons ?? null,
    is_gift: isGift ? 1 : 0,
    is_thirty_min: isThirtyMin === undefined ? undefined : Number(isThirtyMin),
  };
}
export type CartAddRequest = ReturnType<typeof cartAddRequest>;

function sentValue({ section_name = '' }: ProductOption, choice: Choice) {
  if (typeof choice === 'string') return choice;
  const ids = choice.map(({ id }) => id);
  return rulesInForce().single.includes(section_name) ? ids[0]! : ids;
}
