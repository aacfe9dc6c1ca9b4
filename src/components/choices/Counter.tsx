import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { PictureButton } from '../PictureButton';
import { PngImages } from '../PngImages';
import { Text } from '../Text';

interface CounterProps {
  /** The first value. To set it later, give the counter a new key. */
  countValue?: number;
  /** The value, where the caller keeps it. */
  count?: number;
  /** The minus button acts above this value only; also the first value for want of another. */
  startCounter?: number;
  counterSteps?: number;
  onChangeCount?: (count: number) => void;
  countSize?: 'small' | 'medium' | 'large';
  /** What is counted, for a screen reader: needed beside other counters. */
  label?: string;
}

/** Steps of 0.1 would else add up to 0.30000000000000004. */
const rounded = (value: number) => Math.round(value * 100) / 100;

export function Counter({
  startCounter = 0,
  countValue = startCounter,
  count: keptCount,
  counterSteps = 1,
  onChangeCount,
  countSize,
  label,
}: CounterProps) {
  const [ownCount, setOwnCount] = useState(countValue);
  const count = rounded(keptCount ?? ownCount);
  const button = [styles.button, countSize === 'small' && styles.small];

  const named = (action: string) => (label ? `${action}, ${label}` : action);

  const change = (next: number) => {
    setOwnCount(next);
    onChangeCount?.(rounded(next));
  };
  const lower = () => {
    if (count > rounded(startCounter)) change(count - counterSteps);
  };

  return (
    <View style={styles.row}>
      <PictureButton
        source={PngImages.Minus}
        label={named(strings('Decrease'))}
        onPress={lower}
        style={button}
        imageStyle={{ width: 12.13, height: 4.02 }}
      />
      <Text aria-live="polite" style={styles.value}>
        {count}
      </Text>
      <PictureButton
        source={PngImages.Plus}
        label={named(strings('Increase'))}
        onPress={() => change(count + counterSteps)}
        style={button}
        imageStyle={{ width: 12.13, height: 12.13 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  button: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: '#648C74',
  },
  small: { width: 24, height: 24 },
  value: { ...textStyles.name, textAlign: 'center' },
});
