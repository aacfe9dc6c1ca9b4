import { useEffect, useRef, useState } from 'react';
import {
  AccessibilityInfo,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';

import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface CounterLook {
  row: StyleProp<ViewStyle>;
  minus: StyleProp<ViewStyle>;
  plus: StyleProp<ViewStyle>;
  sign: { color: string; size: number; strokeWidth: number };
  value: StyleProp<TextStyle>;
}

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
  /** Another one than that of the meat section, which `countSize` is for. */
  look?: CounterLook;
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
  look = countSize === 'small' ? small : usual,
}: CounterProps) {
  const [ownCount, setOwnCount] = useState(countValue);
  const count = rounded(keptCount ?? ownCount);

  // Phones pass over an `aria-live` text.
  const said = useRef(count);
  useEffect(() => {
    if (said.current !== count) AccessibilityInfo.announceForAccessibility(String(count));
    said.current = count;
  }, [count]);

  const named = (action: string) => (label ? `${action}, ${label}` : action);

  const change = (next: number) => {
    setOwnCount(next);
    onChangeCount?.(rounded(next));
  };
  const lower = () => {
    if (count > rounded(startCounter)) change(count - counterSteps);
  };
  const raise = () => change(count + counterSteps);

  return (
    <View style={[styles.row, look.row]}>
      <Touchable
        small
        label={named(strings('Decrease'))}
        onPress={lower}
        style={[styles.button, look.minus]}
      >
        <Minus {...look.sign} />
      </Touchable>
      <Text aria-live="polite" style={[styles.value, look.value]}>
        {count}
      </Text>
      <Touchable
        small
        label={named(strings('Increase'))}
        onPress={raise}
        style={[styles.button, look.plus]}
      >
        <Plus {...look.sign} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  button: { alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  value: { ...textStyles.name, textAlign: 'center' },
});

const greenLook = (side: number): CounterLook => {
  const button = { width: side, height: side, backgroundColor: '#648C74' };
  return {
    row: undefined,
    minus: button,
    plus: button,
    sign: { color: '#FFFFFF', size: 15, strokeWidth: 6 },
    value: undefined,
  };
};
const usual = greenLook(28);
const small = greenLook(24);
