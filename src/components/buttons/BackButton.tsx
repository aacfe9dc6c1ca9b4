/*
 * Draws the back button of a screen, which leaves the screen first and then calls the optional
 * onPress. The arrow points right where text runs from right to left, and left otherwise.
 */
import { StyleSheet } from 'react-native';

import { isRTL, strings } from '../../core/localisation/Localization';
import { HeaderSVG } from '../icons/HeaderSVG';
import { Touchable } from '../Touchable';
import { backBox, type BackNavigation } from './backBox';

interface BackButtonProps {
  navigation: BackNavigation;
  /** Called once the screen has been left. */
  onPress?: () => void;
}

export function BackButton({ navigation, onPress }: BackButtonProps) {
  const goBack = () => {
    navigation.goBack();
    onPress?.();
  };

  return (
    <Touchable
      small
      label={strings('Back')}
      onPress={goBack}
      pressedOpacity={1}
      style={[backBox, styles.flat]}
    >
      <HeaderSVG source={isRTL ? 'ArrowRight' : 'ArrowLeft'} />
    </Touchable>
  );
}

/**
 * Comes after backBox in the style list, so this lighter shadow replaces the one there.
 */
const styles = StyleSheet.create({ flat: { boxShadow: '0 1px 2px rgba(0, 0, 0, 0.1)' } });
