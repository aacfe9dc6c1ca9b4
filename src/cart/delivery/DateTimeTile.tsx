import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { myfonts } from '../../core/theme/myfonts';
import { h, screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';

interface DateTimeTileProps {
  look: keyof typeof looks;
  label?: string;
  describtion?: string;
  checked?: boolean;
  disabled?: boolean;
  /** What a screen reader says where the texts don't tell it from others. */
  spokenName?: string;
  /** Stands at the end of the texts. */
  end?: ReactNode;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A date, a day or the times of a delivery among those that can be chosen. */
export function DateTimeTile({
  look,
  label,
  describtion,
  checked = false,
  disabled = false,
  spokenName,
  end,
  onPress,
  style,
}: DateTimeTileProps) {
  const styles = looks[look];

  return (
    <Touchable
      role="radio"
      aria-checked={checked}
      label={spokenName}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, checked && styles.checkedBox, disabled && { opacity: 0.5 }, style]}
    >
      {!!label && <Text style={[styles.label, checked && styles.checkedLabel]}>{label}</Text>}
      {!!describtion && <Text style={styles.describtion}>{describtion}</Text>}
      {end}
    </Touchable>
  );
}

const { primary, white } = myColors;
const shaded = { backgroundColor: '#F2F4F7' };

const looks = {
  /** Of the sheets. */
  card: StyleSheet.create({
    box: {
      minHeight: 60,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      padding: 8,
      borderWidth: 1,
      borderColor: myColors.cardBorder,
      borderRadius: 8,
      backgroundColor: white,
    },
    checkedBox: { borderColor: primary },
    label: { ...textStyles.smallRemark, color: myColors.graynew },
    checkedLabel: { color: primary },
    describtion: { ...textStyles.name, textAlign: 'center' },
  }),
  row: StyleSheet.create({
    box: {
      width: screenWidth - 60,
      minHeight: h(48),
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 12,
      paddingVertical: 5,
      borderRadius: 10,
      backgroundColor: white,
    },
    checkedBox: shaded,
    label: { ...textStyles.detail, flexShrink: 1, color: myColors.textDarkNew },
    checkedLabel: { color: primary },
    describtion: { ...textStyles.detail, flexShrink: 1, color: myColors.textDarkNew },
  }),
  shadow: StyleSheet.create({
    box: {
      minHeight: 46,
      justifyContent: 'center',
      marginHorizontal: 10,
      marginVertical: 5,
      paddingHorizontal: 12,
      paddingVertical: 5,
      borderRadius: 10,
      backgroundColor: white,
      boxShadow: '0 3px 6px rgba(0, 0, 0, 0.16)',
    },
    checkedBox: shaded,
    label: { ...textStyles.detail, color: primary },
    checkedLabel: { fontFamily: myfonts.Bold },
    describtion: { ...textStyles.detail, color: myColors.textDarkNew },
  }),
};
