/*
 * Keeps the sample products and turns them into the records that lists show. productRecord joins a
 * product with its department, its shop and the favourites of the customer who asks. The
 * favourites route changes that customer's set in request.world, which productRecord reads for the
 * heart, so a later list shows the change. Both rely on request.world having been set before they
 * run.
 */
import { Router, type Request } from 'express';

import { customerOf, signedIn } from './account';
import { answer, type Bilingual } from './answer';
import { departmentOf } from './departments';
import { pictureAddress } from './pictureAddress';
import { shopRecord } from './shops';

interface SampleProduct {
  id: number;
  /**
   * The number that departmentOf looks up; productRecord also compares it to decide on
   * has_attributes.
   */
  department: number;
  /** The app sells the others itself. */
  shop?: number;
  name: Bilingual;
  /**
   * The file name without folder or ending: calf becomes products/calf.webp.
   */
  picture: string;
  price: number;
  /** What it cost before it went on offer. */
  oldPrice?: number;
}

/**
 * The pair holds the department and then the shop, so [10, 1] is department 10 and shop 1, while
 * [10] leaves the shop undefined.
 */
const product = (
  id: number,
  [department, shop]: [department: number, shop?: number],
  en: string,
  ar: string,
  picture: string,
  price: number,
  oldPrice?: number,
): SampleProduct => ({ id, department, shop, name: { en, ar }, picture, price, oldPrice });

/**
 * Products are found by id, so gaps in the numbers do no harm, but a repeated id would hide the
 * later entry. A shop named here must exist in shops, since shopRecord can't do without it, and
 * each one has the same department there.
 */
export const products = [
  product(1, [2, 2], 'Naimi sheep', 'خروف نعيمي', 'naimi-sheep', 1450, 1650),
  product(2, [2, 2], 'Najdi sheep', 'خروف نجدي', 'najdi-sheep', 1380),
  product(3, [2], 'Mountain goat', 'تيس جبلي', 'mountain-goat', 980, 1100),
  product(4, [2, 2], 'Young camel', 'حاشي', 'young-camel', 5200),
  product(5, [2], 'Calf', 'عجل بلدي', 'calf', 6900, 7400),
  product(6, [3], 'A meal for a family', 'وجبة لعائلة', 'family-meal', 60),
  product(7, [3], 'A share in a well', 'سهم في بئر ماء', 'water-well', 100),
  product(10, [10, 1], 'Lamb shoulder', 'كتف غنم', 'lamb-shoulder', 69, 85),
  product(11, [10, 1], 'Leg of lamb', 'فخذ غنم', 'lamb-leg', 78),
  product(12, [10, 1], 'Lamb chops', 'ريش غنم', 'lamb-chops', 92, 110),
  product(13, [10], 'Minced lamb', 'لحم غنم مفروم', 'minced-lamb', 45),
  product(14, [10, 1], 'Beef steak', 'ستيك بقري', 'beef-steak', 95, 120),
  product(15, [10], 'Beef cubes', 'مكعبات لحم بقري', 'beef-cubes', 52),
  product(16, [10, 1], 'Barbecue box', 'صندوق الشواء', 'barbecue-box', 89, 119),
  product(20, [11, 7], 'Whole chicken', 'دجاجة كاملة', 'whole-chicken', 24),
  product(21, [11, 7], 'Chicken legs', 'أفخاذ دجاج', 'chicken-legs', 19, 25),
  product(22, [11, 7], 'Farm eggs', 'بيض المزرعة', 'eggs', 16),
  product(30, [12, 3], 'Hamour', 'هامور', 'hamour', 65, 79),
  product(31, [12, 3], 'Shrimps', 'روبيان', 'shrimps', 58),
  product(32, [12, 3], 'Kingfish', 'كنعد', 'king-fish', 49, 60),
  product(40, [13, 4], 'Vegetable box', 'صندوق خضار', 'vegetable-box', 39, 49),
  product(41, [13, 4], 'Fruit box', 'صندوق فواكه', 'fruit-box', 55),
  product(42, [13, 4], 'Khalas dates', 'تمر خلاص', 'dates', 35),
  product(50, [14, 5], 'Kabsa spices', 'بهارات الكبسة', 'spice-mix', 18),
  product(51, [14, 5], 'Saffron', 'زعفران', 'saffron', 42, 55),
  product(60, [169, 8], 'Lamb mandi', 'مندي لحم', 'lamb-mandi', 120, 145),
  product(61, [169, 8], 'Chicken kabsa', 'كبسة دجاج', 'chicken-kabsa', 48),
  product(62, [169, 6], 'Mixed grill', 'مشاوي مشكلة', 'mixed-grill', 85, 99),
  product(70, [168, 9], 'Gift box', 'صندوق هدية', 'gift-box', 130),
];

/**
 * Picked once, when the module loads, in the order of products. Those without an old price drop
 * out.
 */
export const onOffer = products.filter(({ oldPrice }) => oldPrice);

/** A product as lists show it, with the heart of whoever asks. */
export function productRecord(request: Request, productId: number) {
  // The id must be one of products: with an unknown one, find gives undefined and taking it apart
  // throws.
  const { id, name, department, shop, picture, price, oldPrice } = products.find(
    (one) => one.id === productId,
  )!;
  // Nobody has to be signed in here; without a customer in_favourite is simply false.
  const customer = customerOf(request);
  // Product 3 gives old_price 1100, shop null and has_attributes true, as its department is 2.
  // Product 2 gives old_price null and the record of shop 2.
  return {
    id,
    name,
    image: pictureAddress(request, `products/${picture}.webp`),
    price,
    old_price: oldPrice ?? null,
    department: departmentOf(department),
    shop: shop ? shopRecord(request, shop) : null,
    in_favourite: !!customer && request.world.favouritesOf(customer).has(id),
    has_attributes: department === 2 || department === 10,
  };
}

export const favourites = Router();

// signedIn has to come first, because the handler reads request.customer.
favourites.post('/user/favourites/:change/product', signedIn, (request, response) => {
  const ids = request.world.favouritesOf(request.customer);
  const id = Number(request.body.product_id);
  // Any word other than add removes the product. As ids is a set, adding twice or removing what
  // isn't there changes nothing.
  if (request.params.change === 'add') ids.add(id);
  else ids.delete(id);
  // The answer is the whole list of ids after the change, not only the one that was sent.
  answer(response, [...ids]);
});
