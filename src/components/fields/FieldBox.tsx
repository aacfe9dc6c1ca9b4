import { useRef, useState, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useMyColors } from '../../core/theme/Theme';
import type { TextInputHandle } from '../TextInput';
import { Touchable } from '../Touchable';
import { FieldContext } from './FieldContext';

interface FieldBoxProps {
  onPress?: () => void;
  /** What a screen reader says where the box is a button: the name of the field and what it holds. */
  label?: string;
  value?: string;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The box around a text. All of it leads to the text, and its border shows that the text has the focus.
 * That of a read-only field with `onPress` is a button.
 */
export function FieldBox({
  onPress,
  label = '',
  value,
  editable = true,
  style,
  children,
}: FieldBoxProps) {
  const input = useRef<TextInputHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  const { textColorInWhiteBG: borderColor } = useMyColors();
  const isButton = !editable && !!onPress;

  const press = () => {
    onPress?.();
    if (editable) input.current?.focus();
  };

  return (
    <FieldContext value={{ input, isButton, setIsFocused }}>
      <Touchable
        small
        onPress={press}
        pressedOpacity={1}
        accessible={isButton}
        tabIndex={isButton ? 0 : -1}
        role={isButton ? 'button' : undefined}
        label={isButton ? [label, value].filter(Boolean).join(', ') : undefined}
        style={[style, isFocused && { borderColor }]}
      >
        {children}
      </Touchable>
    </FieldContext>
  );
}
