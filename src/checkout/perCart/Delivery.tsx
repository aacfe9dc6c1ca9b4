/*
 * Keeps the place of an order in the store, while DeliveryStep draws the page and checks what is
 * missing. Mounting resets the store to a delivery by address. For sacrifices the type bar then
 * swaps between an address and a pick-up point, and PickupPlace keeps the stored point within the
 * loaded list. The carts become shipments through useDeliveries, and DeliveryStep gets them
 * together with the place and the small components at the end.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { getDeliveryPoints } from '../../cart/delivery/deliveryRequests';
import { useOrderPlace } from '../../cart/orderPlace';
import type { DeliveryPoint } from '../../cart/records';
import { kindOf } from '../../catalogue/departmentKinds';
import { SwitchRow } from '../../components/choices/SwitchRow';
import { Needed } from '../../components/fields/Needed';
import { ShadowTextInput } from '../../components/fields/ShadowTextInput';
import { useSelectedAddress } from '../../core/AppSettings';
import { readText } from '../../core/deviceStorage';
import { strings } from '../../core/localisation/Localization';
import { useAnswer, type Answer } from '../../core/requests/useAnswer';
import type { ScreenProps } from '../../core/routing/routes';
import { StorageKeys } from '../../core/StorageKeys';
import { dispatch, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { DeliveryAddressType } from '../../core/store/DeliveryAddressType';
import { CheckoutPlace } from '../CheckoutPlace';
import { RecipientContact } from '../gift/RecipientContact';
import type { Recipient } from '../gift/useRecipient';
import { needsDelivery, needsPlace } from '../missingChoice';
import { PickupPointList } from '../PickupPointList';
import { useOwnCarts } from '../useOwnCarts';
import { DeliveryStep } from './DeliveryStep';
import { DeliveryTypeBar } from './DeliveryTypeBar';
import { OdhyaTimes } from './OdhyaTimes';
import type { TogetherSwitchProps } from './Shipments';
import { useDeliveries } from './useDeliveries';

const { UserAddress, PickupPoint } = DeliveryAddressType;

/** Where an order goes, and how and when each of its carts is delivered. Sacrifices can be picked up. */
export function Delivery({ route: { params } }: ScreenProps<'Delivery'>) {
  const { seletctedDepartmentcartItems, department } = params;
  const isSacrifice = kindOf(department) === 'sacrifice';
  const carts = useOwnCarts(seletctedDepartmentcartItems);
  // This is an address or a pick-up point, depending on the type last dispatched.
  const place = useAppSelector(({ cart }) => cart.selectedAddress);
  const own = useSelectedAddress();
  // Starts as an address, which is also what the effect below writes to the store; chooseType
  // changes both together.
  const [type, setType] = useState<DeliveryAddressType>(UserAddress);
  const isPickup = type === PickupPoint;
  const emirateId = useAppSelector(({ address }) => address.currentEmirate.id ?? 0);
  // Pick-up points are requested for sacrifices only, and by emirate, with 0 standing in while the
  // current one has no id. The request sits here and not in PickupPlace, because an empty answer
  // also empties the list of carts.
  const points = useAnswer(isSacrifice ? getDeliveryPoints : undefined, emirateId);
  // Where nobody can pick anything up, nothing else is asked.
  const deliverable = isPickup && points.data?.length === 0 ? [] : carts;
  // A department that needs no delivery passes no carts, so that there is nothing to schedule.
  const shipments = useDeliveries(needsDelivery(department) ? deliverable : [], {
    method: isSacrifice,
    day: true,
  });
  // The stored value is text: "1" offers the switch, while "0", a missing value or anything that
  // is not a number does not.
  const isTogetherOffered = Number(readText(StorageKeys.MultiCartLastDate)) === 1;
  /** Where it would go the other way. */
  const [otherPlace, setOtherPlace] = useState<typeof place>();

  // Writes the type and the place one after the other, so that the store does not keep a pick-up
  // point under the type of an address.
  const deliverTo = (data: DeliveryAddressType, to: typeof place) => {
    dispatch({ type: CartActionTypes.SET_DELIVERY_ADDRESS_TYPE, data });
    dispatch({ type: CartActionTypes.SET_ADDRESS, data: to });
  };
  // Another checkout may have left a pick-up point.
  const begin = useEffectEvent(() =>
    deliverTo(UserAddress, needsPlace(department) ? own : undefined),
  );
  // Runs on mounting and not again when the department or the own address changes; a later run
  // would overwrite what the customer has chosen since.
  useEffect(() => begin(), []);

  // Swaps the stored place with the one set aside. From address A the first switch stores nothing
  // and sets A aside; PickupPlace then fills in a point, say P. Switching back stores A and sets P
  // aside for the next time.
  const chooseType = (next: DeliveryAddressType) => {
    // Without this a second tap on the same type would swap the places and store one of the wrong
    // kind.
    if (next === type) return;
    setType(next);
    setOtherPlace(place);
    // This still reads the place set aside before, as the state set above takes effect with the
    // next render.
    deliverTo(next, otherPlace);
  };

  return (
    <DeliveryStep
      params={params}
      carts={deliverable}
      shipments={shipments}
      pages={{ giftCard: 'GiftCard', review: 'ReviewAndPay' }}
      recipientForm={RecipientFields}
      shipment={isSacrifice ? OdhyaTimes : undefined}
      togetherSwitch={isTogetherOffered ? TogetherSwitch : undefined}
      place={place}
      placeMissing={isPickup ? strings('Please select delivery point') : undefined}
    >
      {isSacrifice && <DeliveryTypeBar chosen={type} onChoose={chooseType} />}
      {isPickup ? <PickupPlace points={points} /> : <CheckoutPlace department={department} />}
    </DeliveryStep>
  );
}

/** The pick-up points, of which the first one is chosen until another one is. */
function PickupPlace({ points }: { points: Answer<DeliveryPoint[]> }) {
  const { point: chosen } = useOrderPlace();
  const choose = (data?: DeliveryPoint) => dispatch({ type: CartActionTypes.SET_ADDRESS, data });

  // A stored point that is in the list stays. Otherwise the first one is taken, and with an empty
  // or absent list the stored place is cleared, which DeliveryStep then reports as missing.
  const settle = useEffectEvent(() => {
    if (!points.data?.some(({ id }) => id === chosen?.id)) choose(points.data?.[0]);
  });
  // Follows the list and not the choice, so it checks again when other points arrive.
  useEffect(() => settle(), [points.data]);

  return (
    <PickupPointList
      points={points}
      chosen={points.data?.find(({ id }) => id === chosen?.id)}
      onChoose={choose}
    />
  );
}

/**
 * Like the fields below, this is declared outside Delivery, so its identity stays the same between
 * renders. A component created during rendering would be mounted anew each time, and a text field
 * in it would lose its focus.
 */
const TogetherSwitch = ({ on, onChange }: TogetherSwitchProps) => (
  <SwitchRow title={strings('Set one return for all orders')} on={on} onPress={onChange} />
);

const RecipientFields = ({ recipient }: { recipient: Recipient }) => (
  <>
    <Needed name="name">
      <ShadowTextInput {...recipient.nameField} />
    </Needed>
    <RecipientContact recipient={recipient} />
  </>
);
