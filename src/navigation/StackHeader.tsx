/*
 * Draws the bar above a screen from two sources: the look chosen for its route and the options the
 * screen sets itself. The look supplies height, colours and line; the options can override the
 * line and the style. A `CoverInFront` is drawn last, over the buttons, whenever the screen gains
 * focus.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackTitle } from '../components/headers/BackTitle';
import { myColors, useMyColors } from '../core/theme/Theme';
import { CoverInFront } from './CoverInFront';
import type { BarLook } from './routes/RouteTable';

/**
 * What a look leaves out falls back to the defaults in `StackHeader`.
 */
interface Look {
  height?: number;
  color?: string;
  tint?: string;
  line?: boolean;
}

/**
 * `palette` is excluded because its colours come from a hook and are known only while drawing.
 */
const looks: Record<Exclude<BarLook, 'palette'>, Look> = {
  plain: {},
  soft: { color: myColors.bgcolor, line: false },
  low: { color: myColors.bgcolor, line: false, height: 50 },
  primary: { color: myColors.primary, tint: myColors.white },
  primaryBar: { color: myColors.primary, tint: myColors.white, line: false },
};

type StackHeaderProps = NativeStackHeaderProps & { look: BarLook };

/**
 * The bar above a screen: the way back with the screen's `title`, and what it sets as `headerLeft`
 * and `headerRight`. It is drawn here, and not by the system, to look the same everywhere.
 */
export function StackHeader({ look, options, navigation, back }: StackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const palette = useMyColors();

  const {
    height = 56,
    color = myColors.white,
    tint = '#171717',
    line = true,
  } = look === 'palette' ? { color: palette.primary, tint: palette.white } : looks[look];
  // The line of the look is a mere default: a screen that sets `headerShadowVisible` decides for
  // itself.
  const { title, headerLeft, headerRight, headerStyle, headerShadowVisible = line } = options;
  // `back` is undefined on the first screen of a stack, where `BackTitle` then gets no `onPress`.
  const canGoBack = !!back;
  const button = { tintColor: tint, canGoBack };

  // The bar reaches up behind the status bar: with an inset of 24 and the default height it is 80
  // high, and its content keeps 56.
  return (
    <View
      style={[
        styles.bar,
        { height: top + height, paddingTop: top, backgroundColor: color },
        headerShadowVisible && styles.line,
        headerStyle,
      ]}
    >
      {headerLeft ? (
        headerLeft(button)
      ) : (
        <BackTitle title={title} color={tint} onPress={canGoBack ? navigation.goBack : undefined} />
      )}
      <View style={styles.end}>{headerRight?.(button)}</View>
      <CoverInFront />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: myColors.white },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: myColors.borderLine },
  end: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto', paddingEnd: 12 },
});
