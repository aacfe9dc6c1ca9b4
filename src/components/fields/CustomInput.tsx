/*
 * Dresses `MarkedField` in one of two looks and passes it the remaining props untouched. The flags
 * choose styles and the picture at the end; text and its changes go straight between the owner and
 * `MarkedField`.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';
import { MarkedField, type MarkedFieldProps } from './MarkedField';

/**
 * With `border` set, the usual box is dropped whole, so width, padding and background must come
 * from `styleBorder`; without one, just the row layout is left. `styleBorder` has no effect unless
 * `border` is set.
 */
interface CustomInputProps extends MarkedFieldProps {
  /** The field opens a list. */
  list?: boolean;
  /** `styleBorder` takes the place of the usual box. */
  border?: boolean;
  styleBorder?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/** The field of amounts, names and messages. */
export const CustomInput = ({
  list = false,
  border = false,
  styleBorder,
  inputStyle,
  ...field
}: CustomInputProps) => (
  <MarkedField
    {...field}
    boxStyle={[styles.row, border ? styleBorder : styles.box]}
    textStyle={[styles.text, border && styles.tall, inputStyle]}
    after={list && <SVG source="Goto" width={20} height={20} />}
  />
);

/**
 * `tall` is applied after `text` and replaces its height alone; the caller's `inputStyle` follows
 * both and can override either.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    width: '100%',
    alignSelf: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.inputbackgroundColor,
  },
  text: { ...textStyles.field, flex: 1, minWidth: w(90), height: h(48) },
  tall: { height: h(54) },
});
