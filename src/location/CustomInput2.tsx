/*
 * Looks like an input but takes no typing: it is a button that shows a text and a GPS icon and
 * leaves the press to the caller.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { h, w } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';

interface CustomInput2Props {
  title: string;
  onPress?: () => void;
  /**
   * Applied after the field's own style, so what it sets wins.
   */
  style?: StyleProp<ViewStyle>;
}

/** A field that is filled in on the map. */
export const CustomInput2 = ({ title, onPress, style }: CustomInput2Props) => (
  <Touchable onPress={onPress} style={[styles.field, style]}>
    <Text style={styles.title}>{title}</Text>
    <SVG source="GPS" />
  </Touchable>
);

/**
 * The height is a minimum, so a title that wraps makes the field taller instead of being cut.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: h(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: w(25),
    borderWidth: 1.5,
    borderColor: myColors.cardBorder,
    borderRadius: 30,
    backgroundColor: myColors.inputbackgroundColor,
  },
  title: { flex: 1, fontFamily: myfonts.Light, fontSize: 16, color: myColors.textPrimary },
});
