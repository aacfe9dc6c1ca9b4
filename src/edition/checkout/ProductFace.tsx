/*
 * Lays out a product for the cards of a cart and of an order: picture, texts, price and, as
 * children, whatever shows the quantity. ItemOnCart passes a counter there and ProductOrderCard a
 * plain number, so this layout knows nothing of how the quantity changes.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';

export interface ProductFaceProps {
  productName?: string;
  companyName?: string;
  productSize?: string;
  /** How it was chosen besides. */
  choices?: string[];
  imageUri?: string;
  /** Of one. */
  price?: number | string;
}

/**
 * What is ordered, on the cards of the market, with how many there are beside the price. Its upper corner
 * is left for a bookmark.
 */
export function ProductFace({
  productName,
  companyName,
  productSize,
  choices = [],
  imageUri,
  price,
  gift,
  children,
}: ProductFaceProps & { gift?: string; children: ReactNode }) {
  const priceText = usePrice();
  // Size, choices and gift form one list in that order, and empty entries draw nothing. The double
  // negation matters, as a bare empty string inside a View is an error in React Native. Keys are
  // positions in the unfiltered list, so a missing size doesn't shift those after it. A price of 0
  // is left blank, but the string '0' would be formatted.
  return (
    <View style={styles.row}>
      <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
      <View style={styles.content}>
        <View style={styles.texts}>
          {!!companyName && <Text style={textStyles.smallDetail}>{companyName}</Text>}
          <Text style={textStyles.name}>{productName}</Text>
          {[productSize, ...choices, gift].map(
            (text, index) =>
              !!text && (
                <Text key={index} style={textStyles.smallDetail}>
                  {text}
                </Text>
              ),
          )}
        </View>
        <View style={styles.amounts}>
          <Text style={styles.price}>{!!price && priceText(price)}</Text>
          <View style={styles.quantity}>{children}</View>
        </View>
      </View>
    </View>
  );
}

/**
 * The end padding of 34 keeps long names from running under the bookmark that the cards lay over
 * the corner. The automatic top margin pushes price and quantity to the bottom of the content.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: 100, height: 100, borderRadius: 8, backgroundColor: myColors.gray7 },
  content: { flex: 1, gap: 8, minWidth: 0 },
  texts: { gap: 4, paddingEnd: 34 },
  // A long price stands above the quantity.
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    marginTop: 'auto',
  },
  price: { ...textStyles.price, color: darvoMyColors.textColorInWhiteBG },
  quantity: { marginStart: 'auto' },
});
