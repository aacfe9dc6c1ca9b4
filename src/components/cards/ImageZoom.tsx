/*
 * Lets a picture be enlarged with a pinch and moved with a pan, both recognised at once. The
 * gestures write to shared values, which the animated style reads, so a movement needs no React
 * render. The pan stays without effect until a pinch has started.
 */
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Picture } from '../Picture';

/** A picture that follows two fingers. Each gesture starts anew from the picture's own size and place. */
export function ImageZoom({ image }: { image?: string }) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  // Set when a pinch starts and cleared when one ends below 1. After a pinch that ends at 1.5 it
  // stays set, so one finger can still move the enlarged picture.
  const canMove = useSharedValue(false);

  const pinch = Gesture.Pinch()
    .onStart(() => canMove.set(true))
    .onUpdate((event) => scale.set(event.scale))
    .onEnd((event) => {
      // Ending at 1 or more keeps size and place. Ending at 0.8 springs the scale to 1 and both
      // offsets to 0.
      if (event.scale >= 1) return;
      scale.set(withSpring(1));
      x.set(withSpring(0));
      y.set(withSpring(0));
      canMove.set(false);
    });

  const pan = Gesture.Pan()
    .shouldCancelWhenOutside(true)
    .onUpdate(({ translationX, translationY }) => {
      if (!canMove.get()) return;
      x.set(translationX);
      y.set(translationY);
    });

  const moved = useAnimatedStyle(() => ({
    transform: [{ scale: scale.get() }, { translateX: x.get() }, { translateY: y.get() }],
  }));

  return (
    <GestureHandlerRootView style={styles.full}>
      <GestureDetector gesture={Gesture.Simultaneous(pinch, pan)}>
        <Animated.View testID="zoomed" style={[styles.full, moved]}>
          <Picture uri={image} contentFit="contain" style={styles.full} />
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ full: { width: '100%', height: '100%' } });
