/*
 * Draws one pressable row: a title with room for something before and after it. The row only shows
 * whether it is checked; the list that owns the choice has to change it on a press.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

export interface PlaceRowProps {
  title: string;
  /** Whether it is among the chosen, where several can be. */
  checked?: boolean;
  /**
   * The role doesn't depend on this but on checked: undefined makes the row a 'button', while
   * false already makes it an unticked 'checkbox'.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A country, emirate or area in a list. */
export const PlaceRow = ({
  title,
  checked,
  onPress,
  style,
  before,
  after,
}: PlaceRowProps & { before?: ReactNode; after?: ReactNode }) => (
  <Touchable
    role={checked === undefined ? 'button' : 'checkbox'}
    aria-checked={checked}
    onPress={onPress}
    style={[styles.card, checked && styles.checked, style]}
  >
    {before}
    <Text style={styles.title}>{title}</Text>
    {after}
  </Touchable>
);

/**
 * The title takes all the free width, which keeps whatever comes after it at the far end of the
 * row.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 53,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 0.5,
    borderColor: '#E5E5E5',
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  checked: { borderWidth: 1, borderColor: myColors.green1 },
  title: { flex: 1, fontFamily: myfonts.Light, fontSize: 14, lineHeight: 21, color: '#293032' },
});
