import { useEffect } from 'react';

import { restoreSession } from '../../../src/auth/session';
import { AppSettings } from '../../../src/core/AppSettings';
import { AppType } from '../../../src/core/AppType';
import { strings } from '../../../src/core/localisation/Localization';
import { setAppType } from '../../../src/core/section';
import { loadLater } from '../../../src/navigation/later';
import { ReservationsStackNavigation } from '../../../src/navigation/stacks';

/** The orders of the market by whether they are still to come, to which nothing in the app leads. */
export function Reservations() {
  useEffect(() => {
    restoreSession();
    setAppType(AppType.MARKET);
    AppSettings.setCurrency(strings('AED'));
    loadLater();
  }, []);
  return <ReservationsStackNavigation />;
}
