/*
 * Draws a strip with a text above a progress bar and the reward beside it. Both texts arrive ready
 * to show; the only thing worked out here is the percentage, which sets the width of the filled
 * part and the value told to screen readers, so the two can't differ.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { h, w } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

/**
 * The text above the bar is also its accessible name, so it should make sense when read alone.
 */
interface PointsProgressProps {
  /** Stands above the bar: what is still to buy. */
  addProductsWithPrice: string;
  /** From 0 to 1. */
  progress: number;
  /** Stands beside the bar: what it earns. */
  gettenPoints: string;
  style?: StyleProp<ViewStyle>;
}

/** How near a reward is. */
export function PointsProgress({
  addProductsWithPrice,
  progress,
  gettenPoints,
  style,
}: PointsProgressProps) {
  // Limited before rounding, so the filled part never outgrows the bar: 0.456 gives 46, 1.4 gives
  // 100 and -0.2 gives 0.
  const percentage = Math.round(Math.min(1, Math.max(0, progress)) * 100);

  return (
    <View style={[styles.strip, style]}>
      <View style={styles.start}>
        <Text style={styles.text}>{addProductsWithPrice}</Text>
        <View
          role="progressbar"
          aria-label={addProductsWithPrice}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={percentage}
          style={styles.bar}
        >
          <View style={[styles.filled, { width: `${percentage}%` }]} />
        </View>
      </View>
      <Text style={styles.points}>{gettenPoints}</Text>
    </View>
  );
}

/**
 * The hidden overflow of `bar` keeps the filled part inside its rounded ends. Both sides may
 * shrink, so long texts wrap instead of pushing each other out.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: h(49),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: myColors.cardBorder,
    backgroundColor: myColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.06)',
  },
  start: { flexShrink: 1, gap: 6 },
  text: { ...textStyles.smallDetail, color: myColors.primary },
  bar: {
    width: w(158),
    height: 7,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: myColors.primaryLight2,
  },
  filled: { height: '100%', borderRadius: 4, backgroundColor: myColors.primary },
  points: { flexShrink: 1, fontFamily: myfonts.Medium, fontSize: 12, color: myColors.black },
});
