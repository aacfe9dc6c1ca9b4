import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { refreshCustomer } from '../auth/session';
import { getCategories } from '../catalogue/catalogueRequests';
import type { Department } from '../catalogue/records';
import { useAnswer } from '../core/requests/useAnswer';
import { useOnReturn } from '../core/routing/useOnReturn';
import { dispatch, useAppSelector } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { _getTotalPrice, cartsIn, departmentsOf, tabsOf, tabToShow } from './cartRules';
import { loadCarts, useCarts } from './carts';
import { followBriefly } from './underWay';

/** The customer's carts under the tabs of their departments, loaded whenever the page comes up. */
export function useCartPage() {
  const navigation = useNavigation();
  const { carts, isLoaded, failure, isChanging, hasTabby } = useCarts();
  const departments = useAnswer(getCategories);
  const wantedTab = useAppSelector(({ session }) => session.cartDepartment?.id);

  useEffect(() => {
    // The checkout goes by what is known of the customer, if need be by what the phone keeps.
    followBriefly(refreshCustomer());
    loadCarts();
  }, []);
  useOnReturn(loadCarts);

  // Whoever comes back from elsewhere in the app finds everything, from a page of the cart its tab.
  useEffect(
    () =>
      navigation.getParent()?.addListener('blur', () => {
        dispatch({ type: SessionActionTypes.UPDATE_CART_DEPARTMENT });
      }),
    [navigation],
  );

  // Without the list of departments the carts tell which there are.
  const tabs = tabsOf(departments.data ?? departmentsOf(carts));
  const tab = tabToShow(tabs, wantedTab, carts);
  const shown = cartsIn(tab, carts);
  const whatFailed = failure ?? departments.failure;

  return {
    carts,
    tabs,
    tab,
    chooseTab: (data: Department) =>
      void dispatch({ type: SessionActionTypes.UPDATE_CART_DEPARTMENT, data }),
    /** Those under the tab, and what they come to. */
    shown,
    total: _getTotalPrice(shown),
    isChanging,
    hasTabby,
    /** Nothing is there to show yet. */
    isWaiting: (!isLoaded || !departments.data) && !whatFailed,
    canOrder: isLoaded && !failure && shown.length > 0,
    whatFailed,
    retry() {
      if (failure) loadCarts();
      if (departments.failure) departments.reload();
    },
  };
}
