/*
 * Draws a square button with a locating icon that turns into a spinner while the position is being
 * looked up. The lookup itself belongs to the caller, which also says when it is running.
 */
import { ActivityIndicator, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myColors } from '../core/theme/Theme';

interface MyPositionButtonProps {
  /**
   * Changes the icon and aria-busy only. Presses still reach onPress meanwhile, so the caller
   * decides what a second one does.
   */
  locating: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Brings a map to where the customer is. */
export const MyPositionButton = ({ locating, onPress, style }: MyPositionButtonProps) => (
  <Touchable
    label={strings('My position')}
    aria-busy={locating}
    onPress={onPress}
    style={[styles.button, style]}
  >
    {locating ? <ActivityIndicator color={myColors.white} /> : <SVG source="MDLocate" />}
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: myColors.primaryLight,
  },
});
