/*
 * Lets the app choose a place by lists or by a point on the map. The routes for regions and
 * branches both look up the sent emirate id among the places that the server of the request knows.
 */
import { Router, type Request } from 'express';

import { answer, refuse } from './answer';
import { emirates, findPlace, type SampleEmirate } from './places';
import { numberIn } from './sentFields';

/** Kuwait has no market of its own. That of the Emirates knows its areas too. */
export const placesOf = ({ server, country }: Request) =>
  server === 'market/uae' ? [...emirates.uae, ...emirates.kuwait] : emirates[country];

/**
 * Undefined if no place has the sent id: the regions are then an empty list, while the branches
 * are refused with 422.
 */
export const emirateOf = (request: Request) =>
  placesOf(request).find(({ id }) => id === numberIn(request.body.emirate_id));

const namesOf = (places: SampleEmirate['regions']) => places.map(({ id, name }) => ({ id, name }));

export const location = Router();

location.get('/emirates', (request, response) => {
  // The query holds text, so any with_branches that isn't empty asks for branches, even 0 or
  // false.
  const list = emirates[request.country].map(({ id, name, branch }) => ({
    id,
    name,
    branches: request.query.with_branches ? [branch] : undefined,
  }));
  answer(response, list);
});

location.post('/regions', (request, response) => {
  answer(response, namesOf(emirateOf(request)?.regions ?? []));
});

location.post('/branches', (request, response) => {
  const emirate = emirateOf(request);
  if (emirate) answer(response, emirate.branch);
  else refuse(response, 422, { en: 'This region is not supported', ar: 'هذه المنطقة غير مدعومة' });
});

/** Any server knows the places of all of them, so that the app can change to the right one. */
location.post('/geolocation', (request, response) => {
  const { lat, lng } = request.body;
  const place = findPlace({ lat: numberIn(lat), lng: numberIn(lng) });
  if (!place) return answer(response, { available: false });

  // A point can lie in a known country but outside its emirates or regions, so both may be missing
  // here.
  const { country, emirate, region } = place;
  answer(response, {
    available: true,
    country,
    emirate: emirate && { id: emirate.id, name: emirate.name },
    region: region && { id: region.id, name: region.name },
    regions: emirate ? namesOf(emirate.regions) : [],
  });
});
