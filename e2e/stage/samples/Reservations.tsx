import { useEffect } from 'react';

import { restoreSession } from '../../../src/auth/session';
import { AppSettings } from '../../../src/core/AppSettings';
import { AppType } from '../../../src/core/AppType';
import { strings } from '../../../src/core/localisation/Localization';
import { setAppType } from '../../../src/core/section';
import { ReOrderListDarvo } from '../../../src/edition/account/ReOrderListDarvo';
import { loadLater } from '../../../src/navigation/later';
import { reservationsRoutes } from '../../../src/navigation/routes/market';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { ReservationsStackNavigation } from '../../../src/navigation/stacks';

/** In the market, with the customer who is signed in. */
function useMarket() {
  useEffect(() => {
    restoreSession();
    setAppType(AppType.MARKET);
    AppSettings.setCurrency(strings('AED'));
    loadLater();
  }, []);
}

/** The orders of the market by whether they are still to come, to which nothing in the app leads. */
export function Reservations() {
  useMarket();
  return <ReservationsStackNavigation />;
}

const OrdersToRepeat = stackNavigator(reservationsRoutes, {
  screens: { Reservations: ReOrderListDarvo },
});

/** The orders of the market that can be ordered again, which nothing opens either. */
export function ReOrderList() {
  useMarket();
  return <OrdersToRepeat />;
}
