import { StyleSheet, View } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { Text } from '../Text';
import { EmptyAnimation } from './EmptyAnimation';

/** What shows where there is nothing to show; in the middle of its box, or at its top. */
export const NoData = ({ top = false }: { top?: boolean }) => (
  <View style={[styles.box, !top && styles.middle]}>
    <EmptyAnimation />
    <Text style={styles.text}>{strings('noData')}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center' },
  middle: { justifyContent: 'center' },
  text: { ...textStyles.title, fontFamily: myfonts.Bold },
});
