import { CommonActions, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { AppType, currentAppType, isMeatSection } from '../core/AppType';
import { keptPages } from '../core/keptPages';
import type { Routes } from '../core/routes';
import { setAppType } from '../core/section';
import { enterServer } from '../core/serverSettings';
import { waitingLink } from '../platform/links';
import { linkedRoute } from './linkedRoute';

/** What has to be there before a link opens on top of it. */
const entrances: string[] = ['TabNavigation', 'Login'] satisfies (keyof Routes)[];

/** In which section a page opens: each has a server with ads and products of its own. */
function sectionOf(page: keyof Routes) {
  const section = currentAppType.get();
  if (page === 'MarketProduct' || page === 'ProductDetailsDarvo') return AppType.MARKET;
  return page === 'ProductDetails' && !isMeatSection(section) ? AppType.KALVA : section;
}

/**
 * Opens links from outside. A link that comes before start-up has ended waits, so that its page finds
 * language, server and session restored. Returns what has to be called whenever the routes change.
 */
export function useLinks(navigation: NavigationContainerRefWithCurrent<Routes>) {
  const openWaiting = () => {
    const link = waitingLink.get();
    const root = navigation.getRootState();
    if (!link || !root?.routes.some(({ name }) => entrances.includes(name))) return;
    const route = linkedRoute(link);
    const section = route && sectionOf(route.name);
    const isElsewhere = section !== currentAppType.get();
    // Another section would take the place of what the customer has yet to pay or to post.
    if (section && isElsewhere && keptPages.size) return;
    waitingLink.clear();
    if (!route || !section) return;
    if (isElsewhere) setAppType(section);
    // Homes do it too, but guests have none below the page yet.
    enterServer();
    if (isElsewhere) {
      // What was open above the tabs asks a server that knows nothing of it.
      const entrance = root.routes.findLastIndex(({ name }) => entrances.includes(name));
      const routes = root.routes.slice(0, entrance + 1);
      const close = CommonActions.reset({ ...root, index: routes.length - 1, routes });
      navigation.dispatch({ ...close, target: root.key });
    }
    const open = CommonActions.navigate(route.name, route.params);
    if (route.name !== 'HomeStack') navigation.dispatch({ ...open, target: root.key });
    // Whoever has not come as far as the tabs is on the way to the home already.
    else if (root.routes.some(({ name }) => name === 'TabNavigation')) navigation.dispatch(open);
  };

  const onArrival = useEffectEvent(openWaiting);
  useEffect(() => waitingLink.onArrival(() => onArrival()), []);
  return openWaiting;
}
