import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { ApiClient } from '../core/ApiClient';
import { AppSettings } from '../core/AppSettings';
import { AppType, currentAppType, setAppType } from '../core/appType';
import { readText } from '../core/deviceStorage';
import type { Navigation } from '../core/routes';
import { StorageKeys } from '../core/StorageKeys';
import { useAppDispatch, useAppSelector } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { leaveSignIn } from './leaveSignIn';

/** Accounts are kept by the meat servers, whatever section the app is in. */
export const askMeatServer = (countryId?: number) => ApiClient.changeURL(countryId);

export const returnToOwnServer = () =>
  ApiClient.changeURL(AppSettings.getCountryObj().id, currentAppType.get());

/** The push service's name for this phone, as the server wants it. */
export const deviceToken = () => readText(StorageKeys.FirebaseToken) ?? false;

/** Whether a page of the app has asked for the sign-in and waits for its customer. */
export function useIsAskedFor() {
  const navigation = useNavigation();
  return useAppSelector(({ session }) => session.AuthShouldBack) || !!navigation.getParent();
}

/** What holds from the first page of a sign-in until it closes in whatever way. */
export function useSignInFlow() {
  const dispatch = useAppDispatch();
  const isAskedFor = useIsAskedFor();

  const begin = useEffectEvent(() => {
    askMeatServer();
    // Another section has other tabs, and with them the page that has asked would go.
    if (!isAskedFor) setAppType(AppType.KALVA)(dispatch);
    dispatch({ type: SessionActionTypes.DIRECT_LOGIN, status: false });
  });
  const end = useEffectEvent(() => {
    returnToOwnServer();
    dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: false });
  });
  useEffect(() => {
    begin();
    return () => end();
  }, []);
}

/** The way out for a customer who has signed in: back to the page that has asked, or into the app. */
export function useSignInEnd() {
  const navigation = useNavigation<Navigation>();
  const isAskedFor = useIsAskedFor();

  return () => {
    returnToOwnServer();
    if (isAskedFor) leaveSignIn(navigation);
    else navigation.reset({ index: 0, routes: [{ name: 'DrawerNavigation' }] });
  };
}
