/*
 * Shows one choice as a card with picture, texts and extra price, and marks it when `checked`. The
 * card acts as a radio button but holds no state: a tap calls `onPress`, and the parent answers
 * with a new `checked`. A second button for the video appears only when a handler for it is given.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { w } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';

interface ShowItemCardProps {
  imageUri?: string;
  /**
   * Shown small above the description, and used as the spoken name only when there is no
   * description.
   */
  title?: string;
  descriptopn?: string;
  /** Comes on top. */
  price?: number | string;
  checked: boolean;
  onPress: () => void;
  /** Shows how it is done. */
  onPlayVideo?: () => void;
}

/** One of several choices, with its picture. */
export function ShowItemCard({
  imageUri,
  title,
  descriptopn,
  price,
  checked,
  onPress,
  onPlayVideo,
}: ShowItemCardProps) {
  const priceText = usePrice();
  const { textColorInWhiteBG: accent } = useMyColors();
  // A missing price, 0 and an empty text all give no extra. The text "0" is truthy and would be
  // shown, so a caller with prices as text has to filter out zero first, as the restaurant's
  // packages do.
  const extra = price ? priceText(price, '+') : '';
  const name = descriptopn || title || '';

  // Empty parts are filtered out of the label: "Rice" and "+5" are read as "Rice, +5", and without
  // a price just "Rice", with no comma left over. The price's Text is rendered even when empty,
  // which keeps its line in the layout. The video button stands outside the radio, so playing does
  // not choose the card.
  return (
    <View style={[styles.card, checked && { borderColor: accent }]}>
      <Touchable
        role="radio"
        aria-checked={checked}
        label={[name, extra].filter(Boolean).join(', ')}
        onPress={onPress}
        style={styles.content}
      >
        <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
        {!!title && <Text style={textStyles.smallDetail}>{title}</Text>}
        {!!descriptopn && <Text style={textStyles.text}>{descriptopn}</Text>}
        <Text style={[styles.price, { color: accent }]}>{extra}</Text>
      </Touchable>
      {onPlayVideo && (
        <Touchable
          small
          label={strings('Play the video of {{name}}', { name })}
          onPress={onPlayVideo}
          style={styles.video}
        >
          <SVG source="Youtube" width={24} height={24} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The picture starts 7 from the inner edge, so the video button at 11 lies 4 inside its corner.
 * `marginTop: 'auto'` keeps the price at the bottom when cards in a row are stretched to one
 * height.
 */
const styles = StyleSheet.create({
  card: {
    // Two and the beginning of a third fill a box of the page, which shows that there are more.
    width: w(128),
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  content: { flex: 1, gap: 4, padding: 7 },
  picture: { aspectRatio: 1, borderRadius: 6, backgroundColor: myColors.gray7 },
  price: { ...textStyles.name, marginTop: 'auto' },
  video: {
    position: 'absolute',
    top: 11,
    end: 11,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: myColors.white,
  },
});
