/*
 * Checks the catalogue of the meat section over HTTP, on a server that is started before each test
 * and closed after it. Most of the expectations come from the same meat assortment that is
 * imported here, so a change to its products can call for new ids in the tests.
 */
import axios from 'axios';
import { existsSync } from 'node:fs';

import { meat } from '../meat/assortment';
import { startStandIn, type StandIn } from '../standIn';

const { products } = meat;

let standIn: StandIn;
beforeEach(async () => void (standIn = await startStandIn()));
afterEach(() => standIn.close());

/**
 * Fields turn the request into a POST with a form as its body; without them it is a GET.
 */
async function ask(path: string, fields?: Record<string, unknown>, headers = {}) {
  const url = `${standIn.url}/meat/uae/api/${path}`;
  const { data } = await axios.request({
    url,
    method: fields ? 'POST' : 'GET',
    data: new URLSearchParams(fields as Record<string, string>),
    headers,
    // Refusals resolve like other answers instead of throwing, so a test can look at their body.
    validateStatus: () => true,
  });
  return data;
}

const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);

// The last two cases fix what odd input does: a price limit that is no number excludes nothing, so
// both products of main product 2 remain, and an unknown department gives an empty list rather
// than a refusal.
test.each([
  [{ category_id: 2, sub_category_id: 201, order_by: 'price-desc' }, [1, 2, 9, 8]],
  [{ category_id: 2, price_from: 700, price_to: 1100, order_by: 'price-asc' }, [9, 3, 17]],
  [{ category_id: 12, q: 'HAMOUR' }, [30, 33]],
  [{ q: 'كبده', order_by: 'price-asc' }, [308, 108, 508, 208, 408]],
  [{ main_product_id: 2, price_to: 'cheap' }, [22, 25]],
  [{ category_id: 99 }, []],
])('products for %j', async (fields, found) => {
  expect(idsOf((await ask('products', fields)).data)).toEqual(found);
});

test('the pages of a shop hold each product once, and end', async () => {
  const seen: number[] = [];
  // Only an empty page ends the loop, so a server that kept repeating its last page would fail by
  // running out of time.
  for (let page = 1; ; page++) {
    const { data } = await ask(`shop/1?page=${page}`);
    if (!data.products.length) break;
    seen.push(...idsOf(data.products));
  }
  expect(new Set(seen).size).toBe(seen.length);
  // Both sides are sorted as text, which is no numeric order but the same one for both.
  expect(seen.sort()).toEqual(idsOf(products.filter(({ shop }) => shop === 1)).sort());

  const { data } = await ask('shop/1?page=1&shop_menu_id=1005&q=liver');
  expect(idsOf(data.products)).toEqual([508]);
});

test('a customer’s answers become one review, which moves the rating of the shop', async () => {
  const authorization = `Bearer ${standIn.world.signIn(standIn.world.customers[0]!)}`;
  const rate = (fields: object) =>
    ask('shop/add-rate', { shop_id: 1, ...fields }, { authorization });
  const reviews = async () => (await ask('shop/get-rating/1')).data;
  const before = await reviews();

  // Answers to single questions don't show up as a review yet; the list grows only after a rating
  // without question_id.
  await rate({ question_id: 1, rating: 1, 'tag_id[0]': 5, 'tag_id[1]': 3 });
  await rate({ question_id: 2, rating: 1 });
  expect(await reviews()).toHaveLength(before.length);
  await rate({ rating: 1, comment: 'Too fat' });
  expect((await reviews())[0]).toMatchObject({ rating: 1, comment: 'Too fat' });
  expect((await ask('shop/1')).data.rating).toBe(4.6);
  expect(standIn.world.reviews[0]!.answers[0]).toMatchObject({ question: 1, tags: [5, 3] });

  // After two overall ratings by the same customer the list is just one longer than at the start,
  // and the shop's rating has gone from 4.6 to 4.8.
  await rate({ rating: 5 });
  expect(await reviews()).toHaveLength(before.length + 1);
  expect((await ask('shop/1')).data.rating).toBe(4.8);
});

test('lists and shop pages show the same price, and every picture is there', async () => {
  // With sizes, the product's own price has to be 0 or that of the first size; without sizes it
  // must not be 0. A first size at 900 beside a price of 850 would be listed here.
  const differing = products.filter((product) => {
    const [first] = product.sizes;
    return first ? product.price && product.price !== first.price : !product.price;
  });
  expect(differing).toEqual([]);

  const departments = await ask('categories');
  const contents = await Promise.all(
    idsOf(departments.data).map((id) => ask(`categories/${id}`, undefined, { lang: 'ar' })),
  );
  const pages = await Promise.all(products.map(({ id }) => ask(`product/${id}?`)));
  // Picture names are cut out of the whole JSON text, from after /pictures/ up to the closing
  // quote, so pictures in nested records are checked too.
  const pictures = JSON.stringify([contents, pages]).match(/(?<=\/pictures\/)[^"]+/g)!;
  const missing = pictures.filter(
    (path) => !['server/pictures', 'src/assets/PNG'].some((at) => existsSync(`${at}/${path}`)),
  );
  expect(missing).toEqual([]);
});
