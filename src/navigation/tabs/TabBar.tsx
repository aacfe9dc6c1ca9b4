import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type RouteProp,
} from '@react-navigation/native';
import type { ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useKeptClear } from '../../components/keptClear';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import type { Routes } from '../../core/routing/routes';
import { myColors } from '../../core/theme/Theme';
import { DoubleTapCover } from '../../platform/DoubleTapCover';
import { tabRole } from '../../platform/roles';
import { tabBarHeight } from '../../platform/tabBarHeight';
import type { Tab } from './tabNavigator';
import { useOpenMenu } from './useOpenMenu';

export interface TabBarLook {
  /** Of a bar below the screens; without them it floats over them as `style` says. */
  heights?: { android: number; ios: number };
  style?: StyleProp<ViewStyle>;
  /** How much of the screens a floating bar would cover. They end above it. */
  covers?: number;
  tabStyle?: (tab: Tab) => StyleProp<ViewStyle>;
  Background?: ComponentType;
  Content: ComponentType<{ tab: Tab; isFocused: boolean }>;
}

interface TabBarProps extends BottomTabBarProps {
  tabs: readonly Tab[];
  look: TabBarLook;
}

/** Their own buttons, or a field, stand where the bar would be. */
const withButtons: string[] = [
  'MarketProduct',
  'ProductDetailsDarvo',
  'AdsFilter',
  'AddAd',
  'Chat',
] satisfies (keyof Routes)[];

/** Whether the page in front of a tab goes without the bar. */
export function standsAlone(tab: RouteProp<ParamListBase>) {
  const page = getFocusedRouteNameFromRoute(tab) ?? '';
  return withButtons.includes(page) || (tab.name === 'profile' && page === 'LoginStackNavigation');
}

export function TabBar({ tabs, look, state, navigation, insets }: TabBarProps) {
  const openMenu = useOpenMenu();
  const bar = useKeptClear();
  const { heights, style, tabStyle, Background, Content } = look;

  const inFront = state.routes[state.index]!;
  if (standsAlone(inFront)) return null;

  const select = (name: string) => {
    const route = state.routes.find((entry) => entry.name === name)!;
    // The stack of the tab in front answers it by going back to its first page.
    const press = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (route === inFront || press.defaultPrevented) return;
    navigation.dispatch({ ...CommonActions.navigate(name, route.params), target: state.key });
  };

  return (
    <View
      ref={bar}
      role="tablist"
      style={[
        styles.bar,
        heights && [styles.below, { height: tabBarHeight(heights, insets.bottom) }],
        style,
      ]}
    >
      {Background && <Background />}
      {tabs.map((tab) => {
        const isFocused = tab.name === inFront.name;
        return (
          <Touchable
            key={tab.name}
            role={tabRole}
            label={strings(tab.label)}
            aria-selected={isFocused}
            onPress={tab.name === 'MenuStack' ? openMenu : () => select(tab.name)}
            style={[styles.tab, tabStyle?.(tab)]}
          >
            <Content tab={tab} isFocused={isFocused} />
          </Touchable>
        );
      })}
      {/* It may come where a page had the button that was just pressed. */}
      <DoubleTapCover />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', pointerEvents: 'box-none' },
  below: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: myColors.borderLine,
    backgroundColor: myColors.white,
  },
  tab: { flex: 1, alignItems: 'center' },
});
