/** Whose meat the butcher cuts, with the category that it lies in. */
const animals = [
  { category: 1001, en: 'Lamb', ar: 'غنم' },
  { category: 1002, en: 'Goat', ar: 'ماعز' },
  { category: 1003, en: 'Beef', ar: 'بقري' },
  { category: 1004, en: 'Veal', ar: 'عجل' },
  { category: 1005, en: 'Camel', ar: 'حاشي' },
] as const;

/** The price of a kilo for each animal in turn; 0 for what is not cut, or is a product of its own. */
const cuts = [
  { en: 'neck', ar: 'رقبة', picture: 'lamb-shoulder', prices: [48, 52, 39, 44, 41] },
  { en: 'shoulder', ar: 'كتف', picture: 'lamb-shoulder', prices: [0, 72, 54, 61, 57] },
  { en: 'leg', ar: 'فخذ', picture: 'lamb-leg', prices: [0, 82, 0, 68, 0] },
  { en: 'shank', ar: 'موزات', picture: 'lamb-leg', prices: [62, 66, 49, 55, 51] },
  { en: 'ribs', ar: 'أضلاع', picture: 'lamb-chops', prices: [74, 79, 58, 66, 60] },
  { en: 'chops', ar: 'ريش', picture: 'lamb-chops', prices: [0, 96, 0, 84, 0] },
  { en: 'steaks', ar: 'ستيك', picture: 'beef-steak', prices: [86, 0, 0, 99, 72] },
  { en: 'cubes', ar: 'مكعبات', picture: 'beef-cubes', prices: [64, 68, 0, 59, 55] },
  { en: 'liver', ar: 'كبدة', picture: 'beef-cubes', prices: [38, 42, 35, 45, 40] },
  { en: 'mince', ar: 'مفروم', picture: 'minced-lamb', prices: [0, 58, 44, 52, 47] },
  { en: 'sausages', ar: 'نقانق', picture: 'minced-lamb', prices: [49, 0, 42, 46, 45] },
];

/** What lies on the counter of the butcher. */
export const butchersCuts = animals.flatMap(({ category, en, ar }, animal) =>
  cuts
    .map((cut, index) => ({
      id: 100 * (animal + 1) + index,
      category,
      shop: 1 as const,
      name: { en: `${en} ${cut.en}`, ar: `${cut.ar} ${ar}` },
      picture: cut.picture,
      price: cut.prices[animal]!,
    }))
    .filter(({ price }) => price),
);
