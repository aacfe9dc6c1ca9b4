/*
 * Gives Button the full width, the primary colour and a large white spinner, and builds its icon
 * from a name.
 */
import { StyleSheet } from 'react-native';

import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { Button } from './Button';
import { ButtonIcon } from './ButtonIcon';

export interface PrimaryButtonProps {
  title?: string;
  onPress?: () => void;
  loading?: boolean;
  disabled?: boolean;
  iconSvgName?: string;
  /**
   * In points, without the scaling by w that CustomButton applies; 0 counts as not given and
   * becomes 10.
   */
  iconMargin?: number;
}

/** A button as wide as the room it stands in. */
export const PrimaryButton = ({ iconSvgName, iconMargin, ...button }: PrimaryButtonProps) => (
  <Button
    {...button}
    icon={<ButtonIcon source={iconSvgName} style={{ marginStart: iconMargin || 10 }} />}
    spinnerColor={myColors.white}
    spinnerSize="large"
    style={styles.box}
    titleStyle={textStyles.button}
  />
);

/**
 * A minimum height, so a title of several lines can make the button taller.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    minHeight: 52,
    borderRadius: 8,
    backgroundColor: myColors.primary,
  },
});
