import dayjs from 'dayjs';
import type { Request } from 'express';

import { SACRIFICES } from '../catalogue/departments';
import { productsIn } from '../catalogue/productSearch';
import { linesIn, partsOf } from '../orders/order';
import { ownOrders } from '../orders/ownOrders';
import { Step, stepOf } from '../orders/steps';
import { Refusal } from '../refusal';
import { numberIn } from '../sentFields';
import { linePrice } from './cartRecord';
import { sum } from './price';

/** What has to be bought in one department, or in all together, and what it earns. */
const usual = { order_total: 500, voucher_amount: 50, voucher_percentage: 0 };
const ofSacrifices = { order_total: 3000, voucher_amount: 0, voucher_percentage: 10 };

/** How far the customer's orders of a month lead to the next voucher of the department that is named. */
export function voucherFor(request: Request) {
  const { assortment } = request;
  const department = numberIn(request.body.category_id);
  if (department && !assortment.departments.some(({ id }) => id === department)) {
    throw new Refusal({ en: 'This department does not exist', ar: 'هذا القسم غير موجود' });
  }
  const counted = department ? productsIn(assortment, department) : assortment.products;
  const monthAgo = dayjs().subtract(30, 'days');
  const bought = ownOrders(request)
    .filter(({ placed }) => placed.isAfter(monthAgo))
    .flatMap(partsOf)
    .filter((part) => stepOf(part) === Step.Delivered)
    .flatMap(linesIn)
    .filter(({ choice }) => counted.includes(choice.product));
  return {
    user_total: sum(bought.map((line) => linePrice(line, request.country))),
    ...(department === SACRIFICES && !assortment.isMarket ? ofSacrifices : usual),
  };
}
