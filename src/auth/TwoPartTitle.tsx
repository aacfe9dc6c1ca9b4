import { StyleSheet } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

/** A heading whose end stands out. */
export const TwoPartTitle = ({ start, end }: { start: string; end: string }) => (
  <Text role="heading" style={styles.start}>
    {start}
    <Text style={styles.end}>{end}</Text>
  </Text>
);

const styles = StyleSheet.create({
  start: {
    marginBottom: 12,
    fontFamily: myfonts.ExtraLight,
    fontSize: 16,
    textAlign: 'center',
    color: myColors.textPrimary,
  },
  end: { fontFamily: myfonts.Medium, color: myColors.primary },
});
