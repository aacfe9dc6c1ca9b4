import dayjs from 'dayjs';
import { Router, type Request } from 'express';

import { customerOf, signedIn } from './account';
import { answer, refuse } from './answer';
import { readChoice, usualFields } from './cart/choice';
import { addToCart } from './cart/sampleCart';
import { productRecords } from './catalogue/productRecord';
import { findProduct, type ProductId } from './catalogue/products';
import { serverTime } from './serverTime';

interface SampleOrder {
  id: number;
  customer: number;
  products: ProductId[];
  /** How it is delivered, and whether it has been. */
  state: 'done' | 'express';
  minutesAgo: number;
}

const DAY = 24 * 60;

export const sampleOrders: SampleOrder[] = [
  { id: 70412, customer: 1, products: [10, 13], state: 'done', minutesAgo: 6 * DAY },
  { id: 70288, customer: 1, products: [62], state: 'done', minutesAgo: 19 * DAY },
  { id: 70597, customer: 1, products: [20, 40], state: 'express', minutesAgo: 21.5 },
];

const stateNames = {
  done: { en: 'Delivered', ar: 'تم التوصيل' },
  express: { en: 'On its way', ar: 'في الطريق' },
};

export const ordersOf = (request: Request, state: SampleOrder['state']) =>
  request.world.orders
    .filter((order) => order.customer === customerOf(request)?.id && order.state === state)
    .map(({ id, products, minutesAgo }) => {
      const placed = dayjs().subtract(minutesAgo, 'minutes');
      return {
        id,
        created_at: serverTime(placed),
        date: placed.format('DD-MM-YYYY'),
        time: { from: '10:00 am', to: '12:00 pm' },
        status: [{ status: stateNames[state] }],
        details: productRecords(request, products).map((product) => ({ product, quantity: 1 })),
      };
    });

export const orders = Router();

orders.post('/user/rate-order', signedIn, (_request, response) => answer(response, null));

orders.post('/user/repeat-order/add', signedIn, (request, response) => {
  const { world, body, customer } = request;
  const order = world.orders.find(
    ({ id, customer: buyer }) => id === Number(body.order_id) && buyer === customer.id,
  );
  if (!order) {
    return refuse(response, 422, { en: 'This order is not known', ar: 'هذا الطلب غير معروف' });
  }
  for (const id of order.products) {
    const fields = usualFields(findProduct(id)!);
    addToCart(world, customer, readChoice(fields), fields.quantity);
  }
  answer(response, null);
});
