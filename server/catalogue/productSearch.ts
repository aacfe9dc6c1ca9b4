import { holdsWords } from '../plainText';
import { numberIn, textIn } from '../sentFields';
import { pathTo } from './categories';
import { productsOfMain } from './mainProducts';
import { products, type SampleProduct } from './products';
import { priceOf } from './sizes';

const liesIn = ({ category }: SampleProduct, id: unknown) =>
  pathTo(category).some((one) => one.id === numberIn(id));

/** All products of a department or category, those of the categories below it too. */
export const productsIn = (id: number) => products.filter((product) => liesIn(product, id));

/** Whether each word sought stands in the name, in either language. */
export const isCalled = ({ name }: SampleProduct, sought: unknown) =>
  holdsWords(`${name.en} ${name.ar}`, textIn(sought));

type Test = (product: SampleProduct, sent: unknown) => boolean;

/** What each field of a search demands of a product. */
const tests: Record<string, Test> = {
  category_id: liesIn,
  sub_category_id: liesIn,
  main_product_id: ({ id }, main) => productsOfMain(main).some((one) => one === id),
  price_from: (product, least) => !(priceOf(product) < numberIn(least)),
  price_to: (product, most) => !(priceOf(product) > numberIn(most)),
  q: isCalled,
};

const directions: Record<string, number> = { 'price-asc': 1, 'price-desc': -1 };

/** The products that meet every field that has a value. */
export function searchProducts(fields: Record<string, unknown>) {
  const direction = directions[textIn(fields.order_by)] ?? 0;
  return products
    .filter((product) =>
      Object.entries(tests).every(
        ([field, meets]) => !fields[field] || meets(product, fields[field]),
      ),
    )
    .sort((one, other) => direction * (priceOf(one) - priceOf(other)));
}
