/*
 * Draws a title in a row as wide as the field below it, with a red star behind it if the field is
 * required.
 */
import { StyleSheet, View } from 'react-native';

import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { HeaderText4 } from './headers/HeaderTexts';
import { Text } from './Text';

interface FieldTitleProps {
  title?: string;
  /**
   * Draws the star and checks nothing; without a title there is no star either.
   */
  required?: boolean;
  /** Of what it stands above. */
  width: number;
}

/** The title above a field or a choice; nothing without a title. */
export const FieldTitle = ({ title, required = false, width }: FieldTitleProps) =>
  title ? (
    <View style={[styles.row, { width }]}>
      <HeaderText4 text={title} color={myColors.black} fontFamily={myfonts.ExtraLight} />
      {required && <Text style={styles.star}>*</Text>}
    </View>
  ) : null;

/**
 * The row is centred, so its title starts at the field's edge only if that field is centred and
 * has the same width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 4, marginBottom: 5 },
  star: { ...textStyles.row, color: myColors.red2 },
});
