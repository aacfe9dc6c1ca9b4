/*
 * Decides which squares of the street grid are built up, by spreading a ragged disc around each
 * emirate and region. The resulting set is computed at the first question and kept, and the
 * outlines of the towns are derived from it in the same lazy way. Roads and routes ask it square
 * by square.
 */
import { emirates, type Point } from '../places';
import { chance } from './chance';
import { isOnLand } from './coast';
import { gridPosition, spotAt } from './grid';
import { once } from './once';
import { distance, toMap, toPoint, type Spot } from './tile';

/** A square of the grid with buildings, by its column and row. */
export type Quarter = [column: number, row: number];

/**
 * Unique as long as rows span less than 2 ** 20. A bit shift instead would overflow 32 bits for
 * large columns.
 */
const key = (column: number, row: number) => column * 2 ** 20 + row;

const quarters = once(() => {
  const found = new Map<number, Quarter>();
  const settle = (place: { lat: number; lng: number }, radius: number) => {
    const centre = toMap(place);
    const [column, row] = gridPosition(centre).map(Math.floor) as Quarter;
    // Only 12 squares each way are tried, so a much larger radius would be cut off at this box.
    for (let c = column - 12; c <= column + 12; c++) {
      for (let r = row - 12; r <= row + 12; r++) {
        const away = distance(centre, spotAt(c + 0.5, r + 0.5));
        // Halving the indexes gives blocks of two by two squares the same chance. For a radius of
        // 9500, a chance of 0 reaches 6650 and 1 reaches 11400.
        const reach = radius * (0.7 + 0.5 * chance(c >> 1, r >> 1));
        if (away < reach) found.set(key(c, r), [c, r]);
      }
    }
  };
  for (const emirate of Object.values(emirates).flat()) {
    settle(emirate, 9500);
    for (const area of emirate.regions) settle(area, 5500);
  }
  return found;
});

export const isBuiltUp = (column: number, row: number) => quarters().has(key(column, row));

/** A place in town so many metres away from another, each number in its own direction. */
export function townNear(point: Point, away: number, number: number): Point {
  const [x, y] = toMap(point);
  const around = Array.from({ length: 12 }, (_, turn): Spot => {
    // Tries twelve directions 30 degrees apart. Successive numbers begin 150 degrees apart, so
    // twelve in a row all begin differently.
    const angle = ((number * 5 + turn) / 12) * 2 * Math.PI;
    return [x + away * Math.cos(angle), y + away * Math.sin(angle)];
  });
  const inTown = around.find((spot) => {
    const [column, row] = gridPosition(spot).map(Math.floor) as Quarter;
    return isBuiltUp(column, row) && isOnLand(spot);
  });
  // With no direction in town, the first one is taken, wherever it lies.
  return toPoint(inTown ?? around[0]!);
}

export const cornersOf = ([column, row]: Quarter): [Spot, Spot, Spot, Spot] => [
  spotAt(column, row),
  spotAt(column + 1, row),
  spotAt(column + 1, row + 1),
  spotAt(column, row + 1),
];

/** The edges of the towns: all sides with a quarter on one hand only, joined to closed rounds. */
export const townOutlines = once(() => {
  // End corners by start corner; a corner has two where quarters touch only diagonally.
  const sides = new Map<number, Quarter[]>();
  const addSide = (from: Quarter, to: Quarter) => {
    const start = key(...from);
    sides.set(start, [...(sides.get(start) ?? []), to]);
  };
  // Sides run the same way round each quarter, so as many arrive at a corner as leave it and each
  // walk below closes.
  for (const [c, r] of quarters().values()) {
    if (!isBuiltUp(c, r - 1)) addSide([c, r], [c + 1, r]);
    if (!isBuiltUp(c + 1, r)) addSide([c + 1, r], [c + 1, r + 1]);
    if (!isBuiltUp(c, r + 1)) addSide([c + 1, r + 1], [c, r + 1]);
    if (!isBuiltUp(c - 1, r)) addSide([c, r + 1], [c, r]);
  }

  const outlines: Spot[][] = [];
  for (const start of sides.keys()) {
    const outline: Spot[] = [];
    // Taking a side removes it, so none is walked twice; corners already used up leave an empty
    // outline, which is dropped.
    let next = sides.get(start)?.pop();
    while (next) {
      outline.push(spotAt(...next));
      next = sides.get(key(...next))?.pop();
    }
    if (outline.length) outlines.push(outline);
  }
  return outlines;
});
