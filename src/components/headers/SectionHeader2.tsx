import { StyleSheet } from 'react-native';

import { SectionTitle, type SectionTitleProps } from './SectionTitle';

type SectionHeader2Props = Pick<SectionTitleProps, 'title' | 'titleStyle' | 'subTitle' | 'style'>;

/** A plain title, set in from the sides of the screen. */
export const SectionHeader2 = ({ style, ...texts }: SectionHeader2Props) => (
  <SectionTitle {...texts} style={[styles.box, style]} />
);

const styles = StyleSheet.create({ box: { marginHorizontal: 16 } });
