import type { StyleProp, ViewStyle } from 'react-native';

import { disc } from '../components/buttons/disc';
import { offeredByCard } from '../components/cardActions';
import { SVG } from '../components/icons/SVG';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';

interface HeartButtonProps {
  /** Of the product. */
  name?: string;
  liked: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The heart on the card of a product. */
export const HeartButton = ({ name = '', liked, onPress, style }: HeartButtonProps) => (
  <Touchable
    {...offeredByCard}
    small
    role="checkbox"
    aria-checked={liked}
    label={strings('Like {{name}}', { name })}
    onPress={onPress}
    style={[disc, style]}
  >
    <SVG source={liked ? 'FullHeart' : 'EmptyHeart'} width={14} height={14} />
  </Touchable>
);
