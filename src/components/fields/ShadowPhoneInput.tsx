/*
 * Lines up an icon, a phone text and a calling code in one box. FieldInput passes what is typed
 * through `phoneNumberTyped` before the caller's `onChangeText` gets it, while the calling code
 * has callbacks of its own.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { KalvoraSVG } from '../icons/KalvoraSVG';
import { CallingCode, type CallingCodeProps } from './CallingCode';
import { FieldBox } from './FieldBox';
import { FieldInput, type FieldProps } from './FieldInput';
import { shadowBox } from './shadowBox';

interface ShadowPhoneInputProps extends FieldProps, CallingCodeProps {
  /** The name of a KalvoraSVG icon. */
  icon?: string;
  /**
   * Goes to the box. The text takes its looks from `shadowBox.text`.
   */
  style?: StyleProp<ViewStyle>;
}

/** The phone field of the address and gift forms. */
export const ShadowPhoneInput = ({
  icon,
  style,
  callingCode,
  onChangeCallingCode,
  setCountryCode,
  ...field
}: ShadowPhoneInputProps) => (
  <FieldBox editable={field.editable} style={[shadowBox.box, style]}>
    <KalvoraSVG source={icon} style={shadowBox.icon} />
    <FieldInput {...field} phone style={shadowBox.text} />
    <CallingCode
      callingCode={callingCode}
      onChangeCallingCode={onChangeCallingCode}
      setCountryCode={setCountryCode}
      arrow={<KalvoraSVG source="DropDownIcon" />}
    />
  </FieldBox>
);
