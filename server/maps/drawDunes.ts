import { chance } from './chance';
import { spotAt } from './grid';
import type { Spot, Tile } from './tile';

const inEachSquare = 24;
const points = [-1, -0.6, -0.2, 0.2, 0.6, 1];

/** Crests of sand, so that open desert too is seen to move; nearer ones show smaller crests. */
export function drawDunes(tile: Tile, column: number, row: number) {
  let path = '';
  for (let index = 0; index < inEachSquare; index++) {
    const length = 700 / (index + 1) ** 0.7;
    if (length * tile.scale < 28) break;
    const random = (seed: number) => chance(column, row, index, seed);
    const [x, y] = spotAt(column + random(1), row + random(2));
    const slope = 0.5 * random(3) - 0.1;
    const crest = points.map((along): Spot => {
      const aside = along * slope + 0.35 * along * along;
      return [x + (along * length) / 2, y + (aside * length) / 2];
    });
    path += tile.line(crest);
  }
  return path;
}
