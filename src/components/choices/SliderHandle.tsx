/*
 * Turns a sideways drag, or a screen reader's increment and decrement, into a new price. Both ways
 * end in `moveTo`, which rounds, bounds and drops repeats before it calls `onMove`. The handle
 * doesn't keep the price itself: it moves when the owner passes a new `value`, and remembers just
 * where the drag began.
 */
import { useState } from 'react';
import { StyleSheet, View, type AccessibilityActionEvent } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { isRTL } from '../../core/localisation/Localization';
import { asSlider } from '../../platform/roles';
import { CustomLabel } from './CustomLabel';
import { CustomMarker } from './CustomMarker';

export const MAX_PRICE = 10000;
const STEP = 100;

interface SliderHandleProps {
  label: string;
  value: number;
  /** What a screen reader says of it. */
  text: string;
  trackLength: number;
  /** How far the other handle lets it go. */
  min?: number;
  max?: number;
  /** Where both handles meet, the one in front is the one that can still move. */
  isInFront?: boolean;
  onMove: (value: number) => void;
}

export function SliderHandle({
  label,
  value,
  text,
  trackLength,
  min = 0,
  max = MAX_PRICE,
  isInFront = false,
  onMove,
}: SliderHandleProps) {
  /** The value from which it is being moved. */
  const [heldFrom, setHeldFrom] = useState<number>();

  const moveTo = (wanted: number) => {
    // Rounding comes before the bounds, so 3040 becomes 3000, but with a `min` of 3050 the result
    // is 3050, off the step.
    const next = Math.min(Math.max(Math.round(wanted / STEP) * STEP, min), max);
    if (next !== value) onMove(next);
  };

  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-3, 3])
    .failOffsetY([-20, 20])
    .onBegin(() => setHeldFrom(Math.min(value, MAX_PRICE)))
    .onUpdate(({ translationX }) => {
      // On a track of 300, a drag of 30 is worth 1000.
      const moved = (translationX / trackLength) * MAX_PRICE;
      // `translationX` counts from the start of the drag, so it is added to the held value; added
      // to the changing `value`, the distance would count again with each update. The handle is
      // placed by `start`, which lies on the right in a right-to-left layout, hence the turned
      // sign.
      moveTo((heldFrom ?? value) + (isRTL ? -moved : moved));
    })
    .onFinalize(() => setHeldFrom(undefined));

  const stepBy = ({ nativeEvent }: AccessibilityActionEvent) =>
    moveTo(value + (nativeEvent.actionName === 'increment' ? STEP : -STEP));

  // Taking 22, half the width of the touch area, off `start` puts its middle on the value.
  return (
    <GestureDetector gesture={drag}>
      <View
        {...asSlider({ now: value, min, max, text })}
        aria-label={label}
        accessible
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={stepBy}
        style={[
          styles.reach,
          {
            start: Math.min(value / MAX_PRICE, 1) * trackLength - 22,
            zIndex: isInFront ? 1 : 0,
          },
        ]}
      >
        <CustomLabel value={value} isHeld={heldFrom !== undefined} />
        <CustomMarker />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  reach: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
