import type { Dispatch } from '@reduxjs/toolkit';

import { ApiClient } from './ApiClient';
import { AppSettings } from './AppSettings';
import { AppType, currentAppType } from './AppType';
import { writeText } from './deviceStorage';
import { StorageKeys } from './StorageKeys';
import { SessionActionTypes } from './store/SessionActionTypes';

let isSigningIn = false;

/** The server follows the country and the section, of which each change ends here. */
export const followServer = () =>
  ApiClient.changeURL(
    AppSettings.getCountryObj().id,
    isSigningIn ? AppType.KALVA : currentAppType.get(),
  );

/** Accounts are kept by the meat servers, which are asked as long as a sign-in is open. */
export function askForAccounts(isOpen: boolean) {
  isSigningIn = isOpen;
  followServer();
}

/** The only way to change the section. */
export const setAppType = (appType: AppType) => (dispatch: Dispatch) => {
  currentAppType.set(appType);
  followServer();
  if (writeText(StorageKeys.SelectedApp, appType)) {
    dispatch({ type: SessionActionTypes.CHANGE_APP_TYPE, data: appType });
  }
};
