/*
 * Dresses the shared order card for the market by filling its slots with a count, a bill label and
 * a reorder button. The properties it does not use itself, such as the press handler and the time
 * switch, pass straight through to that card.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';
import { OrderCard } from '../../orders/OrderCard';
import type { Order } from '../../orders/records';
import { ReorderButton } from '../../orders/ReorderButton';
import { AddToCartModalDarvo } from '../catalogue/AddToCartModalDarvo';

/**
 * A property added here reaches the shared card through the rest spread unless the component takes
 * it out by name.
 */
interface ReorderCardDarvoProps {
  /**
   * Its number of details is the default count. With three details "+3" is shown; with one,
   * nothing is.
   */
  order: Order;
  /** Shows from two on. */
  orderCount?: number;
  /** The hours of its delivery beside the day. */
  showsTime?: boolean;
  /**
   * Leaves out the button; the bill label stays.
   */
  noReorderButton?: boolean;
  /** Opens it elsewhere than above this page. */
  onPress?: () => void;
}

/** An order of the market in a list. */
export const ReorderCardDarvo = ({
  order,
  orderCount = order.details.length,
  noReorderButton = false,
  ...card
}: ReorderCardDarvoProps) => (
  <OrderCard
    {...card}
    order={order}
    beforeDate={orderCount > 1 && <Text style={styles.count}>{`+${orderCount}`}</Text>}
    bill={
      <View style={styles.bill}>
        <SVG source="Bill" color={color} />
        <Text style={styles.billTitle}>{strings('Bill')}</Text>
      </View>
    }
  >
    {!noReorderButton && (
      <ReorderButton orderId={order.id} products={order.details} modal={AddToCartModalDarvo} />
    )}
  </OrderCard>
);

/**
 * Colours the icon, the border and the text of the bill label alike. It stands before the style
 * sheet because that reads it at load time.
 */
const color = darvoMyColors.textColorInWhiteBG;

const styles = StyleSheet.create({
  count: textStyles.title,
  bill: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: color,
    borderRadius: 16,
  },
  billTitle: { ...textStyles.text, color },
});
