import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * Navigating to a route that a stack already holds returns to it, as all screens expect. In
 * development it also tells of routes whose screen is still to be written.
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
        const returning =
          action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop } } : action;
        return original.getStateForAction(state, returning, options);
      },
    }) satisfies Partial<Router<State, Action>>;
