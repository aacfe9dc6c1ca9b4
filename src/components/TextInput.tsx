import type { Ref } from 'react';
import { StyleSheet, TextInput as NativeTextInput, type TextInputProps } from 'react-native';

import { isRTL } from '../core/localisation/Localization';
import { allowFontScaling } from '../platform/textScaling';

export type TextInputHandle = NativeTextInput;
export type TextInputRef = Ref<TextInputHandle>;

/** The app's input: every field is drawn by it. */
export function TextInput({ style, ...props }: TextInputProps & { ref?: TextInputRef }) {
  return (
    <NativeTextInput allowFontScaling={allowFontScaling} style={[styles.input, style]} {...props} />
  );
}

const styles = StyleSheet.create({
  // Typed text does not follow the layout by itself.
  input: { outlineWidth: 0, outlineStyle: 'solid', textAlign: isRTL ? 'right' : 'left' },
});
