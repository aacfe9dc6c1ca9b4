/*
 * Lines up an optional element, a heading and a close button above a thin line. It keeps no state;
 * `onClose` goes straight to the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { textStyles } from '../../core/theme/textStyles';
import { CloseButton } from '../buttons/CloseButton';
import { Text } from '../Text';

interface PanelHeaderProps {
  title?: string;
  /** Stands before the title. */
  before?: ReactNode;
  onClose?: () => void;
}

/** The row at the top of a panel. */
export const PanelHeader = ({ title, before, onClose }: PanelHeaderProps) => (
  <View style={styles.header}>
    {before}
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <CloseButton onPress={onClose} />
  </View>
);

/**
 * `flex: 1` gives the title all the width left over, which holds the close button at the end
 * whether or not `before` is there.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D4D4D4',
  },
  title: { ...textStyles.heading, flex: 1 },
});
