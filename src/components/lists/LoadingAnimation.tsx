/*
 * Draws two layers, a turning ring and a pulsing sign, moved by Reanimated's CSS animations alone,
 * with no state, effect or timer to clean up.
 */
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { myColors } from '../../core/theme/Theme';
import { KalvoraSVG } from '../icons/KalvoraSVG';

/** The app's sign breathes while a ring runs around it. */
export const LoadingAnimation = () => (
  <View style={styles.box}>
    <Animated.View style={styles.ring} />
    <Animated.View style={styles.sign}>
      <KalvoraSVG source="Logo" width={72} height={72} />
    </Animated.View>
  </View>
);

/**
 * The ring is out of the flow, so the sign stays centred in it. Only its top edge has the full
 * colour, which makes the turning visible, and linear timing hides the seam between turns.
 * Alternating takes the sign from 0.92 to 1.04 and back in 1.4 seconds.
 */
const styles = css.create({
  box: { width: 150, height: 150, alignItems: 'center', justifyContent: 'center' },
  ring: {
    position: 'absolute',
    width: 104,
    height: 104,
    borderWidth: 4,
    borderRadius: 52,
    borderColor: '#0B4C2420',
    borderTopColor: myColors.primary,
    animationName: {
      from: { transform: [{ rotate: '0deg' }] },
      to: { transform: [{ rotate: '360deg' }] },
    },
    animationDuration: '1.1s',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
  sign: {
    animationName: { from: { transform: [{ scale: 0.92 }] }, to: { transform: [{ scale: 1.04 }] } },
    animationDuration: '0.7s',
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  },
});
