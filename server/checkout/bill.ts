import type { Request } from 'express';

import { rounded, type CountryName } from '../countries';
import { Refusal } from '../refusal';
import { numberIn, textIn } from '../sentFields';
import { applyCodes } from './promoCodes';
import { orderSums, type Shipment } from './sums';

const isOn = (sent: unknown) => numberIn(sent) === 1;

function readTip(sent: unknown, country: CountryName) {
  const tip = textIn(sent) ? numberIn(sent) : 0;
  if (tip >= 0 && tip <= 1000) return rounded(tip, country);
  throw new Refusal({
    en: 'Please enter a tip between 0 and 1000',
    ar: 'من فضلك أدخل إكرامية بين 0 و1000',
  });
}

/** What these carts cost the customer with all that the request deducts, for the summary and the order. */
export function billFor({ body, customer, country }: Request, shipments: Shipment[]) {
  const unusedCodes = applyCodes(shipments, body.promocode);
  // The summary and the order have different names for these two.
  const usesPoints = isOn(body.redeem_points) || isOn(body.use_points);
  const usesBalance = isOn(body.use_balance) || isOn(body.use_wallet);
  const sums = orderSums(shipments, {
    country,
    tip: readTip(body.driver_tips, country),
    points: usesPoints ? Number(customer.points) : 0,
    balance: usesBalance ? Number(customer.balance) : 0,
  });
  return { sums, unusedCodes };
}
