import { useNavigation } from '@react-navigation/native';

import { useCustomer } from '../auth/customer';
import { useAppSelector } from '../core/store/appStore';

/** Opens the customer's addresses, or the map for guests and for whoever is served nowhere yet. */
export function useChangeDelivery() {
  const { navigate } = useNavigation();
  const isSignedIn = !!useCustomer();
  const isServed = useAppSelector(({ address }) => !!address.currentEmirate.id);

  return () => {
    if (isSignedIn && isServed) navigate('ChangeDelivery', { from: 'home' });
    else navigate('ChooseMapLocation');
  };
}
