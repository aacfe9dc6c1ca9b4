/*
 * Puts the back button and a centred title in one row. The title takes the room beside the button,
 * so its middle lies a little off the middle of the screen.
 */
import { StyleSheet, View } from 'react-native';

import { h, w } from '../../core/theme/sizing';
import type { BackNavigation } from '../buttons/backBox';
import { ImageBackButton } from '../buttons/ImageBackButton';
import { HeaderTitle } from './HeaderTitle';

interface HeaderViewProps {
  /**
   * May be left out: `HeaderTitle` then falls back to an empty text.
   */
  title?: string;
  navigation: BackNavigation;
}

/** The header row of the account's screens and of the orders. */
export const HeaderView = ({ title, navigation }: HeaderViewProps) => (
  <View style={styles.row}>
    <ImageBackButton navigation={navigation} />
    <HeaderTitle title={title} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: w(16),
    paddingVertical: h(16),
  },
});
