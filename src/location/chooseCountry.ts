/*
 * Switches the app to another country: the choice is stored, requests are led to its server, and
 * then its settings are fetched for the currency and the OTP rule. The place chosen before is
 * cleared on demand.
 */
import { ApiClient } from '../core/ApiClient';
import { AppSettings } from '../core/AppSettings';
import { currentAppType } from '../core/appType';
import { writeRecord } from '../core/deviceStorage';
import { getSettings } from '../core/settingsRequest';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import type { Country } from './records';

/** Leads the app to the server and the currency of a country. Settles when these are known. */
export function chooseCountry(country: Country, { emptyLocation }: { emptyLocation: boolean }) {
  // The store learns of the country only if the write reports success; the steps below run either
  // way.
  if (writeRecord(StorageKeys.SelectedCountry, country)) {
    store.dispatch({ type: SessionActionTypes.CHANGE_COUNTRY, data: country });
  }
  ApiClient.changeURL(country.id, currentAppType.get());
  // Has to come before the settings arrive, since the callback compares this country with the one
  // it was called for.
  AppSettings.setCountryObj(country);
  if (emptyLocation) {
    store.dispatch({ type: SessionActionTypes.CHANGE_BRANCH, data: {} });
    store.dispatch({ type: SessionActionTypes.CHANGE_REGION, data: {} });
    store.dispatch({ type: SessionActionTypes.CHANGE_FULLADDRESS, data: {} });
    store.dispatch({ type: SessionActionTypes.CHANGE_EMIRATE, data: {} });
  }
  return getSettings(({ data }) => {
    // The answer may come after another country has been chosen.
    if (AppSettings.getCountryObj().id !== country.id) return;
    AppSettings.setCurrency(data.currency);
    // Zero is a valid answer and is passed on; only null or undefined leaves the former value.
    if (data.allow_otp != null) AppSettings.setAllowOTP(Number(data.allow_otp));
  });
}
