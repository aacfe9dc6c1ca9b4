import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface FieldBoxProps {
  onPress?: () => void;
  /** What a screen reader says where the box is a button: the name of the field and what it holds. */
  label?: string;
  value?: string;
  editable?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The box around a field. That of a read-only field with `onPress` is a button. */
export function FieldBox({
  onPress,
  label = '',
  value,
  editable = true,
  style,
  children,
}: FieldBoxProps) {
  const isButton = !editable && !!onPress;

  return (
    <Pressable
      onPress={onPress}
      accessible={isButton}
      tabIndex={isButton ? 0 : -1}
      role={isButton ? 'button' : undefined}
      aria-label={isButton ? [label, value].filter(Boolean).join(', ') : undefined}
      style={style}
    >
      {children}
    </Pressable>
  );
}
