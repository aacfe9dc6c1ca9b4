import { Pressable, StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles } from '../core/theme/Theme';

interface ButtonRegularProps {
  title?: string;
  textClr?: string;
  bgColor?: string;
  /** Marks the chosen one of several buttons. */
  selected?: boolean;
  onPress?: () => void;
}

export function ButtonRegular({
  title = 'OK',
  textClr = '#FFFFFF',
  bgColor = '#0A4C26',
  selected,
  onPress,
}: ButtonRegularProps) {
  return (
    <Pressable
      role="button"
      aria-selected={selected}
      onPress={onPress}
      style={({ pressed }) => [
        defultStyles.buttonStyle,
        { backgroundColor: bgColor },
        selected ? styles.selected : styles.plain,
        pressed && styles.pressed,
      ]}
    >
      <Text style={[styles.title, { color: textClr }]}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  selected: { borderWidth: 1, borderColor: '#0A4C26' },
  plain: { borderWidth: 0.5, borderColor: 'rgba(229, 229, 229, 0.9)' },
  pressed: { opacity: 0.8 },
  title: { fontFamily: myfonts.Regular, fontSize: 16, textAlign: 'center' },
});
