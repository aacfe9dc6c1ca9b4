import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface AddedLineProps {
  name?: string;
  price?: number | string;
}

/** What went into the cart, and for how much. */
export const AddedLine = ({ name, price }: AddedLineProps) => (
  <View style={styles.line}>
    <Text style={[styles.name, price === undefined && styles.alone]}>{name}</Text>
    {price !== undefined && <Text style={styles.price}>{price}</Text>}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  name: { flex: 1, fontFamily: myfonts.Bold, fontSize: 18, color: myColors.textDarkNew },
  alone: { textAlign: 'center' },
  price: { fontFamily: myfonts.Medium, fontSize: 18, color: myColors.primary },
});
