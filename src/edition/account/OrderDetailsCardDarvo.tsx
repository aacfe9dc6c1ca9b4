/*
 * Draws a summary card for one order: its number and status above, and a row with product count,
 * day and total below. The card fetches nothing and gets its values through props, turning them
 * into text before handing them to a small title-and-value component. Missing optional values
 * leave a gap or drop an element instead of stopping the card from rendering.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../../components/Text';
import { marketBox } from '../../components/whiteBox';
import { strings, type TextKey } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { useTotalPrice } from '../../core/usePrice';
import { placedDay } from '../../orders/placedText';

interface OrderDetailsCardDarvoProps {
  /**
   * Printed as given, so the caller adds any prefix, such as the # in "#25".
   */
  orderNumber: string;
  /** When it was placed. */
  date?: string;
  /** How many products it has. */
  orderCount: number;
  /**
   * Already readable text. When it is undefined or empty, the badge is left out.
   */
  orderStatus?: string;
  /**
   * Undefined leaves the value blank, while 0 is still formatted and shown as a price, because the
   * check is for undefined and not for a falsy value.
   */
  totalOrderPrice?: number;
}

/** An order of the market in brief. */
export function OrderDetailsCardDarvo({
  orderNumber,
  date,
  orderCount,
  orderStatus,
  totalOrderPrice,
}: OrderDetailsCardDarvoProps) {
  // Returns a formatting function, which is called further down only when there is a total.
  const totalPrice = useTotalPrice();
  return (
    <View style={[marketBox, styles.card]}>
      <View style={styles.heading}>
        <Text role="heading" style={[textStyles.heading, styles.number]}>
          {orderNumber}
        </Text>
        {!!orderStatus && <Text style={styles.status}>{orderStatus}</Text>}
      </View>
      <View style={styles.facts}>
        <Fact title="Products" value={String(orderCount)} />
        <View style={styles.rule} />
        <Fact title="order date" value={placedDay(date)} />
        <View style={styles.rule} />
        <Fact
          isAmount
          title="Total"
          value={totalOrderPrice === undefined ? '' : totalPrice(totalOrderPrice)}
        />
      </View>
    </View>
  );
}

/**
 * The title is a translation key that the component looks up itself; the value must arrive as
 * finished text, hence String(orderCount) above.
 */
interface FactProps {
  title: TextKey;
  value: string;
  isAmount?: boolean;
}

/**
 * An amount gets the accent colour on top of the name style. For other facts the condition gives
 * false, which React Native ignores in a style array.
 */
const Fact = ({ title, value, isAmount = false }: FactProps) => (
  <View style={styles.fact}>
    <Text style={textStyles.smallRemark}>{strings(title)}</Text>
    <Text style={[textStyles.name, isAmount && { color }]}>{value}</Text>
  </View>
);

/**
 * Used by the status badge and by amounts. The style sheet reads it while the module loads, so it
 * has to be declared first; Fact reads it only when rendering.
 */
const color = darvoMyColors.textColorInWhiteBG;

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  number: { flexGrow: 1 },
  status: {
    ...textStyles.name,
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: darvoMyColors.blue2Light,
    color,
  },
  facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  rule: { width: 1, backgroundColor: myColors.cardBorder },
  fact: { flexShrink: 1, gap: 4 },
});
