import type { RefObject } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { TextInput, type TextInputHandle } from '../components/TextInput';
import { latinDigits } from '../core/localisation/latinDigits';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface OTPInputProps {
  /** Gets the field, so that it can be focused once the customer has a code to type. */
  ref: RefObject<TextInputHandle | null>;
  value: string;
  onChange: (code: string) => void;
  length: number;
  /** Filled boxes with a smaller gap. */
  filled?: boolean;
  gap?: number;
}

/** The boxes of a one-time code, read from left to right in both languages. */
export function OTPInput({
  ref,
  value,
  onChange,
  length,
  filled = false,
  gap = 15,
}: OTPInputProps) {
  const focus = () => {
    // A keyboard that was put away does not come back to a field that has kept its focus.
    ref.current?.blur();
    ref.current?.focus();
  };

  return (
    <Pressable onPress={focus} accessible={false} tabIndex={-1} style={[styles.row, { gap }]}>
      {Array.from({ length }, (_, index) => {
        const isNext = index === Math.min(value.length, length - 1);
        return (
          <View
            key={index}
            aria-hidden
            style={[
              filled ? styles.filledBox : styles.box,
              filled && !!value[index] && styles.typedBox,
              !filled && isNext && styles.nextBox,
            ]}
          >
            <Text style={styles.digit}>{value[index]}</Text>
          </View>
        );
      })}
      {/* One field behind all boxes: typing, deleting and pasting need no rules of their own. */}
      <View style={styles.behind}>
        <TextInput
          ref={ref}
          caretHidden
          aria-label={strings('OTP Verification')}
          value={value}
          onChangeText={(text) => onChange(latinDigits(text).replace(/\D/g, '').slice(0, length))}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          textContentType="oneTimeCode"
          style={styles.field}
        />
      </View>
    </Pressable>
  );
}

const box = { flexShrink: 1, height: 60, alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  row: { maxWidth: '100%', flexDirection: 'row', direction: 'ltr', alignSelf: 'center' },
  box: { ...box, width: 60, borderWidth: 1, borderColor: myColors.borderLine, borderRadius: 12 },
  nextBox: { borderColor: myColors.primary },
  filledBox: {
    ...box,
    width: 72,
    borderWidth: 1,
    borderColor: '#E8ECF4',
    borderRadius: 8,
    backgroundColor: '#E8ECF4',
  },
  typedBox: { borderWidth: 1.2, borderColor: myColors.green1, backgroundColor: myColors.white },
  digit: { fontFamily: myfonts.Medium, fontSize: 20, color: myColors.textPrimary },
  behind: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  field: { flex: 1, opacity: 0 },
});
