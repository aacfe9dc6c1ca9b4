import { useState, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type PressableProps,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<
  PressableProps,
  'children' | 'style' | 'hitSlop' | 'onLayout'
> {
  ref?: Ref<View>;
  /** What a screen reader says; not needed where the text inside says it. */
  label?: string;
  /** It may look smaller than a finger can hit, and then reacts to touches around it. */
  small?: boolean;
  /** How much of it shows while it is pressed. */
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The least side of what a finger can hit: 44 points, and the borders that don't count. */
const FINGER = 46;

/** Browsers would show a press late, and a quick one not at all; the type of `Pressable` lacks it. */
export const shownAtOnce = { delayPressIn: 0 };

/** How far beyond its edges a side of that length has to react. */
const reachOf = (side: unknown) =>
  typeof side === 'number' ? Math.max(0, (FINGER - side) / 2) : 0;

/** Phones would call a disabled view of these "dimmed", though there is nothing that it could ever do. */
const shownOnly: (TouchableProps['role'] | undefined)[] = [undefined, 'group', 'img'];

/** Everything that can be pressed but the icons, which have it built in. */
export function Touchable({
  label,
  small = false,
  pressedOpacity = 0.8,
  style,
  children,
  ...given
}: TouchableProps) {
  const rest: PressableProps = { role: 'button', ...given };
  // Most sizes are known from the style, which saves lists of buttons a second drawing.
  const { width, height } = (small && StyleSheet.flatten(style)) || {};
  const [x, setX] = useState(reachOf(width));
  const [y, setY] = useState(reachOf(height));
  const isSizeKnown = typeof width === 'number' && typeof height === 'number';
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setX(reachOf(layout.width));
    setY(reachOf(layout.height));
  };

  if (rest.disabled && shownOnly.includes(rest.role)) {
    return (
      <View {...(rest as ViewProps)} accessible aria-label={label} style={style}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      {...shownAtOnce}
      aria-label={label}
      hitSlop={{ top: y, bottom: y, left: x, right: x }}
      onLayout={small && !isSizeKnown ? measure : undefined}
      style={({ pressed }) => [style, pressed && { opacity: pressedOpacity }]}
      {...rest}
    >
      {(x > 0 || y > 0) && (
        // Browsers ignore a hit slop.
        <View style={[styles.reach, { top: -y, bottom: -y, start: -x, end: -x }]} />
      )}
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Browsers would lay it over a field in the touchable.
  reach: { position: 'absolute', zIndex: -1 },
});
