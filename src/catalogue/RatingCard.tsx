/*
 * Lays out one review: a picture beside the name, the time, the stars and the comment. One of
 * three pictures is drawn, in the order packaged picture, address, default avatar. The time goes
 * through `timeText`, for which `dateText` steps in when the caller has no wording of its own.
 */
import dayjs from 'dayjs';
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
import { Stars } from '../components/Stars';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { screenWidth } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

export interface RatingCardProps {
  name?: string;
  /** A packaged picture; it comes before `imageUri`. */
  imageSource?: ImageSourcePropType;
  imageUri?: string;
  comment?: string;
  /** When it was written. */
  time?: string;
  /** Tells that in another way than by the date. */
  timeText?: (time?: string) => string;
  /**
   * Left out, it counts as 0. The label of the stars already says the number, so the visible
   * number beside them is hidden from screen readers.
   */
  rating?: number;
  /**
   * Without it the card is a plain view and does not present itself as something to press.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What a customer has written, and the stars they gave. */
export function RatingCard({
  name,
  imageSource,
  imageUri,
  comment,
  time,
  timeText = dateText,
  rating = 0,
  onPress,
  style,
}: RatingCardProps) {
  const Card = onPress ? Touchable : View;

  return (
    <Card onPress={onPress} style={[styles.card, style]}>
      {imageSource && <Image source={imageSource} style={styles.picture} />}
      {!imageSource && imageUri && (
        <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
      )}
      {!imageSource && !imageUri && <SVG source="DefaultAvatar" width={42} height={42} />}
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name}>{name}</Text>
          <Text style={textStyles.smallRemark}>{timeText(time)}</Text>
        </View>
        <View style={styles.rating}>
          <Stars size="small" rating={rating} label={`${strings('Rating')} ${rating}`} />
          <Text aria-hidden style={textStyles.smallRemark}>
            {rating}
          </Text>
        </View>
        {!!comment && <Text style={styles.comment}>{comment}</Text>}
      </View>
    </Card>
  );
}

/**
 * Gives an empty text for a time that is missing or cannot be read, so the card never shows
 * "Invalid Date".
 */
function dateText(time?: string) {
  // `dayjs(undefined)` means now, which would date a review without a time today; null gives an
  // invalid date instead.
  const date = dayjs(time ?? null);
  return date.isValid() ? date.format('DD/MM/YYYY') : '';
}

/**
 * The picture is as large as the default avatar, 42 by 42, so the texts begin at the same place on
 * each card. The name's `flex: 1` pushes the time to the end of the line.
 */
const styles = StyleSheet.create({
  card: {
    width: screenWidth - 32,
    minHeight: 80,
    flexDirection: 'row',
    alignSelf: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: myColors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.08)',
  },
  picture: { width: 42, height: 42, borderRadius: 21, backgroundColor: myColors.gray7 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  name: { ...textStyles.name, flex: 1 },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  comment: { ...textStyles.paragraph, color: myColors.graynew },
});
