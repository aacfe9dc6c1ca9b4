/*
 * Draws a titled box with an optional picture, a text and one thing at its end: a calling code, an
 * eye for a password, a list of units or what the caller draws. Typed text is first cleaned by
 * FieldInput and then goes to `report`, which hands the caller either the bare text or the text
 * with the id of the unit. The caller keeps the text and gives it back as `value`, while the
 * chosen unit, the visibility of a password and the offered numbers are state in here.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { h, w } from '../../core/theme/sizing';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { DropDown } from '../choices/DropDown';
import { FieldTitle } from '../FieldTitle';
import { IconOrPicture } from '../IconOrPicture';
import { SVG } from '../icons/SVG';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { CallingCode, type CallingCodeProps } from './CallingCode';
import { FieldBox } from './FieldBox';
import { FieldInput, type FieldProps } from './FieldInput';
import { searchInData } from './searchInData';

/**
 * The `id` is what `onChangeText` reports, and the `name` is what the list of units shows.
 */
export interface Unit {
  id: number;
  name: string;
}

/**
 * The search looks only at `mobile`. `calling_code` has no "+", since the row adds it, and the two
 * together are the key of a row, so a pair must not occur twice.
 */
export interface SavedNumber {
  mobile: string;
  calling_code: string;
  country_code: string;
}

/** A value with a unit reports both, also when another unit is chosen. */
type Reports =
  | {
      units?: false;
      unitsValues?: undefined;
      unitId?: undefined;
      onChangeText?: (text: string) => void;
    }
  | {
      units: true;
      unitsValues: readonly Unit[];
      /** The one to begin with, else the first. */
      unitId?: number;
      onChangeText?: (value: { val?: string; unit?: number }) => void;
    };

/**
 * `onChangeText` is left out because `Reports` gives it another argument with units than without.
 */
type CustomInputMarketProps = Omit<FieldProps, 'onChangeText'> &
  CallingCodeProps &
  Reports & {
    /** Stands above the box. */
    headerTitle?: string;
    required?: boolean;
    /**
     * Called on a press anywhere on the box, before an editable text takes the focus. With
     * `editable` false it makes the box a button, named by the title, or else the placeholder, and
     * the value.
     */
    onPress?: () => void;
    iconSvgName?: string;
    svgColor?: string;
    /** The address of a picture, for want of an icon. */
    imageUri?: string;
    /** Draws what stands at the end of a field without a mode of its own. */
    leftComponet?: () => ReactNode;
    secureInput?: boolean;
    eyeColor?: string;
    phoneInput?: boolean;
    /**
     * Several lines: FieldInput puts its own height of h(95) after the h(54) of `styles.text`, so
     * the taller one holds.
     */
    textArea?: boolean;
    /** Offers the saved numbers that contain what is typed. */
    autoCompelete?: boolean;
    autoCompeleteData?: readonly SavedNumber[];
    /**
     * Gets the whole saved number. The caller has to put it into `value`, as the field doesn't
     * report it through `onChangeText`.
     */
    onPressAutoComplete?: (number: SavedNumber) => void;
    style?: StyleProp<ViewStyle>;
    inputViewStyle?: StyleProp<ViewStyle>;
    /**
     * `styles.text` comes after it, so flex, height and font stay as they are here, but a colour
     * given here does show.
     */
    inputStyle?: StyleProp<TextStyle>;
  };

