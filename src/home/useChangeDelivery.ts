import { useNavigation } from '@react-navigation/native';

import { useIsSignedIn } from '../auth/useIsSignedIn';

/** Opens the customer's addresses, or for guests, who have none, the map. */
export function useChangeDelivery() {
  const { navigate } = useNavigation();
  const isSignedIn = useIsSignedIn();

  return () => {
    if (isSignedIn) navigate('ChangeDelivery', { from: 'home' });
    else navigate('ChooseMapLocation');
  };
}
