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
      hitSlop={small ? 10 : undefined}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
      {...rest}
    >
      {small && <View style={styles.reach} />}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Browsers ignore a hit slop. Centred, so that it is the same in both directions.
  reach: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: 44,
    minHeight: 44,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});
