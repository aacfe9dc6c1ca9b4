import { CommonActions, type NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { AppType, currentAppType, isMeatSection } from '../core/AppType';
import type { Routes } from '../core/routes';
import { setAppType } from '../core/section';
import { waitingLink } from '../platform/links';
import { linkedRoute } from './linkedRoute';

/** What has to be there before a link opens on top of it. */
const entrances: string[] = ['TabNavigation', 'Login'] satisfies (keyof Routes)[];

/**
 * Opens links from outside. A link that comes before start-up has ended waits, so that its page finds
 * language, server and session restored. Returns what has to be called whenever the routes change.
 */
export function useLinks(navigation: NavigationContainerRefWithCurrent<Routes>) {
  const openWaiting = () => {
    const link = waitingLink.get();
    const root = navigation.getRootState();
    if (!link || !root?.routes.some(({ name }) => entrances.includes(name))) return;
    waitingLink.clear();
    const route = linkedRoute(link);
    if (!route) return;
    // The other sections have servers with products of their own.
    if (route.name === 'ProductDetails' && !isMeatSection(currentAppType.get())) {
      setAppType(AppType.KALVA);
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
