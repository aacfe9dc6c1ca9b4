/*
 * Draws a shop as a narrow tile: a line with the department and the rating, and below it the
 * shop's name. `ShopTile` gets all the card's props but `style`, which is merged here.
 */
import { StyleSheet } from 'react-native';

import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { ShopLine, ShopRating, ShopTile, type ShopCardProps } from './ShopTile';

/** A shop on half the screen. */
export const MarketCard = ({ style, ...card }: ShopCardProps) => {
  const { name, department, rating } = card.shop;
  // The caller's style stands last and wins. A rating of 0 becomes false through `!!`, as React
  // would draw the number 0 itself.
  return (
    <ShopTile {...card} style={[styles.card, card.choosen && styles.choosen, style]}>
      <ShopLine text={department?.name} end={!!rating && <ShopRating rating={rating} />} />
      <ShopLine isName text={name} />
    </ShopTile>
  );
};

/**
 * On a screen 390 wide a card gets 171; two of them leave 48 for margins and the gap.
 */
const styles = StyleSheet.create({
  card: { width: (screenWidth - 48) / 2, minHeight: 200 },
  choosen: { backgroundColor: myColors.specialProductColor },
});
