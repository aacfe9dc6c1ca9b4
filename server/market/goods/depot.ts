/*
 * Makes the stock of shop 44 by combination: each row of shelves pairs five animals with four
 * variants, weights or colours, which gives twenty products. The ten rows are flattened and then
 * numbered in order, from 4001 to 4200.
 */
import type { CategoryId } from './categories';

/**
 * The order counts twice: each animal is 1 cheaper than the one before it, and a new entry would
 * shift the ids of the products after it.
 */
const animals = [
  { en: 'camels', ar: 'للإبل' },
  { en: 'horses', ar: 'للخيول' },
  { en: 'sheep', ar: 'للأغنام' },
  { en: 'goats', ar: 'للماعز' },
  { en: 'cows', ar: 'للأبقار' },
];

/**
 * Taken when a row names no variants. The step is then 0, so a halter for sheep costs 42 - 2 = 40
 * in each colour.
 */
const colours = [
  { en: 'red', ar: 'لون أحمر' },
  { en: 'blue', ar: 'لون أزرق' },
  { en: 'green', ar: 'لون أخضر' },
  { en: 'black', ar: 'لون أسود' },
];

/**
 * Feed starts at 18 with a step of 14, so 10 kg for cows cost 18 + 14 - 4 = 28.
 */
const weights = [5, 10, 20, 40].map((kilos) => ({ en: `${kilos} kg`, ar: `${kilos} كجم` }));

/** What lies on the shelves, with the price of the first variant and what each further one adds. */
const shelves = (
  category: CategoryId,
  en: string,
  ar: string,
  picture: string,
  price: number,
  variants = colours,
  step = 0,
) =>
  animals.flatMap((animal, size) =>
    variants.map((variant, index) => ({
      category,
      picture,
      name: {
        en: `${en} for ${animal.en}, ${variant.en}`,
        ar: `${ar} ${animal.ar}، ${variant.ar}`,
      },
      price: price + step * index - size,
    })),
  );

/** Two hundred products of one shop. */
export const depotGoods = [
  shelves(4101, 'Feed', 'علف', 'camel-feed', 18, weights, 14),
  shelves(4101, 'Bran', 'نخالة', 'sheep-feed', 12, weights, 9),
  shelves(4101, 'Mineral salt', 'أملاح معدنية', 'mineral-lick', 15, weights, 11),
  shelves(4102, 'Chopped hay', 'برسيم مقطع', 'hay', 14, weights, 10),
  shelves(4103, 'Halter', 'رسن', 'halter', 42),
  shelves(4103, 'Lead rope', 'حبل قيادة', 'lead-rope', 26),
  shelves(4104, 'Brush', 'فرشاة', 'grooming-set', 19),
  shelves(4104, 'Blanket', 'غطاء', 'saddle-pad', 88),
  shelves(4106, 'Feed bucket', 'دلو علف', 'bucket', 24),
  shelves(4106, 'Bell', 'جرس', 'bell', 17),
]
  .flat()
  .map((product, index) => ({ id: 4001 + index, shop: 44 as const, ...product }));
