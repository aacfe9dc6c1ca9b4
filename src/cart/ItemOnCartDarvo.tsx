/*
 * Draws one line of a cart: picture, name, small details, price and quantity. It keeps no state of
 * its own; presses go out through the callbacks, and a new quantity shows once the parent passes
 * it back in `orderCounter`. `isEditable` chooses between a counter and a plain number, and
 * together with `isInDeletingProcess` decides whether a delete button, a spinner or nothing
 * follows the heart.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { disc } from '../components/buttons/disc';
import { HeartButton } from '../components/buttons/HeartButton';
import { Counter } from '../components/choices/Counter';
import { KalvoraSVG } from '../components/icons/KalvoraSVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import type { QuantitySettings } from '../product/records';

interface ItemOnCartDarvoProps {
  /**
   * Also names the heart, the counter and the delete button, so that their labels tell one line
   * from another.
   */
  productName?: string;
  /**
   * Stands first among the small lines; like an empty detail, it is left out when missing.
   */
  companyName?: string;
  /** More about it, a line each. */
  details?: (string | false | undefined)[];
  imageUri?: string;
  /**
   * Undefined, 0 and an empty string leave the place blank, whereas the string '0' is truthy and
   * is formatted like other prices.
   */
  price?: number | string;
  /** The quantity. */
  orderCounter?: number;
  /**
   * The counter's start and step. The default of 1 and 1 replaces only a missing object; one that
   * lacks `min` or `step` hands undefined on to the counter.
   */
  minQty?: QuantitySettings;
  liked?: boolean;
  onLike?: () => void;
  /** Otherwise it shows the quantity and no more. */
  isEditable?: boolean;
  /**
   * The spinner takes the place of the delete button, so a removal can't be started twice from
   * here. It shows on a line that isn't editable too.
   */
  isInDeletingProcess?: boolean;
  /**
   * Used only while the line is editable, since the plain number has nothing to press.
   */
  onChangeCount?: (count: number) => void;
  onDelete?: () => void;
  /**
   * Comes after the card's own style and so wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** A line of a cart. */
export function ItemOnCartDarvo({
  productName = '',
  companyName,
  details = [],
  imageUri,
  price,
  orderCounter = 1,
  minQty: { min, step } = { min: 1, step: 1 },
  liked = false,
  onLike = () => {},
  isEditable = true,
  isInDeletingProcess = false,
  onChangeCount,
  onDelete,
  style,
}: ItemOnCartDarvoProps) {
  const priceText = usePrice();
  return (
    <View style={[styles.card, style]}>
      <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
      <View style={styles.content}>
        <View style={styles.row}>
          <Text style={[textStyles.name, styles.fill]}>{productName}</Text>
          <HeartButton name={productName} liked={liked} onPress={onLike} />
          {isEditable && !isInDeletingProcess && (
            <Touchable
              small
              label={strings('Take {{name}} out of the cart', { name: productName })}
              onPress={onDelete}
              style={disc}
            >
              <KalvoraSVG source="DeleteIcon" />
            </Touchable>
          )}
          {isInDeletingProcess && (
            <ActivityIndicator size="small" color={myColors.primary} style={styles.spinner} />
          )}
        </View>
        {[companyName, ...details].map(
          (text, index) =>
            !!text && (
              <Text key={index} numberOfLines={4} style={textStyles.smallDetail}>
                {text}
              </Text>
            ),
        )}
        <View style={[styles.row, styles.bottom]}>
          <Text style={[textStyles.price, styles.fill]}>{!!price && priceText(price)}</Text>
          {isEditable ? (
            <Counter
              countSize="small"
              label={productName}
              count={orderCounter}
              startCounter={min}
              counterSteps={step}
              onChangeCount={onChangeCount}
            />
          ) : (
            <View style={[disc, styles.quantity]}>
              <Text style={styles.count}>{orderCounter}</Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The automatic top margin of `bottom` pushes price and quantity to the lower edge when the text
 * is shorter than the card. `quantity` follows `disc` in its list, so its automatic width wins: a
 * short number sits in a circle of 28, a longer one stretches it to a pill.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 104,
    flexDirection: 'row',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: myColors.gray3,
  },
  picture: { width: 100, borderRadius: 4, backgroundColor: myColors.gray4 },
  content: { flex: 1, gap: 4, padding: 10 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  // However long a word in it is.
  fill: { flex: 1, minWidth: 0 },
  spinner: { width: 24, height: 24 },
  bottom: { marginTop: 'auto', alignItems: 'center' },
  quantity: { minWidth: 28, width: 'auto', height: 28, paddingHorizontal: 6, borderRadius: 14 },
  count: textStyles.name,
});
