/*
 * Answers the home screen and the list of offers. The assortment on the request decides whether
 * the market or the meat builder makes the main sections, and the route then adds what both homes
 * share: popups, categories, orders to repeat and counts. Signing in isn't required; a guest gets
 * no counts.
 */
import dayjs from 'dayjs';
import { Router, type Request } from 'express';

import { countUnread } from './account/notifications';
import { customerOf } from './account/signedIn';
import { answer } from './answer';
import { bannerPicture, slides } from './banners';
import { departmentRecords } from './catalogue/categoryRecords';
import { DONATIONS } from './catalogue/departments';
import { productRecord, productRecords } from './catalogue/productRecord';
import { findProduct } from './catalogue/assortment';
import { shopRecord, shopRecords } from './catalogue/shopRecord';
import { row } from './homeRow';
import { countUnseen } from './market/chat';
import { marketHome } from './market/marketHome';
import type { ProductId } from './meat/products';
import type { ShopId } from './meat/shops';
import { ordersToRepeat } from './orders/ownOrders';
import { serverTime } from './serverTime';

/** Products that are cheaper for so many hours from now. */
const limitedOffers: { [id in ProductId]?: number } = { 16: 5, 30: 30, 60: 75 };

/**
 * The ids in limitedOffers must exist in the assortment of the request, as the result of
 * findProduct is used unchecked. The end of each offer is counted from the moment of the request,
 * so product 16 has five hours left on every load.
 */
function meatHome(request: Request) {
  const productsWith = (...ids: ProductId[]) => productRecords(request, ids);
  const shopsWith = (...ids: ShopId[]) => shopRecords(request, ids);

  // The last two rows pass through map to get the location bottom; the rows before them carry no
  // location.
  return {
    slider: slides(request, 'weekend-grill', 'sacrifice', 'sea-catch', 'vip'),
    limited_offer: Object.entries(limitedOffers).map(([id, hours]) => ({
      ...productRecord(request, findProduct(request.assortment, id)!),
      limited_offer: {
        has_limited_offer: true,
        limited_offer_expired_at: serverTime(dayjs().add(hours, 'hours')),
        server_time: serverTime(),
      },
    })),
    home_sections: [
      row('Best of the butcher', 'مختارات الجزار', 'product', productsWith(10, 12, 11, 14, 13, 15)),
      row('Shops near you', 'متاجر بالقرب منك', 'shop', shopsWith(1, 3, 4, 7, 5)),
      row('Ready to eat', 'جاهز للأكل', 'product', productsWith(62, 61, 60)),
      ...[
        row('For your kitchen', 'لمطبخك', 'product', productsWith(40, 50, 22, 42, 51, 41, 20)),
        row('Restaurants', 'المطاعم', 'shop', shopsWith(8, 6)),
      ].map((section) => ({ ...section, location: 'bottom' })),
    ],
  };
}

export const home = Router();

home.get('/home', (request, response) => {
  const { world, assortment } = request;
  const { isMarket } = assortment;
  const customer = customerOf(request);
  // A popup that doesn't set inMarket counts as false and shows on the meat home only.
  const popups = world.popups.filter(({ inMarket = false }) => inMarket === isMarket);

  // The sections are spread first, so the shared fields below win if a name occurs twice. Popups
  // work the other way round: their own fields come last and can replace place or image, while
  // picture and inMarket are held back from the answer.
  answer(response, {
    ...(isMarket ? marketHome(request) : meatHome(request)),
    banners: popups.map(({ picture, inMarket, ...fields }) => ({
      place: 'pop_up',
      image: bannerPicture(request, picture),
      ...fields,
    })),
    categories: departmentRecords(request),
    repeat_orders: ordersToRepeat(request),
    counts: customer && {
      cart: request.book.cartsOf(customer).length,
      chat: countUnseen(request.book, customer),
      notificaions: countUnread(world, customer),
    },
  });
});

// A product counts as an offer when it has an old price; a missing one or zero leaves it out.
home.get('/offers', (request, response) => {
  answer(response, {
    products: request.assortment.products
      .filter(({ oldPrice }) => oldPrice)
      .map((product) => productRecord(request, product)),
    // Charities make none.
    shops: request.assortment.shops
      .filter(({ department }) => department !== DONATIONS)
      .map(({ id }) => shopRecord(request, id)),
  });
});
