import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { FieldBox } from './FieldBox';
import { FieldInput, type FieldProps } from './FieldInput';

export interface MarkedFieldProps extends Omit<FieldProps, 'style'> {
  onPress?: () => void;
  /** "Normal" marks the hint as required, "Optional" as optional. */
  inputType?: string;
  /** What any other type adds to the hint. */
  otherMark?: string;
  textArea?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface Looks {
  boxStyle: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
  before?: ReactNode;
  after?: ReactNode;
}

/** A field whose hint says whether it has to be filled in. */
export function MarkedField({
  onPress,
  placeholder = '',
  inputType = 'Normal',
  otherMark = REQUIRED,
  textArea = false,
  style,
  boxStyle,
  textStyle,
  before,
  after,
  ...field
}: MarkedFieldProps & Looks) {
  const hint = placeholder + (marks[inputType] ?? otherMark);

  return (
    <View style={style}>
      <FieldBox
        onPress={onPress}
        label={hint}
        value={field.value}
        editable={field.editable}
        style={boxStyle}
      >
        {before}
        <FieldInput {...field} placeholder={hint} area={textArea} style={textStyle} />
        {after}
      </FieldBox>
    </View>
  );
}

const REQUIRED = ' *';
const marks: Partial<Record<string, string>> = {
  Normal: REQUIRED,
  Optional: ` ( ${strings('optional')} )`,
};
