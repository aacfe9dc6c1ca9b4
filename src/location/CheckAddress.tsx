import { useEffect } from 'react';

import { Loader } from '../components/lists/Loader';
import type { ScreenProps } from '../core/routes';

/** Leads on to the tabs whenever it comes to the front. */
export function CheckAddress({ navigation }: ScreenProps<'DrawerNavigation'>) {
  useEffect(
    () => navigation.addListener('focus', () => navigation.navigate('TabNavigation')),
    [navigation],
  );

  return <Loader animationLoader closeOpacity />;
}
