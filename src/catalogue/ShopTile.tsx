import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/routing/pages';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import type { Shop } from './records';

export interface ShopCardProps {
  shop: Shop;
  /** What a tap does instead of opening the shop's page. */
  onPress?: () => void;
  /** For a shop among those that can be chosen: whether it is the one. */
  choosen?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface ShopTileProps extends ShopCardProps {
  disabled?: boolean;
  /** Its wide picture; the logo stands in for it. */
  cover?: string;
  /** What a screen reader says besides the shop's name, kind and rating. */
  details?: (string | false)[];
  /** Lies on the picture. */
  tag?: ReactNode;
  pictureStyle?: ImageStyle;
  /** What it tells of the shop, mostly in lines. */
  children: ReactNode;
}

/** A shop in a list. */
export function ShopTile({
  shop,
  onPress,
  choosen,
  disabled,
  cover = shop.banner,
  details = [],
  tag,
  pictureStyle,
  style,
  children,
}: ShopTileProps) {
  const { navigate } = useNavigation();
  const { name, department, rating } = shop;
  const rated = !!rating && `${strings('Rate')} ${rating}`;

  return (
    <Touchable
      label={[name, department?.name, rated, ...details].filter(Boolean).join(', ')}
      disabled={disabled}
      {...(choosen !== undefined && { role: 'radio', 'aria-checked': choosen })}
      onPress={onPress ?? (() => navigate(...pages().shop(shop)))}
      style={[styles.card, style]}
    >
      <Picture
        uri={cover || shop.image}
        contentFit="cover"
        style={[styles.picture, pictureStyle]}
      />
      {tag}
      {children}
    </Touchable>
  );
}

interface ShopLineProps {
  /** What the text is; it stands above it where one line has no room for both. */
  label?: string;
  text?: string;
  /** What stands before the text, and at the far end of the line. */
  before?: ReactNode;
  end?: ReactNode;
  isName?: boolean;
}

export const ShopLine = ({ label, text, before, end, isName = false }: ShopLineProps) => (
  <View style={[styles.line, !!label && styles.wrapping]}>
    {before}
    {!!label && <Text style={styles.text}>{label}</Text>}
    <Text style={[styles.text, isName && textStyles.name]}>{text}</Text>
    <View style={styles.end}>{end}</View>
  </View>
);

export const ShopLogo = ({ shop }: { shop: Shop }) => (
  <Picture uri={shop.image} contentFit="cover" style={styles.logo} />
);

/** A star with the rating, in words too where there is room. */
export const ShopRating = ({ rating, inWords = false }: { rating: number; inWords?: boolean }) => (
  <View style={styles.rating}>
    <SVG source="Star" />
    <Text style={styles.text}>{inWords ? `${strings('Rate')} ${rating}` : rating}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    padding: 8,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  picture: { height: 114, marginBottom: 8, borderRadius: 6, backgroundColor: myColors.gray7 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  wrapping: { flexWrap: 'wrap', rowGap: 0 },
  end: { marginStart: 'auto' },
  text: { ...textStyles.smallDetail, flexShrink: 1 },
  logo: { width: 24, height: 24, borderRadius: 12, backgroundColor: myColors.gray7 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
