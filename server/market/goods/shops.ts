/*
 * Describes the shops and spreads their branches over a country. `shop` turns each row into a full
 * record which holds only the number of branches; `shopsIn` puts places of the wanted country in
 * its stead. The literal ids are kept in the type, so that products and reviews can name no shop
 * that is not listed.
 */
import type { AboutShop, SampleShop } from '../../catalogue/assortment';
import { emirates } from '../../places';
import type { MarketCountry } from '../rates';

/**
 * Here `branches` is a count, as the places are not known before a country is chosen.
 */
type About = Omit<AboutShop, 'branches'> & { branches: number };

/**
 * A shop before its branches are placed, with its id as a literal.
 */
interface NamedShop<Id extends number> extends Omit<SampleShop, 'about'> {
  id: Id;
  about: About;
}

/**
 * The defaults stand before `...about`, so whatever a row gives replaces them: shop 41 has 3
 * branches, while shop 43, which gives no settings, has 1. `minimumOrder` and `bestSellers` are
 * taken out first because they belong to the shop itself, not to its `about`. One picture name
 * makes two paths, so both a logo and a banner have to exist for it.
 */
const shop = <Id extends number>(
  id: Id,
  department: 2 | 4 | 6,
  en: string,
  ar: string,
  picture: string,
  rating: number,
  description: [en: string, ar: string],
  {
    minimumOrder,
    bestSellers,
    ...about
  }: Partial<About> & { minimumOrder?: number; bestSellers?: number[] } = {},
): NamedShop<Id> => ({
  id,
  department,
  name: { en, ar },
  logo: `shops/${picture}-logo.webp`,
  banner: `shops/${picture}-banner.webp`,
  rating,
  hours: ['08:00', '22:00'],
  minimumOrder,
  bestSellers,
  about: {
    description: { en: description[0], ar: description[1] },
    info: [],
    branches: 1,
    banners: [],
    ...about,
  },
});

/**
 * One line of a shop's `info`, with both the label and the text in two languages.
 */
const fact = (key: [en: string, ar: string], value: [en: string, ar: string]) => ({
  key: { en: key[0], ar: key[1] },
  value: { en: value[0], ar: value[1] },
});

const open = (en: string, ar: string) => fact(['Open', 'أوقات العمل'], [en, ar]);
/**
 * A year is written alike in both languages, so one text serves for both.
 */
const since = (year: string) => fact(['Since', 'منذ عام'], [year, year]);
const delivery = (en: string, ar: string) => fact(['Delivery', 'التوصيل'], [en, ar]);

/**
 * The position of a shop decides where its branches stand, so moving a row moves them too. Best
 * sellers are plain numbers which the compiler does not compare with the products; those given
 * here are all sold by the shop itself. The department is the parent of the categories in which
 * the shop's goods stand.
 */
const shops = [
  shop(
    41,
    4,
    'Green Pasture Feeds',
    'أعلاف المرعى الأخضر',
    'green-pasture',
    4.25,
    [
      'We grow alfalfa and mix feed for camels, sheep and horses, and bring it to your stable.',
      'نزرع البرسيم ونخلط الأعلاف للإبل والأغنام والخيول، ونوصلها إلى حظيرتك.',
    ],
    {
      minimumOrder: 50,
      bestSellers: [3001, 3011],
      discount: 20,
      branches: 3,
      banners: ['feed-week'],
      info: [
        open('Every day, 6 am to 8 pm', 'يومياً من 6 صباحاً إلى 8 مساءً'),
        delivery('On the next day', 'في اليوم التالي'),
        since('2009'),
      ],
    },
  ),
  shop(
    42,
    4,
    'Saddle House',
    'بيت السروج',
    'saddle-house',
    4.8,
    [
      'Saddles and halters of real leather, sewn by hand in our own workshop.',
      'سروج وأرسنة من الجلد الطبيعي، مخيطة يدوياً في ورشتنا.',
    ],
    {
      bestSellers: [3101, 3103],
      branches: 2,
      info: [
        open('Saturday to Thursday, 9 am to 9 pm', 'من السبت إلى الخميس، 9 صباحاً إلى 9 مساءً'),
        since('1987'),
      ],
    },
  ),
  shop(43, 4, 'The Falcon’s Perch', 'وكر الصقر', 'falcon-perch', 4.7, [
    'All that a falcon and its falconer need, from the first hood to the hunt.',
    'كل ما يحتاجه الصقر والصقار، من البرقع الأول إلى المقناص.',
  ]),
  shop(
    44,
    4,
    'Herd Depot',
    'مستودع الحلال',
    'herd-depot',
    3.96,
    [
      'The large store for every stable: always in stock, at the price of a wholesaler.',
      'المتجر الكبير لكل حظيرة: متوفر دائماً وبسعر الجملة.',
    ],
    { minimumOrder: 40, branches: 4, info: [delivery('On the same day', 'في اليوم نفسه')] },
  ),
  shop(45, 6, 'Desert Keepsakes', 'هدايا البادية', 'desert-keepsakes', 0, [
    'Gifts for whoever loves horses, camels and falcons.',
    'هدايا لكل من يحب الخيل والإبل والصقور.',
  ]),
  shop(
    46,
    2,
    'Oasis Veterinary Clinic',
    'عيادة الواحة البيطرية',
    'oasis-clinic',
    4.9,
    [
      'Five vets for camels, horses, sheep and falcons, with a laboratory and an operating room of our own.',
      'خمسة أطباء للإبل والخيول والأغنام والصقور، مع مختبر وغرفة عمليات خاصة بنا.',
    ],
    {
      bestSellers: [3503, 3502],
      branches: 2,
      banners: ['vet-at-home'],
      info: [
        open('Every day, 8 am to 10 pm', 'يومياً من 8 صباحاً إلى 10 مساءً'),
        fact(['Emergencies', 'الطوارئ'], ['Day and night', 'على مدار الساعة']),
      ],
    },
  ),
  shop(47, 2, 'Caravan Vets', 'بيطرة القافلة', 'caravan-vets', 4.5, [
    'We come to your farm, with all that a clinic has on board.',
    'نأتي إلى مزرعتك ومعنا كل تجهيزات العيادة.',
  ]),
];

export type GoodsShopId = (typeof shops)[number]['id'];

/** Their branches stand in different parts of the country. */
export function shopsIn(country: MarketCountry): SampleShop[] {
  // One list for the whole country, emirate after emirate, so that branches can be handed out by
  // position.
  const regions = emirates[country].flatMap((emirate) => emirate.regions);
  // Makes new records and leaves the counts in the table alone, so that it can be called for one
  // country after another.
  return shops.map(({ about, ...shop }, index) => ({
    ...shop,
    about: {
      ...about,
      branches: Array.from({ length: about.branches }, (_, branch) => {
        // Begins at the shop's own position and starts over at the end of the list: with 5
        // regions, the 4 branches of the shop at index 3 stand in regions 3, 4, 0 and 1. A country
        // needs at least one region, or there is nothing to take apart here.
        const { name, lat, lng } = regions[(index + branch) % regions.length]!;
        return { name, lat, lng };
      }),
    },
  }));
}
