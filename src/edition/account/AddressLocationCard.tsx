/*
 * Turns an address record into the texts that `LocationCard` shows and passes the other props
 * through.
 */
import type { ComponentProps } from 'react';

import { strings } from '../../core/localisation/Localization';
import { addressText, buildingText } from '../../location/addressText';
import type { Address } from '../../location/records';
import { LocationCard } from './LocationCard';

/**
 * The three omitted props are worked out from `data`, so a caller cannot set them.
 */
interface AddressLocationCardProps extends Omit<
  ComponentProps<typeof LocationCard>,
  'address' | 'addressDetails' | 'locationType'
> {
  data: Address;
}

/** An address with all that is told of it. */
export const AddressLocationCard = ({ data, ...card }: AddressLocationCardProps) => (
  <LocationCard
    {...card}
    address={addressText(data)}
    addressDetails={buildingText(data)}
    locationType={typeText(data)}
  />
);

/**
 * Only the two known kinds are translated. Another one, such as "Majlis", is shown as it is
 * stored.
 */
function typeText({ address_type }: Address) {
  if (address_type === 'Home') return strings('House');
  return address_type === 'Work' ? strings('Work') : address_type;
}
