/*
 * Shows the items of the current section as a grid of tiles and gives the chosen one back as the
 * sheet's answer. It doesn't navigate itself: the id in the answer is a key of the target tables
 * in routes/menu, which say what opens. The session in the store supplies both the section and the
 * number on the chat tile.
 */
import { StyleSheet, View } from 'react-native';

import { BottomSheet } from '../../components/modals/BottomSheet';
import { Text } from '../../components/Text';
import { AppType } from '../../core/AppType';
import { strings, type TextKey } from '../../core/localisation/Localization';
import { closeSheet, type SheetProps } from '../../core/routing/sheets';
import { useAppSelector } from '../../core/store/appStore';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import type { MenuEntry } from '../routes';
import { MenuItem } from './MenuItem';

/**
 * Narrows the title to a translation key, so that a text without a translation doesn't compile.
 * The entry handed back carries the translated text instead.
 */
type MenuItems = (MenuEntry & { title: TextKey })[];

/**
 * The ids are keys of menuTargets and have to change together with it. The order of the tiles is
 * that of this array, not of the ids: 6 comes before 5.
 */
const meatItems: MenuItems = [
  { id: 2, icon: 'Wallet', title: 'Wallet', isSelected: true },
  { id: 6, icon: 'Terms', title: 'Terms and Conditions' },
  { id: 5, icon: 'Offers', title: 'Offers' },
  { id: 8, icon: 'StoreRegister', title: 'Register as a store' },
  { id: 7, icon: 'Support', title: 'technical support' },
];

/**
 * These ids belong to marketMenuTargets and mean something else than in the other list: 5 is Chat
 * here and Offers there.
 */
const marketItems: MenuItems = [
  { id: 1, icon: 'Home', title: 'Home' },
  { id: 2, icon: 'AddAd', title: 'Add ad' },
  { id: 3, icon: 'Cart', title: 'Cart' },
  { id: 4, icon: 'Notifaction', title: 'Notifications' },
  { id: 5, icon: 'Chat', title: 'Chat' },
  { id: 6, icon: 'Terms', title: 'Terms and Conditions' },
  { id: 7, icon: 'Support', title: 'technical support' },
];

/** The menu of the section. The tab bar opens it, and the home stack what is chosen in it. */
export function Menu({ sheetId }: SheetProps<'menu-sheet'>) {
  const { appType, counts } = useAppSelector(({ session }) => session);
  // Every section but the market gets the meat items.
  const items = appType === AppType.MARKET ? marketItems : meatItems;

  return (
    <BottomSheet id={sheetId} label={strings('Menu')} style={styles.panel}>
      <Text role="heading" style={styles.header}>
        {strings('Menu')}
      </Text>
      <View style={styles.grid}>
        {items.map((item) => {
          // Used for the tile and for the answer, where it comes after the spread item and so
          // replaces the key.
          const title = strings(item.title);
          return (
            <MenuItem
              key={item.id}
              title={title}
              iconSvgName={item.icon}
              badgeCount={item.icon === 'Chat' ? counts.chat : 0}
              selected={item.isSelected}
              onPress={() => closeSheet(sheetId, { ...item, title })}
            />
          );
        })}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  panel: { padding: 16 },
  header: {
    marginBottom: 12,
    fontFamily: myfonts.Medium,
    fontSize: 20,
    textAlign: 'center',
    color: myColors.primary,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
