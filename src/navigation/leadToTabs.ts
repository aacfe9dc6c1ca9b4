import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
} from '@react-navigation/native';

import { currentCustomer } from '../auth/customer';
import type { Routes } from '../core/routing/routes';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';

/**
 * Follows what asks for a page that neither the stack in front nor those around it have: another open
 * stack may have it. Of several tabs that is the last in the bar.
 *
 * A link may open its page before there are tabs. Customers then go to the address check, which opens
 * them, and guests to a sign-in that comes back.
 */
export function leadToTabs(
  navigation: NavigationContainerRefWithCurrent<Routes>,
  action: NavigationAction,
) {
  const { routes } = navigation.getRootState()!;
  const { name = '' } = (action.payload ?? {}) as { name?: string };
  const stack = openStacks(routes).findLast(({ routeNames }) => routeNames.includes(name));
  const areOpen = routes.some((route) => route.name === 'TabNavigation');
  // A stack that was asked by its key has refused.
  if (stack && !action.target) {
    navigation.dispatch({ ...action, target: stack.key });
  } else if (areOpen || action.type !== 'NAVIGATE') {
    console.error('No open page leads there:', action);
  } else if (currentCustomer()) {
    navigation.dispatch(CommonActions.navigate('DrawerNavigation'));
  } else {
    dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: true });
    navigation.dispatch(CommonActions.navigate('LoginStackNavigation'));
  }
}

/** Each behind those within it. */
const openStacks = (routes: NavigationState['routes']): NavigationState[] =>
  routes.flatMap(({ state }) =>
    // One that has yet to be drawn is stale.
    state?.stale === false ? [...openStacks(state.routes), state] : [],
  );
