/*
 * Shows either one Shipment for each cart or a single choice for all of them, as isTogether says.
 * The deliveries and the common one come from useDeliveries, while the caller owns the flag and
 * changes it through onSwitch. Each block is wrapped in Needed under a number.
 */
import type { ComponentProps, ComponentType } from 'react';

import { sellerOf } from '../../cart/cartRules';
import type { OneDayShipment } from '../../cart/delivery/OneDayShipment';
import type { Cart } from '../../cart/records';
import { Needed } from '../../components/fields/Needed';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { nearestDelivery } from './deliveryOffer';
import { Shipment, type ShipmentProps } from './Shipment';
import { ShipmentsTogether } from './ShipmentsTogether';
import type { useDeliveries } from './useDeliveries';

/** Turns one choice for all carts on and off. */
export interface TogetherSwitchProps extends ComponentProps<typeof OneDayShipment> {
  carts: readonly Cart[];
}

interface ShipmentsProps extends ReturnType<typeof useDeliveries> {
  isTogether: boolean;
  onSwitch: () => void;
  /** Without it there is no choice for all. */
  togetherSwitch?: ComponentType<TogetherSwitchProps>;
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
  togetherSwitch: TogetherSwitch,
  shipment: One = Shipment,
}: ShipmentsProps) {
  // Undefined when there is no common offer, or when that offer lacks a method or a day. The
  // carts' own choices are passed along because one for another day leaves the result without a
  // slot.
  const nearest =
    together.offer &&
    nearestDelivery(
      together.offer,
      deliveries.map(({ chosen }) => chosen),
    );
  // The switch also stays while isTogether is on, even if nothing common is left; otherwise there
  // would be no way back to single carts. The rows count from 0 for Needed but from 1 in the
  // title, so row 0 reads "(1):" before its seller. Each delivery must hold at least one cart, as
  // the seller is taken from the first.
  return (
    <>
      {TogetherSwitch && deliveries.length > 1 && (nearest || isTogether) && (
        <TogetherSwitch
          carts={together.carts}
          nearest={nearest}
          on={isTogether}
          onChange={onSwitch}
        />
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
