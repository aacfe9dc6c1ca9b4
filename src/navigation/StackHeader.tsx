import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HeaderSVG } from '../components/icons/HeaderSVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { isRTL, strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors, useMyColors } from '../core/theme/Theme';
import type { HeaderLook } from './routes/RouteTable';

interface Look {
  height?: number;
  color?: string;
  tint?: string;
  line?: boolean;
}

const looks: Record<Exclude<HeaderLook, 'hidden' | 'thin' | 'palette'>, Look> = {
  plain: {},
  low: { height: 50 },
  grey: { color: myColors.bgcolor },
  primary: { color: myColors.primary, tint: myColors.white },
  primaryBar: { color: myColors.primary, tint: myColors.white, line: false },
};

type StackHeaderProps = NativeStackHeaderProps & { look: Exclude<HeaderLook, 'hidden'> };

/**
 * The bar above a screen: the way back with the screen's `title`, and what it sets as `headerLeft`
 * and `headerRight`. It is drawn here, and not by the system, to look the same everywhere.
 */
export function StackHeader({ look, options, navigation, back }: StackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const palette = useMyColors();

  if (look === 'thin') return <View style={[styles.bar, { height: Math.max(top, 20) }]} />;

  const {
    height = 56,
    color = myColors.white,
    tint = '#171717',
    line = true,
  } = look === 'palette' ? { color: palette.primary, tint: palette.white } : looks[look];
  const { title, headerLeft, headerRight, headerStyle, headerShadowVisible = line } = options;
  const canGoBack = !!back;
  const button = { tintColor: tint, canGoBack };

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
    </View>
  );
}

interface BackTitleProps {
  title?: string;
  color: string;
  /** Absent where no way leads back. */
  onPress?: () => void;
}

/** The title leads back too, but is read out as a title. */
const BackTitle = ({ title, color, onPress }: BackTitleProps) => (
  <View style={styles.start}>
    {onPress && (
      <Touchable label={strings('Back')} onPress={onPress} style={styles.back}>
        <HeaderSVG
          source={isRTL ? 'ArrowRight' : 'ArrowLeft'}
          color={color}
          width={25}
          height={25}
        />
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
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: myColors.white },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: myColors.borderLine },
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', paddingStart: 4 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, paddingHorizontal: 8, fontFamily: myfonts.Regular, fontSize: 18 },
  end: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto', paddingEnd: 12 },
});
