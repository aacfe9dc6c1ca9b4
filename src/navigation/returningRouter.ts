import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

import { isWayBack } from '../core/routing/isWayBack';
import { isKept } from '../core/routing/keptPages';

type Params = object | undefined;

interface Payload {
  name?: string;
  params?: Params;
  pop?: boolean;
  merge?: boolean;
}

/** What open screens have asked for. Their own stack sees it before the navigators around it. */
const ofOpenScreens = new WeakSet<NavigationAction>();

/** What a page is about: its texts and numbers, and the ids of its records. */
function subjectOf(params: Params) {
  const about = Object.entries(params ?? {}).flatMap(([name, value]) => {
    const part = value?.id ?? value;
    // A stack shows another of its screens without becoming another stack.
    const isPart = ['string', 'number'].includes(typeof part) && name !== 'screen';
    return isPart ? [`${name}: ${part}`] : [];
  });
  return about.sort().join();
}

/**
 * Navigating to a route that a stack already holds returns to it, as all screens expect: for another
 * thing to a new page, by its name alone or with `merge` to the page as it was. A screen that was left
 * while it waited for an answer can't close another one.
 */
export function returningRouter() {
  let isOpen = true;

  const closesKept = ({ routes }: NavigationState, next: { routes: { key?: string }[] } | null) =>
    routes.some(({ key }) => isKept(key) && next?.routes.every((route) => route.key !== key));

  const router = <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ) =>
    ({
      getStateForAction(state, action, options) {
        const { name, params, pop = true, merge = !params } = (action.payload ?? {}) as Payload;
        if (isOpen && state.routes.some(({ key }) => key === action.source)) {
          ofOpenScreens.add(action);
        }
        const isLeft = !!action.source && !ofOpenScreens.has(action);
        if (isLeft && isWayBack(action)) return state;
        if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);

        const held = state.routes.findLastIndex((route) => route.name === name);
        const isForAnother =
          held >= 0 && !merge && subjectOf(state.routes[held]!.params) !== subjectOf(params);
        const below = { ...state, index: held - 1, routes: state.routes.slice(0, held) };
        const returning = { ...action, payload: { ...action.payload, pop, merge } };
        const next = isForAnother
          ? original.getStateForAction(below, { ...action, type: 'PUSH' }, options)
          : original.getStateForAction(state, returning, options);
        return closesKept(state, next) ? state : next;
      },
      // A page of a stack within this one has been asked for.
      getStateForRouteFocus(state, key) {
        const next = original.getStateForRouteFocus(state, key);
        return closesKept(state, next) ? state : next;
      },
    }) satisfies Partial<Router<State, Action>>;

  /** For as long as the stack is there; it still gets what its screens ask for later. */
  const whileOpen = () => {
    isOpen = true;
    return () => void (isOpen = false);
  };
  return { router, whileOpen };
}
