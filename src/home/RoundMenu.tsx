/*
 * Places items evenly on a circle and turns them with a dragging finger. The menu owns one shared
 * rotation, which the pan gesture writes and each item reads in its animated style, so turning
 * needs no new React render. Items are moved but not tilted.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isRTL } from '../core/localisation/Localization';
import { endPress } from '../platform/endPress';

interface RoundMenuProps {
  content: ReactNode[];
  /** The side of its square. */
  size: number;
  centerContent?: ReactNode;
}

/** Items in a ring around a middle, which a finger can turn. */
export function RoundMenu({ content, size, centerContent }: RoundMenuProps) {
  const radius = size / 3;
  const rotation = useSharedValue(0);
  /** Where the finger was last, seen from the middle. */
  const held = useSharedValue<{ x: number; y: number } | undefined>(undefined);

  const turn = Gesture.Pan()
    .onStart(() => scheduleOnRN(endPress))
    .onUpdate((event) => {
      // Undefined for the first point of a drag, which is only remembered: a turn needs two
      // points. A point out of range leaves the last good one in place, so the next good one makes
      // up for the gap.
      const from = held.get();
      const to = { x: event.x - size / 2, y: event.y - size / 2 };
      const distance = Math.hypot(to.x, to.y) / radius;
      // Close to the middle a small step would turn everything.
      if (distance < 0.3 || distance > 1.5) return;
      held.set(to);
      if (!from) return;
      // The signed angle between the two points, from their cross and dot products. From (100, 0)
      // to (0, 100) gives atan2(10000, 0), a quarter turn clockwise, as y grows downwards.
      // Subtracting two separate angles would jump by a full turn at the left side.
      const swept = Math.atan2(from.x * to.y - from.y * to.x, from.x * to.x + from.y * to.y);
      rotation.set(rotation.get() + swept);
    })
    .onFinalize(() => held.set(undefined));

  return (
    <GestureDetector gesture={turn}>
      <View style={[styles.square, { width: size, height: size }]}>
        {content.map((item, index) => (
          <Item
            key={index}
            place={(index + 1) / content.length}
            radius={radius}
            rotation={rotation}
          >
            {item}
          </Item>
        ))}
        {centerContent}
      </View>
    </GestureDetector>
  );
}

interface ItemProps {
  /** In turns from the lowest point. */
  place: number;
  radius: number;
  rotation: SharedValue<number>;
  children: ReactNode;
}

function Item({ place, radius, rotation, children }: ItemProps) {
  const direction = isRTL ? -1 : 1;
  const moved = useAnimatedStyle(() => {
    // With four items the first has place 0.25 and angle π/2, which puts it on the left, or on the
    // right in a right-to-left language. The last has place 1 and sits at the bottom.
    const angle = direction * place * 2 * Math.PI + rotation.get();
    return {
      transform: [
        { translateX: -radius * Math.sin(angle) },
        { translateY: radius * Math.cos(angle) },
      ],
    };
  });
  return <Animated.View style={[styles.item, moved]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center' },
  item: { position: 'absolute' },
});
