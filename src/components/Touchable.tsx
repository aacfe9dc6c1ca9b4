import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style' | 'hitSlop'> {
  /** What a screen reader says; not needed where the text inside says it. */
  label?: string;
  /** It looks smaller than a finger can hit, and reacts to touches around it. */
  small?: boolean;
  /** How much of it shows while it is pressed. */
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** With it the smallest buttons, 24 points across, can be hit as if they had 44. */
const REACH = 10;

/** Everything that can be pressed but the icons, which have it built in. */
export function Touchable({
  label,
  small = false,
  pressedOpacity = 0.8,
  style,
  children,
  ...rest
}: TouchableProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={small ? REACH : undefined}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
      {...rest}
    >
      {small && <View style={styles.reach} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Browsers ignore a hit slop.
  reach: { position: 'absolute', top: -REACH, bottom: -REACH, start: -REACH, end: -REACH },
});
