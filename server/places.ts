/*
 * Holds the sample places of each served country and tells which of them a point belongs to. The
 * emirates table is flattened once into a list that keeps the country beside each emirate.
 * findPlace measures the distance from a point to every centre and area in it, and turns to the
 * country outlines of the world atlas only when nothing is near enough.
 */
import { geoContains, geoDistance } from 'd3-geo';
import type { FeatureCollection } from 'geojson';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import atlas from 'world-atlas/countries-10m.json';

import type { Bilingual } from './answer';
import type { CountryName } from './countries';

export interface Point {
  lat: number;
  lng: number;
}

interface Place extends Point {
  id: number;
  name: Bilingual;
}

export interface SampleEmirate extends Place {
  regions: Place[];
  branch: { id: number; name: Bilingual };
}

/**
 * Takes latitude before longitude, the reverse of what d3-geo expects.
 */
const place = (id: number, en: string, ar: string, lat: number, lng: number): Place => ({
  id,
  name: { en, ar },
  lat,
  lng,
});

/** An emirate with its areas, served by one branch of the same name. */
const emirate = (centre: Place, ...regions: Place[]): SampleEmirate => ({
  ...centre,
  regions,
  branch: { id: centre.id, name: centre.name },
});

/**
 * Ids are unique over all countries, centres and areas alike: 31 is Muscat, so the area of Sharjah
 * is 33.
 */
export const emirates: Record<CountryName, SampleEmirate[]> = {
  uae: [
    emirate(
      place(1, 'Abu Dhabi', 'أبوظبي', 24.4539, 54.3773),
      place(11, 'Khalifa City', 'مدينة خليفة', 24.4189, 54.5776),
      place(12, 'Al Reem Island', 'جزيرة الريم', 24.497, 54.405),
      place(13, 'Al Ain', 'العين', 24.2075, 55.7447),
    ),
    emirate(
      place(2, 'Dubai', 'دبي', 25.2048, 55.2708),
      place(21, 'Al Barsha', 'البرشاء', 25.1107, 55.2),
      place(22, 'Deira', 'ديرة', 25.2697, 55.3095),
    ),
    emirate(
      place(3, 'Sharjah', 'الشارقة', 25.3463, 55.4209),
      place(33, 'Al Majaz', 'المجاز', 25.326, 55.385),
    ),
  ],
  oman: [
    emirate(
      place(31, 'Muscat', 'مسقط', 23.588, 58.3829),
      place(311, 'Seeb', 'السيب', 23.6703, 58.1891),
      place(312, 'Muttrah', 'مطرح', 23.6164, 58.566),
    ),
  ],
  saudi: [
    emirate(
      place(41, 'Riyadh', 'الرياض', 24.7136, 46.6753),
      place(411, 'Al Olaya', 'العليا', 24.6906, 46.6853),
      place(412, 'Al Malqa', 'الملقا', 24.806, 46.607),
    ),
    emirate(
      place(42, 'Jeddah', 'جدة', 21.5433, 39.1728),
      place(421, 'Al Rawdah', 'الروضة', 21.565, 39.16),
    ),
  ],
  kuwait: [
    emirate(
      place(51, 'Hawalli', 'حولي', 29.3328, 48.0289),
      place(511, 'Salmiya', 'السالمية', 29.3339, 48.0761),
      place(512, 'Jabriya', 'الجابرية', 29.318, 48.025),
    ),
  ],
};

/**
 * The type of an imported JSON file is too loose for a topology, hence the cast by way of unknown.
 */
export const topology = atlas as unknown as Topology<{
  countries: GeometryCollection<{ name: string }>;
}>;

/** The outlines of the world's countries. */
export const outlines = feature(topology, topology.objects.countries) as FeatureCollection<
  GeoJSON.Polygon | GeoJSON.MultiPolygon,
  { name: string }
>;

/**
 * These must equal the name property in the atlas letter for letter, as findPlace compares them
 * with ===. A country whose name differs would never be found by its outline.
 */
const outlineNames: Record<CountryName, string> = {
  uae: 'United Arab Emirates',
  oman: 'Oman',
  saudi: 'Saudi Arabia',
  kuwait: 'Kuwait',
};

/**
 * In kilometres. geoDistance gives an angle in radians, so multiplying by the radius makes it a
 * length along the surface.
 */
const EARTH_RADIUS = 6371;
const kilometres = (from: Point, to: Point) =>
  geoDistance([from.lng, from.lat], [to.lng, to.lat]) * EARTH_RADIUS;

const everywhere = Object.entries(emirates).flatMap(([country, list]) =>
  list.map((entry) => ({ country: country as CountryName, emirate: entry })),
);

/**
 * The country is always known; a region comes only together with its emirate.
 */
interface FoundPlace {
  country: CountryName;
  emirate?: SampleEmirate;
  region?: Place;
}

/**
 * Where a point lies, as far as it is served: near an area, within reach of an emirate, or somewhere
 * else in a served country.
 */
export function findPlace(point: Point): FoundPlace | undefined {
  // Each centre stands in the list beside its areas, but without a region, so that the steps below
  // can tell them apart. Nearest comes first.
  const near = everywhere
    .flatMap(({ country, emirate }) =>
      [emirate, ...emirate.regions].map((at) => ({
        country,
        emirate,
        region: at === emirate ? undefined : at,
        distance: kilometres(point, at),
      })),
    )
    .sort((one, other) => one.distance - other.distance);

  // Centres are skipped here even when they are nearer. At the centre of Dubai no area is within 5
  // km, so the answer is the emirate alone; at the point of Deira it is Dubai with Deira.
  const area = near.find(({ region, distance }) => region && distance < 5);
  if (area) return area;
  // The nearest entry may be an area, and its distance then counts for the whole emirate: 10 km
  // from Al Ain is still Abu Dhabi, though that centre is over 100 km away. The cast holds as long
  // as emirates isn't empty.
  const [{ country, emirate, distance }] = near as [(typeof near)[number]];
  if (distance < 30) return { country, emirate };

  const served = (Object.keys(emirates) as CountryName[]).find((name) => {
    const outline = outlines.features.find(
      ({ properties }) => properties.name === outlineNames[name],
    );
    // GeoJSON order: longitude first. Swapped values would test another spot on the globe.
    return outline && geoContains(outline, [point.lng, point.lat]);
  });
  // Undefined when no outline holds the point.
  return served && { country: served };
}
