/*
 * Fits the shared delivery step to the market: it hands over the carts, their deliveries, the
 * address in force and the pages that follow. The step also gets the components it is to draw for
 * the recipient, each shipment and the switch for a joint delivery. The place of delivery goes in
 * as its child.
 */
import { OneDayShipment } from '../../cart/delivery/OneDayShipment';
import { DeliveryStep } from '../../checkout/perCart/DeliveryStep';
import { Shipment, type ShipmentProps } from '../../checkout/perCart/Shipment';
import type { TogetherSwitchProps } from '../../checkout/perCart/Shipments';
import { chooseDelivery, useDeliveries } from '../../checkout/perCart/useDeliveries';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { useSelectedAddress } from '../../core/AppSettings';
import type { ScreenProps } from '../../core/routing/routes';
import { DeliveryPlace } from './DeliveryPlace';
import { RecipientForm } from './RecipientForm';
import { SelectDateTimeModalDarvo } from './SelectDateTimeModalDarvo';

/** Where an order of the market goes, and how and when each of its carts is delivered. */
export function DeliveryDarvo({ route: { params } }: ScreenProps<'DeliveryDarvo'>) {
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);
  return (
    <DeliveryStep
      params={params}
      carts={carts}
      shipments={useDeliveries(carts)}
      pages={{ giftCard: 'GiftCardDarvo', review: 'ReviewAndPayDarvo' }}
      recipientForm={RecipientForm}
      shipment={ShipmentDarvo}
      togetherSwitch={TogetherSwitch}
      place={useSelectedAddress()}
    >
      <DeliveryPlace />
    </DeliveryStep>
  );
}

/**
 * Defined outside the page so that it stays the same component between renders; made anew each
 * time, it would be mounted again and lose its state.
 */
const ShipmentDarvo = (shipment: ShipmentProps) => (
  <Shipment {...shipment} modal={SelectDateTimeModalDarvo} />
);

/**
 * Clears the method of all its carts before it reports the change, so a method chosen for the
 * former grouping does not carry over.
 */
function TogetherSwitch({ carts, onChange, ...row }: TogetherSwitchProps) {
  const flip = () => {
    // Days and times stay, as far as the next method has them.
    chooseDelivery(carts, { shippingMethod: undefined });
    onChange();
  };
  return <OneDayShipment {...row} onChange={flip} />;
}
