import { holdsWords } from '../plainText';
import { numberIn, textIn, type SentFields } from '../sentFields';
import { priceOf, type Assortment, type Named, type SampleProduct } from './assortment';

const liesIn = ({ path }: SampleProduct, id: unknown) =>
  path.some((one) => one.id === numberIn(id));

/** All products of a department or category, those of the categories below it too. */
export const productsIn = ({ products }: Assortment, id: number) =>
  products.filter((product) => liesIn(product, id));

export const productsOfMain = ({ mainProducts }: Assortment, id: unknown) =>
  mainProducts.find((one) => one.id === numberIn(id))?.products ?? [];

/** Whether each word sought stands in the name, in either language. */
export const isCalled = ({ name }: Named, sought: unknown) =>
  holdsWords(`${name.en} ${name.ar}`, textIn(sought));

type Test = (product: SampleProduct, sent: unknown, all: Assortment) => boolean;

/** What each field of a search demands of a product. */
const tests: Record<string, Test> = {
  category_id: liesIn,
  sub_category_id: liesIn,
  main_product_id: ({ id }, main, all) => productsOfMain(all, main).includes(id),
  price_from: (product, least) => !(priceOf(product) < numberIn(least)),
  price_to: (product, most) => !(priceOf(product) > numberIn(most)),
  q: isCalled,
};

const directions: Record<string, number> = { 'price-asc': 1, 'price-desc': -1 };

/** The products that meet every field that has a value. */
export function searchProducts(all: Assortment, fields: SentFields) {
  const direction = directions[textIn(fields.order_by)] ?? 0;
  return all.products
    .filter((product) =>
      Object.entries(tests).every(
        ([field, meets]) => !fields[field] || meets(product, fields[field], all),
      ),
    )
    .sort((one, other) => direction * (priceOf(one) - priceOf(other)));
}
