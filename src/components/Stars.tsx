import { Image, StyleSheet, View } from 'react-native';

import { isRTL } from '../core/localisation/Localization';
import { PngImages } from './PngImages';

interface StarsProps {
  rating?: number;
  size?: keyof typeof looks;
  /** What a screen reader says; without it the stars are decoration, as beside a text that tells them. */
  label?: string;
}

/** A rating out of five, to the nearest half star. */
export function Stars({ rating = 0, size = 'large', label }: StarsProps) {
  const { side, gap, full, half, empty } = looks[size];
  const halves = Math.round(rating * 2);

  return (
    <View
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
      style={[styles.row, { gap }]}
    >
      {places.map((place) => (
        <Image
          key={place}
          source={halves >= place * 2 ? full : halves === place * 2 - 1 ? half : empty}
          style={{ width: side, height: side }}
        />
      ))}
    </View>
  );
}

const places = [1, 2, 3, 4, 5];

const looks = {
  large: {
    side: 32,
    gap: 8,
    full: PngImages.fullStar,
    half: isRTL ? PngImages.halfStarRTL : PngImages.halfStar,
    empty: PngImages.emptyStar,
  },
  small: {
    side: 16,
    gap: 2,
    full: PngImages.fullStarSmall,
    half: isRTL ? PngImages.halfStarRTL : PngImages.halfStarSmall,
    empty: PngImages.emptyStarSmall,
  },
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
