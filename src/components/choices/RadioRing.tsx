import { StyleSheet, View } from 'react-native';

import { myColors } from '../../core/theme/Theme';

/** The mark of a row that can be chosen: a ring, which is filled when it is. */
export const RadioRing = ({ checked }: { checked: boolean }) => (
  <View style={styles.ring}>{checked && <View style={styles.dot} />}</View>
);

const styles = StyleSheet.create({
  ring: {
    width: 14,
    height: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: myColors.primary,
    borderRadius: 7,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: myColors.primary },
});
