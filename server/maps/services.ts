/*
 * Answers the app's map requests with JSON: addresses for points, places for typed text, positions
 * for place ids and roads between points. Each handler reads its fields from the query, replies
 * early when they are unusable, and otherwise leaves the work to the address, search and route
 * modules. Failures are told by the status field in the body, not by an HTTP error code.
 */
import { encode } from '@googlemaps/polyline-codec';
import { Router, type Request } from 'express';

import { addressOf } from './address';
import { roadBetween } from './route';
import { placeById, searchPlaces } from './search';
import { toPoint } from './tile';

/**
 * A missing field becomes empty text. One given twice arrives as an array and is joined by a
 * comma.
 */
const field = (request: Request, name: string) => String(request.query[name] ?? '').trim();

/**
 * A prefix is enough, so "ar-AE" is Arabic too; anything else, or nothing, means English.
 */
const languageOf = (request: Request) =>
  field(request, 'language').startsWith('ar') ? 'ar' : 'en';

/** The point that a field such as "24.4,54.5" names. */
function pointIn(request: Request, name: string) {
  // Missing or unreadable parts become NaN, and NaN fails both comparisons below, so "here" and
  // "24.4" alike give undefined.
  const [lat = NaN, lng = NaN] = field(request, name).split(',').map(parseFloat);
  return Math.abs(lat) <= 90 && Math.abs(lng) <= 180 ? { lat, lng } : undefined;
}

/** The paths and replies of the map service that the app asks for addresses, places and roads. */
export const mapServices = Router();

mapServices.get('/geocode/json', (request, response) => {
  const point = pointIn(request, 'latlng');
  if (!point) return void response.json({ status: 'INVALID_REQUEST', results: [] });
  const address = addressOf(point);
  response.json(
    address
      ? { status: 'OK', results: [{ formatted_address: address[languageOf(request)] }] }
      : { status: 'ZERO_RESULTS', results: [] },
  );
});

mapServices.get('/place/autocomplete/json', (request, response) => {
  const input = field(request, 'input');
  if (!input) return void response.json({ status: 'INVALID_REQUEST', predictions: [] });
  const predictions = searchPlaces(input).map(({ id, description }) => ({
    place_id: id,
    description: description[languageOf(request)],
  }));
  response.json({ status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions });
});

mapServices.get('/place/details/json', (request, response) => {
  const place = placeById(field(request, 'place_id'));
  if (!place) return void response.json({ status: 'NOT_FOUND' });
  // Picks out the two numbers, so that the names and the description stay out of the reply.
  const { lat, lng } = place;
  response.json({ status: 'OK', result: { geometry: { location: { lat, lng } } } });
});

mapServices.get('/directions/json', (request, response) => {
  const [from, to] = [pointIn(request, 'origin'), pointIn(request, 'destination')];
  if (!from || !to) return void response.json({ status: 'INVALID_REQUEST', routes: [] });
  const road = roadBetween(from, to);
  if (!road) return void response.json({ status: 'ZERO_RESULTS', routes: [] });
  // The encoder expects latitude first and rounds to five decimals, about a metre.
  const points = encode(road.map(toPoint).map(({ lat, lng }) => [lat, lng]));
  response.json({ status: 'OK', routes: [{ overview_polyline: { points } }] });
});
