import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';

import { currentCustomer } from '../auth/customer';
import type { Routes } from '../core/routes';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';

/**
 * A link may open its page before there are tabs, where most ways of the page lead. Customers then go to
 * the address check, which opens the tabs, and guests to a sign-in that comes back.
 */
export function leadToTabs(
  navigation: NavigationContainerRefWithCurrent<Routes>,
  action: NavigationAction,
) {
  const areOpen = navigation.getRootState()?.routes.some(({ name }) => name === 'TabNavigation');
  if (areOpen || action.type !== 'NAVIGATE') {
    console.error('No open page leads there:', action);
  } else if (currentCustomer()) {
    navigation.dispatch(CommonActions.navigate('DrawerNavigation'));
  } else {
    dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: true });
    navigation.dispatch(CommonActions.navigate('LoginStackNavigation'));
  }
}
