import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

export type Place = Pick<NavigationProp<ParamListBase>, 'getParent' | 'getState' | 'dispatch'>;

/** The route in which the stack of a page stands; none if that has gone. */
export function routeAround(page: Place) {
  const stack = page.getState();
  const find = () =>
    page
      .getParent()
      ?.getState()
      .routes.find(({ state }) => state?.key === stack.key);
  if (!find()) {
    // A stack tells those around it what it shows when that changes. This one is as it was opened.
    page.dispatch(CommonActions.reset(stack));
  }
  return find();
}

/**
 * Shows the stack of a page again, whatever the customer looks at by now. Tells whether it is still there:
 * another section takes the place of all its stacks.
 */
export function bringToFront(page: Place): boolean {
  const parent = page.getParent();
  if (!parent) return true;
  const own = routeAround(page);
  if (!own || !bringToFront(parent)) return false;
  parent.dispatch({ ...CommonActions.navigate(own.name), target: parent.getState().key });
  return true;
}
