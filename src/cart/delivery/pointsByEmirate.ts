import type { DeliveryPoint } from '../records';

interface EmiratePoints {
  id?: number;
  emirate?: string;
  points: DeliveryPoint[];
}

/** The pick-up points of each emirate, in the order in which the server names them. */
export function pointsByEmirate(points: DeliveryPoint[]) {
  const groups = new Map<number | undefined, EmiratePoints>();
  for (const point of points) {
    const { id, name } = point.emirate_id ?? {};
    const group = groups.get(id) ?? { id, emirate: name, points: [] };
    group.points.push(point);
    groups.set(id, group);
  }
  return [...groups.values()];
}
