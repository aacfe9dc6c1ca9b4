import { findPlace, type Point } from '../places';
import { isOnLand, landWithin } from './coast';
import { gridPosition, spotAt } from './grid';
import { rankOf } from './roads';
import { between, distance, toMap, toPoint, type Spot } from './tile';
import { isBuiltUp } from './towns';

/** Nobody is led farther, and roads lead no farther around, in metres. */
const FARTHEST = 150_000;
const AROUND = 15_000;

/** A crossing of the grid. */
type Crossing = [column: number, row: number];

/** Where a way joins the road between two crossings. */
interface Joint {
  spot: Spot;
  ends: [Crossing, Crossing];
  /** How long the road is for each metre of it. */
  effort: number;
}

const keyOf = ([column, row]: Crossing) => `${column},${row}`;

/** Wide roads are better than narrow ones, those better than tracks, and all better than a swim. */
function effortOf([column, row]: Crossing, [toColumn, toRow]: Crossing, land: Spot[][]) {
  const isColumn = column === toColumn;
  const [c, r] = [Math.min(column, toColumn), Math.min(row, toRow)];
  const rank = rankOf(isColumn ? column : row);
  const inTown = isBuiltUp(c, r) || (isColumn ? isBuiltUp(c - 1, r) : isBuiltUp(c, r - 1));
  const effort = inTown ? (rank > 1 ? 1 : 1.15) : rank > 1 ? 1.3 : 2.5;
  const [from, to] = [spotAt(column, row), spotAt(toColumn, toRow)];
  const isDry = [0, 0.25, 0.5, 0.75, 1].every((share) => isOnLand(between(from, to, share), land));
  return isDry ? effort : effort * 10;
}

function nearestOn(from: Spot, to: Spot, [x, y]: Spot) {
  const [across, down] = [to[0] - from[0], to[1] - from[1]];
  const share = ((x - from[0]) * across + (y - from[1]) * down) / (across ** 2 + down ** 2);
  return between(from, to, Math.min(1, Math.max(0, share)));
}

/** The nearest place on the roads around a quarter. */
function joinRoad(spot: Spot, land: Spot[][]): Joint {
  const [c, r] = gridPosition(spot).map(Math.floor) as Crossing;
  const sides: Joint['ends'][] = [
    [
      [c, r],
      [c + 1, r],
    ],
    [
      [c, r + 1],
      [c + 1, r + 1],
    ],
    [
      [c, r],
      [c, r + 1],
    ],
    [
      [c + 1, r],
      [c + 1, r + 1],
    ],
  ];
  const joints = sides.map((ends): Joint => {
    const [from, to] = ends;
    return {
      spot: nearestOn(spotAt(...from), spotAt(...to), spot),
      ends,
      effort: effortOf(from, to, land),
    };
  });
  const away = (joint: Joint) => distance(joint.spot, spot) * (joint.effort < 10 ? 1 : 10);
  return joints.reduce((best, joint) => (away(joint) < away(best) ? joint : best));
}

interface Reached {
  at: Crossing;
  effort: number;
  before?: Reached;
}

/** The crossings on the easiest way; always looks on from where the most promising one leads. */
function crossingsBetween(start: Joint, end: Joint, land: Spot[][]): Crossing[] {
  const open = new Map<string, Reached>();
  const done = new Set<string>();
  const reach = (at: Crossing, effort: number, before?: Reached) => {
    const known = open.get(keyOf(at));
    if (!done.has(keyOf(at)) && !(known && known.effort <= effort)) {
      open.set(keyOf(at), { at, effort, before });
    }
  };
  const toJoint = (at: Crossing, joint: Joint) => distance(spotAt(...at), joint.spot);
  for (const at of start.ends) reach(at, toJoint(at, start) * start.effort);

  let best: Reached | undefined;
  while (open.size) {
    const least = ({ at, effort }: Reached) => effort + toJoint(at, end);
    const next = [...open.values()].reduce((one, other) =>
      least(other) < least(one) ? other : one,
    );
    if (best && least(next) >= best.effort) break;
    open.delete(keyOf(next.at));
    done.add(keyOf(next.at));

    const [c, r] = next.at;
    if (end.ends.some((at) => keyOf(at) === keyOf(next.at))) {
      const effort = next.effort + toJoint(next.at, end) * end.effort;
      if (!best || effort < best.effort) best = { ...next, effort };
    }
    const neighbours: Crossing[] = [
      [c + 1, r],
      [c - 1, r],
      [c, r + 1],
      [c, r - 1],
    ];
    for (const at of neighbours) {
      const length = distance(spotAt(c, r), spotAt(...at));
      reach(at, next.effort + length * effortOf(next.at, at, land), next);
    }
  }

  const way: Crossing[] = [];
  for (let step = best; step; step = step.before) way.unshift(step.at);
  return way;
}

/** A way along the main roads that the map shows; none where nobody is served. */
export function roadBetween(from: Point, to: Point): Spot[] | undefined {
  const [start, end] = [toMap(from), toMap(to)];
  if (distance(start, end) > FARTHEST || !findPlace(from) || !findPlace(to)) return undefined;

  const land = landWithin({
    left: Math.min(start[0], end[0]) - AROUND,
    top: Math.min(start[1], end[1]) - AROUND,
    right: Math.max(start[0], end[0]) + AROUND,
    bottom: Math.max(start[1], end[1]) + AROUND,
  });
  const [entry, exit] = [joinRoad(start, land), joinRoad(end, land)];
  // Nearer to each other than by the road.
  const bySide = distance(start, entry.spot) + distance(end, exit.spot);
  if (distance(start, end) <= bySide + 0.2) return [start, end];

  const isSameRoad = String(entry.ends) === String(exit.ends);
  const crossings = isSameRoad ? [] : crossingsBetween(entry, exit, land);
  return [start, entry.spot, ...crossings.map((at) => spotAt(...at)), exit.spot, end];
}

/** The place after a share of a way. */
export function alongRoad(road: Spot[], share: number): Point {
  const lengths = road.slice(1).map((spot, index) => distance(road[index]!, spot));
  let left = lengths.reduce((sum, length) => sum + length, 0) * share;
  const piece = lengths.findIndex((length) => {
    if (left <= length) return true;
    left -= length;
    return false;
  });
  if (piece < 0) return toPoint(road.at(-1)!);
  return toPoint(between(road[piece]!, road[piece + 1]!, left / (lengths[piece] || 1)));
}
