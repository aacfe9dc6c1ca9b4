/*
 * Builds the market section's tabs, with a round menu button that rises out of a dome-shaped bar.
 * The look handed to tabNavigator has no heights, so the bar is placed by its own style, over the
 * screens. RAISED holds the parts together: the bar is 130 high, the dome begins 30 below its top,
 * and the two outer tabs are pushed down by the same 30.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { inTightRoom } from '../../platform/textScaling';
import {
  AccountStackDarvoNavigation,
  HomeStackDarvoNavigation,
  MenuStackDarvoNavigation,
} from '../stacks';
import { IconAndLabel } from './IconAndLabel';
import type { TabBarLook } from './TabBar';
import { tabNavigator, type Tab } from './tabNavigator';

/** How far the menu button stands out of the bar, which has to be as high to feel all touches on it. */
const RAISED = 30;

/**
 * MenuStack has to stay in the middle, where the dome is highest. Its name matters too: TabBar
 * opens the menu for it instead of selecting the tab, and Content and tabStyle below tell the
 * raised button by it.
 */
const tabs: Tab[] = [
  { name: 'HomeStack', stack: HomeStackDarvoNavigation, label: 'Home', icon: 'Home' },
  { name: 'MenuStack', stack: MenuStackDarvoNavigation, label: 'Menu', icon: 'MenuList' },
  { name: 'profile', stack: AccountStackDarvoNavigation, label: 'My account', icon: 'Account' },
];

/**
 * Gives the menu button a layout of its own and the other tabs the common one. Focus changes only
 * the colour of the texts and of the outer icons; the menu icon stays white on its circle.
 */
const Content: TabBarLook['Content'] = ({ tab, isFocused }) => {
  const color = isFocused ? myColors.primary : myColors.primaryLight;
  if (tab.name !== 'MenuStack') {
    return (
      <View style={styles.tab}>
        <IconAndLabel tab={tab} color={color} />
      </View>
    );
  }
  return (
    <View style={styles.menu}>
      <View style={styles.circle}>
        <SVG source={tab.icon} width={24} height={24} color="#FFFFFF" />
      </View>
      <Text {...inTightRoom} numberOfLines={1} style={[styles.menuLabel, { color }]}>
        {strings(tab.label)}
      </Text>
    </View>
  );
};

/** Three tabs on a dome that floats over the foot of the screens. */
export const DarvoTabNavigation = tabNavigator(tabs, {
  Content,
  // TabBar draws this before the tabs, so it lies behind them. It takes no touches, which leaves
  // them to whatever is below.
  Background: () => (
    <View style={styles.domeFrame}>
      <View style={styles.dome} />
    </View>
  ),
  covers: 100 + RAISED,
  style: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 100 + RAISED,
    paddingBottom: 20,
    paddingHorizontal: 70,
  },
  // The menu button gets false, which counts as no style, and so starts at the very top of the
  // bar.
  tabStyle: ({ name }) => name !== 'MenuStack' && { marginTop: RAISED },
});

/**
 * The dome is a circle as wide as the screen, stretched to one and a half times its width to
 * flatten the curve. On a screen 400 wide it becomes 600 and hangs over by 100 on each side. The
 * frame is 100 high and cuts off the rest.
 */
const styles = StyleSheet.create({
  domeFrame: { ...StyleSheet.absoluteFill, top: RAISED, overflow: 'hidden', pointerEvents: 'none' },
  dome: {
    width: screenWidth,
    height: screenWidth,
    borderRadius: screenWidth / 2,
    transform: [{ scaleX: 1.5 }],
    backgroundColor: '#FFFFFF',
    boxShadow: '0 0 5px rgba(0, 0, 0, 0.2)',
  },
  tab: { alignItems: 'center', paddingTop: 10 },
  menu: { alignItems: 'center' },
  circle: {
    width: 74,
    height: 74,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 5,
    borderColor: myColors.white,
    borderRadius: 37,
    backgroundColor: myColors.primary,
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.2)',
  },
  menuLabel: { paddingTop: 5, fontFamily: myfonts.Regular, fontSize: 18 },
});
