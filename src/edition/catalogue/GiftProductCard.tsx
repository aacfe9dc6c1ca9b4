/*
 * Draws one gift as a row: its count, its pictures, a fixed caption and a "free" badge. An
 * undefined quantity counts as 1. The gift may hold a picture in either of two fields, and each
 * filled one is drawn, so the row shows two, one or none.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';
import type { ProductGift } from '../../product/fullProduct';

/** Something that comes with a product for nothing. */
export const GiftProductCard = ({ gift: { quantity = 1, gift } }: { gift: ProductGift }) => (
  <View style={styles.card}>
    <Text style={styles.text}>X{quantity}</Text>
    {[gift?.image, gift?.image_url].map(
      (uri, index) =>
        !!uri && <Picture key={index} uri={uri} contentFit="contain" style={styles.picture} />,
    )}
    <Text style={[styles.text, styles.title]}>{strings('Gift with product')}</Text>
    <Text style={styles.free}>{strings('free')}</Text>
  </View>
);

const { darvoBlueColor } = darvoMyColors;

/**
 * The title's flex takes up the spare width and so pushes the badge to the end of the row. The
 * badge is a Text: its line height of 26 gives its height, the radius of 13 is half of that, and
 * without overflow 'hidden' iOS would paint the background past the round corners.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: darvoBlueColor,
    borderRadius: 15,
    backgroundColor: darvoMyColors.blue2Light,
  },
  text: { ...textStyles.name, color: darvoBlueColor },
  picture: { width: 40, height: 34 },
  title: { flex: 1 },
  free: {
    minWidth: 50,
    paddingHorizontal: 10,
    borderRadius: 13,
    overflow: 'hidden',
    textAlign: 'center',
    fontFamily: myfonts.Bold,
    fontSize: 13,
    lineHeight: 26,
    color: '#FFFFFF',
    backgroundColor: darvoBlueColor,
  },
});
