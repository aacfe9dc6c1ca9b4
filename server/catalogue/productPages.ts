/*
 * Answers with the full page of a product, and with the meals that a restaurant makes of it. The
 * page starts from the record that lists show and adds the options, shops, restaurants and other
 * products to it. An unknown product is refused with 404 on its page, but merely gives no meals
 * when cooking is asked about.
 */
import { Router, type Request } from 'express';

import { answer, refuse } from '../answer';
import { paymentMethods } from '../paymentMethods';
import { productPicture, serverAddress } from '../pictureAddress';
import { numberIn } from '../sentFields';
import {
  findProduct,
  priceOf,
  unknownProduct,
  type Assortment,
  type SampleProduct,
} from './assortment';
import { cookRecords, mealRecords } from './cooking';
import type { OptionSection } from './options';
import { giftRecords, productRecord, productRecords } from './productRecord';
import { productsIn } from './productSearch';
import { shopRecords } from './shopRecord';

/** The butcher's work is the shop's that sells the product. */
function sectionRecord(request: Request, section: OptionSection, shop: object | null) {
  // Fields that an option value lacks are sent as null or as empty text, except the title, which
  // stays undefined.
  const { id, kind, name, description, isRequired, values } = section;
  return {
    id,
    name,
    section_name: kind,
    description: description ?? '',
    is_required: isRequired ? 1 : 0,
    values: values.map((value) => ({
      id: value.id,
      title: value.title,
      value: value.value,
      price: value.price ?? null,
      discount: value.discount ?? null,
      image: value.picture ? productPicture(request, value.picture) : '',
      shop,
      vidro: value.video ? serverAddress(request, `m-videos/watch?v=${value.video}`) : '',
    })),
  };
}

function related(assortment: Assortment, product: SampleProduct) {
  // Counts back from the end of the path. With ids 2 and 201 in it, alternativesAbove 0 takes 201
  // and 1 takes 2; a path too short for that falls back to the department. The product itself is
  // removed before the cut, so up to eight others remain.
  const { path } = product;
  return productsIn(assortment, (path.at(-1 - assortment.alternativesAbove) ?? path[0]!).id)
    .filter((one) => one !== product)
    .slice(0, 8);
}

function fullRecord(request: Request, product: SampleProduct) {
  const { kind, sellers, bundle } = product;
  const { assortment } = request;
  // Kept in a variable because its shop, or null, is repeated in each value of the options.
  const record = productRecord(request, product);
  // Bundled, related and suggested products get the short record. With full ones, two products
  // related to each other would call this function without end. The ids in a bundle must exist in
  // the assortment, or the record fails.
  return {
    ...record,
    description: kind.description ?? '',
    images: kind.pictures.map((name) => productPicture(request, name)),
    badge: kind.badge ? { name: kind.badge } : null,
    bundles: bundle?.map(({ product: id, quantity }) => ({
      product: productRecord(request, findProduct(assortment, id)!),
      quantity,
    })),
    gifts: giftRecords(request, product),
    attributes: kind.options.map((section) => sectionRecord(request, section, record.shop)),
    available_shops:
      sellers.length > 1
        ? {
            section_name: { en: 'Choose the shop', ar: 'اختر المتجر' },
            shops: shopRecords(request, sellers),
          }
        : null,
    available_restaurants: kind.isCooked ? cookRecords(request) : [],
    allow_gift: kind.isGift ? 1 : 0,
    allow_donate: kind.isShared ? 1 : 0,
    quantity_settings: kind.quantity,
    payment_methods: paymentMethods(priceOf(product)),
    related_products: related(assortment, product).map((one) => productRecord(request, one)),
    suggested_products: productRecords(
      request,
      assortment.companions.filter((id) => id !== product.id),
    ),
  };
}

export const productPages = Router();

productPages.get('/product/:id', (request, response) => {
  const product = findProduct(request.assortment, request.params.id);
  if (product) return answer(response, fullRecord(request, product));
  refuse(response, 404, unknownProduct);
});

productPages.post('/cookings', (request, response) => {
  const { shop_id, product_id } = request.body;
  const product = findProduct(request.assortment, product_id);
  // The restaurant is sent as shop_id, since a cook shares its id with a shop.
  const cook = request.assortment.cooks.find(({ id }) => id === numberIn(shop_id));
  // Needs both a known cook and a product that can be cooked. As cook is a constant, the compiler
  // knows on the next line that it is defined.
  const isOffered = cook && product?.kind.isCooked;
  answer(response, isOffered ? mealRecords(request, cook) : []);
});
