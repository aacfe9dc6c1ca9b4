import type { ComponentProps } from 'react';

import { sellerOf } from '../../cart/cartRules';
import { OneDayShipment } from '../../cart/delivery/OneDayShipment';
import { Needed } from '../../components/fields/Needed';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { nearestDelivery } from './deliveryOffer';
import { Shipment } from './Shipment';
import { ShipmentsTogether } from './ShipmentsTogether';
import type { useDeliveries } from './useDeliveries';

interface ShipmentsProps extends ReturnType<typeof useDeliveries> {
  isTogether: boolean;
  onSwitch: () => void;
  /** What takes the choice for one cart. */
  modal?: ComponentProps<typeof Shipment>['modal'];
}

/** Each cart by itself, or all at once if there is anything that all can have. */
export function Shipments({
  deliveries,
  together,
  answer,
  isTogether,
  onSwitch,
  modal,
}: ShipmentsProps) {
  const nearest = together.offer && nearestDelivery(together.offer);
  return (
    <>
      {deliveries.length > 1 && (nearest || isTogether) && (
        <OneDayShipment nearest={nearest} on={isTogether} onChange={onSwitch} />
      )}
      {isTogether ? (
        <Needed name={0}>
          <ShipmentsTogether delivery={together} answer={answer} />
        </Needed>
      ) : (
        deliveries.map((delivery, row) => (
          <Needed key={row} name={row}>
            <Shipment
              delivery={delivery}
              answer={answer}
              modal={modal}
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
