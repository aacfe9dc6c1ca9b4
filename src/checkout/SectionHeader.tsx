import { StyleSheet } from 'react-native';

import { SectionTitle } from '../components/headers/SectionTitle';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

/** The title of a part of the checkout. */
export const SectionHeader = ({ title }: { title: string }) => (
  <SectionTitle title={title} titleStyle={styles.title} />
);

const styles = StyleSheet.create({
  title: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.textDarkNew },
});
