import { gridRange, spotAt } from './grid';
import type { Spot, Tile } from './tile';
import { isBuiltUp } from './towns';

export type RoadKind = 'avenue' | 'street' | 'track';

/** Every second line of the grid is a bigger road, every fourth a still bigger one, and so on. */
const biggest = 4;
export function rankOf(line: number) {
  let rank = 0;
  while (rank < biggest && line % 2 ** (rank + 1) === 0) rank++;
  return rank;
}

/** Small roads appear from near only, those of the open country from nearer still. */
const inTownFrom = [12, 11, 10, 10, 9];
const inCountryFrom = [16, 15, 13, 11, 9];

/** The roads between the quarters and through the open country. */
export function mainRoads(tile: Tile) {
  const paths: Record<RoadKind, string> = { avenue: '', street: '', track: '' };
  const { columns, rows } = gridRange(tile);

  const follow = (
    line: number,
    { from, to }: typeof rows,
    spot: (step: number) => Spot,
    inTown: (step: number) => boolean,
  ) => {
    const rank = rankOf(line);
    let kind: RoadKind | undefined;
    let road: Spot[] = [];
    for (let step = from; step < to; step++) {
      const town = inTown(step);
      const shown = tile.zoom >= (town ? inTownFrom : inCountryFrom)[rank]!;
      const next = shown ? (town ? (rank > 1 ? 'avenue' : 'street') : 'track') : undefined;
      if (next !== kind) {
        if (kind) paths[kind] += tile.line(road);
        road = [spot(step)];
        kind = next;
      }
      road.push(spot(step + 1));
    }
    if (kind) paths[kind] += tile.line(road);
  };

  for (let column = columns.from; column <= columns.to; column++) {
    follow(
      column,
      rows,
      (row) => spotAt(column, row),
      (row) => isBuiltUp(column, row) || isBuiltUp(column - 1, row),
    );
  }
  for (let row = rows.from; row <= rows.to; row++) {
    follow(
      row,
      columns,
      (column) => spotAt(column, row),
      (column) => isBuiltUp(column, row) || isBuiltUp(column, row - 1),
    );
  }
  return paths;
}
