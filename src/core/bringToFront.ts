import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

export interface Place {
  getParent: () => NavigationProp<ParamListBase> | undefined;
  getState: () => { key: string };
}

/**
 * Shows the stack of a page again, whatever the customer looks at by now. Tells whether it is still there:
 * another section takes the place of all its stacks.
 */
export function bringToFront(page: Place): boolean {
  const parent = page.getParent();
  if (!parent) return true;
  const { key } = page.getState();
  const { key: target, routes } = parent.getState();
  const own = routes.find(({ state }) => state?.key === key);
  if (!own || !bringToFront(parent)) return false;
  parent.dispatch({ ...CommonActions.navigate(own.name), target });
  return true;
}
