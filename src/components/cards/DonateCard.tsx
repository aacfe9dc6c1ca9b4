/*
 * Draws a picture beside a title, a description and a donate button. Only the button reacts to
 * presses; the card around it is a plain view.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { CustomButton } from '../buttons/CustomButton';
import { Picture } from '../Picture';
import { Text } from '../Text';

interface DonateCardProps {
  title?: string;
  describtion?: string;
  imageUri?: string;
  buttonTitle?: string;
  /** What the donate button does. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The default title is looked up at each render that lacks one, not once at load. A fontSize of 14
 * gives the button's title a line height of 19 in VariantButton.
 */
export const DonateCard = ({
  title,
  describtion,
  imageUri,
  buttonTitle = strings('Donate'),
  onPress,
  style,
}: DonateCardProps) => (
  <View style={[styles.card, style]}>
    <Picture uri={imageUri} contentFit="contain" style={styles.picture} />
    <View style={styles.texts}>
      <Text style={textStyles.name}>{title}</Text>
      <Text style={textStyles.smallRemark}>{describtion}</Text>
      <CustomButton
        title={buttonTitle}
        buttoHeight={h(32)}
        fontSize={14}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  </View>
);

/**
 * The texts take what the picture leaves: if w changed nothing, 215 - 16 - 83 - 8 = 108, enough
 * for the button's minimum of 95. Its alignSelf overrides the centring in VariantButton.
 */
const styles = StyleSheet.create({
  card: {
    width: w(215),
    flexDirection: 'row',
    gap: 8,
    padding: 8,
    borderRadius: 10,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.15)',
  },
  picture: { width: w(83), height: h(80), borderRadius: 10 },
  texts: { flex: 1, gap: 4 },
  // The button is else as wide as the screen.
  button: { minWidth: w(95), alignSelf: 'flex-start', paddingHorizontal: 12 },
});
