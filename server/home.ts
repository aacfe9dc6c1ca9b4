import dayjs from 'dayjs';
import { Router, type Request } from 'express';

import { customerOf } from './account';
import { answer } from './answer';
import { departmentRecords } from './catalogue';
import { ordersOf } from './orders';
import { pictureAddress } from './pictureAddress';
import { onOffer, productRecord } from './products';
import { shopRecord, shops } from './shops';

/** A picture with words in it, one for each language. */
const banner = (request: Request, name: string) => ({
  en: pictureAddress(request, `banners/${name}-en.webp`),
  ar: pictureAddress(request, `banners/${name}-ar.webp`),
});

/** A row as the home lists it. */
const row = (en: string, ar: string, type: 'product' | 'shop', items: object[]) => ({
  type,
  name: { en, ar },
  items: items.map((item) => ({ item })),
});

/** Products that are cheaper for so many hours from now. */
const limitedOffers = { 16: 5, 30: 30, 60: 75 };

const serverTime = (hoursFromNow = 0) =>
  dayjs().add(hoursFromNow, 'hours').format('YYYY-MM-DD HH:mm:ss');

export const home = Router();

home.get('/home', (request, response) => {
  const { world } = request;
  const customer = customerOf(request);
  const products = (...ids: number[]) => ids.map((id) => productRecord(request, id));
  const shopsWith = (...ids: number[]) => ids.map((id) => shopRecord(request, id));

  answer(response, {
    banners: world.popups.map(({ picture, ...fields }) => ({
      place: 'pop_up',
      image: banner(request, picture),
      ...fields,
    })),
    slider: [
      { image: banner(request, 'weekend-grill'), page_link: 'product', page_params: 16 },
      { image: banner(request, 'sacrifice'), page_link: 'categories', page_params: 2 },
      { image: banner(request, 'sea-catch'), page_link: 'shops', page_params: 3 },
      { image: banner(request, 'vip'), page_link: 'vip' },
    ],
    categories: departmentRecords(request),
    limited_offer: Object.entries(limitedOffers).map(([id, hours]) => ({
      ...productRecord(request, Number(id)),
      limited_offer: {
        has_limited_offer: true,
        limited_offer_expired_at: serverTime(hours),
        server_time: serverTime(),
      },
    })),
    home_sections: [
      row('Best of the butcher', 'مختارات الجزار', 'product', products(10, 12, 11, 14, 13, 15)),
      row('Shops near you', 'متاجر بالقرب منك', 'shop', shopsWith(1, 3, 4, 7, 5)),
      row('Ready to eat', 'جاهز للأكل', 'product', products(62, 61, 60)),
      ...[
        row('For your kitchen', 'لمطبخك', 'product', products(40, 50, 22, 42, 51, 41, 20)),
        row('Restaurants', 'المطاعم', 'shop', shopsWith(8, 6)),
      ].map((section) => ({ ...section, location: 'bottom' })),
    ],
    repeat_orders: ordersOf(request, 'done'),
    counts: customer && { cart: world.carts.length, chat: 0, notificaions: 3 },
  });
});

home.get('/offers', (request, response) => {
  answer(response, {
    products: onOffer.map(({ id }) => productRecord(request, id)),
    shops: shops.map(({ id }) => shopRecord(request, id)),
  });
});

home.get('/home/thirty_min', (request, response) => {
  answer(response, {
    slider: [
      { image: banner(request, 'thirty-minutes'), page_link: 'shops', page_params: 1 },
      { image: banner(request, 'weekend-grill'), page_link: 'product', page_params: 16 },
    ],
    thirty_min: ordersOf(request, 'express'),
  });
});

/** What delivers at once, by kind. */
const zone = [
  { id: 10, name: { en: 'Meat and poultry', ar: 'اللحوم والدواجن' }, shops: [1, 7] },
  { id: 169, name: { en: 'Restaurants', ar: 'المطاعم' }, shops: [8, 6] },
  { id: 13, name: { en: 'Groceries', ar: 'البقالة' }, shops: [4, 3, 5] },
];

/** Areas where no shop delivers at once yet. */
const quietRegions = [21];

home.post('/thirty_min_zone', (request, response) => {
  const { world, body } = request;
  const address = world.addresses.find(({ id }) => id === Number(body.address_id));
  const isQuiet = quietRegions.includes(address?.region_id ?? 0);
  const sections = zone.map((section) => ({
    ...section,
    shops: isQuiet ? [] : section.shops.map((id) => shopRecord(request, id)),
  }));
  answer(response, sections);
});
