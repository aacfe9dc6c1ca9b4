/*
 * Gives Button the form styles.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { FormStyles } from '../FormStyles';
import { Button } from './Button';

interface SubmitButtonProps {
  title?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * With a pressedOpacity of 1 a press does not show; `style` can override the container.
 */
export const SubmitButton = ({ style, ...button }: SubmitButtonProps) => (
  <Button
    {...button}
    pressedOpacity={1}
    style={[FormStyles.btnContainer, style]}
    titleStyle={FormStyles.btnTxt}
  />
);
