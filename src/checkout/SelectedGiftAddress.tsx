import { joinParts } from '../core/localisation/joinParts';
import type { Address } from '../location/records';
import { DeliveryTo } from './DeliveryTo';

interface SelectedGiftAddressProps {
  selectedAddress: Address;
  onPress?: () => void;
}

/** The person to whom a gift goes. */
export const SelectedGiftAddress = ({ selectedAddress, onPress }: SelectedGiftAddressProps) => (
  <DeliveryTo
    lines={[selectedAddress.receiver_name, joinParts([selectedAddress.mobile])]}
    onPress={onPress}
  />
);
