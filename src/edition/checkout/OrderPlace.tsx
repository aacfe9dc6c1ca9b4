/*
 * Shows the address chosen for the order under a delivery heading, or nothing while there is none.
 * The heading leads back to the choice, and the card edits the address itself; without a handler
 * of its own the card does the same as the heading.
 */
import { useOrderPlace } from '../../cart/orderPlace';
import { SectionHeader } from '../../checkout/SectionHeader';
import { strings } from '../../core/localisation/Localization';
import type { Address } from '../../location/records';
import { useOwnAddresses } from '../../location/useOwnAddresses';
import { AddressLocationCard } from '../account/AddressLocationCard';

interface OrderPlaceProps {
  iconSvgName?: string;
  /** Leads to where it was chosen. */
  onEdite: () => void;
  /** Changes the address itself. */
  onEditeAddress?: (address: Address) => void;
}

/** Where an order goes that is delivered. */
export function OrderPlace({ iconSvgName, onEdite, onEditeAddress = onEdite }: OrderPlaceProps) {
  const { address } = useOrderPlace();
  // Asks for the customer's addresses only once there is one to show.
  useOwnAddresses({ isAsked: !!address });

  // Stands after both hooks, since React needs them to run in the same order on each render.
  if (!address) return null;
  return (
    <>
      <SectionHeader title={strings('Delivery')} iconSvgName={iconSvgName} onEdite={onEdite} />
      <AddressLocationCard
        checked
        noDelete
        data={address}
        onEdite={() => onEditeAddress(address)}
      />
    </>
  );
}
