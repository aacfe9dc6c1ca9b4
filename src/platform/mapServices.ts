/*
 * Turns questions about points and places into requests to Google's map services or the server
 * that stands in for them. The exported functions go through one request helper, which adds the
 * key and throws on a refusal. Finding nothing is no refusal there: each function settles for
 * itself what an empty answer means.
 */
import { decode } from '@googlemaps/polyline-codec';
import axios from 'axios';

import { buildSettings } from '../core/buildSettings';
import type { Point } from './Map';
import { mapServicesOrigin } from './mapServicesOrigin';

export interface FoundPlace {
  place_id: string;
  description: string;
}

/**
 * One shape for four services: a caller may read only the field that its own service fills,
 * although the type promises them all.
 */
interface Answer {
  status: string;
  results: { formatted_address: string }[];
  predictions: FoundPlace[];
  result: { geometry: { location: { lat: number; lng: number } } };
  routes: { overview_polyline: { points: string } }[];
}

const services = axios.create({ baseURL: `${mapServicesOrigin}/maps/api/`, timeout: 15000 });

/**
 * Rejects after 15 seconds or on an HTTP error as well, since axios throws for both.
 */
const ask = async (path: string, params: Record<string, string>) => {
  const { data } = await services.get<Answer>(`${path}/json`, {
    params: { ...params, key: buildSettings.googleMapsKey },
  });
  // It refuses with HTTP 200, too.
  if (!['OK', 'ZERO_RESULTS'].includes(data.status)) throw new Error(data.status);
  return data;
};

/**
 * Latitude comes first, as in "24.42,54.57"; swapped, it would name another place.
 */
const written = ({ latitude, longitude }: Point) => `${latitude},${longitude}`;

/** The address of a point. It is always in Arabic, which every driver reads. */
export async function addressAt(point: Point) {
  const { results } = await ask('geocode', { latlng: written(point), language: 'ar' });
  const [nearest] = results;
  if (!nearest) throw new Error('no address there');
  return nearest.formatted_address;
}

/**
 * Gives an empty list when nothing matches, where addressAt throws.
 */
export const findPlaces = async (input: string, language: string) =>
  (await ask('place/autocomplete', { input, language })).predictions;

/**
 * Suggestions carry no position, so the chosen one is looked up by its id.
 */
export async function positionOf({ place_id }: FoundPlace): Promise<Point> {
  const { result } = await ask('place/details', { place_id, fields: 'geometry' });
  return { latitude: result.geometry.location.lat, longitude: result.geometry.location.lng };
}

/** The way by car, if there is one. */
export async function roadBetween(from: Point, to: Point): Promise<Point[] | undefined> {
  const { routes } = await ask('directions', { origin: written(from), destination: written(to) });
  // Without a route this is undefined, which the function then returns instead of throwing.
  const [best] = routes;
  return (
    best &&
    decode(best.overview_polyline.points).map(([latitude, longitude]) => ({ latitude, longitude }))
  );
}
