import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ReactNode } from 'react';

import { myfonts } from '../../core/theme/myfonts';
import { h } from '../../core/theme/sizing';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { FieldBox } from './FieldBox';
import { FieldInput, type FieldProps } from './FieldInput';

interface CustomInputSmallProps extends Omit<FieldProps, 'style'> {
  /** What a screen reader says of it. */
  label?: string;
  /** Draws what stands behind a line at its end, such as a unit. */
  leftComponet?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A field of the market for a short text, two of which fit beside each other. */
export const CustomInputSmall = ({ leftComponet, style, ...field }: CustomInputSmallProps) => (
  <FieldBox editable={field.editable} style={[styles.box, style]}>
    <FieldInput
      placeholderTextColor={darvoMyColors.inputPlaceholderDarvo}
      {...field}
      style={styles.text}
    />
    {leftComponet && <View style={styles.end}>{leftComponet()}</View>}
  </FieldBox>
);

const styles = StyleSheet.create({
  box: {
    width: 130,
    height: h(54),
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: 12,
    borderWidth: 1,
    borderColor: myColors.inputFocusBorder,
    borderRadius: 15,
  },
  text: { flex: 1, height: '100%', fontFamily: myfonts.ExtraLight, fontSize: 16 },
  end: {
    minWidth: 45,
    // A long unit takes a second line, and leaves room to type.
    maxWidth: '50%',
    minHeight: 24,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderStartWidth: 1,
    borderStartColor: myColors.inputFocusBorder,
  },
});
