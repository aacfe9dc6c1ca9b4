import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors, useMyColors } from '../core/theme/Theme';

interface OrderBarProps {
  title: string;
  total?: string;
  /** The total is not known at the moment. */
  isChanging: boolean;
  /** The button that orders, and what it asks. */
  children: ReactNode;
}

/** Stands at the end of a cart or of a page of its checkout: what it comes to, and the way on. */
export function OrderBar({ title, total, isChanging, children }: OrderBarProps) {
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Text style={textStyles.row}>{title}</Text>
        {isChanging ? (
          <ActivityIndicator size="small" color={color} />
        ) : (
          <Text aria-live="polite" style={[styles.total, { color }]}>
            {total}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 12,
    padding: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: myColors.borderLine,
    backgroundColor: myColors.white,
  },
  row: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  total: { ...textStyles.row, fontFamily: myfonts.SemiBold },
});
