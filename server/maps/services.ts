import { Router, type Request } from 'express';

import { addressOf } from './address';
import { placeById, searchPlaces } from './search';

const field = (request: Request, name: string) => String(request.query[name] ?? '').trim();

const languageOf = (request: Request) =>
  field(request, 'language').startsWith('ar') ? 'ar' : 'en';

/** The paths and replies of the map service that the app asks for addresses and places. */
export const mapServices = Router();

mapServices.get('/geocode/json', (request, response) => {
  const [lat = NaN, lng = NaN] = field(request, 'latlng').split(',').map(parseFloat);
  if (!Number.isFinite(lat) || !Number.isFinite(lng)) {
    return void response.json({ status: 'INVALID_REQUEST', results: [] });
  }
  const address = addressOf({ lat, lng });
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
  const { lat, lng } = place;
  response.json({ status: 'OK', result: { geometry: { location: { lat, lng } } } });
});
