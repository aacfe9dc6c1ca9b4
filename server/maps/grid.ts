import type { Spot, Tile } from './tile';

/**
 * The main roads lie on one endless grid that is turned and gently bent, so that each town has its
 * own directions. A position on the grid is a column and a row; whole numbers are crossings.
 */
const spacing = 1200;
const turn = -0.75;

/** Waves that bend the grid: their length and how far they turn a road. */
const waves = [
  { length: 380_000, slope: 0.22 },
  { length: 17_000, slope: 0.16 },
  { length: 5_300, slope: 0.1 },
];

const sway = (along: number) =>
  waves.reduce(
    (sum, { length, slope }) =>
      sum + ((slope * length) / (2 * Math.PI)) * Math.sin((along / length) * 2 * Math.PI),
    0,
  );

const rotate = ([x, y]: Spot, angle: number): Spot => [
  x * Math.cos(angle) - y * Math.sin(angle),
  x * Math.sin(angle) + y * Math.cos(angle),
];

export function spotAt(column: number, row: number): Spot {
  const [x, y] = [column * spacing, row * spacing];
  return rotate([x + sway(y), y + sway(x + 1000)], turn);
}

/** The way back has no formula, but each round comes several times closer. */
export function gridPosition(spot: Spot): [column: number, row: number] {
  const [x, y] = rotate(spot, -turn);
  let guess: Spot = [x, y];
  for (let round = 0; round < 14; round++) {
    guess = [x - sway(guess[1]), y - sway(guess[0] + 1000)];
  }
  return [guess[0] / spacing, guess[1] / spacing];
}

/** The columns and rows that can touch a tile. */
export function gridRange(tile: Tile) {
  const { left, top, right, bottom } = tile.edges();
  const middle = (left + right) / 2;
  const centre = (top + bottom) / 2;
  const around = [left, middle, right].flatMap((x) =>
    [top, centre, bottom].map((y) => gridPosition([x, y])),
  );
  const reach = (axis: 0 | 1) => {
    const all = around.map((position) => position[axis]);
    return { from: Math.floor(Math.min(...all)) - 1, to: Math.ceil(Math.max(...all)) + 1 };
  };
  return { columns: reach(0), rows: reach(1) };
}
