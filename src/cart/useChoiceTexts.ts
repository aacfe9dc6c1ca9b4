import { joinParts } from '../core/localisation/joinParts';
import { strings, type TextKey } from '../core/localisation/Localization';
import { usePrice } from '../core/usePrice';
import type { CartItem } from './records';

/** How a product was chosen beside its size, a text for each choice. */
export function useChoiceTexts({
  attributes = [],
  cooking = {},
}: Pick<CartItem, 'attributes' | 'cooking'>) {
  const price = usePrice();
  const cooked = (title: TextKey, text?: number | string, cost: number | string = 0) =>
    text ? [joinParts([strings(title), joinParts([text, `(${price(cost)})`], ' ')], ': ')] : [];

  return [
    ...attributes.map(({ attribute, values }) =>
      joinParts([attribute, joinParts(values, '-')], ': '),
    ),
    ...(cooking.id ? cooked('Cooking method', cooking.name, cooking.price) : []),
    ...cooked('Persons Number', cooking.persons, cooking.persons_price),
    ...cooked('Plates Number', cooking.plates, cooking.plates_price),
  ];
}

/** The same, but only where there is another line of the product, from which it tells this one. */
export function useDistinction(line: CartItem, lines: readonly CartItem[]) {
  const texts = useChoiceTexts(line);
  const isOne = lines.some(({ id, product }) => id !== line.id && product.id === line.product.id);
  return isOne ? texts : undefined;
}
