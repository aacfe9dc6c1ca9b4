/*
 * Draws a small disc with a white tick, in the theme's colour for text on white.
 */
import { StyleSheet, View } from 'react-native';

import { myColors, useMyColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';

/** Marks the chosen one of several cards, over its corner. */
export function CornerCheck() {
  const { textColorInWhiteBG: backgroundColor } = useMyColors();
  return (
    <View style={[styles.disc, { backgroundColor }]}>
      <SVG source="Check2" width={14} height={14} color={myColors.white} />
    </View>
  );
}

/**
 * The disc reaches 8 beyond the card's corner. It ignores touches, so a tap on it reaches what
 * lies below.
 */
const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: -8,
    start: -8,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    pointerEvents: 'none',
  },
});
