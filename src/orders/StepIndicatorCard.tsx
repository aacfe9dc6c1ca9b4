/*
 * Draws steps as columns of equal width, each with a mark, a label and, from the second on, a bar
 * back to the step before. Two things decide the look independently: currentPostion colours the
 * bars and enlarges one mark, while a step's own checked colours its mark and puts the tick in it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import type { OrderStatus } from './records';

interface StepIndicatorCardProps {
  /**
   * Positions count from 0 within this list. With four steps and position 2, the bars before steps
   * 1 and 2 are coloured, the one before step 3 stays grey, and mark 2 is the large one.
   */
  steps?: OrderStatus[];
  /** The way up to this step is behind the order, whatever the steps themselves say. */
  currentPostion?: number;
  style?: StyleProp<ViewStyle>;
}

/** The steps of an order side by side. */
export const StepIndicatorCard = ({
  steps = [],
  currentPostion = 0,
  style,
}: StepIndicatorCardProps) => (
  <View style={[styles.box, style]}>
    {steps.map(({ status, checked }, index) => (
      <View key={index} style={styles.step}>
        {index > 0 && <View style={[styles.way, index <= currentPostion && styles.reached]} />}
        <View style={styles.place}>
          <View
            style={[
              styles.mark,
              index === currentPostion && styles.current,
              checked && styles.reached,
            ]}
          >
            {checked && <SVG source="Check" width={16} height={16} color={myColors.white} />}
          </View>
        </View>
        <Text style={styles.label}>{status}</Text>
      </View>
    ))}
  </View>
);

const MARK = 25;
/**
 * Also the height of the place around each mark, so that labels and bars stay level whichever mark
 * is the large one.
 */
const LARGEST = 30;
const WAY = 3;

/**
 * A bar runs from the middle of the column before to the middle of its own. The margin of 30 / 2 =
 * 15 at both ends keeps it clear of even the largest mark, and a top of (30 - 3) / 2 = 13.5
 * centres it on the marks.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    paddingVertical: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  // From the step before to this one
  way: {
    position: 'absolute',
    top: (LARGEST - WAY) / 2,
    start: '-50%',
    end: '50%',
    height: WAY,
    marginHorizontal: LARGEST / 2,
    backgroundColor: myColors.gray6,
  },
  place: { height: LARGEST, justifyContent: 'center' },
  mark: {
    width: MARK,
    height: MARK,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: myColors.gray6,
  },
  current: { width: LARGEST, height: LARGEST },
  reached: { backgroundColor: myColors.primary },
  label: { ...textStyles.remark, paddingHorizontal: 4, textAlign: 'center' },
});
