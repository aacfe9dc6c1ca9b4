/*
 * Draws a decorative loop, hidden from screen readers, for places without content. The sheep and
 * its shadow are two separate animations that stay in step because they share one timing.
 */
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { myColors } from '../../core/theme/Theme';
import { sheep as Sheep } from '../icons/art/signs';

/** A lone sheep hops over its shadow. */
export const EmptyAnimation = () => (
  <View style={styles.box} aria-hidden>
    <Animated.View style={styles.hop}>
      <Sheep width={88} height={88} color={myColors.dullGreen} fill="none" strokeWidth={1.25} />
    </Animated.View>
    <Animated.View style={styles.shadow} />
  </View>
);

/**
 * Of the 1.6 seconds, the sheep rises until 0.4, lands at 0.8 and rests for the other half. A
 * duration changed for one part alone would pull the two apart.
 */
const loop = {
  animationDuration: '1.6s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = css.create({
  box: {
    width: 150,
    height: 150,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 20,
  },
  hop: {
    ...loop,
    animationName: {
      '0%, 50%, 100%': { transform: [{ translateY: 0 }] },
      '25%': { transform: [{ translateY: -16 }] },
    },
  },
  shadow: {
    ...loop,
    width: 64,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#0B4C24',
    animationName: {
      '0%, 50%, 100%': { opacity: 0.16, transform: [{ scaleX: 1 }] },
      '25%': { opacity: 0.08, transform: [{ scaleX: 0.7 }] },
    },
  },
});
