import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';
import { shownAtOnce } from '../Touchable';
import type { Drawing, Drawings } from './Drawing';

type Look = {
  /** 0 counts as not given, as for the height. */
  width?: number;
  height?: number;
  color?: string;
  color2?: string;
  fill?: string;
  rotateDegree?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  onPress?: () => void;
};

type NameOf<D> = Extract<keyof D, string>;

type Labelled<D> = { [N in NameOf<D>]: D[N] extends { label: string } ? N : never }[NameOf<D>];

/** Names may come from data. An icon that can be pressed has to have a name to be read out. */
export type IconProps<D extends Drawings> = Look & { source?: NameOf<D> | (string & {}) } & (
    { onPress?: undefined } | { accessibilityLabel: string } | { source: Labelled<D> }
  );

/** The component that draws the icon of a table by its name, and nothing for any other name. */
export const iconRegistry = <D extends Drawings>(drawings: D) =>
  function Icon({ source = '', ...look }: IconProps<D>) {
    const drawing = Object.hasOwn(drawings, source) ? drawings[source] : undefined;
    return drawing ? <DrawnIcon drawing={drawing} {...look} /> : null;
  };

/** A table of name constants: each name under itself. */
export const nameTable = <D extends Drawings>(drawings: D) =>
  Object.fromEntries(Object.keys(drawings).map((name) => [name, name])) as {
    readonly [N in NameOf<D>]: N;
  };

function DrawnIcon({
  drawing,
  rotateDegree,
  style,
  onPress,
  ...look
}: Look & { drawing: Drawing }) {
  const { art: Art, size = 24, fill = 'none', label } = drawing;
  const [naturalWidth, naturalHeight] = typeof size === 'number' ? [size, size] : size;
  const width = look.width || naturalWidth;
  const height = look.height || naturalHeight;
  const color = look.color ?? drawing.color ?? myColors.primary;

  const picture = (
    <Art
      width={width}
      height={height}
      color={color}
      color2={drawing.color2 && (look.color2 ?? drawing.color2)}
      fill={look.fill ?? (fill === true ? color : fill)}
      strokeWidth={drawing.strokeWidth}
    />
  );
  const frame = [
    { width, height },
    rotateDegree ? { transform: [{ rotate: `${rotateDegree}deg` }] } : undefined,
    style,
  ];

  if (!onPress) {
    return (
      <View style={frame} aria-hidden={!drawing.hasWords}>
        {picture}
      </View>
    );
  }

  // Padding instead of a hit slop, which browsers ignore.
  const room = { x: Math.max(0, (TOUCH - width) / 2), y: Math.max(0, (TOUCH - height) / 2) };
  return (
    <View style={frame}>
      <Pressable
        {...shownAtOnce}
        role="button"
        accessibilityLabel={look.accessibilityLabel ?? (label && strings(label))}
        onPress={onPress}
        style={({ pressed }) => [
          {
            paddingHorizontal: room.x,
            paddingVertical: room.y,
            marginHorizontal: -room.x,
            marginVertical: -room.y,
          },
          pressed && styles.pressed,
        ]}
      >
        {picture}
      </Pressable>
    </View>
  );
}

/** The least side of what a finger can hit. */
const TOUCH = 44;

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
