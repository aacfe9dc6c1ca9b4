/*
 * Sums an order up in rows of titles and values, with a button for its bill in the first row. Fact
 * translates a title and groups it with its value; the card itself formats the date and the total.
 * The row for the tax number lays its two texts side by side and so does without Fact. Values come
 * in as props, and nothing is loaded here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { whiteBox } from '../components/whiteBox';
import { strings, type TextKey } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { useTotalPrice } from '../core/usePrice';
import { placedText } from './placedText';

/**
 * All of these may be missing. Their titles are shown all the same, with nothing beneath or beside
 * them.
 */
interface OrderDetailsCardProps {
  orderNumber?: string;
  /** When it was placed. */
  date?: string;
  /**
   * Compared with undefined rather than tested for truth, so that a total of 0 is still shown as a
   * price.
   */
  totalOrderPrice?: number;
  /** How many products it has. */
  orderCount?: number;
  paymentMethoud?: string;
  /** Of the seller. */
  taxNumber?: number | string;
  /**
   * The button for the bill is drawn with or without it.
   */
  onPressBill?: () => void;
}

/** An order in brief, with its bill. */
export function OrderDetailsCard({
  orderNumber,
  date,
  totalOrderPrice,
  orderCount,
  paymentMethoud,
  taxNumber,
  onPressBill,
}: OrderDetailsCardProps) {
  // The hook gives a function that makes the text of a price, so it can be called inside the
  // condition below, where a hook could not.
  const totalPrice = useTotalPrice();

  return (
    <View style={[whiteBox, styles.card]}>
      <View style={styles.row}>
        <Fact title="order number" value={orderNumber} />
        <Touchable small onPress={onPressBill} style={styles.bill}>
          <SVG source="Bill" />
          <Text style={styles.title}>{strings('Bill')}</Text>
        </Touchable>
      </View>
      <View style={styles.row}>
        <Fact title="The date of application" value={placedText(date)} />
        <Fact
          atEnd
          title="total order"
          value={
            totalOrderPrice !== undefined && (
              <Text style={styles.price}>{totalPrice(totalOrderPrice)}</Text>
            )
          }
        />
      </View>
      <View style={styles.row}>
        <Fact title="number of products" value={orderCount} />
        <Fact atEnd title="Payment method" value={paymentMethoud} />
      </View>
      <View accessible style={[styles.row, styles.last]}>
        <Text style={styles.title}>{strings('Tax Number')}</Text>
        <Text style={styles.value}>{taxNumber}</Text>
      </View>
    </View>
  );
}

interface FactProps {
  /**
   * A key and not a text: Fact passes it through strings itself, so a caller must not translate it
   * first.
   */
  title: TextKey;
  /**
   * Ends up inside a Text, so it has to be a string, a number or another Text. The total uses the
   * last: nested, it keeps the font of value and changes just the colour.
   */
  value?: ReactNode;
  atEnd?: boolean;
}

/** One stop of a phone's screen reader. */
const Fact = ({ title, value, atEnd = false }: FactProps) => (
  <View accessible style={[styles.fact, atEnd && styles.atEnd]}>
    <Text style={styles.title}>{strings(title)}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * last must follow row in its array to take the bottom line away again. atEnd may shrink, so a
 * long value wraps instead of pushing its neighbour out.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: 12 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: myColors.cardBorder,
  },
  last: { borderBottomWidth: 0 },
  fact: { gap: 4 },
  atEnd: { flexShrink: 1, alignItems: 'flex-end' },
  title: { ...textStyles.text, color: myColors.textDark },
  value: textStyles.name,
  price: { color: myColors.primary },
  bill: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.primary,
    borderRadius: 18,
  },
});
