import dayjs from 'dayjs';

import { updateToken } from '../account/accountRequests';
import { refreshCustomer, restoreSession } from '../auth/session';
import { AppConstants } from '../core/AppConstants';
import { AppType } from '../core/AppType';
import { readRecord, readText, removeStored, writeText } from '../core/deviceStorage';
import { heldValue } from '../core/heldValue';
import { applyStoredLanguage } from '../core/localisation/language';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { PushMessage } from '../core/PushMessage';
import { errorText } from '../core/requests/request';
import { loadSettings } from '../core/requests/serverSettings';
import { setAppType } from '../core/section';
import { formerStorageKeys, StorageKeys } from '../core/StorageKeys';
import { dispatch, store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { refreshPlace, restorePlace } from '../location/servedPlace';
import { deviceBrand } from '../platform/device';
import { pushMessages } from '../platform/pushMessages';
import { reportClick, startApp } from './startRequests';

type FirstRoute = 'AppIntro' | 'OnBoard' | 'Login' | 'DrawerNavigation';

/** The server no longer serves this version. Outlives Splash, which may have led on by then. */
export const updateDemanded = heldValue(false);

/**
 * Restores what the device kept of language, country, session and location, asks the server whether
 * this version may go on, and opens the first route, once. Tells why it can't.
 */
export function startUp(open: (route: FirstRoute) => void, failed: (reason: string) => void) {
  // Dates are written in English in both languages.
  dayjs.locale('en');
  formerStorageKeys.forEach(removeStored);
  dispatch({ type: SessionActionTypes.UPDATE_POPUP_BANNER, status: false });
  dispatch({ type: SessionActionTypes.UPDATE_POPUP_BANNER_DARVO, status: false });
  dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: false });

  applyStoredLanguage();
  const countryKnown = restorePlace();
  // Every start begins in the meat section.
  setAppType(AppType.KALVA);
  const signedIn = checkLoggedInUser();

  let ledOn = false;
  const redirection = () => {
    if (ledOn) return;
    ledOn = true;
    loadSettings((failure) => {
      if (failure.error) showError(strings('network error'));
    });
    refreshPlace();
    open(firstRoute(signedIn));
  };

  // A new customer need not wait for the server to choose a language.
  if (!countryKnown && !signedIn) redirection();
  return checkVersion(
    () => {
      redirection();
      if (signedIn) sendPushNotificationFlag();
    },
    // Over a page that is open already it is a message like others.
    (reason) => (ledOn ? showError(reason) : failed(reason)),
  );
}

/** Somebody who has signed in comes in at once; what the server now says of the customer follows. */
function checkLoggedInUser() {
  if (!restoreSession()) return false;
  refreshCustomer();
  pushMessages
    .deviceToken()
    .then((deviceToken) => updateToken({ device_token: deviceToken }))
    .catch((error) => console.warn('device token:', error));
  return true;
}

function checkVersion(goOn: () => void, failed: (reason: string) => void) {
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
      if (data.is_ban) writeText(StorageKeys.IsBan, '1');
      else removeStored(StorageKeys.IsBan);
      goOn();
    },
    (failure) =>
      failed(failure.error ? strings('network error') : errorText(failure, 'network error')),
  );
}

function firstRoute(signedIn: boolean): FirstRoute {
  if (readText(StorageKeys.skipOnBoard)) return signedIn ? 'DrawerNavigation' : 'Login';
  if (store.getState().session.directLogin) return 'Login';
  return readText(StorageKeys.SelectedLanguage) ? 'OnBoard' : 'AppIntro';
}

/** The message that opened the closed app was stored before the session was known. */
function sendPushNotificationFlag() {
  const message = readRecord(StorageKeys.PushNotificationData, PushMessage);
  if (message?.data?.notification_id) reportClick(message.data.notification_id);
}
