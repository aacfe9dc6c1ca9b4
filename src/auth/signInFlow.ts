import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { AppType } from '../core/AppType';
import { readText } from '../core/deviceStorage';
import type { Navigation } from '../core/routing/routes';
import { setAppType } from '../core/section';
import { StorageKeys } from '../core/StorageKeys';
import { dispatch, useAppSelector } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { leaveSignIn } from './leaveSignIn';

/** The push service's name for this phone, as the server wants it. */
export const deviceToken = () => readText(StorageKeys.FirebaseToken) ?? false;

/** Whether a page of the app has asked for the sign-in and waits for its customer. */
export function useIsAskedFor() {
  const navigation = useNavigation();
  return useAppSelector(({ session }) => session.AuthShouldBack) || !!navigation.getParent();
}

/** What holds from the first page of a sign-in until it closes in whatever way. */
export function useSignInFlow() {
  const isAskedFor = useIsAskedFor();
  const { isFocused } = useNavigation();

  const begin = useEffectEvent(() => {
    // Another section has other tabs, and with them the page that has asked would go. A link may have
    // opened a page of its section already.
    if (!isAskedFor && isFocused()) setAppType(AppType.KALVA);
    dispatch({ type: SessionActionTypes.DIRECT_LOGIN, status: false });
  });
  useEffect(() => {
    begin();
    return () => void dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: false });
  }, []);
}

/** Where customers begin. */
const home = { name: 'DrawerNavigation' } as const;

/** The way out for a customer who has signed in: back to the page that has asked, or into the app. */
export function useSignInEnd() {
  const navigation = useNavigation<Navigation>();
  const isAskedFor = useIsAskedFor();

  return () => {
    if (!isAskedFor) {
      navigation.reset({ index: 0, routes: [home] });
      return;
    }
    const around = navigation.getParent<Navigation>();
    leaveSignIn(navigation);
    // Guests begin with a sign-in, and a link may have opened the page that asked right above it.
    around?.dispatch((state) => {
      const routes = state.routes.map((route) => (route.name === 'Login' ? home : route));
      return CommonActions.reset({ ...state, routes });
    });
  };
}
