/*
 * Runs the address pages as one stack, entered through buttons for changing the delivery, the
 * account, checkout, the country and the place of an ad. Home prints the address from the settings
 * and the one held by the cart, so the result of a choice can be read there after going back.
 */
import { useEffect } from 'react';

import { restoreSession } from '../../../src/auth/session';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { Text } from '../../../src/components/Text';
import { useSelectedAddress } from '../../../src/core/AppSettings';
import type { ScreenProps } from '../../../src/core/routing/routes';
import { useAppSelector } from '../../../src/core/store/appStore';
import { loadLater } from '../../../src/navigation/later';
import type { RouteTable } from '../../../src/navigation/routes/RouteTable';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { Page } from './Page';

/**
 * With satisfies the table is checked against RouteTable but keeps its own keys and values in its
 * type; an annotation would replace them with the general type.
 */
const routes = {
  Home: 'hidden',
  ChangeDelivery: 'hidden',
  SavedAddresses: 'plain',
  AddNewAdderess: 'plain',
  ChooseMapLocation: 'plain',
  GetLoactionFromMap: 'plain',
  ChooseEmiraAfterMap: 'plain',
  ChooseAreaAfterMap: 'plain',
  ChooseCountry: 'over',
  ChooseArea: 'plain',
} satisfies RouteTable;

const Pages = stackNavigator(routes, { screens: { Home } });

/** The pages about addresses as home, account and checkout open them, for a signed-in customer. */
export function Addresses() {
  // The empty dependency list makes this run on mount and not again when the pages re-render.
  useEffect(() => {
    loadLater();
    restoreSession();
  }, []);
  return <Pages />;
}

function Home({ navigation }: ScreenProps<'Home'>) {
  // Comes from the settings, whereas chosen is the selectedAddress of the cart in the store. The
  // two are read separately and may differ; either one shows as nobody while it is missing.
  const inForce = useSelectedAddress();
  const chosen = useAppSelector(({ cart }) => cart.selectedAddress);

  return (
    <Page>
      <Text>Delivers to {inForce?.name ?? 'nobody'}</Text>
      <Text>Orders go to {chosen?.name ?? 'nobody'}</Text>
      <CustomButton title="Change" onPress={() => navigation.navigate('ChangeDelivery')} />
      <CustomButton title="Account" onPress={() => navigation.navigate('SavedAddresses')} />
      <CustomButton
        title="Checkout"
        onPress={() => navigation.navigate('SavedAddresses', { type: 'Checkout' })}
      />
      <CustomButton title="Country" onPress={() => navigation.navigate('ChooseCountry')} />
      <CustomButton
        title="Place of an ad"
        onPress={() =>
          navigation.navigate('GetLoactionFromMap', {
            readonly: true,
            defaultRegion: { latitude: 25.2697, longitude: 55.3095 },
          })
        }
      />
    </Page>
  );
}
