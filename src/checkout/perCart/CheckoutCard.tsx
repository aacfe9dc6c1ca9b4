/*
 * Lays out the sums of an order as rows, from its cost down to what is due. The amounts come
 * straight from the prices, except the last, which dueOf works out.
 */
import { View } from 'react-native';

import { useWhiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import { dueOf, type CheckoutSummary } from '../records';
import { SumRow } from '../SumRow';

/** What an order comes to whose carts were settled one by one. */
export function CheckoutCard({ prices }: { prices: CheckoutSummary }) {
  // Points may be absent; their row still stands then and reads -0.00.
  const { subtotal, delivery, tax, driver_tips, points, used_balance, discount_total } = prices;

  // The wallet and the tip get a row just when they are not zero. The double negation matters: a
  // bare 0 before && would itself be rendered, and React Native allows no text outside a Text.
  return (
    <View style={[useWhiteBox(), { gap: 8, padding: 16 }]}>
      <SumRow label={strings('order cost')} amount={subtotal} />
      <SumRow label={strings('Delivery')} sign="+" amount={delivery} />
      <SumRow label={strings('added tax')} sign="+" amount={tax} />
      <SumRow label={strings('discount coupon')} sign="-" amount={discount_total} />
      <SumRow label={strings('my points')} sign="-" amount={points?.discount} />
      {!!used_balance && <SumRow label={strings('my wallet')} sign="-" amount={used_balance} />}
      {!!driver_tips && <SumRow label={strings('Driver Tip')} sign="+" amount={driver_tips} />}
      <SumRow label={strings('Total')} amount={dueOf(prices)} isTotal />
    </View>
  );
}
