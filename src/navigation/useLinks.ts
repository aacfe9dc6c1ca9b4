import { CommonActions, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { AppType, currentAppType, isMeatSection } from '../core/AppType';
import { enterServer } from '../core/requests/serverSettings';
import { keptPages } from '../core/routing/keptPages';
import { closeSheets } from '../core/routing/openSheets';
import type { Routes } from '../core/routing/routes';
import { setAppType } from '../core/section';
import { waitingLink } from '../platform/links';
import { linkedRoute } from './linkedRoute';

/** What has to be there before a link opens on top of it. */
const entrances: string[] = ['TabNavigation', 'Login'] satisfies (keyof Routes)[];

/** They tell how something has ended. */
const outcomes: string[] = [
  'OrderDone',
  'OrderDoneDarvo',
  'CongratsPage',
  'ChargeComplete',
  'ChargeCompleteDarvo',
] satisfies (keyof Routes)[];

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
  const hasWaited = useRef(false);
  /** Another section would take the place of all pages. */
  const mustWait = () =>
    // What has yet to be paid or posted, and then the page that tells how that has ended.
    keptPages.get().length > 0 ||
    (hasWaited.current && outcomes.includes(navigation.getCurrentRoute()?.name ?? ''));

  const openWaiting = () => {
    const link = waitingLink.get();
    const root = navigation.getRootState();
    if (!link || !root?.routes.some(({ name }) => entrances.includes(name))) return;
    const route = linkedRoute(link);
    const section = route && sectionOf(route.name);
    const isElsewhere = section !== currentAppType.get();
    hasWaited.current = !!section && isElsewhere && mustWait();
    if (hasWaited.current) return;
    waitingLink.clear();
    if (!route || !section) return;
    closeSheets();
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

  // What it has waited for may end where it was, such as a refused order. The link would then take the
  // customer away at some later step.
  const kept = keptPages.useValue();
  const onKept = useEffectEvent(() => {
    if (!hasWaited.current || mustWait()) return;
    hasWaited.current = false;
    waitingLink.clear();
  });
  useEffect(() => onKept(), [kept]);

  const onArrival = useEffectEvent(() => {
    hasWaited.current = false;
    openWaiting();
  });
  useEffect(() => waitingLink.onArrival(() => onArrival()), []);
  return openWaiting;
}
