import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface CategoryCardProps {
  title?: string;
  imageUri?: string;
  textColor?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

interface ChoosableCardProps extends CategoryCardProps {
  /** Of one that can be chosen; the others lead on. */
  checked?: boolean;
}

export interface CategoryCircleProps extends ChoosableCardProps {
  /** A packaged picture or an icon, in place of the picture at an address. */
  imageSrc?: ImageSourcePropType;
  iconSvgName?: string;
}

/** A department or category as a round picture over its title. */
export function CategoryCircle({
  title,
  imageUri,
  imageSrc,
  iconSvgName,
  textColor = '#404040',
  checked,
  onPress,
  style,
}: CategoryCircleProps) {
  const circle = [styles.circle, checked && styles.checkedCircle];
  const content = (
    <>
      {imageSrc || iconSvgName ? (
        <View style={circle}>
          {imageSrc && <Image source={imageSrc} style={styles.packaged} />}
          <SVG source={iconSvgName} />
        </View>
      ) : (
        <Picture uri={imageUri} contentFit="cover" style={circle} />
      )}
      <Text style={[styles.title, { color: textColor }, checked && styles.checkedTitle]}>
        {title}
      </Text>
    </>
  );
  if (!onPress) return <View style={[styles.column, style]}>{content}</View>;
  return (
    <Touchable
      role={checked === undefined ? 'button' : 'radio'}
      aria-checked={checked}
      onPress={onPress}
      style={[styles.column, style]}
    >
      {content}
    </Touchable>
  );
}

/** The same for one of several categories, and for a main product. */
export const SecoundaryDepartmanetCard = (card: ChoosableCardProps) => (
  <CategoryCircle {...card} textColor={myColors.textPrimaryLight} />
);
export const MainProductCard = SecoundaryDepartmanetCard;

/** A category as a tile with its title on the picture. */
export const SecoundaryDepartmanetCard2 = ({
  title,
  imageUri,
  onPress,
  style,
}: CategoryCardProps) => (
  <Touchable onPress={onPress} style={[styles.tile, style]}>
    <Picture uri={imageUri} contentFit="cover" style={StyleSheet.absoluteFill} />
    <Text style={styles.tileTitle}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  column: { width: 70, alignItems: 'center', gap: 8 },
  circle: {
    width: 62,
    height: 62,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#FFFFFF',
    borderRadius: 31,
    backgroundColor: '#FFFCF3',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
    // A mouse would drag the picture alone out of what can be turned.
    pointerEvents: 'none',
  },
  packaged: { width: 60, height: 60 },
  checkedCircle: { borderWidth: 2, borderColor: '#648C74' },
  title: { ...textStyles.text, textAlign: 'center' },
  checkedTitle: { fontFamily: myfonts.SemiBold, color: '#0A4C26' },
  tile: {
    aspectRatio: 4 / 3,
    justifyContent: 'flex-end',
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#FFFCF3',
  },
  tileTitle: {
    ...textStyles.name,
    paddingVertical: 8,
    paddingHorizontal: 6,
    textAlign: 'center',
    color: '#FFFFFF',
    backgroundColor: 'rgba(10, 76, 38, 0.72)',
  },
});
