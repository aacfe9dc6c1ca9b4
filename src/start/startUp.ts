import dayjs from 'dayjs';

import { getProfile, updateToken } from '../account/accountRequests';
import type { StoredSession } from '../auth/records';
import { ApiClient } from '../core/ApiClient';
import { AppConstants } from '../core/AppConstants';
import { AppSettings } from '../core/AppSettings';
import { AppType, setAppType } from '../core/appType';
import { readRecord, readText, removeStored, writeRecord, writeText } from '../core/deviceStorage';
import { heldValue } from '../core/heldValue';
import { applyStoredLanguage } from '../core/localisation/language';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import type { PushMessage } from '../core/PushMessage';
import { errorText } from '../core/request';
import { getSettings } from '../core/settingsRequest';
import { formerStorageKeys, StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { UAE } from '../core/UAE';
import type { Country } from '../location/records';
import { checkEmarahAndRegionLang } from '../location/restoreLocation';
import { deviceBrand } from '../platform/device';
import { pushMessages } from '../platform/pushMessages';
import { reportClick, startApp } from './startRequests';

export type FirstRoute = 'AppIntro' | 'OnBoard' | 'Login' | 'DrawerNavigation';

/** The server no longer serves this version. Outlives Splash, which may have led on by then. */
export const updateDemanded = heldValue(false);

/**
 * Restores what the device kept of language, country, session and location, asks the server whether
 * this version may go on, and opens the first route, once.
 */
export function startUp(open: (route: FirstRoute) => void) {
  // Dates are written in English in both languages.
  dayjs.locale('en');
  formerStorageKeys.forEach(removeStored);
  store.dispatch({ type: SessionActionTypes.UPDATE_POPUP_BANNER, status: false });
  store.dispatch({ type: SessionActionTypes.UPDATE_POPUP_BANNER_DARVO, status: false });
  store.dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: false });

  applyStoredLanguage();
  const countryKnown = checkSelectedCountry();
  const signedIn = checkLoggedInUser();

  let ledOn = false;
  const redirection = () => {
    if (ledOn) return;
    ledOn = true;
    fetchSettings();
    checkEmarahAndRegionLang();
    open(firstRoute(signedIn));
  };

  // A new customer need not wait for the server to choose a language.
  if (!countryKnown && !signedIn) redirection();
  return checkVersion(() => {
    redirection();
    if (signedIn) sendPushNotificationFlag();
  });
}

/** Every start begins in the meat section, on the server of the stored country. */
function checkSelectedCountry() {
  const country = readRecord<Country>(StorageKeys.SelectedCountry);
  ApiClient.changeURL(country?.id);
  AppSettings.setCountryObj(country ?? UAE);
  if (country) store.dispatch({ type: SessionActionTypes.CHANGE_COUNTRY, data: country });
  setAppType(AppType.KALVA)(store.dispatch);
  return country !== null;
}

function checkLoggedInUser() {
  const token = readRecord<StoredSession>(StorageKeys.UserData)?.token;
  if (!token) return false;
  ApiClient.setClientToken(token);
  getProfile(({ data }) =>
    store.dispatch({ type: SessionActionTypes.UPDATE_USER, data: { user: data, token } }),
  );
  pushMessages
    .deviceToken()
    .then((deviceToken) => updateToken({ device_token: deviceToken }))
    .catch((error) => console.warn('device token:', error));
  return true;
}

function checkVersion(goOn: () => void) {
  const fields = {
    app_version: AppConstants.APP_VERSION,
    device_brand: deviceBrand,
    enabled_notification: store.getState().session.pushNotificationEnabled,
  };
  return startApp(
    fields,
    ({ data }) => {
      if (data.should_update) {
        updateDemanded.set(true);
        return;
      }
      if (data.rate_order) writeText(StorageKeys.RateOrderId, String(data.rate_order));
      if (data.is_ban) writeText(StorageKeys.IsBan, String(data.is_ban));
      else removeStored(StorageKeys.IsBan);
      goOn();
    },
    (failure) =>
      showError(failure.error ? strings('network error') : errorText(failure, 'network error')),
  );
}

function firstRoute(signedIn: boolean): FirstRoute {
  if (readText(StorageKeys.skipOnBoard)) return signedIn ? 'DrawerNavigation' : 'Login';
  if (store.getState().session.directLogin) return 'Login';
  return readText(StorageKeys.SelectedLanguage) ? 'OnBoard' : 'AppIntro';
}

function fetchSettings() {
  return getSettings(
    ({ data }) => {
      AppSettings.setCurrency(data.currency);
      if (Number(data.section_darvo)) AppSettings.setDarvoStatus(Number(data.section_darvo));
      if (data.allow_otp != null) AppSettings.setAllowOTP(Number(data.allow_otp));
      AppSettings.setAppSectionsImgs(data);
      writeText(StorageKeys.RedeemPoints, String(data.redeem_points ?? ''));
      writeRecord(StorageKeys.AuthBanners, data.banners ?? []);
      if (Number(data.latest_date_multi_shop)) {
        writeText(StorageKeys.MultiCartLastDate, String(data.latest_date_multi_shop));
      }
    },
    (failure) => {
      if (failure.error) showError(strings('network error'));
    },
  );
}

/** The message that opened the closed app was stored before the session was known. */
function sendPushNotificationFlag() {
  const message = readRecord<PushMessage>(StorageKeys.PushNotificationData);
  if (message?.data?.notification_id) reportClick(message.data.notification_id);
}
