import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface OrderBlockProps {
  picture?: ReactNode;
  title?: string;
  lines: (string | false | undefined)[];
  /** Room at its end for a button that stands above it. */
  roomAtEnd?: number;
}

/** A line or two of what an order's card tells, and what they are about. */
export const OrderBlock = ({ picture, title, lines, roomAtEnd }: OrderBlockProps) => (
  <View style={styles.block}>
    {picture}
    <View style={[styles.texts, { marginEnd: roomAtEnd }]}>
      <Text style={styles.title}>{title}</Text>
      {lines.map(
        (line, index) =>
          !!line && (
            <Text key={index} style={styles.line}>
              {line}
            </Text>
          ),
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 8,
    backgroundColor: myColors.gray3,
  },
  texts: { flex: 1, gap: 2 },
  title: { ...textStyles.text, color: myColors.textDark },
  line: textStyles.name,
});
