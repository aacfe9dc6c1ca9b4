import { strings } from '../core/localisation/Localization';
import { DeliveryTo } from './DeliveryTo';

/** Stands where the address of an order is still to be chosen. */
export const NoAddress = ({ onPress }: { onPress?: () => void }) => (
  <DeliveryTo lines={[strings('No Address')]} isMissing onPress={onPress} />
);
