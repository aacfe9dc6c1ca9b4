/*
 * Lays out a form field as an optional icon, the text input and an end part that depends on the
 * kind of field. The text belongs to the owner and passes through `field` to `FieldInput`, while
 * `FieldBox` gets the placeholder, value and `editable` from the same props. The one state kept
 * here is whether a password is shown.
 */
import { useState, type ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { w } from '../../core/theme/sizing';
import { FormStyles } from '../FormStyles';
import { SVG } from '../icons/SVG';
import { PictureButton } from '../PictureButton';
import { PngImages } from '../PngImages';
import { CallingCode, type CallingCodeProps } from './CallingCode';
import { FieldBox } from './FieldBox';
import { FieldInput, type FieldProps } from './FieldInput';

/**
 * `phoneInput` is asked first, so it decides the end part when `secureInput` is set too. The
 * calling-code props reach the picker of a phone field and have no effect on other fields.
 */
interface CustomInputDarvoProps extends FieldProps, CallingCodeProps {
  onPress?: () => void;
  iconSvgName?: string;
  svgColor?: string;
  /**
   * Independent of `iconSvgName`: when both are given, this picture stands behind the other.
   */
  iconPngName?: ImageSourcePropType;
  /** Draws what stands at the end of a field that is for neither a phone nor a password. */
  leftComponet?: () => ReactNode;
  secureInput?: boolean;
  phoneInput?: boolean;
  isSelected?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Added to the box. */
  inputStyle?: StyleProp<ViewStyle>;
}

/** The field of sign-in, profile and delivery forms. */
export function CustomInputDarvo({
  onPress,
  iconSvgName,
  svgColor,
  iconPngName,
  leftComponet,
  secureInput = false,
  phoneInput = false,
  isSelected = false,
  style,
  inputStyle,
  callingCode,
  onChangeCallingCode,
  setCountryCode,
  ...field
}: CustomInputDarvoProps) {
  // Starts false, so a password is hidden until its button is pressed. The state is lost when the
  // field unmounts, which hides the text again.
  const [isShown, setIsShown] = useState(false);

  // The border colour comes after `inputStyle`, so a caller changes it through `isSelected` and
  // not through a style. `phone`, `secureTextEntry` and `style` likewise follow the spread of
  // `field` and win over it. `leftComponet` is called as a plain function, not drawn as a
  // component, so it must not use hooks: they would run as part of this field, and just in that
  // one case.
  return (
    <View style={style}>
      <FieldBox
        onPress={onPress}
        label={field.placeholder}
        value={field.value}
        editable={field.editable}
        style={[
          FormStyles.container,
          styles.box,
          inputStyle,
          { borderColor: isSelected ? '#0A4C26' : '#E5E5E5' },
        ]}
      >
        <SVG source={iconSvgName} color={svgColor} />
        {iconPngName && <Image source={iconPngName} style={FormStyles.icon} resizeMode="contain" />}
        <FieldInput
          {...field}
          phone={phoneInput}
          secureTextEntry={secureInput && !isShown}
          style={[FormStyles.placeholderTxt, !!field.ref && styles.light]}
        />
        <View style={styles.end}>
          {phoneInput ? (
            <CallingCode
              callingCode={callingCode}
              onChangeCallingCode={onChangeCallingCode}
              setCountryCode={setCountryCode}
              arrow={<SVG source="DropDownArrow" />}
            />
          ) : secureInput ? (
            <PictureButton
              source={isShown ? PngImages.Eye : PngImages.EyeSlash}
              label={strings(isShown ? 'Hide password' : 'Show password')}
              onPress={() => setIsShown(!isShown)}
              imageStyle={styles.eye}
            />
          ) : (
            leftComponet?.()
          )}
        </View>
      </FieldBox>
    </View>
  );
}

/**
 * `end` keeps its minimum width even with nothing in it, so the input doesn't reach the edge of
 * the box.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  light: { fontFamily: myfonts.Light },
  end: { minWidth: w(50), alignItems: 'center', justifyContent: 'center' },
  eye: { width: 18, height: 18 },
});
