/*
 * Shows a round picture over a centred title, the whole of it pressable.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';

interface CategoryCircleProps {
  title?: string;
  imageUri?: string;
  textColor?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The text colour is laid over the title's style, and its default applies only when the prop is
 * undefined.
 */
export const CategoryCircle = ({
  title,
  imageUri,
  textColor = '#404040',
  onPress,
  style,
}: CategoryCircleProps) => (
  <Touchable onPress={onPress} style={[styles.column, style]}>
    <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
    <Text style={[styles.title, { color: textColor }]}>{title}</Text>
  </Touchable>
);

/**
 * A radius of 31 is half the side of 62, which makes the picture a circle; the column of 70 leaves
 * 4 on either side of it, and a longer title wraps within that width.
 */
const styles = StyleSheet.create({
  column: { width: 70, alignItems: 'center', gap: 8 },
  picture: {
    width: 62,
    height: 62,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 31,
    backgroundColor: '#FFFCF3',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  title: { fontFamily: myfonts.Regular, fontSize: 14, lineHeight: 18, textAlign: 'center' },
});
