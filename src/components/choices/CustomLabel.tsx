/*
 * Draws a round bubble with a value and a pointer below, and scales it through a style transition.
 * Holding the handle enlarges it at once, within 200 ms; after release it waits 2 seconds before
 * it shrinks to a tenth.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { myColors } from '../../core/theme/Theme';
import { Text } from '../Text';

/** The bubble over a handle of the price slider: it grows while the handle is held. */
export const CustomLabel = ({ value, isHeld }: { value: number; isHeld: boolean }) => (
  <Animated.View
    aria-hidden
    style={[
      styles.bubble,
      {
        transform: [{ scale: isHeld ? 1 : 0.1 }],
        transitionProperty: 'transform',
        transitionDuration: 200,
        transitionDelay: isHeld ? 0 : 2000,
      },
    ]}
  >
    <View style={styles.pointer} />
    <Text style={styles.value}>{value}</Text>
  </Animated.View>
);

/**
 * The origin lies 75 from the bubble's top, which is 25 below its lower edge, so it shrinks
 * towards that point and not towards its own middle.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    bottom: 46,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: myColors.blue2,
    // It grows out of the handle.
    transformOrigin: '50% 75px',
  },
  pointer: {
    position: 'absolute',
    bottom: -2,
    width: 23.5,
    height: 23.5,
    backgroundColor: myColors.blue2,
    transform: [{ rotate: '45deg' }],
  },
  value: { fontSize: 14, color: '#FFFFFF' },
});
