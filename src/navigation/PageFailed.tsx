/*
 * Draws a centred failure message with a way to try again and, if the caller passes one, a button
 * that leads back.
 */
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';

interface PageFailedProps {
  onRetry: () => void;
  /** Absent where no way leads back. */
  onBack?: () => void;
}

/** Stands where a page can't be drawn. */
export const PageFailed = ({ onRetry, onBack }: PageFailedProps) => (
  <View style={styles.page}>
    <LoadFailed text={strings('This page can’t be shown right now')} onRetry={onRetry} />
    {onBack && <CustomButton title={strings('Back')} onPress={onBack} />}
  </View>
);

/**
 * `flex: 1` takes the whole height, without which the content would not be centred vertically.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
