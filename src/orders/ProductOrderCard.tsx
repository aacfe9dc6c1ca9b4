/*
 * Lays out a product as a cart item that can't be edited, with its details as rows: size, chosen
 * options, cooking and gift, in this order. Props that are not taken out here go on to
 * ItemOnCartDarvo unchanged.
 */
import { ItemOnCartDarvo } from '../cart/ItemOnCartDarvo';
import { useChoiceTexts } from '../cart/useChoiceTexts';
import { joinParts } from '../core/localisation/joinParts';
import { usePrice } from '../core/usePrice';
import type { Cooking } from './records';

type Amount = number | string;

interface ProductOrderCardProps {
  imageUri?: string;
  companyName?: string;
  productName?: string;
  productSize?: string;
  /** The chosen options, one a row. */
  productAttributes?: string[];
  cooking?: Cooking;
  giftTitle?: string;
  /**
   * The gift has a row only if title and cost are both truthy: a cost of the number 0 gives none,
   * while the text "0" does.
   */
  giftCost?: Amount;
  price?: Amount;
  count?: number;
  liked?: boolean;
  onLike?: () => void;
}

/** A product as it was ordered. */
export function ProductOrderCard({
  productSize,
  productAttributes = [],
  cooking,
  giftTitle,
  giftCost,
  count,
  ...product
}: ProductOrderCardProps) {
  const price = usePrice();
  // Only the cooking is put into words here; the attributes have to arrive as texts.
  const cooked = useChoiceTexts({ cooking });

  return (
    <ItemOnCartDarvo
      {...product}
      isEditable={false}
      orderCounter={count}
      details={[
        productSize,
        ...productAttributes,
        ...cooked,
        !!giftTitle && !!giftCost && joinParts([giftTitle, `(${price(giftCost)})`], ' '),
      ]}
    />
  );
}
