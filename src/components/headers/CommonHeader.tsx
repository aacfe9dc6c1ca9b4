import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { textStyles } from '../../core/theme/textStyles';
import type { BackNavigation } from '../buttons/backBox';
import { ImageBackButton } from '../buttons/ImageBackButton';
import { Text } from '../Text';

interface CommonHeaderProps {
  label?: string;
  navigation: BackNavigation;
  /** The buttons at the end of the row. */
  children?: ReactNode;
}

/** The way back, a label, and what a page adds. */
export const CommonHeader = ({ label, navigation, children }: CommonHeaderProps) => (
  <View style={styles.row}>
    <ImageBackButton navigation={navigation} />
    {!!label && (
      <Text role="heading" numberOfLines={1} style={styles.label}>
        {label}
      </Text>
    )}
    <View style={styles.buttons}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 15,
  },
  label: { ...textStyles.heading, flexShrink: 1, textAlign: 'center' },
  // As wide as the way back when it is empty, so that the label stands in the middle.
  buttons: { minWidth: 32, flexDirection: 'row', alignItems: 'center' },
});
