/*
 * Checks the drawn map from outside: that streets meet at the edges of tiles, that names spill
 * over into neighbouring tiles, that served places lie on land, and that the tile server
 * withstands bad paths. The drawing tests parse the SVG text itself, so they depend on the path
 * format of the tiles, with M, L and Z and spaces between coordinates.
 */
import express from 'express';
import { once } from 'node:events';
import { get, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { Language } from '../answer';
import { emirates } from '../places';
import { isOnLand } from './coast';
import { drawTile } from './drawTile';
import { gridPosition, spotAt } from './grid';
import { toMap } from './tile';
import { tiles } from './tiles';

/** The tile that a place lies in. */
function tileAt(place: { lat: number; lng: number }, zoom: number) {
  // Map positions are pixels of zoom 17, so a tile of zoom 11 spans 256 * 64 = 16384 of them.
  const size = 256 * 2 ** (17 - zoom);
  const [column, row] = toMap(place).map((along) => Math.floor(along / size));
  return { column: column!, row: row! };
}

/** Where the lines of a tile cross one of its upright edges. */
function crossings(svg: string, edge: number) {
  // One path holds many lines, each begun by M. Those ending in Z are areas, whose cut edges would
  // count as false crossings.
  const lines = [...svg.matchAll(/ d="([^"]+)"/g)]
    .flatMap(([, path]) => path!.split('M').slice(1))
    .filter((line) => !line.endsWith('Z'))
    .map((line) => line.split('L').map((spot) => spot.split(' ').map(Number)));
  return lines
    .flatMap((line) =>
      line.slice(1).flatMap(([x, y], index) => {
        // The slice starts at the second spot, so the same index in the whole line is the spot
        // before.
        const [fromX, fromY] = line[index] as [number, number];
        // Both ends on one side means no crossing. This also rules out equal x values, so the
        // division below cannot be by zero.
        if (fromX < edge === x! < edge) return [];
        return fromY + ((y! - fromY) * (edge - fromX)) / (x! - fromX);
      }),
    )
    .filter((y) => y > 1 && y < 255)
    .sort((one, other) => one - other);
}

test.each([9, 11, 12, 13, 14, 15, 16])('streets go on in the next tile at zoom %i', (zoom) => {
  const { column, row } = tileAt({ lat: 24.7136, lng: 46.6753 }, zoom);
  // The right edge of one tile is the left edge of the next. Lines are drawn 16 pixels beyond it,
  // so they do cross it.
  const leaving = crossings(drawTile(zoom, column, row, 'en'), 256);
  const arriving = crossings(drawTile(zoom, column + 1, row, 'en'), 0);

  expect(leaving.length).toBeGreaterThan(0);
  expect(arriving).toHaveLength(leaving.length);
  // Coordinates are rounded to tenths of a pixel in each tile, so the heights agree only roughly.
  leaving.forEach((y, index) => expect(Math.abs(y - arriving[index]!)).toBeLessThan(0.5));
});

test('a name is drawn in every tile that it touches, in the language asked for', () => {
  const { column, row } = tileAt({ lat: 25.2048, lng: 55.2708 }, 11);
  const around = [-1, 0, 1].flatMap((x) => [-1, 0, 1].map((y) => [column + x, row + y] as const));
  const named = (language: Language, name: string) =>
    around.filter(([x, y]) => drawTile(11, x, y, language).includes(`>${name}<`)).length;

  // The spot lies about 64 pixels above the lower edge of its tile, within the 100 of nameReach.
  expect(named('en', 'Dubai')).toBeGreaterThan(1);
  expect(named('ar', 'دبي')).toBe(named('en', 'Dubai'));
  expect(named('ar', 'Dubai')).toBe(0);
});

test('every place that can be served lies on land', () => {
  const places = Object.values(emirates)
    .flat()
    .flatMap((emirate) => [emirate, ...emirate.regions]);
  expect(places.filter((place) => !isOnLand(toMap(place)))).toEqual([]);
  // A point at sea, without which a check that calls everything land would pass.
  expect(isOnLand(toMap({ lat: 25.5, lng: 53 }))).toBe(false);
});

test('a position on the street grid leads back to its spot', () => {
  const spot = toMap({ lat: 23.588, lng: 58.3829 });
  const again = spotAt(...gridPosition(spot));
  expect(Math.hypot(again[0] - spot[0], again[1] - spot[1])).toBeLessThan(1);
});

test('nonsense gets no tile, and the server goes on', async () => {
  const server = express().use(tiles).listen(0);
  const { port } = server.address() as AddressInfo;
  const ask = async (path: string) => {
    const [reply] = (await once(get({ port, path }), 'response')) as [IncomingMessage];
    // The unread body must be drained, or its connection would stay busy.
    reply.resume();
    return reply.statusCode;
  };
  // Each path breaks one rule: not a number, negative, past the last column 31, a fraction, too
  // deep a zoom.
  for (const path of ['/x/1/1.svg', '/5/-1/3.svg', '/5/32/3.svg', '/5/1.5/3.svg', '/99/1/1.svg']) {
    expect([path, await ask(path)]).toEqual([path, 404]);
  }
  // The doubled lang arrives as an array, which is not 'ar', so the tile is drawn in English.
  for (const path of ['/0/0/0.svg', '/5/0/31.svg', '/17/85000/56000.svg?lang=xx&lang=ar']) {
    expect([path, await ask(path)]).toEqual([path, 200]);
  }
  server.close();
});
