import { ApiClient } from '../core/ApiClient';
import { AppSettings } from '../core/AppSettings';
import { readRecord, removeStored, writeRecord } from '../core/deviceStorage';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import type { Address } from './records';

type CompleteAddress = Address & Required<Pick<Address, 'region' | 'emirate' | 'branch'>>;

/** Only such an address says who delivers there. */
export const isComplete = (address: Address): address is CompleteAddress =>
  !!address.region && !!address.emirate && !!address.branch;

/** Puts an address in force: from now on the app orders to it, also after a restart. */
export function deliverTo(address: Address) {
  if (!isComplete(address)) return;
  AppSettings.setSelectedAddress(address);
  store.dispatch({ type: SessionActionTypes.CHANGE_EMIRATE, data: address.emirate });
  store.dispatch({ type: SessionActionTypes.CHANGE_REGION, data: address.region });
  ApiClient.setBranchId(address.branch.id);
  ApiClient.setRegionId(address.region.id);
  ApiClient.setEmirateId(address.emirate.id);
  writeRecord(StorageKeys.SelectedAddress, address);
}

/** Takes a deleted address out of force. */
export function forgetAddress(id: number) {
  if (AppSettings.getSelectedAddress()?.id === id) {
    AppSettings.setSelectedAddress(undefined);
    AppSettings.setNewAddressData(undefined);
  }
  if (storedDeliveryAddress()?.id === id) removeStored(StorageKeys.SelectedAddress);
}

/** The address that was in force when the app last ran. */
export function storedDeliveryAddress() {
  const address = readRecord<Address>(StorageKeys.SelectedAddress);
  return address && isComplete(address) ? address : undefined;
}
