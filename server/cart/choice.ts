/*
 * Turns the raw fields of a product page into a checked Choice, and builds such fields for a
 * default selection. readChoice finds the product first, because its kind, sizes and sellers
 * decide how the other fields are read, then passes these to one reader per group. What cannot be
 * sold that way is refused with a text in English and Arabic. The quantity is no part of a Choice:
 * readQuantity checks it against the same product.
 */
import {
  unknownProduct,
  type Assortment,
  type SampleProduct,
  type SampleShop,
  type SampleSize,
} from '../catalogue/assortment';
import type { Cook } from '../catalogue/cooking';
import { DONATIONS } from '../catalogue/departments';
import type { OptionSection } from '../catalogue/options';
import { pick } from '../pick';
import { Refusal } from '../refusal';
import { numberIn, textIn, type SentFields } from '../sentFields';
import { readOptions, type ChosenOption } from './chosenOptions';

/** One way to have a product. */
export interface Choice {
  product: SampleProduct;
  /**
   * Undefined where the product has no sizes; unitPrice then takes the product's own price.
   */
  size?: SampleSize;
  /** Of every section that the product has. */
  options: ChosenOption[];
  /** The app itself sells where no shop does. */
  shop?: SampleShop;
  cooking?: Cooking;
  /**
   * The share is 0.33 or 0.66, and the charity is the id of a shop in the DONATIONS department.
   */
  donation?: { share: number; charity?: number };
  isGift: boolean;
  /** It comes within 30 minutes. */
  isExpress: boolean;
  /** Of the server that sells it. */
  assortment: Assortment;
}

interface Cooking {
  cook: Cook;
  meal: Cook['meals'][number];
  /** Beyond those that the meal is for. */
  persons: number;
  plates: number;
}

const texts = {
  size: { en: 'Please choose a size', ar: 'من فضلك اختر الحجم' },
  shop: { en: 'Please choose a shop', ar: 'من فضلك اختر المتجر' },
  cook: { en: 'Please choose a restaurant', ar: 'من فضلك اختر المطعم' },
  meal: { en: 'Please choose how it is cooked', ar: 'من فضلك اختر طريقة الطبخ' },
  count: { en: 'This number is not possible', ar: 'هذا العدد غير ممكن' },
  donation: { en: 'This part cannot be donated', ar: 'لا يمكن التبرع بهذا الجزء' },
  gift: { en: 'This product cannot be sent as a gift', ar: 'لا يمكن إرسال هذا المنتج كهدية' },
};

/** Reads what the product page sends; refuses what can't be sold that way. */
export function readChoice(assortment: Assortment, fields: SentFields): Choice {
  const { choiceRules, cooks } = assortment;
  const product = pick(assortment.products, fields.product_id, unknownProduct);
  const { options, isCooked, isShared, isGift } = product.kind;
  const { sizes } = product;
  const asGift = numberIn(fields.is_gift) === 1;
  // The kind has to allow it, because sourceOf puts a gift into the GIFTS department whatever the
  // product's own one is.
  if (asGift && !isGift) throw new Refusal(texts.gift);
  // A restaurant sent for a product that isn't cooked is looked up in an empty list, not dropped.
  // Each key is set, even to undefined: addToCart compares choices with isDeepStrictEqual, which
  // tells a missing key from an undefined one.
  return {
    product,
    size: sizes.length ? pick(sizes, fields.sub_product_id, texts.size) : undefined,
    options: readOptions(options, fields.attributes, choiceRules),
    shop: readShop(assortment, product, fields.shop_id),
    cooking: textIn(fields.restaurant_id) ? readCooking(isCooked ? cooks : [], fields) : undefined,
    donation: textIn(fields.partial_donate)
      ? readDonation(assortment, isShared, fields)
      : undefined,
    isGift: asGift,
    isExpress: numberIn(fields.is_thirty_min) === 1,
    assortment,
  };
}

/** One of several has to be chosen, unless the product's own sells wherever none is. */
function readShop({ shops, choiceRules }: Assortment, product: SampleProduct, sent: unknown) {
  const sellers = shops.filter(({ id }) => product.sellers.includes(id));
  // With a single seller a sent id is ignored. With sellers 1 and 5 and no needsShop, sending
  // nothing leaves the product's own shop, while "5" is looked up among the two.
  const isOpen = sellers.length > 1 && (choiceRules.needsShop || textIn(sent));
  return isOpen ? pick(sellers, sent, texts.shop) : sellers.find(({ id }) => id === product.shop);
}

function readCooking(offered: Cook[], fields: SentFields): Cooking {
  // The cook comes first, as the meal is looked up among that cook's meals alone.
  const cook = pick(offered, fields.restaurant_id, texts.cook);
  return {
    cook,
    meal: pick(cook.meals, fields.cooking_id, texts.meal),
    persons: readCount(fields.cooking_persons),
    plates: readCount(fields.cooking_plates),
  };
}

function readCount(sent: unknown) {
  const count = numberIn(textIn(sent) || 0);
  // Number.isInteger turns away NaN as well as fractions; 0 and 1000 are still possible.
  if (!Number.isInteger(count) || count < 0 || count > 1000) throw new Refusal(texts.count);
  return count;
}

function readDonation({ shops }: Assortment, isShared: boolean, fields: SentFields) {
  const share = [0.33, 0.66].find((part) => part === numberIn(fields.partial_donate));
  if (!isShared || !share) throw new Refusal(texts.donation);
  // Without a charity it names the shop that sells.
  const charity = shops.find(
    ({ id, department }) =>
      department === DONATIONS && id === numberIn(fields.partial_donate_shop_id),
  );
  return { share, charity: charity?.id };
}

export function readQuantity(product: SampleProduct, sent: unknown) {
  const { min, step } = product.kind.quantity;
  const quantity = numberIn(sent);
  // Negating the whole range check also catches NaN. With min 2 and step 3, 8 passes because 6 / 3
  // is whole, and 9 fails because 7 / 3 is not.
  if (!(quantity >= min && quantity <= 1000) || !Number.isInteger((quantity - min) / step)) {
    throw new Refusal({
      en: `Please choose a quantity from ${min} up, in steps of ${step}`,
      ar: `من فضلك اختر كمية تبدأ من ${min} وتزيد بمقدار ${step}`,
    });
  }
  return quantity;
}

/** What the product page sends when the first of everything that is needed is chosen. */
export function usualFields({ choiceRules }: Assortment, product: SampleProduct) {
  const { id: product_id, sizes, sellers, kind } = product;
  // Here the values sent are the parts that stay, so all are named: unitPrice takes off the
  // discount of each one that is not.
  const isKept = (section: OptionSection) => section.kind === 'without' && choiceRules.keepsParts;
  return {
    product_id,
    sub_product_id: sizes[0]?.id,
    shop_id: sellers[0],
    quantity: kind.quantity.min,
    attributes: kind.options
      .filter((section) => isKept(section) || (section.isRequired && section.kind !== 'without'))
      .map((section) => ({
        attribute_id: section.id,
        value_id: isKept(section) ? section.values.map(({ id }) => id) : section.values[0]?.id,
      })),
  };
}
