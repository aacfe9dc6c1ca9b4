/*
 * Offers the areas it was given in the route and looks up the branch that serves the tapped one.
 * Only when a branch is found does the page close and report emirate, area and branch together. At
 * checkout an area other than the one being served is turned down before any lookup.
 */
import { StyleSheet, View } from 'react-native';

import { Loader } from '../components/lists/Loader';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { ApiClient } from '../core/requests/ApiClient';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { findBranch } from './pointOnMap';
import type { Region } from './records';
import { RegionModal } from './RegionModal';

/** Asks for the area of a point on the map. */
export function ChooseAreaAfterMap({ navigation, route }: ScreenProps<'ChooseAreaAfterMap'>) {
  const { choosenCountry: country, emirate, areas, forCheckout, onChosen } = route.params;
  useTitle(strings('Country and Territory'));

  // Both ids have to match: the same area id under another emirate doesn't count as served.
  const isServedNow = (area: Region) =>
    area.id === ApiClient.getRegionId() && emirate.id === ApiClient.getEmirateId();

  const [choose, choosing] = useBusy(async (area: Region) => {
    if (forCheckout && !isServedNow(area)) {
      return showError(strings('You cannot use different area for checkout'));
    }
    const branch = await findBranch(country, emirate, area, forCheckout);
    // The lookup takes time. If the customer has left meanwhile, goBack would close some other
    // page.
    if (!branch || !navigation.isFocused()) return;
    // Closes first, because onChosen may close the page below in its turn, as the emirate page
    // does.
    navigation.goBack();
    onChosen({ emirate, region: area, branch });
  });

  return (
    <View style={defultStyles.container}>
      <RegionModal
        country={country}
        emirate={emirate}
        areas={areas}
        onSelect={choose}
        onHide={navigation.goBack}
      />
      {choosing && (
        <View style={styles.busy}>
          <Loader />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ busy: { ...StyleSheet.absoluteFill, zIndex: 30 } });
