/*
 * Draws a main product as a card with its picture, name, category and a coloured strip that reads
 * "the prices". The strip only looks like a button: the whole card is one touch target that calls
 * onPress. Where a tap leads is up to the caller.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { MainProductEntry } from '../../catalogue/records';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';

interface ProductCardMarketProps {
  mainProduct: MainProductEntry;
  onPress: () => void;
  /**
   * Comes after the card's own style and so wins over it; GeneralProducts uses this to replace the
   * width of 168 with 'auto'.
   */
  style?: StyleProp<ViewStyle>;
}

/** What several shops offer, each at its own price. */
export const ProductCardMarket = ({ mainProduct, onPress, style }: ProductCardMarketProps) => (
  <Touchable onPress={onPress} style={[styles.card, style]}>
    <Picture uri={mainProduct.image} contentFit="cover" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={textStyles.title}>{mainProduct.name}</Text>
      <Text style={textStyles.smallDetail}>{mainProduct.category?.name}</Text>
    </View>
    <View style={styles.prices}>
      <Text style={[textStyles.button, styles.title]}>{strings('the prices')}</Text>
    </View>
  </Touchable>
);

/**
 * flex makes the card as tall as the cell around it. Without that a card with a short name would
 * end early, and the automatic margin above the strip would have no spare height to take up.
 */
const styles = StyleSheet.create({
  card: {
    width: 168,
    flex: 1,
    gap: 8,
    padding: 8,
    borderRadius: 10,
    backgroundColor: myColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  picture: { height: 141, borderRadius: 5, backgroundColor: myColors.gray7 },
  texts: { gap: 2 },
  // At the foot, however long the names are.
  prices: {
    minHeight: 36,
    justifyContent: 'center',
    alignItems: 'center',
    marginTop: 'auto',
    borderRadius: 16,
    backgroundColor: darvoMyColors.primary,
  },
  title: { color: darvoMyColors.white },
});
