import { chance } from './chance';
import { between, distance, type Spot, type Tile } from './tile';
import { cornersOf, type Quarter } from './towns';

type Block = [Spot, Spot, Spot, Spot];

/** How many times a quarter was divided where its streets and its plots end. */
const streetsEnd = 7;
const plotsEnd = 10;

/** How often quarters are divided as seen from afar; nearer zooms show everything. */
const divisions: Record<number, number> = { 12: 2, 13: 5, 14: streetsEnd, 15: streetsEnd };

export interface QuarterPaths {
  wide: string;
  narrow: string;
  parks: string;
  houses: string;
}

/** Divides a quarter by streets again and again, and the last blocks into plots with houses. */
export function drawQuarter(tile: Tile, quarter: Quarter, paths: QuarterPaths) {
  const seed = quarter[0] * 4099 + quarter[1];
  const finest = divisions[tile.zoom] ?? plotsEnd;
  const tilt = 0.28 * (chance(seed, 1) - 0.5);
  const looseness = 0.25 * chance(seed, 2);
  const { left, top, right, bottom } = tile.edges();

  const isNear = (block: Block) =>
    Math.max(...block.map(([x]) => x)) > left &&
    Math.min(...block.map(([x]) => x)) < right &&
    Math.max(...block.map(([, y]) => y)) > top &&
    Math.min(...block.map(([, y]) => y)) < bottom;

  const divide = (block: Block, path: number, depth: number) => {
    if (!isNear(block)) return;
    if (depth >= 2 && depth <= streetsEnd && chance(seed, path, 3) < 0.022) {
      paths.parks += tile.area(inset(block, 0.04));
      return;
    }
    if (depth === plotsEnd) {
      if (chance(seed, path, 4) < 0.85) {
        paths.houses += tile.area(inset(block, 0.16 + 0.08 * chance(seed, path, 5)));
      }
      return;
    }
    if (depth >= finest) return;

    const [a, b, c, d] = block;
    const lying = distance(a, b) + distance(c, d) > distance(b, c) + distance(d, a);
    const [one, two, three, four]: Block = lying ? block : [b, c, d, a];
    const share = 0.5 + looseness * (chance(seed, path, 6) - 0.5);
    const lean = depth < 2 ? tilt : 0;
    const start = between(one, two, share + lean);
    const end = between(four, three, share - lean);
    if (depth < streetsEnd) paths[depth < 2 ? 'wide' : 'narrow'] += tile.line([start, end]);
    divide([one, start, end, four], path * 2, depth + 1);
    divide([start, two, three, end], path * 2 + 1, depth + 1);
  };
  divide(cornersOf(quarter), 1, 0);
}

/** Moves the corners of a block towards its middle. */
function inset(block: Block, share: number) {
  const middle = between(between(block[0], block[2], 0.5), between(block[1], block[3], 0.5), 0.5);
  return block.map((corner) => between(corner, middle, share * 2));
}
