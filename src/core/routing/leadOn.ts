import { CommonActions } from '@react-navigation/native';

import { bringToFront } from './bringToFront';
import type { Page } from './pages';
import type { Navigation } from './routes';

/**
 * Shows a page from which every way back leads to the first one of its stack, wherever the customer is by
 * now. Tells whether it could: in another section the stack is gone.
 */
export function leadOn(navigation: Navigation, ...[name, params]: Page) {
  if (!bringToFront(navigation)) return false;
  navigation.dispatch((state) =>
    CommonActions.reset({ ...state, index: 1, routes: [state.routes[0]!, { name, params }] }),
  );
  return true;
}
