import type { StyleProp, ViewStyle } from 'react-native';

import { SVG } from '../icons/SVG';

interface ButtonIconProps {
  /** Without a name nothing is drawn. */
  source?: string;
  color?: string;
  style: StyleProp<ViewStyle>;
}

export const ButtonIcon = (icon: ButtonIconProps) => <SVG width={24} height={24} {...icon} />;
