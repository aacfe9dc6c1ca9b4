import { joinParts } from '../core/localisation/joinParts';
import type { Address } from '../location/records';
import { DeliveryTo } from './DeliveryTo';

interface SelectedGiftAddressProps {
  address: Address;
  onPress?: () => void;
}

/** The person to whom a gift goes. */
export const SelectedGiftAddress = ({ address, onPress }: SelectedGiftAddressProps) => (
  <DeliveryTo lines={[address.receiver_name, joinParts([address.mobile])]} onPress={onPress} />
);
