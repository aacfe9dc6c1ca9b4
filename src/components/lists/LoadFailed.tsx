/*
 * Draws a failure message with a button to try again, and a second button to go back only when the
 * caller hands in `onBack`.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { AlertText } from '../AlertText';
import { CustomButton } from '../buttons/CustomButton';

interface LoadFailedProps {
  /**
   * Shown as it stands, so it must come in already translated; only the button titles go through
   * `strings`.
   */
  text: string;
  onRetry: () => void;
  /** For a page of which nothing else is there. */
  onBack?: () => void;
}

/** Stands where something could not be loaded. */
export const LoadFailed = ({ text, onRetry, onBack }: LoadFailedProps) => (
  <View style={styles.box}>
    <AlertText style={styles.text}>{text}</AlertText>
    <CustomButton opionalButton title={strings('Try again')} onPress={onRetry} />
    {onBack && <CustomButton opionalButton title={strings('Back')} onPress={onBack} />}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, padding: 24 },
  text: { ...textStyles.row, textAlign: 'center' },
});
