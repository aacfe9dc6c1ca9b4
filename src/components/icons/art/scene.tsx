import { View } from 'react-native';

import type { Art } from '../Drawing';

type Piece = {
  art: Art;
  /** Where its top left corner stands. */
  at: readonly [x: number, y: number];
  size: number;
  /** Drawn in the second colour, in white, or as a pale ground in the main colour. */
  tone?: 'second' | 'white' | 'ground';
  /** What its shapes are filled with. */
  fill?: 'tone' | 'white' | 'none';
  /** The width of its lines. */
  line?: number;
};

const WHITE = '#FFFFFF';

/** A small picture put together from icons, with lines of one width whatever their size. */
export const scene =
  (width: number, ...pieces: Piece[]): Art =>
  (props) => {
    const scale = props.width / width;

    return (
      <View style={{ width: props.width, height: props.height }}>
        {pieces.map(({ art: Icon, at: [x, y], size, tone, fill = 'none', line = 2.5 }) => {
          const color =
            tone === 'white' ? WHITE : (tone === 'second' && props.color2) || props.color;
          const fills = { tone: color, white: WHITE, none: 'none' };

          return (
            <View
              key={`${x} ${y} ${size}`}
              style={{
                position: 'absolute',
                left: x * scale,
                top: y * scale,
                opacity: tone === 'ground' ? 0.1 : 1,
              }}
            >
              <Icon
                width={size * scale}
                height={size * scale}
                color={color}
                fill={fills[fill]}
                strokeWidth={(line * 24) / size}
              />
            </View>
          );
        })}
      </View>
    );
  };

/** The same for layouts that run from right to left. */
export const mirrored =
  (Scene: Art): Art =>
  (props) => (
    <View style={{ transform: [{ scaleX: -1 }] }}>
      <Scene {...props} />
    </View>
  );
