import { GiftAddressEmirate } from '../../checkout/gift/GiftAddressEmirate';
import { AppSettings } from '../../core/AppSettings';
import type { Done } from '../../core/requests/request';
import { getEmirates } from '../../location/locationRequests';
import type { Emirate } from '../../location/records';

interface GiftAddressEmirateProps {
  selectedEmirate?: number;
  onSelect: (emirateId: number) => void;
}

/** The emirate to which a gift of the market goes. Its branches are no matter of the customer's. */
export const _GiftAddressEmirate = (place: GiftAddressEmirateProps) => (
  <GiftAddressEmirate {...place} ask={getOwnEmirates} />
);

const getOwnEmirates = (...done: Done<Emirate[]>) =>
  getEmirates(AppSettings.getCountryObj(), ...done);
