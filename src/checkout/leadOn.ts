import { CommonActions } from '@react-navigation/native';

import type { Page } from '../core/pages';
import type { Navigation } from '../core/routes';

/** Opens a page from which every way back leads to the first one of its stack. */
export const leadOn = (navigation: Pick<Navigation, 'dispatch'>, ...[name, params]: Page) =>
  navigation.dispatch((state) =>
    CommonActions.reset({ ...state, index: 1, routes: [state.routes[0]!, { name, params }] }),
  );
