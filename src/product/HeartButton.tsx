/*
 * Draws a heart or bookmark as a checkbox that is labelled with the product's name. It keeps no
 * state: a press only calls onPress, and the picture turns when the caller passes the new liked.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { disc } from '../components/buttons/disc';
import { offeredByCard } from '../components/cardActions';
import { SVG } from '../components/icons/SVG';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myColors } from '../core/theme/Theme';

interface HeartButtonProps {
  /** Of the product. */
  name?: string;
  liked: boolean;
  /**
   * The keys of icons are the looks; liked picks the second picture of the pair, so a liked
   * bookmark draws BookmarkDarvoSelected.
   */
  look?: keyof typeof icons;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The heart on the card of a product. */
export const HeartButton = ({
  name = '',
  liked,
  look = 'heart',
  onPress,
  style,
}: HeartButtonProps) => (
  <Touchable
    {...offeredByCard}
    small
    role="checkbox"
    aria-checked={liked}
    label={strings('Like {{name}}', { name })}
    onPress={onPress}
    style={[disc, style]}
  >
    <SVG source={icons[look][liked ? 1 : 0]} width={14} height={14} color={myColors.red} />
  </Touchable>
);

/** Each while it is clear, and turned. */
const icons = {
  heart: ['EmptyHeart', 'FullHeart'],
  bookmark: ['BookmarkDarvo', 'BookmarkDarvoSelected'],
} as const;
