/*
 * Shows one cart in a white box: a heading with its seller, its lines, and the choices its
 * department calls for. A sacrifice asks for a slaughter day, and departments that need delivery
 * ask for a method, date and time; a cart can have both sections, one or neither. The names of the
 * needed sections contain the cart id, because several of these cards stand on one page: the
 * delivery of cart 12 is "delivery 12".
 */
import { StyleSheet, View } from 'react-native';

import { sellerOf } from '../cart/cartRules';
import type { Cart } from '../cart/records';
import { kindOf } from '../catalogue/departmentKinds';
import { Needed } from '../components/fields/Needed';
import { Text } from '../components/Text';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { CheckoutLine } from './CheckoutLine';
import { DeliveryCard } from './DeliveryCard';
import { needsDelivery } from './missingChoice';
import { SlaughterCard } from './SlaughterCard';

/** One of the carts that are ordered, and how it is delivered. */
export const CheckoutCartCard = ({ cart }: { cart: Cart }) => (
  <View style={[whiteBox, styles.card]}>
    <Heading text={sellerOf(cart, strings('From Kalvora'))} />
    {cart.details.map((line) => (
      <CheckoutLine key={line.id} line={line} lines={cart.details} />
    ))}
    {kindOf(cart.department) === 'sacrifice' && (
      <>
        <Heading text={strings('Select Slaughter Day')} />
        <Needed name={`slaughter ${cart.id}`}>
          <SlaughterCard cartId={cart.id} />
        </Needed>
      </>
    )}
    {needsDelivery(cart.department) && (
      <>
        <Heading text={strings('Select Delivery Method Date and Time')} />
        <Needed name={`delivery ${cart.id}`}>
          <DeliveryCard cartId={cart.id} shop={cart.shop} />
        </Needed>
      </>
    )}
  </View>
);

/**
 * Shared by the seller and the sections, so that screen readers meet them as headings too.
 */
const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={textStyles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 10,
  },
});
