import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { Loader } from '../components/lists/Loader';
import type { ScreenProps } from '../core/routes';

/** Leads on to the tabs whenever it comes to the front. */
export function CheckAddress({ navigation }: ScreenProps<'DrawerNavigation'>) {
  useFocusEffect(useCallback(() => navigation.navigate('TabNavigation'), [navigation]));

  return <Loader animationLoader closeOpacity />;
}
