import { StyleSheet, type TextProps } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

/** Stands above a part of a page of the account. */
export const PageHeading = ({ style, ...text }: TextProps) => (
  <Text role="heading" {...text} style={[styles.heading, style]} />
);

const styles = StyleSheet.create({
  heading: { fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.black3 },
});
