/*
 * Shows a row of five stars as one radio group; the owner keeps the rating and gets the number of
 * the star pressed. With a rating of 3, the first three stars are full, but just the third is
 * checked, since one radio of a group may be. A rating of 0 leaves all empty and unchecked.
 */
import { Image, StyleSheet, View } from 'react-native';

import { PngImages } from '../PngImages';
import { Touchable } from '../Touchable';

interface StarChoiceProps {
  /** What is rated, for screen readers. */
  label: string;
  rating: number;
  onChange: (rating: number) => void;
}

const stars = [1, 2, 3, 4, 5];

/** Gives one to five whole stars. */
export const StarChoice = ({ label, rating, onChange }: StarChoiceProps) => (
  <View role="radiogroup" aria-label={label} style={styles.row}>
    {stars.map((star) => (
      <Touchable
        key={star}
        small
        role="radio"
        label={String(star)}
        aria-checked={star === rating}
        onPress={() => onChange(star)}
      >
        <Image
          source={star <= rating ? PngImages.fullStar : PngImages.emptyStar}
          style={styles.star}
        />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  star: { width: 32, height: 32 },
});
