/*
 * Draws the rows of one cart: its title, and each line with quantity, favourite mark and removal.
 * The quantity comes from useQuantity and changes go to changeQuantity, so the row itself keeps
 * only whether it is asking. Going below 1 and the delete button both ask first, and the line is
 * removed once the customer says yes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DeleteCartItem } from '../components/modals/DeleteCartItem';
import { Text } from '../components/Text';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { useFavourite } from '../product/useFavourite';
import { sellerOf } from './cartRules';
import { changeQuantity, useQuantity } from './carts';
import { ItemOnCartDarvo } from './ItemOnCartDarvo';
import type { Cart, CartItem } from './records';
import { useDistinction } from './useChoiceTexts';

/** Stands above the lines of a cart. */
export const CartTitle = ({ cart, number }: { cart: Cart; number: number }) => (
  <View style={styles.heading}>
    <Text role="heading" style={textStyles.name}>
      {joinParts([`${strings('Shipment No')} (${number}) :`, sellerOf(cart)], ' ')}
    </Text>
  </View>
);

interface CartLineProps {
  line: CartItem;
  /** Of its cart. */
  lines: readonly CartItem[];
}

/** A line of a cart that the customer can change. */
export function CartLine({ line, lines }: CartLineProps) {
  const { product, shop } = line;
  const { quantity, isLeaving } = useQuantity(line);
  const [liked, like] = useFavourite(product);
  // A missing value here leaves the details out; otherwise the name of the sub-product stands
  // before the choices.
  const choices = useDistinction(line, lines);
  const [isAsking, setIsAsking] = useState(false);

  // The dialog closes before the line goes: quantity 0 is what removes it.
  const remove = () => {
    setIsAsking(false);
    changeQuantity(line.id, 0);
  };

  // The last line is found by identity, so line has to be the very object in lines, not a copy.
  return (
    <View style={[styles.line, line === lines.at(-1) && styles.last]}>
      <ItemOnCartDarvo
        productName={product.name}
        companyName={shop?.name || strings('from kalvora')}
        details={choices && [product.sub_product?.name, ...choices]}
        imageUri={product.image}
        price={product.price}
        orderCounter={quantity}
        minQty={product.quantity_settings}
        liked={liked}
        onLike={like}
        isInDeletingProcess={isLeaving}
        onChangeCount={(count) => (count > 0 ? changeQuantity(line.id, count) : setIsAsking(true))}
        onDelete={() => setIsAsking(true)}
      />
      {isAsking && (
        <DeleteCartItem isVisible onPressYes={remove} onPressClose={() => setIsAsking(false)} />
      )}
    </View>
  );
}

/**
 * Title and lines are separate rows of the list; equal sides and colour make them look like one
 * card, rounded at the title and at the last line.
 */
const panel = { marginHorizontal: 16, paddingHorizontal: 10, backgroundColor: myColors.white };

const styles = StyleSheet.create({
  heading: { ...panel, paddingTop: 12, borderTopStartRadius: 12, borderTopEndRadius: 12 },
  line: { ...panel, paddingTop: 10 },
  last: {
    marginBottom: 12,
    paddingBottom: 10,
    borderBottomStartRadius: 12,
    borderBottomEndRadius: 12,
  },
});
