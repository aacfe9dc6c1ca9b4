/*
 * Draws a text between two thin lines, as the sign-in pages use it above the social logins.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';

/** A line with a text in its middle. */
export const Divider = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text style={styles.text}>{text}</Text>
    <View style={styles.line} />
  </View>
);

/**
 * Both lines have `flex: 1` and share the width the text leaves over; a long text may shrink and
 * wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8 },
  line: { flex: 1, height: 1, backgroundColor: '#DADADA' },
  text: { flexShrink: 1, fontFamily: myfonts.Regular, fontSize: 14, color: '#737373' },
});
