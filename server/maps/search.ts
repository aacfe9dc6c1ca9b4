/*
 * Finds places by a typed part of their name in English or Arabic. Emirates, their regions and the
 * landmarks are brought into one shape, in a list that is built at first use and then kept. A
 * search ranks the entries of that list and returns the best few; the id of a result leads back to
 * its position.
 */
import type { Bilingual } from '../answer';
import type { CountryName } from '../countries';
import { emirates, type Point } from '../places';
import { plainText } from '../plainText';
import { countryNames, inOneLine, surroundings } from './address';
import { landmarks } from './landmarks';
import { once } from './once';

interface Findable extends Point {
  id: string;
  name: Bilingual;
  /** The name with all that it lies in. */
  description: Bilingual;
}

/**
 * Ids become text here, because the id in a request arrives as text and is compared strictly.
 */
const findable = (
  id: string | number,
  { name, lat, lng }: Point & { name: Bilingual },
  around: Bilingual[],
): Findable => ({ id: `${id}`, name, lat, lng, description: inOneLine([name, ...around]) });

const places = once((): Findable[] => {
  const served = Object.entries(emirates).flatMap(([country, list]) =>
    list.map((emirate) => ({ emirate, country: countryNames[country as CountryName] })),
  );
  // The order settles ties: sorting is stable, so an emirate comes before an equally ranked
  // region, and a region before a landmark.
  return [
    ...served.map(({ emirate, country }) => findable(emirate.id, emirate, [country])),
    ...served.flatMap(({ emirate, country }) =>
      emirate.regions.map((area) => findable(area.id, area, [emirate.name, country])),
    ),
    ...landmarks.map((landmark) => findable(landmark.id, landmark, surroundings(landmark))),
  ];
});

export const placeById = (id: string) => places().find((place) => place.id === id);

/** How well a place fits, smaller is better. */
function rank({ name, description }: Findable, sought: string) {
  const names = [plainText(name.en), plainText(name.ar)];
  if (names.some((text) => text.startsWith(sought))) return 0;
  // The space marks the start of a later word: for Capital Mall, "capital" gives 0, "mall" 1 and
  // "apital" 2.
  if (names.some((text) => text.includes(` ${sought}`))) return 1;
  if (names.some((text) => text.includes(sought))) return 2;
  const everything = plainText(`${description.en} ${description.ar}`);
  // Words may come in any order and from the surroundings too; undefined drops the place, while 0
  // is the best rank.
  return sought.split(/\s+/).every((word) => everything.includes(word)) ? 3 : undefined;
}

/** The best matches for a part of a name in either language. */
export function searchPlaces(input: string, most = 5) {
  const sought = plainText(input.trim());
  return places()
    .map((place) => ({ place, rank: rank(place, sought) }))
    .filter((match): match is { place: Findable; rank: number } => match.rank !== undefined)
    .sort((one, other) => one.rank - other.rank)
    .slice(0, most)
    .map(({ place }) => place);
}
