/*
 * Drives the delivery part of the cart store and makes its results readable as text. On mounting
 * it restores the session and sets a currency, an emirate and an address; the buttons then open
 * sheets or dispatch actions directly. What a sheet resolves with goes to the status text, while
 * the log text follows the stored delivery of the cart. The cards below are separate from all this
 * and share one local flag.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { restoreSession } from '../../../src/auth/session';
import {
  DateAndTimeCard,
  DateAndTimeShadowCard,
} from '../../../src/cart/delivery/DateAndTimeCards';
import { DateAndTimeSelectedCard } from '../../../src/cart/delivery/DateAndTimeSelectedCard';
import { OneDayShipment } from '../../../src/cart/delivery/OneDayShipment';
import { ShipingCard } from '../../../src/cart/delivery/ShipingCard';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { Text } from '../../../src/components/Text';
import { AppSettings } from '../../../src/core/AppSettings';
import { strings } from '../../../src/core/localisation/Localization';
import { openSheet } from '../../../src/core/routing/sheets';
import { dispatch, useAppSelector } from '../../../src/core/store/appStore';
import { Page } from './Page';

/**
 * The sheets, the direct actions and the log must use the same id, or the log would show a
 * different cart from the one being changed.
 */
const cartId = 1;
const emirate = { id: 1, name: 'Abu Dhabi' };

/** Opens the sheets of a cart's delivery and shows what they have written, and the cards of a choice. */
export function Delivery() {
  const cart = useAppSelector((state) => state.cart);
  // Starts as text because undefined already has a meaning here: a sheet that resolved with
  // nothing.
  const [answer, setAnswer] = useState<unknown>('none yet');
  const [on, setOn] = useState(false);
  // Cards checked by on and those checked by !on swap with every press, whichever of them is
  // pressed.
  const flip = () => setOn(!on);

  // Runs once after the first render. The sheets open only on a press, so by then these actions
  // have been dispatched.
  useEffect(() => {
    restoreSession();
    AppSettings.setCurrency(strings('AED'));
    dispatch({ type: 'CHANGE_EMIRATE', data: emirate });
    dispatch({ type: 'SET_ADDRESS', data: { id: 1, name: 'Home' } });
  }, []);

  // The keys are the button titles and also their React keys, so they must differ. Buttons appear
  // in the order written here.
  const buttons: Record<string, () => void> = {
    'Date and time': () =>
      openSheet('date-time-picker', { cartId, shop: { id: 4 } }).then(setAnswer),
    'Slaughter day': () => openSheet('slaughter-day-picker', { cartId }).then(setAnswer),
    'Delivery points': () => openSheet('delivery-points').then(setAnswer),
    'Slaughter on day 3': () => dispatch({ type: 'SET_SLAUGHTER_DAY', cartId, data: 3 }),
    'Delivery on day 2': () => dispatch({ type: 'SET_DAY', cartId, data: 2 }),
    'At a pick-up point': () => {
      dispatch({ type: 'SET_DELIVERY_ADDRESS_TYPE', data: 'delivery_points' });
      // The point goes through the same action as the home address set on mounting; what marks it
      // as a pick-up point is the address type dispatched just before.
      dispatch({ type: 'SET_ADDRESS', data: { id: 7, name: 'Harbour' } });
    },
  };

  // JSON.stringify gives undefined for undefined, and the fallback turns that into "closed"; null
  // would still read "null". The first text keeps its quotation marks, as it is a string turned
  // into JSON. A cart without stored delivery logs {}.
  return (
    <Page>
      <Text role="status">{JSON.stringify(answer) ?? 'closed'}</Text>
      <Text role="log">{JSON.stringify(cart.cartDelivery[cartId] ?? {})}</Text>
      {Object.entries(buttons).map(([title, onPress]) => (
        <CustomButton key={title} opionalButton title={title} onPress={onPress} />
      ))}
      <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 8 }}>
        <ShipingCard title="Cooled" price="20.50" checked={on} onPress={flip} />
        <ShipingCard title="Free" price={0} size="small" checked={!on} onPress={flip} />
      </View>
      <DateAndTimeCard
        type="date"
        title="2027-01-31"
        describtion="2027-01-31"
        checked={on}
        onPress={flip}
      />
      <DateAndTimeCard title="10:00 AM - 12:00 PM" checked={!on} onPress={flip} />
      <DateAndTimeShadowCard type="date" title="First day" describtion="First day" />
      <DateAndTimeShadowCard title="10:00 AM - 12:00 PM" checked={on} onPress={flip} />
      <DateAndTimeSelectedCard
        title="Cooled"
        date="2027-01-31"
        time="10:00 AM - 12:00 PM"
        price="20.50"
      />
      <OneDayShipment
        nearest={{ day: '2027-01-31', slot: { from: '10:00 AM', to: '12:00 PM', available: true } }}
        on={on}
        onChange={flip}
      />
    </Page>
  );
}
