import { Router, type Request } from 'express';

import { answer, refuse } from '../answer';
import { paymentMethods } from '../paymentMethods';
import { productPicture, serverAddress } from '../pictureAddress';
import { numberIn } from '../sentFields';
import { pathTo } from './categories';
import { cookRecords, cooks, mealRecords } from './cooking';
import { kindOf } from './kinds';
import type { OptionSection } from './optionSections';
import { productRecord, productRecords } from './productRecord';
import { findProduct, unknownProduct, type ProductId, type SampleProduct } from './products';
import { productsIn } from './productSearch';
import { sellersOf } from './sellers';
import { shopRecords } from './shops';
import { priceOf } from './sizes';

/** What goes with most meals. */
const companions: ProductId[] = [50, 40, 51, 42];

/** The butcher's work is the shop's that sells the product. */
function sectionRecord(request: Request, section: OptionSection, shop: object | null) {
  const { id, kind, name, description, isRequired, values } = section;
  return {
    id,
    name,
    section_name: kind,
    description: description ?? '',
    is_required: isRequired ? 1 : 0,
    values: values.map((value) => ({
      id: value.id,
      value: value.value,
      price: value.price ?? null,
      discount: value.discount ?? null,
      image: value.picture ? productPicture(request, value.picture) : '',
      shop,
      vidro: value.video ? serverAddress(request, `m-videos/watch?v=${value.video}`) : '',
    })),
  };
}

function related(product: SampleProduct) {
  const path = pathTo(product.category);
  return productsIn((path.at(-2) ?? path[0]!).id)
    .filter((one) => one !== product)
    .slice(0, 8);
}

function fullRecord(request: Request, product: SampleProduct) {
  const kind = kindOf(product);
  const sellers = sellersOf(product);
  const record = productRecord(request, product);
  return {
    ...record,
    description: kind.description ?? '',
    images: kind.pictures.map((name) => productPicture(request, name)),
    badge: kind.badge ? { name: kind.badge } : null,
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
    related_products: related(product).map((one) => productRecord(request, one)),
    suggested_products: productRecords(
      request,
      companions.filter((id) => id !== product.id),
    ),
  };
}

export const productPages = Router();

productPages.get('/product/:id', (request, response) => {
  const product = findProduct(request.params.id);
  if (product) return answer(response, fullRecord(request, product));
  refuse(response, 404, unknownProduct);
});

productPages.post('/cookings', (request, response) => {
  const { shop_id, product_id } = request.body;
  const product = findProduct(product_id);
  const cook = cooks.find(({ id }) => id === numberIn(shop_id));
  const isOffered = cook && product && kindOf(product).isCooked;
  answer(response, isOffered ? mealRecords(request, cook) : []);
});
