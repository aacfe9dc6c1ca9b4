/*
 * Draws a shop as a tile for a list from which one shop is picked. The shared tile supplies the
 * picture, the tap and the screen-reader label, and this card adds a name line and a line with
 * department and rating.
 */
import { Image, StyleSheet } from 'react-native';

import { PngImages } from '../components/PngImages';
import { w } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { ShopLine, ShopLogo, ShopRating, ShopTile, type ShopCardProps } from './ShopTile';

/** A shop among those that can be chosen. */
export const ShopCard = ({ style, ...card }: ShopCardProps) => {
  // A shop without a rating shows 0 here, though the tile's spoken label leaves it out.
  const { name, department, rating, has_tamara } = card.shop;
  const tamara = has_tamara && <Image source={PngImages.Tamara} style={styles.tamara} />;
  return (
    <ShopTile {...card} style={[styles.card, card.choosen && styles.choosen, style]}>
      <ShopLine isName text={name} before={<ShopLogo shop={card.shop} />} end={tamara} />
      <ShopLine text={department?.name} end={<ShopRating inWords rating={rating ?? 0} />} />
    </ShopTile>
  );
};

const styles = StyleSheet.create({
  card: { width: w(186) },
  choosen: { borderColor: myColors.primary },
  tamara: { width: 43, height: 14, resizeMode: 'contain' },
});
