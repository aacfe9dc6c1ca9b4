import { joinParts } from '../core/localisation/joinParts';
import type { Address } from '../location/records';
import { DeliveryTo } from './DeliveryTo';

/** The person to whom a gift goes. */
export const SelectedGiftAddress = ({ address }: { address: Address }) => (
  <DeliveryTo lines={[address.receiver_name, joinParts([address.mobile])]} />
);
