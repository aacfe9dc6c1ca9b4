/*
 * Draws categories as tiles in two sizes: half-width ones for a grid of two columns and small ones
 * of a fixed width. Both show the category's picture and name, leave the tap to the caller and
 * take their border and background from one shared object. The half-width tile also needs its
 * index, from which it works out which corner to leave square.
 */
import { StyleSheet, View } from 'react-native';

import type { Category } from '../../catalogue/records';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';

interface CategoryTileProps {
  category: Category;
  onPress: () => void;
}

interface MarketCategoryProps extends CategoryTileProps {
  /** Its place in a grid of two columns. */
  cardIndex: number;
}

/** A part of a department of goods. */
export function MarketCategory({ category, cardIndex, onPress }: MarketCategoryProps) {
  // The lower corner at the edge of the screen.
  const corner = cardIndex % 2 ? styles.squareEnd : styles.squareStart;
  // Tile and picture get the same corner style, so they are square at the same place: index 0
  // stands in the start column and gets squareStart, index 1 in the end column and gets squareEnd.
  return (
    <Touchable onPress={onPress} style={[styles.half, corner]}>
      <View style={[styles.picture, corner]}>
        <Picture uri={category.image} contentFit="cover" style={StyleSheet.absoluteFill} />
      </View>
      <Text style={[textStyles.heading, styles.name]}>{category.name}</Text>
    </Touchable>
  );
}

/** What clinics offer of one kind. */
export const ClinicCategory = ({ category, onPress }: CategoryTileProps) => (
  <Touchable onPress={onPress} style={styles.service}>
    <Picture uri={category.image} contentFit="cover" style={styles.icon} />
    <Text style={[textStyles.title, styles.name]}>{category.name}</Text>
  </Touchable>
);

/**
 * As a plain string, 'center' would be too wide a type for alignItems once this is spread into a
 * style; as const keeps it literal.
 */
const card = {
  alignItems: 'center',
  borderWidth: 1,
  borderColor: myColors.cardBorder,
  backgroundColor: myColors.white,
} as const;

/**
 * The 48 is the padding of 16 at both sides and the gap of 16 between the columns, as AnimalNeeds
 * sets them. On a screen 390 wide a tile gets (390 - 48) / 2 = 171; any wider, and the second tile
 * would wrap to the next row.
 */
const styles = StyleSheet.create({
  half: {
    ...card,
    width: (screenWidth - 48) / 2,
    minHeight: 206,
    gap: 8,
    padding: 10,
    borderRadius: 30,
  },
  squareStart: { borderBottomStartRadius: 0 },
  squareEnd: { borderBottomEndRadius: 0 },
  picture: {
    width: '100%',
    height: 142,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: myColors.gray7,
  },
  name: { textAlign: 'center' },
  service: {
    ...card,
    width: 140,
    minHeight: 126,
    justifyContent: 'center',
    gap: 10,
    padding: 8,
    borderRadius: 10,
  },
  icon: { width: 60, height: 60, borderRadius: 8 },
});
