/*
 * Runs the map services on a real local server and checks their replies over HTTP, from the status
 * words down to the points of a road. The server starts once before the tests and is shared by
 * them; two small helpers send the requests, one for any path and one that keeps only the
 * descriptions of a place search.
 */
import { decode } from '@googlemaps/polyline-codec';
import axios from 'axios';
import express from 'express';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';

import { gridPosition } from './grid';
import { mapServices } from './services';
import { distance, toMap } from './tile';

let server: Server;
beforeAll(() => {
  const app = express();
  // Lets axios read the replies even if the tests run in a browser-like environment, where another
  // port counts as another origin.
  app.use((_request, response, next) => {
    response.set('Access-Control-Allow-Origin', '*');
    next();
  });
  // Port 0 lets the system choose a free one, which ask reads back for each request.
  server = app.use(mapServices).listen(0);
});
afterAll(() => void server.close());

async function ask(path: string, fields: Record<string, string>) {
  const { port } = server.address() as AddressInfo;
  const { data } = await axios.get(`http://localhost:${port}/${path}`, { params: fields });
  return data;
}

const search = async (input: string, language = 'en') => {
  const { predictions } = await ask('place/autocomplete/json', { input, language });
  return predictions.map(({ description }: { description: string }) => description);
};

// House and street follow from the grid, so only their form is checked. Street names must stay
// single words to match; the Arabic pattern uses \S because \w covers Latin letters only.
test.each([
  ['en', /^\d+ \w+ (Street|Road), Khalifa City, Abu Dhabi, United Arab Emirates$/],
  ['ar', /^\d+ (شارع|طريق) \S+، مدينة خليفة، أبوظبي، الإمارات العربية المتحدة$/],
])('a point has an address (%s)', async (language, address) => {
  const reply = await ask('geocode/json', { latlng: '24.4335,54.5609', language });
  expect(reply).toEqual({
    status: 'OK',
    results: [{ formatted_address: expect.stringMatching(address) }],
  });
});

// The first is a proper position without an address, the second gives no numbers at all.
test.each([
  ['48.85,2.35', 'ZERO_RESULTS'],
  ['here', 'INVALID_REQUEST'],
])('no address for %s', async (latlng, status) => {
  expect(await ask('geocode/json', { latlng })).toEqual({ status, results: [] });
});

test('places are found by any part of their name in either language, the best first', async () => {
  // Regions whose names begin alike would rank equally, but emirates stand earlier in the list.
  expect((await search('dubai'))[0]).toBe('Dubai, United Arab Emirates');
  // Typed without the hamza of the stored name, and answered in English because that is the
  // default.
  expect((await search('ابوظبي'))[0]).toBe('Abu Dhabi, United Arab Emirates');
  expect((await search('REEM', 'ar'))[0]).toMatch(/^جزيرة الريم، أبوظبي،/);
  // No name holds this phrase, so it matches word by word, with Deira found in the surroundings.
  expect(await search('hospital deira')).toEqual([
    'Central Hospital, Deira, Dubai, United Arab Emirates',
  ]);
  expect(await search('a')).toHaveLength(5);
  expect(await search('nowhere at all')).toEqual([]);
  expect(await ask('place/autocomplete/json', { input: '' })).toEqual({
    status: 'INVALID_REQUEST',
    predictions: [],
  });
});

test('a found place has a position', async () => {
  const { predictions } = await ask('place/autocomplete/json', { input: 'Salmiya' });
  const found = await ask('place/details/json', { place_id: predictions[0].place_id });
  // The position comes straight from the table, without a trip through map pixels, so it can be
  // compared exactly.
  expect(found.result.geometry.location).toEqual({ lat: 29.3339, lng: 48.0761 });
  expect(await ask('place/details/json', { place_id: 'x' })).toEqual({ status: 'NOT_FOUND' });
});

const khalifaCity = '24.4202,54.5790';

test('a road leads from door to door along the streets, without great detours', async () => {
  const reply = await ask('directions/json', {
    origin: '24.4400,54.6100',
    destination: khalifaCity,
  });
  expect(reply.status).toBe('OK');
  const points = decode(reply.routes[0].overview_polyline.points);
  expect([points[0], points.at(-1)]).toEqual([
    [24.44, 54.61],
    [24.4202, 54.579],
  ]);

  const spots = points.map(([lat, lng]) => toMap({ lat, lng }));
  const length = spots.slice(1).reduce((sum, to, index) => sum + distance(spots[index]!, to), 0);
  // Along a right-angled grid a way is at most about 1.41 times the straight line; the rest is
  // room for joining the road.
  expect(length).toBeLessThan(1.6 * distance(spots[0]!, spots.at(-1)!));
  // Crossings have whole numbers; the ends and where they join the road lie between.
  for (const number of spots.slice(2, -2).flatMap(gridPosition)) {
    // The polyline keeps five decimals, about a metre, so crossings come back slightly off whole
    // numbers.
    expect(Math.abs(number - Math.round(number))).toBeLessThan(0.01);
  }
});

// Latitude 124 is out of range. The last point is nearly 8 degrees of longitude away, over 700,000
// map pixels, far beyond the limit of 150,000.
test.each([
  ['here', 'INVALID_REQUEST'],
  ['124,54', 'INVALID_REQUEST'],
  ['48.85,2.35', 'ZERO_RESULTS'],
  ['24.69,46.68', 'ZERO_RESULTS'],
])('no road leads from %s', async (origin, status) => {
  const reply = await ask('directions/json', { origin, destination: khalifaCity });
  expect(reply).toEqual({ status, routes: [] });
});