/** The field of the market section and of the shop edition's forms. */
export function CustomInputMarket({
  headerTitle,
  required,
  onPress,
  iconSvgName,
  svgColor,
  imageUri,
  leftComponet,
  secureInput = false,
  eyeColor = myColors.primary,
  phoneInput = false,
  textArea = false,
  autoCompelete = false,
  autoCompeleteData = [],
  onPressAutoComplete,
  style,
  inputViewStyle,
  inputStyle,
  callingCode,
  onChangeCallingCode,
  setCountryCode,
  ...field
}: CustomInputMarketProps) {
  const { units, unitsValues, unitId, onChangeText, ...text } = field;
  const [isShown, setIsShown] = useState(false);
  // Read on the first render only. An unknown `unitId` falls back to the first unit, and an empty
  // list leaves no unit at all.
  const [unit, setUnit] = useState(
    unitsValues?.find(({ id }) => id === unitId) ?? unitsValues?.[0],
  );
  const [suggestions, setSuggestions] = useState<readonly SavedNumber[]>([]);

  // Spreading `unit` gives an empty object where there is none, so `id` becomes undefined instead
  // of the destructuring throwing. Without units a missing text is reported as an empty one,
  // because that callback takes a string.
  const report = (val: string | undefined, { id } = { ...unit }) => {
    if (units) onChangeText?.({ val, unit: id });
    else onChangeText?.(val ?? '');
  };
  const suggest = (typed: string) =>
    searchInData(
      { data: autoCompeleteData, searchTxt: typed, keyOfSearch: 'mobile', autoComplete: true },
      setSuggestions,
    );

  // The first mode that is set wins: a phone field shows its calling code even if it also has
  // units.
  const end = () => {
    if (phoneInput) {
      return (
        <CallingCode
          callingCode={callingCode}
          onChangeCallingCode={onChangeCallingCode}
          setCountryCode={setCountryCode}
        />
      );
    }
    if (secureInput) {
      const Glyph = isShown ? EyeOff : Eye;
      return (
        <Touchable
          small
          label={strings(isShown ? 'Hide password' : 'Show password')}
          onPress={() => setIsShown(!isShown)}
        >
          <Glyph size={25} color={eyeColor} />
        </Touchable>
      );
    }
    if (units) {
      return (
        <DropDown
          options={unitsValues}
          chosen={unit}
          onChoose={(chosen) => {
            setUnit(chosen);
            // The new unit is passed along because `unit` keeps the old one until the next render.
            // The text is the caller's `value`, so choosing "g" beside a value of "5" reports val
            // "5" with the id of "g".
            report(text.value, chosen);
          }}
          label={headerTitle}
          arrow={<SVG source="DropDownArrow" color={svgColor} />}
          style={styles.units}
        />
      );
    }
    return leftComponet?.();
  };

  return (
    <View style={style}>
      <FieldTitle title={headerTitle} required={required} width={w(331)} />
      <FieldBox
        onPress={onPress}
        label={headerTitle ?? text.placeholder}
        value={text.value}
        editable={text.editable}
        style={[styles.box, textArea && styles.area, inputViewStyle]}
      >
        <IconOrPicture
          iconSvgName={iconSvgName}
          imageUri={imageUri}
          color={svgColor ?? darvoMyColors.textColorInWhiteBG}
          size={20}
        />
        <FieldInput
          placeholderTextColor={darvoMyColors.inputPlaceholderDarvo}
          {...text}
          label={headerTitle}
          onChangeText={(typed) => {
            // The text is already cleaned here: "0562" in a phone field arrives as "562", so saved
            // numbers are searched without the leading zeros.
            report(typed);
            if (autoCompelete) suggest(typed);
          }}
          onFocus={() => autoCompelete && setSuggestions(autoCompeleteData)}
          phone={phoneInput}
          area={textArea}
          secureTextEntry={secureInput && !isShown}
          style={[inputStyle, styles.text]}
        />
        <View style={styles.end}>{end()}</View>
      </FieldBox>
      {suggestions.length > 0 && (
        <View style={styles.suggestions}>
          {suggestions.map((number) => (
            <Touchable
              key={`${number.calling_code} ${number.mobile}`}
              onPress={() => {
                setSuggestions([]);
                onPressAutoComplete?.(number);
              }}
              style={styles.suggestion}
            >
              <Text style={styles.number}>{`+${number.calling_code}  ${number.mobile}`}</Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: w(331),
    minHeight: h(54),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: myColors.inputFocusBorder,
    borderRadius: 15,
    backgroundColor: myColors.inputbackgroundColor,
  },
  area: { height: h(95) },
  text: { flex: 1, height: h(54), fontFamily: myfonts.ExtraLight, fontSize: 16 },
  end: { minWidth: w(50), alignItems: 'center', justifyContent: 'center' },
  units: { width: 100, height: 30 },
  suggestions: {
    width: w(313),
    alignSelf: 'center',
    borderBottomStartRadius: 15,
    borderBottomEndRadius: 15,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.15)',
  },
  suggestion: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  // A phone number reads from left to right in every language.
  number: { fontFamily: myfonts.Light, fontSize: 13, writingDirection: 'ltr', color: '#000000' },
});
