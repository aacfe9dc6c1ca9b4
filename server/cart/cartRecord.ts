import type { Request } from 'express';

import { departmentOf } from '../catalogue/departments';
import { kindOf } from '../catalogue/kinds';
import { productRecord } from '../catalogue/productRecord';
import { shopRecord, type ShopId } from '../catalogue/shops';
import { rounded, type CountryName } from '../countries';
import type { Choice } from './choice';
import { cookingPrices, sum, unitPrice } from './price';
import type { CartLine, SampleCart } from './sampleCart';

/** The least that some shops deliver for. */
const minimumOrders: { [id in ShopId]?: number } = {
  2: 700,
  3: 100,
  4: 60,
  8: 75,
};

const shopIn = (request: Request, id?: ShopId) => (id ? shopRecord(request, id) : null);

export const linePrice = ({ choice, quantity }: CartLine, country: CountryName) =>
  rounded(unitPrice(choice, country) * quantity, country);

/** Before delivery. */
export const subtotalOf = ({ lines }: Pick<SampleCart, 'lines'>, country: CountryName) =>
  rounded(sum(lines.map((line) => linePrice(line, country))), country);

export function cartRecord(request: Request, cart: SampleCart) {
  const { id, source, lines } = cart;
  const subtotal = subtotalOf(cart, request.country);
  const seller = source.shop ?? source.restaurant;
  return {
    id,
    department: departmentOf(source.department),
    shop: shopIn(request, source.shop),
    restaurant: shopIn(request, source.restaurant),
    subtotal,
    total: subtotal,
    minimum_cart: (seller && minimumOrders[seller]) ?? '',
    checkout_directly: 0,
    details: lines.map((line) => lineRecord(request, line)),
  };
}

export function lineRecord(request: Request, line: CartLine) {
  const { id, quantity, choice } = line;
  const { product, size, options, shop, cooking } = choice;
  const record = productRecord(request, product);
  return {
    id,
    quantity,
    price: linePrice(line, request.country),
    product: {
      ...record,
      // As it was chosen.
      price: unitPrice(choice, request.country),
      old_price: null,
      sub_product: size ? { id: size.id, name: size.weight, weight: size.weight } : null,
      quantity_settings: kindOf(product).quantity,
      gifts: [],
    },
    department: record.department,
    shop: shopIn(request, shop),
    attributes: options
      .filter(({ values, text }) => values.length || text)
      .map(({ section, values, text }) => ({
        attribute: section.name,
        values: text ? [text] : values.map(({ value }) => value),
      })),
    cooking: cooking ? cookingRecord(cooking) : null,
  };
}

function cookingRecord(cooking: NonNullable<Choice['cooking']>) {
  const { meal, persons, plates } = cooking;
  const prices = cookingPrices(cooking);
  return {
    id: meal.id,
    name: meal.name,
    price: prices.meal,
    persons,
    persons_price: prices.persons,
    plates,
    plates_price: prices.plates,
  };
}
