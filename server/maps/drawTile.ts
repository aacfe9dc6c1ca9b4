/*
 * Draws one map tile as the text of an SVG image. Coast, towns, roads and quarters are first
 * turned into path strings, and these are then joined layer by layer, where later layers cover
 * earlier ones. Ground, parks, houses and streets are clipped to the land. Borders, highways and
 * names come after that group, so a highway can cross water as a bridge and names stay on top.
 */
import type { Language } from '../answer';
import { coastAt } from './coast';
import { drawStreetNames } from './drawStreetNames';
import { drawDunes } from './drawDunes';
import { gridRange } from './grid';
import { highways } from './highways';
import { drawPlaceNames } from './drawPlaceNames';
import { drawQuarter } from './drawQuarter';
import { mainRoads } from './roads';
import { Tile } from './tile';
import { isBuiltUp, townOutlines } from './towns';

const colours = {
  water: '#c9e0ea',
  shallows: '#d8e9f0',
  land: '#f6f2e9',
  dune: '#efe9db',
  track: '#ddd3be',
  town: '#ebe8e2',
  park: '#d3e6cb',
  house: '#e0dbd2',
  road: '#ffffff',
  roadEdge: '#d9d4ca',
  highway: '#fbe2ad',
  highwayEdge: '#e8c98a',
  border: '#a9a2b5',
};

/**
 * The classes are the label kinds that drawPlaceNames writes, and street from drawStreetNames, so
 * both sides must change together. With paint-order the white outline goes behind the letters
 * instead of eating into them.
 */
const style = `text{font-family:system-ui,'Segoe UI',Roboto,'Noto Sans Arabic',sans-serif;text-anchor:middle;paint-order:stroke;stroke:#fff;stroke-opacity:.85;stroke-width:3px;stroke-linejoin:round;fill:#5a6472}
.country{font-size:14px;letter-spacing:.5px;fill:#7a7488}
.emirate{font-size:16px;font-weight:600;fill:#3f4a59}
.area{font-size:13px;font-weight:500}
.landmark{font-size:11px;fill:#6d6483}
.street{font-size:10px;fill:#7d7a74}
circle{fill:#8d83a8;stroke:#fff;stroke-width:1.5px}`;

export function drawTile(zoom: number, column: number, row: number, language: Language) {
  const tile = new Tile(zoom, column, row);
  const coast = coastAt(zoom);
  const land = coast.land.map((ring) => tile.area(ring)).join('');
  const borders = coast.borders.map((line) => tile.line(line)).join('');
  const towns = townOutlines()
    .map((outline) => tile.area(outline))
    .join('');
  // Far zooms skip the main roads; their empty paths make the helpers below return empty strings,
  // which add no element to the image.
  const roads = zoom < 9 ? { avenue: '', street: '', track: '' } : mainRoads(tile);
  const quarters = drawQuarters(tile);

  /** As wide as in reality, but never too thin to see. */
  const width = (metres: number, least: number) =>
    Math.round(Math.max(metres * tile.scale, least) * 10) / 10;
  const fill = (path: string, colour: string) => path && `<path d="${path}" fill="${colour}"/>`;
  const stroke = (path: string, colour: string, thickness: number, more = '') =>
    path && `<path d="${path}" stroke="${colour}" stroke-width="${thickness}" ${more}/>`;
  // Strokes the same path twice, the edge 1.6 pixels wider than the road, so that 0.8 pixels of it
  // show on each side. All edges of one path lie below all its fillings, which keeps crossings
  // open. The id must differ for each call within a tile.
  const cased = (id: string, path: string, colour: string, edge: string, thickness: number) =>
    path &&
    `<defs><path id="${id}" d="${path}"/></defs>` +
      `<use href="#${id}" stroke="${edge}" stroke-width="${thickness + 1.6}"/>` +
      `<use href="#${id}" stroke="${colour}" stroke-width="${thickness}"/>`;

  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 256 256" fill="none" stroke-linecap="round" stroke-linejoin="round">`,
    `<style>${style}</style>`,
    `<rect width="256" height="256" fill="${colours.water}"/>`,
    `<defs><path id="land" d="${land}"/><clipPath id="ashore"><use href="#land"/></clipPath></defs>`,
    `<use href="#land" stroke="${colours.shallows}" stroke-width="8"/>`,
    `<use href="#land" fill="${colours.land}"/>`,
    `<g clip-path="url(#ashore)">`,
    stroke(quarters.dunes, colours.dune, 2.5),
    stroke(roads.track, colours.track, width(12, 1.2)),
    fill(towns, colours.town),
    fill(quarters.parks, colours.park),
    fill(quarters.houses, colours.house),
    stroke(quarters.narrow, colours.road, width(9, 0.8)),
    stroke(quarters.wide, colours.road, width(15, 1.2)),
    cased('street', roads.street, colours.road, colours.roadEdge, width(20, 1.6)),
    cased('avenue', roads.avenue, colours.road, colours.roadEdge, width(30, 2.4)),
    `</g>`,
    stroke(borders, colours.border, 1, 'stroke-dasharray="5 3"'),
    cased(
      'highway',
      highways.map((line) => tile.line(line)).join(''),
      colours.highway,
      colours.highwayEdge,
      width(40, zoom < 8 ? 1 : 2.4),
    ),
    drawStreetNames(tile, language),
    drawPlaceNames(tile, language),
    `</svg>`,
  ].join('');
}

/**
 * Gathers the paths of all grid squares that can touch the tile, so that each kind becomes a
 * single element. Below zoom 12 the paths stay empty.
 */
function drawQuarters(tile: Tile) {
  const paths = { wide: '', narrow: '', parks: '', houses: '', dunes: '' };
  if (tile.zoom < 12) return paths;
  const { columns, rows } = gridRange(tile);
  for (let column = columns.from; column <= columns.to; column++) {
    for (let row = rows.from; row <= rows.to; row++) {
      // A square is either town or open sand. drawQuarter adds to the shared paths itself, while
      // drawDunes returns its path.
      if (isBuiltUp(column, row)) drawQuarter(tile, [column, row], paths);
      else paths.dunes += drawDunes(tile, column, row);
    }
  }
  return paths;
}
