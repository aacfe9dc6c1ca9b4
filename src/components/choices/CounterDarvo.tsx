/*
 * Wraps Counter in a framed look with three sizes. It keeps the shown count itself, so a step is
 * visible before the caller answers, and passes each step on. A new countValue replaces the shown
 * count.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { h, w } from '../../core/theme/sizing';
import { darvoMyColors } from '../../core/theme/Theme';
import { Counter, type CounterLook } from './Counter';

/**
 * The style is applied after the look's own row style and so wins over it.
 */
interface CounterDarvoProps {
  countValue: number;
  /** The lowest value. */
  startCounter?: number;
  onChangeCount?: (count: number) => void;
  countSize?: keyof typeof looks;
  /** What is counted, for a screen reader. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** The counter of the market. A step shows at once, until its caller gives another value. */
export function CounterDarvo({
  countValue,
  startCounter = 1,
  onChangeCount,
  countSize = 'medium',
  label,
  style,
}: CounterDarvoProps) {
  const [count, setCount] = useState(countValue);
  const [given, setGiven] = useState(countValue);
  // Given 2, a step up shows 3 while given stays 2, so the 3 remains. If the caller then passes 5,
  // both become 5. Without this condition, setting state during render would loop.
  if (countValue !== given) {
    setGiven(countValue);
    setCount(countValue);
  }
  const look = looks[countSize];

  return (
    <Counter
      count={count}
      startCounter={startCounter}
      onChangeCount={(next) => {
        setCount(next);
        onChangeCount?.(next);
      }}
      label={label}
      look={{ ...look, row: [look.row, style] }}
    />
  );
}

/**
 * For the medium size the side padding is (48 - 24) / 2 = 12, close to the space above and below
 * the buttons.
 */
const framed = (width: number, height: number, side: number, fontSize: number) => {
  const button = { width: side, height: side };
  return {
    row: {
      width,
      height,
      // The plus button comes first.
      flexDirection: 'row-reverse',
      paddingHorizontal: (height - side) / 2,
      borderWidth: 1,
      borderColor: darvoMyColors.inputFocusBorder,
      borderRadius: 15,
      backgroundColor: darvoMyColors.orignalWhite,
    },
    minus: [button, { backgroundColor: darvoMyColors.cardBorder }],
    plus: [button, { backgroundColor: darvoMyColors.primary }],
    sign: { color: '#000000', size: fontSize, strokeWidth: 2.5 },
    value: { fontSize },
  } satisfies CounterLook;
};

/**
 * Built while the module loads, so framed has to be defined above it.
 */
const looks = {
  small: framed(120, 37, 20, 14),
  medium: framed(137, 48, 24, 16),
  large: framed(w(331), h(54), 24, 16),
};
