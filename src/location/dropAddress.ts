import { AppSettings } from '../core/AppSettings';
import { followOrderAddress } from './followOrderAddress';
import { forgetAddress } from './servedPlace';

/** Nothing goes to this address any more, neither from now on nor of an order that is being made. */
export function dropAddress(id: number) {
  if (AppSettings.getSelectedAddress()?.id === id) forgetAddress();
  followOrderAddress(id);
}
