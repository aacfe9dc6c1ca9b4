import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { HeaderBackContext } from '@react-navigation/elements';
import {
  getFocusedRouteNameFromRoute,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/native';
import type { ComponentType } from 'react';

import type { TextKey } from '../../core/localisation/Localization';
import type { Routes } from '../../core/routing/routes';
import { darvoMyColors } from '../../core/theme/Theme';
import { behindTabs } from '../../platform/behindTabs';
import { standsAlone, TabBar, type TabBarLook } from './TabBar';

export interface Tab {
  name: keyof Routes & ('HomeStack' | 'Notifications' | 'MenuStack' | 'profile' | 'Cart');
  stack: ComponentType;
  label: TextKey;
  icon: string;
  activeIcon?: string;
}

/**
 * Only the tab bar of another section has other tabs. It takes the place of the former one, but must
 * not take over the pages that were open there.
 */
const startingAnew = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
) =>
  ({
    getStateForRouteNamesChange: (_former, options) => router.getInitialState(options),
  }) satisfies Partial<Router<State, Action>>;

/** Most pages have this colour. A floating bar stands on that of the page above it. */
const usualGround = '#F5F5F5';
const grounds: Record<string, string | undefined> = {
  ChargeCompleteDarvo: darvoMyColors.textColorInWhiteBG,
} satisfies { [Page in keyof Routes]?: string };

/** The tab bar of a section, which opens on its first tab. */
export function tabNavigator(tabs: readonly Tab[], look: TabBarLook): ComponentType {
  const Tabs = createBottomTabNavigator<Routes>();

  return function TabsNavigation() {
    return (
      <Tabs.Navigator
        screenOptions={({ navigation, route }) => {
          const { routes, index } = navigation.getState();
          const isInFront = routes[index]?.key === route.key;
          const page = getFocusedRouteNameFromRoute(route) ?? '';
          const sceneStyle = [
            !!look.covers &&
              !standsAlone(route) && {
                paddingBottom: look.covers,
                backgroundColor: grounds[page] ?? usualGround,
              },
            !isInFront && behindTabs,
          ];
          return { headerShown: false, sceneStyle };
        }}
        // As in stackNavigator.tsx, navigation.test.tsx tells whether it still works.
        UNSTABLE_router={startingAnew}
        screenLayout={({ children }) => (
          // What lies below the tabs is no way back for the first page of a tab.
          <HeaderBackContext.Provider value={undefined}>{children}</HeaderBackContext.Provider>
        )}
        tabBar={(bar) => <TabBar tabs={tabs} look={look} {...bar} />}
      >
        {tabs.map(({ name, stack }) => (
          <Tabs.Screen key={name} name={name} component={stack} />
        ))}
      </Tabs.Navigator>
    );
  };
}
