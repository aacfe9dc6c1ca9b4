import { use, useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, TextInput as NativeTextInput, type TextInputProps } from 'react-native';

import { isRTL } from '../core/localisation/Localization';
import { allowFontScaling } from '../platform/textScaling';
import { FieldContext } from './fields/FieldContext';

export type TextInputHandle = NativeTextInput;
export type TextInputRef = Ref<TextInputHandle>;

/** The app's input: every field is drawn by it. */
export function TextInput({
  ref,
  style,
  onFocus,
  onBlur,
  ...props
}: TextInputProps & { ref?: TextInputRef }) {
  const box = use(FieldContext);
  const own = useRef<TextInputHandle>(null);
  const input = box?.input ?? own;
  useImperativeHandle(ref, () => input.current!);

  return (
    <NativeTextInput
      ref={input}
      allowFontScaling={allowFontScaling}
      importantForAccessibility={box?.isButton ? 'no' : undefined}
      onFocus={(event) => {
        box?.setIsFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        box?.setIsFocused(false);
        onBlur?.(event);
      }}
      style={[styles.input, style]}
      {...(!props.value && hintDirection)}
      {...props}
      // An iPhone forgets the hint once something is typed.
      aria-label={props['aria-label'] || props.placeholder}
    />
  );
}

// Browsers find a direction in what is typed only, and would put the marks behind an Arabic hint before it.
const hintDirection = { dir: isRTL ? 'rtl' : 'ltr' };

const styles = StyleSheet.create({
  // Typed text does not follow the layout by itself.
  input: { outlineWidth: 0, outlineStyle: 'solid', textAlign: isRTL ? 'right' : 'left' },
});
