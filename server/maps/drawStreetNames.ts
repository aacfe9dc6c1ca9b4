/*
 * Writes the names of main roads on a tile as SVG text. Each crossing in a built-up square names
 * two stretches, one to the next row and one to the next column. A name is dropped where the tile
 * has no room, a place name is near or the spot is in water.
 */
import type { Bilingual, Language } from '../answer';
import { isOnLand, landWithin } from './coast';
import { gridRange, spotAt } from './grid';
import { isTaken } from './drawPlaceNames';
import { streetName } from './streetNames';
import { between, nameReach, type Spot, type Tile } from './tile';
import { isBuiltUp } from './towns';

const shownFrom = 14;

/** Writes the names of the main roads along them, between the crossings. */
export function drawStreetNames(tile: Tile, language: Language) {
  if (tile.zoom < shownFrom) return '';
  const land = landWithin(tile.edges(nameReach));
  // Zooms 14 and 15 get one name in the middle of a stretch, nearer ones three.
  const shares = tile.zoom > 15 ? [0.2, 0.5, 0.8] : [0.5];

  const write = (name: Bilingual, from: Spot, to: Spot) => {
    // The arctangent stays within 90 degrees either way, so no name stands on its head: a road
    // from 0,0 to -10,-10 has slope 1 and is turned by 45 degrees, not by -135.
    const slope = (to[1] - from[1]) / (to[0] - from[0]);
    const angle = Math.round((Math.atan(slope) * 180) / Math.PI);
    return shares
      .map((share) => between(from, to, share))
      .filter((spot) => tile.canShowNameAt(spot) && !isTaken(spot, tile) && isOnLand(spot, land))
      .map((spot) => {
        const place = `translate(${tile.pixel(spot).join(' ')}) rotate(${angle})`;
        return `<text class="street" transform="${place}" dy="3.5">${name[language]}</text>`;
      })
      .join('');
  };

  let names = '';
  const { columns, rows } = gridRange(tile);
  for (let column = columns.from; column <= columns.to; column++) {
    for (let row = rows.from; row <= rows.to; row++) {
      if (!isBuiltUp(column, row)) continue;
      const corner = spotAt(column, row);
      names += write(streetName('column', column), corner, spotAt(column, row + 1));
      names += write(streetName('row', row), corner, spotAt(column + 1, row));
    }
  }
  return names;
}
