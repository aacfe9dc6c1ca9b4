/*
 * Decides which option sections, texts and flags a product gets. Kinds are built once from shared
 * pieces and stored under picture names, and kindOf looks a product up by its picture, after
 * setting apart a few by id. Giving a product another picture can therefore change its options as
 * well as its looks.
 */
import { kind, type Kind } from '../catalogue/kind';
import { sections } from './optionSections';
import type { NamedProduct, ProductId } from './products';

/**
 * The fallback for pictures that the table below does not list.
 */
const plain = kind();
const present = kind([], { isGift: true });

/**
 * Amounts start at one kilo and grow by halves: 1, 1.5, 2.
 */
const byTheKilo = {
  quantity: { min: 1, step: 0.5 },
  description: {
    en: 'Fresh from this morning, never frozen. The price is for a kilo.',
    ar: 'طازج من صباح اليوم وغير مجمد. السعر للكيلو.',
  },
};

const slaughtered = {
  badge: { en: 'Slaughtered for you', ar: 'تُذبح لك' },
  description: {
    en: 'Raised on open pasture and fed on barley and alfalfa. We slaughter it by Islamic rule, clean it, cut it as you wish and bring it to you chilled on the same day.',
    ar: 'تربت في مراعٍ مفتوحة على الشعير والبرسيم. نذبحها وفق الشريعة الإسلامية وننظفها ونقطعها كما ترغب ونوصلها إليك مبردة في اليوم نفسه.',
  },
};

const sheepOrGoat = kind(
  [
    sections.carcassCutting,
    sections.packing,
    sections.carcassParts,
    sections.pieceSize,
    sections.minced,
    sections.packedApart,
    sections.extras,
    sections.notes,
    sections.goodToKnow,
  ],
  {
    ...slaughtered,
    pictures: ['lamb-leg', 'lamb-chops', 'lamb-shoulder'],
    isCooked: true,
    isShared: true,
    isGift: true,
  },
);

/**
 * Shares the badge and description with sheep and goats, but sets none of their cooking, sharing
 * and gift flags.
 */
const camelOrCalf = kind(
  [
    sections.largeCarcassCutting,
    sections.packing,
    sections.names,
    sections.notes,
    sections.goodToKnow,
  ],
  { ...slaughtered, pictures: ['beef-steak', 'beef-cubes'] },
);

const joint = kind([sections.jointCutting, sections.packing, sections.notes], byTheKilo);
const slices = kind([sections.thickness, sections.marinade, sections.packing], byTheKilo);
/**
 * The badge is added to what is sold by the kilo, whose quantity steps and description stay as
 * they are.
 */
const fish = kind([sections.fishCutting, sections.notes], {
  ...byTheKilo,
  badge: { en: 'Caught today', ar: 'صيد اليوم' },
});
const meal = kind([sections.spiciness, sections.sides]);

/** Products of one kind share their picture. */
const kinds: Record<string, Kind> = {
  'naimi-sheep': sheepOrGoat,
  'najdi-sheep': sheepOrGoat,
  'mountain-goat': sheepOrGoat,
  'young-camel': camelOrCalf,
  calf: camelOrCalf,
  'lamb-leg': joint,
  'lamb-shoulder': joint,
  'lamb-chops': slices,
  'beef-steak': slices,
  'beef-cubes': kind([sections.packing], byTheKilo),
  'minced-lamb': kind([sections.fat, sections.packing], byTheKilo),
  'barbecue-box': kind([sections.marinade, sections.extras], { isGift: true }),
  'whole-chicken': kind([sections.chickenCutting, sections.giblets, sections.notes]),
  hamour: fish,
  'king-fish': fish,
  shrimps: kind([], byTheKilo),
  'lamb-mandi': meal,
  'chicken-kabsa': meal,
  'mixed-grill': meal,
  'gift-box': kind([sections.card], { isGift: true }),
  'fruit-box': present,
  dates: present,
  saffron: present,
};

/** Fish that comes cut already. */
const cutAlready: ProductId[] = [33, 35];

/**
 * The id is checked first because these products may share a picture with whole fish; they keep
 * the kilo steps but lose the cutting and notes sections and the badge. Any other product goes by
 * its picture.
 */
export const kindOf = ({ id, picture }: NamedProduct) =>
  cutAlready.some((one) => one === id) ? kind([], byTheKilo) : (kinds[picture] ?? plain);
