/*
 * Builds the meat section's tabs in a bar below the screens. Each tab brings a stack and two
 * icons, and Content picks between the icons by whether the tab is in front. TabBar handles
 * presses and gives the bar its white background and top line.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { inTightRoom } from '../../platform/textScaling';
import {
  AccountStackNavigation,
  CartStackNavigation,
  HomeStackNavigation,
  MenuStackNavigation,
  NotificationsStackNavigation,
} from '../stacks';
import type { TabBarLook } from './TabBar';
import { tabNavigator, type Tab } from './tabNavigator';

/**
 * The array sets the order in the bar. The names are routes that others navigate to, and TabBar
 * compares some of them: MenuStack opens the menu sheet, and profile loses the bar while its
 * sign-in stack is in front.
 */
const tabs: Tab[] = [
  {
    name: 'HomeStack',
    stack: HomeStackNavigation,
    label: 'Home',
    icon: 'Home',
    activeIcon: 'HomeActive',
  },
  {
    name: 'Notifications',
    stack: NotificationsStackNavigation,
    label: 'Notifications',
    icon: 'Notifaction',
    activeIcon: 'NotificationActive',
  },
  {
    name: 'MenuStack',
    stack: MenuStackNavigation,
    label: 'Menu',
    icon: 'Menu',
    activeIcon: 'MenuActive',
  },
  {
    name: 'profile',
    stack: AccountStackNavigation,
    label: 'My account',
    icon: 'Account',
    activeIcon: 'AccountActive',
  },
  {
    name: 'Cart',
    stack: CartStackNavigation,
    label: 'Cart',
    icon: 'TabBarCartIcon',
    activeIcon: 'CartActive',
  },
];

/** Only the tab in front shows its name. */
const Content: TabBarLook['Content'] = ({ tab: { icon, activeIcon, label }, isFocused }) => (
  <>
    <View style={styles.icon}>
      <SVG source={isFocused ? activeIcon : icon} />
    </View>
    {isFocused && (
      <Text {...inTightRoom} numberOfLines={1} style={styles.label}>
        {strings(label)}
      </Text>
    )}
  </>
);

/**
 * TabBar works out the final height from these numbers and the inset at the bottom of the screen.
 */
export const KalvoraTabNavigation = tabNavigator(tabs, {
  Content,
  heights: { android: 80, ios: 90 },
});

/**
 * The icon's box is the same with and without a label, so the icon doesn't jump when its tab comes
 * to the front. Of its height of 40, the padding leaves 24 for the icon.
 */
const styles = StyleSheet.create({
  icon: {
    height: 40,
    marginTop: 4,
    marginHorizontal: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  // On small phones the longest name is wider than its tab; the others leave it room.
  label: {
    maxWidth: '150%',
    marginHorizontal: -12,
    fontFamily: myfonts.Regular,
    fontSize: 12,
    color: myColors.primary,
  },
});
