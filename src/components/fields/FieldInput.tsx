import { StyleSheet, type TextInputProps } from 'react-native';

import { latinDigits } from '../../core/localisation/latinDigits';
import { h } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { TextInput, type TextInputRef } from '../TextInput';
import { phoneNumberTyped } from './phoneNumberTyped';

/** What all fields take. Their caller keeps the text. */
export interface FieldProps extends Pick<
  TextInputProps,
  | 'value'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'onSubmitEditing'
  | 'returnKeyType'
  | 'keyboardType'
  | 'style'
> {
  ref?: TextInputRef;
  onChangeText?: (text: string) => void;
  /** A read-only field can be a button, which calls the `onPress` of its box. */
  editable?: boolean;
}

interface FieldInputProps
  extends
    FieldProps,
    Pick<TextInputProps, 'secureTextEntry' | 'onFocus' | 'autoCapitalize' | 'autoCorrect'> {
  /** What a screen reader says of the field, if not its hint. */
  label?: string;
  phone?: boolean;
  area?: boolean;
}

/** The text of every field, without the box around it. */
export function FieldInput({
  label,
  placeholder,
  placeholderTextColor = myColors.inputPlaceholder,
  onChangeText,
  returnKeyType = 'next',
  keyboardType = 'default',
  editable = true,
  phone = false,
  area = false,
  style,
  ...rest
}: FieldInputProps) {
  const readTyped = (text: string) => {
    if (phone) return phoneNumberTyped(text);
    // A browser types what this keyboard doesn't offer. The point may stand in what is changed.
    if (keyboardType === 'number-pad') return latinDigits(text).replace(/[^\d.]/g, '');
    return /pad|numeric/.test(keyboardType) ? latinDigits(text) : text;
  };

  return (
    <TextInput
      autoCapitalize={keyboardType === 'email-address' ? 'none' : undefined}
      {...rest}
      aria-label={label}
      placeholder={placeholder}
      placeholderTextColor={placeholderTextColor}
      keyboardType={keyboardType}
      onChangeText={(text) => onChangeText?.(readTyped(text))}
      returnKeyType={returnKeyType}
      editable={editable}
      tabIndex={editable ? undefined : -1}
      multiline={area}
      numberOfLines={area ? 4 : undefined}
      style={[styles.text, style, area && styles.area, !editable && styles.readOnly]}
    />
  );
}

const styles = StyleSheet.create({
  text: { minWidth: 0, padding: 0, color: myColors.inputColor },
  area: { height: h(95), paddingVertical: 10, textAlignVertical: 'top' },
  // Taps on it are for the box around it.
  readOnly: { pointerEvents: 'none' },
});
