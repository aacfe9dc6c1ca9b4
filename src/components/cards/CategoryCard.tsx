/*
 * Draws a pressable card with a title and an arrow above a picture. The arrow is turned by 180
 * degrees where text runs from left to right, and left as drawn otherwise.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { isRTL } from '../../core/localisation/Localization';
import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';
import { Picture } from '../Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface CategoryCardProps {
  title?: string;
  imageUri?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const CategoryCard = ({ title, imageUri, onPress, style }: CategoryCardProps) => (
  <Touchable onPress={onPress} style={[styles.card, style]}>
    <View style={styles.top}>
      <Text style={styles.title}>{title}</Text>
      <SVG source="Arrow" color={myColors.primary} rotateDegree={isRTL ? 0 : 180} />
    </View>
    <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
  </Touchable>
);

/**
 * Card and picture are both w(155) wide and have to change together: a `style` that widens the
 * card leaves the picture as it is. The title may shrink, so a long one wraps instead of pushing
 * the arrow out.
 */
const styles = StyleSheet.create({
  card: {
    width: w(155),
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: myColors.gray3,
  },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 10,
  },
  title: { ...textStyles.title, flexShrink: 1, color: myColors.primary },
  picture: { width: w(155), height: h(180), borderRadius: 10 },
});
