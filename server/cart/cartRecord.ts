/*
 * Turns carts and their lines into the records that the app gets. No price is stored in a line:
 * each is worked out from the choice whenever a record is made, from the unit to the line to the
 * whole cart. cartRecord has lineRecord describe each line, which takes the product's catalogue
 * record and lays the chosen size and price over it.
 */
import type { Request } from 'express';

import { departmentOf, findShop } from '../catalogue/assortment';
import { giftRecords, productRecord } from '../catalogue/productRecord';
import { shopRecord } from '../catalogue/shopRecord';
import { rounded, type CountryName } from '../countries';
import type { Choice } from './choice';
import { cookingPrices, sum, unitPrice } from './price';
import type { CartLine, SampleCart } from './sampleCart';

/**
 * null and not undefined, since JSON would drop an undefined field.
 */
const shopIn = (request: Request, id?: number) => (id ? shopRecord(request, id) : null);

/**
 * Rounded for each line, so that the subtotal adds up the same amounts that the lines show.
 */
export const linePrice = ({ choice, quantity }: CartLine, country: CountryName) =>
  rounded(unitPrice(choice, country) * quantity, country);

/** Before delivery. */
export const subtotalOf = ({ lines }: Pick<SampleCart, 'lines'>, country: CountryName) =>
  rounded(sum(lines.map((line) => linePrice(line, country))), country);

export function cartRecord(request: Request, cart: SampleCart) {
  const { id, source, lines } = cart;
  const subtotal = subtotalOf(cart, request.country);
  // The shop sets the minimum; the restaurant does so only where the cart has no shop.
  const seller = findShop(request.assortment, source.shop ?? source.restaurant);
  return {
    id,
    department: departmentOf(request.assortment, source.department),
    shop: shopIn(request, source.shop),
    restaurant: shopIn(request, source.restaurant),
    subtotal,
    total: subtotal,
    minimum_cart: seller?.minimumOrder ?? '',
    checkout_directly: source.isDigital ? 1 : 0,
    details: lines.map((line) => lineRecord(request, line)),
  };
}

export function lineRecord(request: Request, line: CartLine) {
  const { id, quantity, choice } = line;
  const { product, size, options, shop, cooking } = choice;
  const record = productRecord(request, product);
  // Among the attributes, a typed text takes the place of the section's values, and a section with
  // neither is left out. The price beside the quantity is that of the line, the one inside product
  // that of a unit: 172.5 and 69 for a quantity of 2.5.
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
      quantity_settings: product.kind.quantity,
      gifts: giftRecords(request, product),
    },
    department: record.department,
    shop: shopIn(request, shop?.id),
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
  // The three prices are kept apart, so that the record can tell what the meal, the persons and
  // the plates each cost.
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
