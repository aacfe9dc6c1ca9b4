import { Path, Svg } from 'react-native-svg';

import type { Art } from '../Drawing';

const GRID = '0 0 24 24';

/** Lines in the manner of lucide: round ends and joins, two units wide on a grid of 24. */
export const lineArt =
  (...paths: string[]): Art =>
  ({ width, height, color, fill = 'none', strokeWidth = 2 }) => (
    <Svg width={width} height={height} viewBox={GRID}>
      {paths.map((path) => (
        <Path
          key={path}
          d={path}
          fill={fill}
          fillRule="evenodd"
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );

/** One filled shape. */
export const solidArt =
  (path: string, box = GRID): Art =>
  ({ width, height, color }) => (
    <Svg width={width} height={height} viewBox={box}>
      <Path d={path} fill={color} />
    </Svg>
  );

/** Shapes with colours of their own. */
export const paintedArt =
  (box: string, shapes: (readonly [color: string, path: string])[]): Art =>
  ({ width, height }) => (
    <Svg width={width} height={height} viewBox={box}>
      {shapes.map(([color, path]) => (
        <Path key={path} d={path} fill={color} />
      ))}
    </Svg>
  );

/** A shape in the main colour on one in the second. */
export const twoToneArt =
  (ground: string, path: string): Art =>
  ({ width, height, color, color2 }) => (
    <Svg width={width} height={height} viewBox={GRID}>
      <Path d={ground} fill={color2} />
      <Path d={path} fill={color} />
    </Svg>
  );
