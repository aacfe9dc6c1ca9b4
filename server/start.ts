/*
 * Answers the first questions of the app: whether it may start, its settings, its introduction and
 * the countries. Each route replies from constants and the countries table without looking for a
 * customer. The settings also need request.country, which must be set before this router runs.
 */
import { Router } from 'express';

import { answer } from './answer';
import { LEAST_POINTS } from './checkout/sums';
import { countries } from './countries';
import { pictureAddress } from './pictureAddress';

/** What the app asks before anybody has signed in. None of it may answer 401: the app would restart for ever. */
export const start = Router();

start.post('/start-app', (_request, response) => {
  answer(response, { should_update: false, rate_order: null, is_ban: 0 });
});

// Only the currency depends on the country that was asked.
start.get('/settings', (request, response) => {
  answer(response, {
    currency: countries[request.country].currency,
    allow_otp: 1,
    section_darvo: 1,
    section_kalvora_30_min_image: pictureAddress(request, 'appTypes/minutes-logo.png'),
    section_kalvora_image: pictureAddress(request, 'appTypes/kalvoraIcon.png'),
    section_darvo_image: pictureAddress(request, 'appTypes/darvoIcon.png'),
    section_virel_image: pictureAddress(request, 'appTypes/auctionIcon.png'),
    redeem_points: LEAST_POINTS,
    banners: [],
    latest_date_multi_shop: 1,
  });
});

start.get('/intro', (_request, response) => answer(response, []));

start.get('/available_countries', (request, response) => {
  // Takes uae out, so this list holds the other countries only; /countries below lists them all.
  const { uae, ...served } = countries;
  // In the table, name is the Arabic one. The key, such as oman, names the flag: flags/oman.png.
  const list = Object.entries(served).map(([name, { id, name: arabic, name_en, lat, lng }]) => ({
    id,
    name: arabic,
    name_en,
    lat,
    lng,
    flag: pictureAddress(request, `flags/${name}.png`),
  }));
  answer(response, list);
});

// The same table under other field names: flag_url and name_ar here, flag and name above.
start.get('/countries', (request, response) => {
  const list = Object.entries(countries).map(([name, country]) => ({
    id: country.id,
    flag_url: pictureAddress(request, `flags/${name}.png`),
    name_en: country.name_en,
    name_ar: country.name,
    code: country.code,
    phone_code: country.phone_code,
  }));
  answer(response, list);
});
