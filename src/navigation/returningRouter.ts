import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

const waysBack = ['GO_BACK', 'POP', 'POP_TO_TOP'];

/** What open screens have asked for. Their own stack sees it before the navigators around it. */
const ofOpenScreens = new WeakSet<NavigationAction>();

/**
 * Navigating to a route that a stack already holds returns to it, as all screens expect. A screen that
 * was left while it waited for an answer can't close another one. In development it also tells of
 * routes whose screen is still to be written.
 */
export function returningRouter(missing: readonly string[]) {
  let isOpen = true;

  const router = <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ) =>
    ({
      getStateForAction(state, action, options) {
        const { name, pop = true } = (action.payload ?? {}) as { name?: string; pop?: boolean };
        if (__DEV__ && name && missing.includes(name)) {
          console.warn(`The screen of "${name}" is still to be written: see missingScreens.ts`);
        }
        if (isOpen && state.routes.some(({ key }) => key === action.source)) {
          ofOpenScreens.add(action);
        }
        const isLeft = !!action.source && !ofOpenScreens.has(action);
        if (isLeft && waysBack.includes(action.type)) return state;
        const returning =
          action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop } } : action;
        return original.getStateForAction(state, returning, options);
      },
    }) satisfies Partial<Router<State, Action>>;

  /** For as long as the stack is there; it still gets what its screens ask for later. */
  const whileOpen = () => {
    isOpen = true;
    return () => void (isOpen = false);
  };
  return { router, whileOpen };
}
