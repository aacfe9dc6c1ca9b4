/*
 * Lists the amounts of an order as a column of `SumRow`s that ends in what is due. Nothing is
 * added up here: the amounts are shown as they come, and `dueOf` picks the last one.
 */
import { View } from 'react-native';

import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { dueOf, type CheckoutSummary } from './records';
import { SumRow } from './SumRow';

/** What an order comes to, and how. */
export function Summary({ prices }: { prices: CheckoutSummary }) {
  // Tips and wallet rows are left out at 0 or when missing, and `!!` keeps a bare 0 from being
  // rendered. The points row depends on the object alone, so it appears even with a discount of 0.
  const { subtotal, delivery, tax, driver_tips, points, used_balance, discount_total } = prices;

  return (
    <View style={[whiteBox, { gap: 8, padding: 16 }]}>
      <SumRow label={strings('order cost')} amount={subtotal} />
      <SumRow label={strings('Delivery')} sign="+" amount={delivery} />
      <SumRow label={strings('added tax')} sign="+" amount={tax} />
      {!!driver_tips && <SumRow label={strings('Driver Tip')} sign="+" amount={driver_tips} />}
      {points && (
        <SumRow
          label={`${strings('My Points')} (${points.used ?? 0})`}
          sign="-"
          amount={points.discount}
        />
      )}
      {!!used_balance && <SumRow label={strings('my wallet')} sign="-" amount={used_balance} />}
      <SumRow label={strings('Total Discounts')} sign="-" amount={discount_total} />
      <SumRow label={strings('Total')} amount={dueOf(prices)} isTotal />
    </View>
  );
}
