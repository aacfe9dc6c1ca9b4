import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';
import { LoadingAnimation } from './LoadingAnimation';

interface LoaderProps {
  /** The app's own animation in place of a spinner. */
  animationLoader?: boolean;
  color?: string;
  small?: boolean;
  /** Without it what lies behind is dimmed. */
  closeOpacity?: boolean;
}

/** The loading view, which fills its box. */
export const Loader = ({
  animationLoader = false,
  color = myColors.primary,
  small = false,
  closeOpacity = false,
}: LoaderProps) => (
  <View
    role="progressbar"
    aria-label={strings('Loading')}
    style={[styles.box, !closeOpacity && styles.dimmed]}
  >
    {animationLoader ? (
      <LoadingAnimation />
    ) : (
      <ActivityIndicator size={small ? 'small' : 'large'} color={color} />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: 'rgba(0,0,0,.4)' },
});
