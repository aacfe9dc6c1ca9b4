/*
 * Reduces an address to two lines, its address text and its building text, and leaves layout and
 * press to `DeliveryTo`.
 */
import { addressText, buildingText } from '../location/addressText';
import type { Address } from '../location/records';
import { DeliveryTo } from './DeliveryTo';

interface SelectedAddressProps {
  address: Address;
  onPress?: () => void;
}

/** The customer's address to which an order goes. */
export const SelectedAddress = ({ address, onPress }: SelectedAddressProps) => (
  <DeliveryTo lines={[addressText(address), buildingText(address)]} onPress={onPress} />
);
