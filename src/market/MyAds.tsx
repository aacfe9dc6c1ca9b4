/*
 * Shows signed-in customers their own ads under two tabs, and everybody else the guest page. The
 * status of the chosen tab goes into the query of the ads request, and one renew function serves
 * both the return to the screen and an action on an ad.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../auth/customer';
import { GuestPage } from '../auth/GuestPage';
import { ChipRow } from '../components/choices/ChipRow';
import { strings } from '../core/localisation/Localization';
import { useOnReturn } from '../core/routing/useOnReturn';
import { useTitle } from '../core/routing/useTitle';
import { AdGrid } from './AdGrid';
import { useAds } from './useAds';

const tabs = [
  { id: 0, name: strings('Current'), status: 'active' },
  { id: 1, name: strings('Expired'), status: 'not-active' },
];

/** What the customer offers, and what is sold or removed by now. */
export function MyAds() {
  const isSignedIn = !!useCustomer();
  useTitle(strings('my ads'));
  // The list is a component of its own, so that its hooks and their request run only for somebody
  // who is signed in.
  return isSignedIn ? <OwnAds /> : <GuestPage />;
}

function OwnAds() {
  const [tab, setTab] = useState(tabs[0]!);
  const ads = useAds({
    EndPoint: 'ads/my-ads',
    pages: true,
    getParamters: `&status=${tab.status}`,
  });
  useOnReturn(ads.renew);

  return (
    <AdGrid
      ads={ads}
      onDoneAction={ads.renew}
      header={
        <View style={styles.tabs}>
          <ChipRow chips={tabs} chosenId={tab.id} onChoose={setTab} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ tabs: { paddingTop: 16 } });
