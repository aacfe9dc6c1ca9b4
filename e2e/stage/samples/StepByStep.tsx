/*
 * Puts the cart routes in a navigator whose cart page is replaced by plain buttons, one for each
 * department that has something in the cart. A press hands that department's items to the
 * checkout. The session and place are restored before the pages render, because the cart is asked
 * for under them.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { currentCustomer } from '../../../src/auth/customer';
import { restoreSession } from '../../../src/auth/session';
import { cartsIn } from '../../../src/cart/cartRules';
import { useCartPage } from '../../../src/cart/useCartPage';
import { openCheckout } from '../../../src/checkout/openCheckout';
import { PrimaryButton } from '../../../src/components/buttons/PrimaryButton';
import { AppSettings } from '../../../src/core/AppSettings';
import { strings } from '../../../src/core/localisation/Localization';
import type { Navigation } from '../../../src/core/routing/routes';
import { restorePlace } from '../../../src/location/servedPlace';
import { loadLater } from '../../../src/navigation/later';
import { cartRoutes } from '../../../src/navigation/routes/meat';
import { stackNavigator } from '../../../src/navigation/stackNavigator';

/**
 * Only `CartScreen` is replaced; the other cart routes keep their own screens, and the checkout
 * goes on through them.
 */
const Pages = stackNavigator(cartRoutes, { screens: { CartScreen: Tabs } });

/** The checkout in two steps of the meat section, to which nothing in the app leads. */
export function StepByStep() {
  // The carts are asked for as soon as they show.
  useState(() => {
    // The initializer runs during the first render, before `Pages` and its children. An effect
    // would come too late, since React runs the effects of children before those of their parent.
    restoreSession();
    restorePlace();
    AppSettings.setCurrency(strings('AED'));
    loadLater();
  });
  return <Pages />;
}

/** Orders what is in a tab of the cart. */
function Tabs() {
  const navigation = useNavigation<Navigation>();
  // The tabs are departments and `carts` holds the carts of them all, which is why each tab picks
  // out its own below.
  const { tabs, carts } = useCartPage();
  return (
    <View style={{ gap: 16, padding: 16 }}>
      {tabs.map((department) => {
        // Used twice: as the items to order and, by its length, to decide whether the department
        // gets a button.
        const own = cartsIn(department, carts);
        const params = {
          seletctedDepartmentcartItems: own,
          department,
          profileData: currentCustomer(),
        };
        // The address is read at the press, so one selected after this render still counts. The
        // customer in `params` is the one from the render.
        const order = () =>
          openCheckout(navigation, params, AppSettings.getSelectedAddress(), 'Delivery');
        // An empty department gives false, which React leaves out.
        return (
          own.length > 0 && (
            <PrimaryButton key={department.id} title={department.name} onPress={order} />
          )
        );
      })}
    </View>
  );
}
