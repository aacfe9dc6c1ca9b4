import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Button } from './Button';

export interface VariantButtonProps {
  title?: string;
  onPress?: () => void;
  /** The outlined variant. */
  opionalButton?: boolean;
  /** The dashed variant, which takes the box of the outlined one but not its title. */
  commentButton?: boolean;
  buttoWidth?: number;
  buttoHeight?: number;
  fontSize?: number;
  color?: string;
  /** Stands before the title. */
  before?: ReactNode;
  iconSvgName?: string;
  iconMargin?: number;
  loading?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface VariantLooks {
  primary: ViewStyle;
  optional: ViewStyle;
  comment: ViewStyle;
  primaryTitle: TextStyle;
  optionalTitle: TextStyle;
  /** Of the spinner, by title. */
  primarySpinner?: string;
  optionalSpinner?: string;
}

interface Props extends Omit<VariantButtonProps, 'iconSvgName' | 'iconMargin'> {
  looks: VariantLooks;
  icon?: ReactNode;
}

/** The main button in the variants that both its sections have. */
export const VariantButton = ({
  looks,
  opionalButton = false,
  commentButton = false,
  buttoWidth,
  buttoHeight,
  fontSize,
  color,
  style,
  ...button
}: Props) => (
  <Button
    {...button}
    spinnerColor={opionalButton ? looks.optionalSpinner : looks.primarySpinner}
    style={[
      { alignSelf: 'center' },
      commentButton ? looks.comment : opionalButton ? looks.optional : looks.primary,
      !!buttoWidth && { width: buttoWidth },
      !!buttoHeight && { height: buttoHeight },
      style,
    ]}
    titleStyle={[
      opionalButton ? looks.optionalTitle : looks.primaryTitle,
      !!fontSize && { fontSize, lineHeight: fontSize + 5 },
      !!color && { color },
    ]}
  />
);
