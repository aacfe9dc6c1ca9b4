import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

type AnyState = Partial<Pick<NavigationState, 'routes'>>;

/** Whether an entry is open in a navigator or inside one of its screens. */
const holds = ({ routes = [] }: AnyState, key: string): boolean =>
  routes.some(
    (route) => route.key === key || (!!route.state && holds(route.state as AnyState, key)),
  );

const waysBack = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/**
 * Navigating to a route that a stack already holds returns to it, as all screens expect. A screen that
 * was left while it waited for an answer can't close another one. In development it also tells of
 * routes whose screen is still to be written.
 */
export const returningRouter =
  (missing: readonly string[]) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ) =>
    ({
      getStateForAction(state, action, options) {
        const { name, pop = true } = (action.payload ?? {}) as { name?: string; pop?: boolean };
        if (__DEV__ && name && missing.includes(name)) {
          console.warn(`The screen of "${name}" is still to be written: see missingScreens.ts`);
        }
        const isLeft = !!action.source && !holds(state, action.source);
        if (isLeft && waysBack.includes(action.type)) return state;
        const returning =
          action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop } } : action;
        return original.getStateForAction(state, returning, options);
      },
    }) satisfies Partial<Router<State, Action>>;
