import { AppSettings } from '../core/AppSettings';
import { followOrderAddress } from './followOrderAddress';
import type { Address, Country } from './records';
import { deliverTo } from './servedPlace';

/** Delivers to another address from now on. An order to the former one goes along. */
export function moveTo(
  address: Address,
  country?: Country,
  former = AppSettings.getSelectedAddress(),
) {
  deliverTo(address, country);
  if (former) followOrderAddress(former.id, address);
}
