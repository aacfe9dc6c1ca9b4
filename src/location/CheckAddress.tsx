import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { Loader } from '../components/lists/Loader';
import type { ScreenProps } from '../core/routes';

/** Leads on to the tabs whenever it comes to the front. */
export function CheckAddress({ navigation }: ScreenProps<'DrawerNavigation'>) {
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) navigation.navigate('TabNavigation');
  }, [isFocused, navigation]);

  return <Loader animationLoader closeOpacity />;
}
