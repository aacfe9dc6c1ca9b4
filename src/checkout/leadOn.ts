import { CommonActions } from '@react-navigation/native';

import type { Navigation, Routes } from '../core/routes';

/** Opens a page from which every way back leads to the first one of its stack. */
export const leadOn = <Name extends keyof Routes>(
  navigation: Pick<Navigation, 'dispatch'>,
  name: Name,
  params: Routes[Name],
) =>
  navigation.dispatch((state) =>
    CommonActions.reset({ ...state, index: 1, routes: [state.routes[0]!, { name, params }] }),
  );
