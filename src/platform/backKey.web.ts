import type {
  NavigationContainerRefWithCurrent,
  NavigationState,
  PartialState,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

type Listener = () => boolean | null | undefined;
type State = NavigationState | PartialState<NavigationState>;

/**
 * The browser's back button is the back key. It stays in the app only as long as the history has
 * entries of it: there is one for each page and layer that can be left, and `entry` counts them.
 */
let entry: number = window.history.state?.entry ?? 0;
let listeners: Listener[] = [];
/** The pages that there is a way back from. */
let pages = 0;
let leavePage = () => false;
/** Pages in front that the way back ends at. */
let holds = 0;

function keepEntries() {
  while (entry < listeners.length + (holds ? 0 : pages)) {
    window.history.pushState({ entry: ++entry }, '');
  }
}

/** The layer on top hears of it first. */
const closeLayer = () => listeners.toReversed().some((listener) => listener());

const leaveSite = () => window.history.go(-entry - 1);

window.addEventListener('popstate', ({ state }) => {
  const former = entry;
  if (window.location.hash) {
    // No way back, but a link that was added to the address.
    entry = former + 1;
    window.history.replaceState({ entry }, '');
    return;
  }
  entry = state?.entry ?? 0;
  // A frame that was led past has left its former page behind.
  if (entry === former) return window.history.back();
  const isForward = entry > former;
  if (!isForward && !closeLayer() && (holds || !leavePage())) leaveSite();
});

// A layer that can't be left that way has used one up.
window.addEventListener('click', keepEntries, true);

// What the back key closes, Escape closes too, but it leaves no page. Fields keep their keys to
// themselves, so this has to hear of them first.
window.addEventListener(
  'keydown',
  ({ key }) => {
    if (key === 'Escape') closeLayer();
  },
  true,
);

// React Native's own does nothing in browsers.
Object.assign(BackHandler, {
  exitApp: leaveSite,
  addEventListener(_name: string, listener: Listener) {
    listeners = [...listeners, listener];
    keepEntries();
    return { remove: () => void (listeners = listeners.filter((other) => other !== listener)) };
  },
});

/** For frames that have moved on: the way back would lead through their former pages. */
export function leadPastFrame() {
  window.history.pushState({ entry: ++entry }, '');
}

/** The way back ends here until the returned function is called: the back button leaves the site. */
export function holdBackKey() {
  holds++;
  return () => {
    holds--;
    keepEntries();
  };
}

/** Takes the pages of the app back one by one. */
export function useBackKey(
  navigation: NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>,
) {
  useEffect(() => {
    leavePage = () => {
      const canLeave = navigation.isReady() && navigation.canGoBack();
      if (canLeave) navigation.goBack();
      return canLeave;
    };
    return navigation.addListener('state', ({ data }) => {
      pages = data.state ? waysBack(data.state as State) : 0;
      keepEntries();
    });
  }, [navigation]);
}

/** Tabs know which of them were in front; a stack is gone through from its end. */
function waysBack({ routes, history }: State): number {
  const visited = history
    ? routes.filter(({ key }) => history.some((past) => (past as { key?: string }).key === key))
    : routes;
  return visited.reduce(
    (sum, { state }) => sum + (state ? waysBack(state) : 0),
    visited.length - 1,
  );
}
