/*
 * Works out what one unit of a Choice costs: base price, plus priced options and cooking, less
 * discounts for parts left out, rounded once at the end.
 */
import { rounded, type CountryName } from '../countries';
import type { Choice } from './choice';

export const sum = (amounts: (number | undefined)[]) =>
  amounts.reduce<number>((total, amount = 0) => total + amount, 0);

/** The price of one piece, or one kilo, the way it was chosen. */
export function unitPrice(choice: Choice, country: CountryName) {
  const { product, size, options, cooking, assortment } = choice;
  const { priced, keepsParts } = assortment.choiceRules;
  const extras = options
    .filter(({ section }) => priced.includes(section.kind))
    .flatMap(({ values }) => values.map(({ price }) => price));
  // Of several such sections only the last counts.
  const parts = options.findLast(({ section }) => section.kind === 'without' && keepsParts);
  // Comparing by identity works because readOptions filters the section's own value objects. If
  // parts with discounts 5 and 3 are offered and only the first is kept, 3 comes off.
  const leftOut = parts?.section.values.filter((value) => !parts.values.includes(value)) ?? [];
  return rounded(
    (size?.price ?? product.price) +
      sum(extras) -
      sum(leftOut.map(({ discount }) => discount)) +
      (cooking ? sum(Object.values(cookingPrices(cooking))) : 0),
    country,
  );
}

export const cookingPrices = ({ cook, meal, persons, plates }: NonNullable<Choice['cooking']>) => ({
  meal: meal.price,
  persons: cook.personPrice * persons,
  plates: cook.platePrice * plates,
});
