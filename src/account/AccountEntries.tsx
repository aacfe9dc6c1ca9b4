/*
 * Draws a list of entries as rows in one white box, with a hairline between neighbours but none
 * above the first. The entry type is also what the account menu builds its list from and what the
 * shortcuts take three fields of. Rows hold no state: what they show comes from the entry and the
 * theme.
 */
import { Fragment } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { BackIcon } from '../components/buttons/BackIcon';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { useWhiteBox } from '../components/whiteBox';
import { strings, type TextKey } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';

export interface AccountEntry {
  /**
   * Translated when the row is drawn. It is also the React key, so two entries of one list must
   * not share a title.
   */
  title: TextKey;
  icon: string;
  onPress: () => void;
  /** Stands beside the title: what the customer has there. */
  detail?: string | number;
  /** Only members have it. */
  isVip?: boolean;
  /**
   * Tints the icon, the title and whatever stands at the row's end. Without it the title keeps the
   * colour of its style.
   */
  color?: string;
  /**
   * Puts a spinner in place of the arrow and sets aria-busy. The row still hands onPress on, so an
   * owner that must not start twice has to see to that itself.
   */
  busy?: boolean;
}

/** Rows that lead on from the account's first page. */
export const AccountEntries = ({ entries }: { entries: AccountEntry[] }) => (
  <View style={useWhiteBox()}>
    {entries.map((entry, index) => (
      <Fragment key={entry.title}>
        {index > 0 && <View style={styles.line} />}
        <EntryRow {...entry} />
      </Fragment>
    ))}
  </View>
);

/**
 * detail is compared with undefined, so a count of 0 is still shown. isVip only adds the badge
 * here; leaving out entries for non-members is up to whoever builds the list.
 */
function EntryRow({ title, icon, onPress, detail, isVip, color, busy }: AccountEntry) {
  const { textColorInWhiteBG: accent } = useMyColors();
  return (
    <Touchable aria-busy={busy} onPress={onPress} style={styles.row}>
      <SVG source={icon} width={22} height={22} color={color} />
      <Text style={[styles.title, !!color && { color }]}>{strings(title)}</Text>
      {detail !== undefined && <Text style={[textStyles.name, { color: accent }]}>{detail}</Text>}
      {isVip && <Text style={styles.vip}>VIP</Text>}
      <View style={styles.end}>
        {busy ? <ActivityIndicator color={color} /> : <BackIcon color={color} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: myColors.borderLine },
  title: { flexShrink: 1, fontFamily: myfonts.Regular, fontSize: 14, color: myColors.black3 },
  vip: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: myfonts.SemiBold,
    fontSize: 11,
    color: myColors.black3,
    backgroundColor: myColors.yellow,
  },
  end: { marginStart: 'auto' },
});
