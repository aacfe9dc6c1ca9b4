import { use, type ReactNode } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { FormContext } from '../fields/useMissing';
import { useKeptClear } from '../keptClear';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface ButtonProps {
  title?: string;
  /** What a screen reader says, if not the title. */
  label?: string;
  onPress?: () => void;
  /** Marks the chosen one of several buttons. */
  selected?: boolean;
  /** Shows a spinner in place of the content. Presses still count: see core/requests/useBusy. */
  loading?: boolean;
  /** Something is missing before it can be pressed. */
  disabled?: boolean;
  /** Stand before and after the title. */
  before?: ReactNode;
  icon?: ReactNode;
  spinnerColor?: string;
  spinnerSize?: 'small' | 'large';
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** What all buttons with a title have in common; the others of this folder give it their looks. */
export function Button({
  title,
  label = title,
  onPress,
  selected,
  loading = false,
  disabled = false,
  before,
  icon,
  spinnerColor,
  spinnerSize = 'small',
  pressedOpacity,
  style,
  titleStyle,
}: ButtonProps) {
  // While its form lacks something, that is what has to be seen.
  const isNext = !use(FormContext)?.missing.length;
  const box = useKeptClear(isNext);

  return (
    <Touchable
      ref={box}
      small
      label={label}
      role={selected === undefined ? 'button' : 'radio'}
      aria-checked={selected}
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
      pressedOpacity={pressedOpacity}
      style={[styles.box, style, disabled && styles.disabled]}
    >
      {loading ? (
        <ActivityIndicator size={spinnerSize} color={spinnerColor} />
      ) : (
        <View style={styles.row}>
          {before}
          <Text style={[styles.title, titleStyle]}>{title}</Text>
          {icon}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, textAlign: 'center' },
});
