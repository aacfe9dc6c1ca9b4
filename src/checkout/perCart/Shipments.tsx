import type { ComponentType } from 'react';

import { sellerOf } from '../../cart/cartRules';
import { OneDayShipment } from '../../cart/delivery/OneDayShipment';
import { Needed } from '../../components/fields/Needed';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { nearestDelivery } from './deliveryOffer';
import { Shipment, type ShipmentProps } from './Shipment';
import { ShipmentsTogether } from './ShipmentsTogether';
import type { useDeliveries } from './useDeliveries';

interface ShipmentsProps extends ReturnType<typeof useDeliveries> {
  isTogether: boolean;
  /** Without it there is no choice for all. */
  onSwitch?: () => void;
  /** Takes the choice for one cart. */
  shipment?: ComponentType<ShipmentProps>;
}

/** Each cart by itself, or all at once if there is anything that all can have. */
export function Shipments({
  deliveries,
  together,
  answer,
  isTogether,
  onSwitch,
  shipment: One = Shipment,
}: ShipmentsProps) {
  const nearest =
    together.offer &&
    nearestDelivery(
      together.offer,
      deliveries.map(({ chosen }) => chosen),
    );
  return (
    <>
      {onSwitch && deliveries.length > 1 && (nearest || isTogether) && (
        <OneDayShipment nearest={nearest} on={isTogether} onChange={onSwitch} />
      )}
      {isTogether ? (
        <Needed name={0}>
          <ShipmentsTogether delivery={together} answer={answer} />
        </Needed>
      ) : (
        deliveries.map((delivery, row) => (
          <Needed key={row} name={row}>
            <One
              delivery={delivery}
              answer={answer}
              title={joinParts(
                [`${strings('Shipment No')} (${row + 1}):`, sellerOf(delivery.carts[0]!)],
                ' ',
              )}
            />
          </Needed>
        ))
      )}
    </>
  );
}
