import { merge, mesh } from 'topojson-client';

import { emirates, topology } from '../places';
import { once } from './once';
import { between, cut, distance, toMap, type Spot } from './tile';

const [left, top] = toMap({ lat: 52, lng: 15 });
const [right, bottom] = toMap({ lat: -5, lng: 85 });
const region = { left, top, right, bottom };

const project = (line: GeoJSON.Position[]) =>
  line.map(([lng, lat]) => toMap({ lat: lat!, lng: lng! }));

/** The outlines are coarse: places by the shore get ground of their own. */
const islands = Object.values(emirates)
  .flat()
  .flatMap((emirate) => [emirate, ...emirate.regions])
  .map((place) => {
    const [x, y] = toMap(place);
    return Array.from({ length: 9 }, (_, corner): Spot => {
      const angle = (corner / 9) * 2 * Math.PI;
      const radius = 1500 + 400 * Math.sin(corner * 4 + place.id);
      return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
    });
  });

/** Cuts the corners off, so that outlines don't look coarse from near. */
const smooth = (ring: Spot[]) =>
  ring.flatMap((spot, index) => {
    const next = ring[(index + 1) % ring.length]!;
    return [between(spot, next, 0.25), between(spot, next, 0.75)];
  });

/** Leaves out the points that nobody could tell apart. */
function thin(line: Spot[], least: number) {
  let last = line[0]!;
  return line.filter((spot, index) => {
    const kept = index === 0 || index === line.length - 1 || distance(last, spot) >= least;
    if (kept) last = spot;
    return kept;
  });
}

interface Coast {
  land: Spot[][];
  borders: Spot[][];
}

const fullCoast = once((): Coast => {
  const land = merge(topology, topology.objects.countries.geometries as never[])
    .coordinates.flat()
    .map((ring) => cut(project(ring), region))
    .filter((ring) => ring.length > 2)
    .concat(islands)
    .map((ring) => smooth(smooth(ring)));
  const borders = mesh(topology, topology.objects.countries, (one, other) => one !== other)
    .coordinates.map(project)
    .filter((line) => cut(line, region).length);
  return { land, borders };
});

const fullFrom = 10;

/** For the zooms that show less than everything, from the farthest on. */
const coarseCoasts = Array.from({ length: fullFrom }, (_, zoom) =>
  once((): Coast => {
    const pixel = 2 ** (17 - zoom);
    const { land, borders } = fullCoast();
    return {
      land: land.map((ring) => thin(ring, pixel)).filter((ring) => ring.length > 3),
      borders: borders.map((line) => thin(line, pixel)),
    };
  }),
);

/** Land and the borders between countries, as fine as a zoom can show them. */
export const coastAt = (zoom: number) => (coarseCoasts[zoom] ?? fullCoast)();

/** Fine enough to tell land from water. */
const coarse = fullFrom - 1;

export const landWithin = (box: Parameters<typeof cut>[1]) =>
  coastAt(coarse)
    .land.map((ring) => cut(ring, box))
    .filter((ring) => ring.length);

/** Counts the shores on the way east: after an odd number one was on land. */
export function isOnLand([x, y]: Spot, land = coastAt(coarse).land) {
  return land.some((ring) => {
    let onLand = false;
    let from = ring.at(-1)!;
    for (const to of ring) {
      if (from[1] > y !== to[1] > y) {
        const shore = between(from, to, (y - from[1]) / (to[1] - from[1]));
        if (shore[0] > x) onLand = !onLand;
      }
      from = to;
    }
    return onLand;
  });
}
