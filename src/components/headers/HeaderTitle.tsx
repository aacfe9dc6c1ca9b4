/*
 * Draws a heading on one line, centred by automatic side margins in the room its row leaves;
 * without a title it still holds a single space.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../Text';
import { HeaderTitleStyles } from './HeaderTitleStyles';

export const HeaderTitle = ({ title = '' }: { title?: string }) => (
  <View style={styles.box}>
    <Text role="heading" numberOfLines={1} style={HeaderTitleStyles.name}>
      {`${title} `}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { flexShrink: 1, marginHorizontal: 'auto', paddingHorizontal: 16 },
});
