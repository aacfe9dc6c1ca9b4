/*
 * Draws a row of equally wide boxes, each with an icon above its title. The entries come from the
 * page, which also decides where each one leads.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { useWhiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import type { AccountEntry } from './AccountEntries';

interface ShortcutsProps {
  /**
   * Just three fields are taken, so badges, details and colours of the full entry have no place
   * here. Titles serve as keys and must differ.
   */
  entries: Pick<AccountEntry, 'title' | 'icon' | 'onPress'>[];
}

/** The entries of the account that are used most. */
export function Shortcuts({ entries }: ShortcutsProps) {
  // Read once for all boxes, because a hook inside the map would run a varying number of times.
  const box = useWhiteBox();
  return (
    <View style={styles.row}>
      {entries.map(({ title, icon, onPress }) => (
        <Touchable key={title} onPress={onPress} style={[box, styles.shortcut]}>
          <SVG source={icon} />
          <Text style={styles.title}>{strings(title)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * In a row 324 wide, three boxes share 324 - 2 × 12 = 300, which is 100 each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  shortcut: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 16, paddingHorizontal: 4 },
  title: {
    fontFamily: myfonts.Regular,
    fontSize: 13,
    textAlign: 'center',
    color: myColors.black3,
  },
});
