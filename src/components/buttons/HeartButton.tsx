/*
 * Draws the like toggle of a card as a checkbox on a white disc. It keeps no state: a press only
 * calls onPress, and the icon turns once the caller passes another liked.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';
import type { offeredByCard } from '../cardActions';
import { SVG } from '../icons/SVG';
import { Touchable } from '../Touchable';
import { disc } from './disc';

/**
 * A card that offers liking through cardActions can pass offeredByCard here, which hides the
 * button from a phone's screen reader.
 */
interface HeartButtonProps extends Partial<typeof offeredByCard> {
  /** Of the product or ad. */
  name?: string;
  liked: boolean;
  look?: keyof typeof icons;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The heart or bookmark on a card. */
export const HeartButton = ({
  name = '',
  liked,
  look = 'heart',
  style,
  ...button
}: HeartButtonProps) => (
  <Touchable
    {...button}
    small
    role="checkbox"
    aria-checked={liked}
    label={strings('Like {{name}}', { name })}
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
