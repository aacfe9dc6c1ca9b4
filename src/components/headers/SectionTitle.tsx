import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface SectionTitleProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitle?: string;
  /** What stands before the title, right behind it, and at the far end of the line. */
  before?: ReactNode;
  marks?: ReactNode;
  end?: ReactNode;
  /** Draws a thin rule above the line. */
  TopBorder?: boolean;
  /** Makes the whole line a button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The line above a section of a screen, which SectionHeader and its kin give their looks. */
export function SectionTitle({
  title,
  titleStyle,
  subTitle,
  before,
  marks,
  end,
  TopBorder = false,
  onPress,
  style,
}: SectionTitleProps) {
  const line = (
    <View style={[TopBorder && styles.ruled, style]}>
      <View style={styles.row}>
        {before}
        <Text role="heading" style={[styles.title, titleStyle]}>
          {title}
          {marks}
        </Text>
        {end}
      </View>
      {!!subTitle && <Text style={styles.subTitle}>{subTitle}</Text>}
    </View>
  );
  if (!onPress) return line;
  return (
    // Around the button: a screen reader finds no heading inside one.
    <View role="heading">
      <Touchable small onPress={onPress}>
        {line}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  ruled: { paddingTop: 12, borderTopWidth: 0.6, borderTopColor: myColors.borderLine },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { ...textStyles.heading, flex: 1, fontFamily: myfonts.SemiBold },
  subTitle: { ...textStyles.remark, marginTop: 4 },
});
