/*
 * Draws one of two badges, by a flag of the ad; whether the ad is sold is for the caller to check.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import type { Ad } from './records';

/** Lies over the pictures of an ad that is sold. */
export const SoldMark = ({ ad }: { ad: Ad }) => (
  <View style={styles.mark}>
    <SVG source={ad.sold_by_kalvora ? 'SoldByKalvora' : 'Sold'} />
  </View>
);

/**
 * Touches pass through to what lies beneath.
 */
const styles = StyleSheet.create({
  mark: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    pointerEvents: 'none',
  },
});
