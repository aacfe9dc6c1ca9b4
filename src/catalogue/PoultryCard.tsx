/*
 * Draws a shop as a wide tile: the department with the rating in words, then the logo before the
 * shop's name. A shop with `has_tamara` also gets a small picture laid over the tile, handed to
 * `ShopTile` as its tag.
 */
import { Image, StyleSheet, View } from 'react-native';

import { PngImages } from '../components/PngImages';
import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { ShopLine, ShopLogo, ShopRating, ShopTile, type ShopCardProps } from './ShopTile';

/** A shop nearly as wide as the screen. */
export const PoultryCard = ({ style, ...card }: ShopCardProps) => {
  const { name, department, rating, has_tamara } = card.shop;
  const tamara = has_tamara && (
    <View style={styles.tag}>
      <Image source={PngImages.Tamara} style={styles.tamara} />
    </View>
  );
  // `tag` and `style` come after the spread, so a tag among the card's own props would be
  // replaced.
  return (
    <ShopTile {...card} tag={tamara} style={[styles.card, style]}>
      <ShopLine text={department?.name} end={!!rating && <ShopRating inWords rating={rating} />} />
      <ShopLine isName text={name} before={<ShopLogo shop={card.shop} />} />
    </ShopTile>
  );
};

/**
 * The tag is positioned absolutely and takes no room from the lines. `start` puts it on the right
 * in a right-to-left layout. With its padding of 4 it measures 51 by 14.
 */
const styles = StyleSheet.create({
  card: { width: screenWidth - 84, minHeight: 200 },
  tag: {
    position: 'absolute',
    top: 14,
    start: 14,
    padding: 4,
    borderRadius: 4,
    backgroundColor: myColors.white,
  },
  tamara: { width: 43, height: 6 },
});
