import { ItemOnCartDarvo } from '../cart/ItemOnCartDarvo';
import { joinParts } from '../core/localisation/joinParts';
import { strings, type TextKey } from '../core/localisation/Localization';
import { usePrice } from '../core/usePrice';
import type { Cooking } from './records';

type Amount = number | string;

interface ProductOrderCardProps {
  imageUri?: string;
  companyName?: string;
  productName?: string;
  productSize?: string;
  /** The chosen options, one a row. */
  productAttributes?: string;
  cooking?: Cooking;
  giftTitle?: string;
  giftCost?: Amount;
  price?: Amount;
  count?: number;
  liked?: boolean;
  onLike?: () => void;
}

/** A product as it was ordered. */
export function ProductOrderCard({
  productSize,
  productAttributes,
  cooking = {},
  giftTitle,
  giftCost,
  count,
  ...product
}: ProductOrderCardProps) {
  const price = usePrice();
  const withPrice = (text: Amount, cost: Amount = 0) => joinParts([text, `(${price(cost)})`], ' ');
  const cooked = (title: TextKey, text?: Amount, cost?: Amount) =>
    !!text && joinParts([strings(title), withPrice(text, cost)], ': ');

  return (
    <ItemOnCartDarvo
      {...product}
      isEditable={false}
      orderCounter={count}
      details={[
        productSize,
        productAttributes,
        !!cooking.id && cooked('Cooking method', cooking.name, cooking.price),
        cooked('Persons Number', cooking.persons, cooking.persons_price),
        cooked('Plates Number', cooking.plates, cooking.plates_price),
        !!giftTitle && !!giftCost && withPrice(giftTitle, giftCost),
      ]}
    />
  );
}
