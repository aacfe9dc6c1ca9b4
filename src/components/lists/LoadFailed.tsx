import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { CustomButton } from '../buttons/CustomButton';
import { Text } from '../Text';

interface LoadFailedProps {
  text: string;
  onRetry: () => void;
  /** For a page of which nothing else is there. */
  onBack?: () => void;
}

/** Stands where something could not be loaded. */
export const LoadFailed = ({ text, onRetry, onBack }: LoadFailedProps) => (
  <View style={styles.box}>
    <Text role="alert" style={styles.text}>
      {text}
    </Text>
    <CustomButton opionalButton title={strings('Try again')} onPress={onRetry} />
    {onBack && <CustomButton opionalButton title={strings('Back')} onPress={onBack} />}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, padding: 24 },
  text: { ...textStyles.row, textAlign: 'center' },
});
