/*
 * Draws one name with its price beside it, or the name alone in the middle when there is no price.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { useMyColors } from '../core/theme/Theme';

interface AddedLineProps {
  name?: string;
  /**
   * Only undefined counts as no price; a 0 is drawn. Numbers appear unformatted, so callers pass
   * finished text where a currency is wanted.
   */
  price?: number | string;
}

/** What went into the cart, and for how much. */
export function AddedLine({ name, price }: AddedLineProps) {
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <View style={styles.line}>
      <Text style={[styles.name, price === undefined && styles.alone]}>{name}</Text>
      {price !== undefined && <Text style={[textStyles.heading, { color }]}>{price}</Text>}
    </View>
  );
}

/**
 * The name fills the row, which pushes the price to its end and gives `alone` the full width to
 * centre in.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  name: { ...textStyles.heading, flex: 1, fontFamily: myfonts.Bold },
  alone: { textAlign: 'center' },
});
