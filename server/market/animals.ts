/**
 * Holds the market's animals as one table of kinds and breeds, from which the types and lookups
 * below are derived. The builders are generic over the picture folder, so that its exact text
 * survives and Animal becomes the union of the folders in the table instead of any string. Ads
 * name their animal by this folder, and kindOf leads from it back to the kind. It takes the first
 * match, so a folder must not appear under two kinds.
 */
const breed = <Animal extends string>(
  id: number,
  en: string,
  ar: string,
  animal: Animal,
  price: number,
) => ({ id, name: { en, ar }, animal, price });

const kind = <Animal extends string>(
  id: number,
  en: string,
  ar: string,
  ...breeds: ReturnType<typeof breed<Animal>>[]
) => ({ id, name: { en, ar }, breeds });

/** The parts of the livestock market. A breed has the folder of its pictures and its usual price in the Emirates. */
export const kinds = [
  kind(
    101,
    'Camels',
    'الإبل',
    breed(1, 'Majaheem camel', 'ناقة مجاهيم', 'black-camel', 14500),
    breed(2, 'White camel', 'ناقة وضحاء', 'white-camel', 18000),
    breed(3, 'Racing camel', 'مطية سباق', 'camel', 9800),
  ),
  kind(
    102,
    'Sheep',
    'الأغنام',
    breed(4, 'Naimi sheep', 'خروف نعيمي', 'ewe', 1350),
    breed(5, 'Najdi sheep', 'خروف نجدي', 'dark-ewe', 1600),
    breed(6, 'Harri ram', 'كبش حري', 'ram', 1450),
  ),
  kind(
    103,
    'Goats',
    'الماعز',
    breed(7, 'Shami goat', 'ماعز شامي', 'goat', 1900),
    breed(8, 'Ardi goat', 'ماعز عارضي', 'black-goat', 1150),
  ),
  kind(
    104,
    'Cows',
    'الأبقار',
    breed(9, 'Dairy cow', 'بقرة حلوب', 'cow', 7200),
    breed(10, 'Calf', 'عجل بلدي', 'calf', 4300),
  ),
  kind(
    105,
    'Horses',
    'الخيول',
    breed(11, 'Arabian horse', 'حصان عربي', 'white-horse', 26000),
    breed(12, 'Riding horse', 'حصان ركوب', 'horse', 12500),
  ),
  kind(
    106,
    'Birds',
    'الطيور',
    breed(13, 'Rooster', 'ديك بلدي', 'rooster', 60),
    breed(14, 'Duck', 'بط بلدي', 'duck', 45),
    breed(15, 'Falcon', 'صقر حر', 'falcon', 9500),
    breed(16, 'Parrot', 'ببغاء', 'parrot', 1800),
    breed(17, 'Peacock', 'طاووس', 'peacock', 750),
  ),
];

export type Kind = (typeof kinds)[number];
type Breed = Kind['breeds'][number];
export type Animal = Breed['animal'];

/**
 * Breed ids run on through the kinds, from 1 to 17, so an id alone is enough to find a breed here.
 * A new breed needs an id that no other kind uses.
 */
export const breeds = kinds.flatMap<Breed>((one) => one.breeds);

/**
 * A result is certain because Animal consists of the table's own folders: "ram" leads to Sheep,
 * 102.
 */
export const kindOf = (animal: Animal) =>
  kinds.find((one) => one.breeds.some((each) => each.animal === animal))!;
