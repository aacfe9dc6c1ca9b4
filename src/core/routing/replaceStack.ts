import { CommonActions } from '@react-navigation/native';

import { bringToFront } from './bringToFront';
import type { Page } from './pages';
import type { Navigation } from './routes';

/**
 * Shows a page in place of all those that lead to it, wherever the customer is by now. Its way back leads
 * to where they came from. Tells whether it could: in another section the stack is gone.
 */
export function replaceStack(step: Navigation, ...[name, params]: Page) {
  const around = step.getParent<Navigation>();
  const { key } = step.getState();
  if (!around || !bringToFront(step)) return false;
  around.dispatch((state) => {
    const routes = state.routes.map((route) =>
      route.state?.key === key ? { name, params } : route,
    );
    return CommonActions.reset({ ...state, routes });
  });
  return true;
}
