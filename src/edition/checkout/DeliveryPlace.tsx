/*
 * Shows the address in force as a checked card that can be neither edited nor deleted here.
 * Without one it offers a button to add a location.
 */
import { useNavigation } from '@react-navigation/native';

import { ChooseLocationCartDarvo } from '../../components/buttons/ChooseLocationCartDarvo';
import { useSelectedAddress } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { pickedPlace } from '../../location/servedPlace';
import { useOwnAddresses } from '../../location/useOwnAddresses';
import { AddressLocationCard } from '../account/AddressLocationCard';

/** The address in force, to which an order goes, or the way to add one. */
export function DeliveryPlace() {
  const { navigate } = useNavigation<Navigation>();
  const address = useSelectedAddress();
  // Called before the branch below, since a hook must run on each render, whether or not there is
  // an address.
  useOwnAddresses();

  if (address) return <AddressLocationCard checked noEdit noDelete data={address} />;
  // The picked place is read at the press, so the form starts from the latest one.
  return (
    <ChooseLocationCartDarvo
      width="100%"
      title={strings('Add a new location')}
      onPress={() => navigate('AddNewAdderess', { type: 'Checkout', place: pickedPlace() })}
    />
  );
}
