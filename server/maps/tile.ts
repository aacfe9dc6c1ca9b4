import { geoMercator } from 'd3-geo';

/** A position on the flat map, in pixels of zoom 17: about a metre each in the Gulf. */
export type Spot = [x: number, y: number];

const finestZoom = 17;
const tileSize = 256;
const mapSize = tileSize * 2 ** finestZoom;

const mercator = geoMercator()
  .scale(mapSize / (2 * Math.PI))
  .translate([mapSize / 2, mapSize / 2]);

export const toMap = ({ lat, lng }: { lat: number; lng: number }) => mercator([lng, lat]) as Spot;

/** As exact as positions are told, to about a tenth of a metre. */
export function toPoint(spot: Spot) {
  const [lng, lat] = mercator.invert!(spot)!;
  return { lat: Number(lat.toFixed(6)), lng: Number(lng.toFixed(6)) };
}

/** How far lines and areas are drawn beyond the edges, in pixels, so that no edge shows. */
const overlap = 16;

/** More than half the width of the longest names, in pixels. */
export const nameReach = 100;

/** One square of the map at some zoom. It turns shapes of the map into SVG paths of its own pixels. */
export class Tile {
  readonly scale: number;
  readonly left: number;
  readonly top: number;
  readonly size: number;

  constructor(
    readonly zoom: number,
    column: number,
    row: number,
  ) {
    this.scale = 2 ** (zoom - finestZoom);
    this.size = tileSize / this.scale;
    this.left = column * this.size;
    this.top = row * this.size;
  }

  /** The edges of the tile on the map, moved outwards by some pixels. */
  edges(margin = overlap) {
    const beyond = margin / this.scale;
    return {
      left: this.left - beyond,
      top: this.top - beyond,
      right: this.left + this.size + beyond,
      bottom: this.top + this.size + beyond,
    };
  }

  /** Whether a name in the middle of this spot can touch the tile. */
  canShowNameAt([x, y]: Spot) {
    const { left, top, right, bottom } = this.edges(nameReach);
    return x > left && x < right && y > top && y < bottom;
  }

  pixel([x, y]: Spot): Spot {
    return [tenths((x - this.left) * this.scale), tenths((y - this.top) * this.scale)];
  }

  /** Leaves out what lies beyond the tile. */
  line(shape: Spot[]) {
    const { left, top, right, bottom } = this.edges();
    let path = '';
    let drawn = false;
    for (let index = 1; index < shape.length; index++) {
      const [from, to] = [shape[index - 1]!, shape[index]!];
      const near =
        Math.max(from[0], to[0]) > left &&
        Math.min(from[0], to[0]) < right &&
        Math.max(from[1], to[1]) > top &&
        Math.min(from[1], to[1]) < bottom;
      if (near)
        path += `${drawn ? '' : `M${this.pixel(from).join(' ')}`}L${this.pixel(to).join(' ')}`;
      drawn = near;
    }
    return path;
  }

  area(ring: Spot[]) {
    const inside = cut(ring, this.edges());
    return inside.length ? `M${inside.map((spot) => this.pixel(spot).join(' ')).join('L')}Z` : '';
  }
}

const tenths = (pixels: number) => Math.round(pixels * 10) / 10;

/** The part of an area within a box, edge by edge. */
export function cut(ring: Spot[], box: ReturnType<Tile['edges']>) {
  const { left, top, right, bottom } = box;
  const sides: [axis: 0 | 1, limit: number, direction: 1 | -1][] = [
    [0, left, 1],
    [0, right, -1],
    [1, top, 1],
    [1, bottom, -1],
  ];
  return sides.reduce((rest, [axis, limit, direction]) => {
    const kept: Spot[] = [];
    let from = rest.at(-1)!;
    for (const to of rest) {
      const [before, after] = [(from[axis] - limit) * direction, (to[axis] - limit) * direction];
      if (before < 0 !== after < 0) kept.push(between(from, to, before / (before - after)));
      if (after >= 0) kept.push(to);
      from = to;
    }
    return kept;
  }, ring);
}

export const between = (from: Spot, to: Spot, share: number): Spot => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

export const distance = (from: Spot, to: Spot) => Math.hypot(to[0] - from[0], to[1] - from[1]);
