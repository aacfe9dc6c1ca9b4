/*
 * Draws the start of a header: an arrow button, whatever the caller puts beside it, and a title on
 * one line. `onPress` decides the form. With it, both the arrow and the title lead back; without
 * it, neither the arrow nor `before` is drawn and the title stands alone with a wider inset. The
 * arrow points right in right-to-left languages, where back lies on that side.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRTL, strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { HeaderSVG } from '../icons/HeaderSVG';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface BackTitleProps {
  /** Stands before the title. */
  before?: ReactNode;
  /**
   * An empty or absent title draws no heading at all, just the button.
   */
  title?: string;
  /**
   * Colours the arrow and the title alike.
   */
  color?: string;
  /** Absent where no way leads back. */
  onPress?: () => void;
}

/** The title leads back too, but is read out as a title. */
export const BackTitle = ({ before, title, color, onPress }: BackTitleProps) => (
  <View style={onPress ? styles.start : styles.alone}>
    {onPress && (
      <Touchable label={strings('Back')} onPress={onPress} style={styles.back}>
        <HeaderSVG
          source={isRTL ? 'ArrowRight' : 'ArrowLeft'}
          color={color}
          width={25}
          height={25}
        />
        {before}
      </Touchable>
    )}
    {!!title && (
      <Text role="heading" numberOfLines={1} onPress={onPress} style={[styles.title, { color }]}>
        {title}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingStart: 4 },
  // Where the content of the pages starts.
  alone: { flexShrink: 1, paddingStart: 8 },
  back: {
    minWidth: 44,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  title: {
    ...textStyles.heading,
    flexShrink: 1,
    paddingHorizontal: 8,
    fontFamily: myfonts.Regular,
  },
});
