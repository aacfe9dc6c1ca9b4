/*
 * Answers requests to see and change the carts in the book of the request. Choices and quantities
 * are read before anything is written, so a refused one leaves the cart as it was. A line is found
 * only through its customer's carts, and a cart is removed together with its last line.
 */
import { Router, type Request } from 'express';

import { signedIn } from '../account/signedIn';
import { answer } from '../answer';
import { productRecords } from '../catalogue/productRecord';
import { paymentMethods } from '../paymentMethods';
import { Refusal } from '../refusal';
import { numberIn } from '../sentFields';
import { cartRecord, lineRecord } from './cartRecord';
import { readChoice, readQuantity } from './choice';
import { sum } from './price';
import { addToCart } from './sampleCart';
import { voucherFor } from './vouchers';

/** The line of the customer that the request names. */
function lineIn({ book, customer, body }: Request) {
  // Searches only the customer's own carts, so the id of another customer's line is refused like
  // an unknown one. Because this throws, callers always have a line to work with.
  const id = numberIn(body.cart_detail_id);
  const line = book.linesOf(customer).find((one) => one.id === id);
  if (line) return line;
  throw new Refusal({ en: 'This is no longer in your cart', ar: 'هذا لم يعد في سلتك' });
}

export const carts = Router();
carts.use(['/cart', '/buy-x-get-voucher'], signedIn);

carts.get('/cart', (request, response) => {
  const records = request.book.cartsOf(request.customer).map((cart) => cartRecord(request, cart));
  // The payment methods depend on the sum of all carts, not on each one.
  const total = sum(records.map(({ subtotal }) => subtotal));
  answer(response, records, { global_payment_methods: paymentMethods(total) });
});

carts.post('/cart/add', (request, response) => {
  const choice = readChoice(request.assortment, request.body);
  // Which quantities are possible depends on the product, so the choice has to be read first.
  const quantity = readQuantity(choice.product, request.body.quantity);
  // This may be a line that was there before, now with a larger quantity.
  const line = addToCart(request, choice, quantity);
  answer(response, lineRecord(request, line));
});

carts.post('/cart/edit', (request, response) => {
  const line = lineIn(request);
  line.quantity = readQuantity(line.choice.product, request.body.quantity);
  answer(response, lineRecord(request, line));
});

carts.post('/cart/delete', (request, response) => {
  const line = lineIn(request);
  const { book } = request;
  // The line has just come from one of the carts in this book, so there is a match.
  const cart = book.carts.find(({ lines }) => lines.includes(line))!;
  cart.lines = cart.lines.filter((one) => one !== line);
  if (!cart.lines.length) book.carts = book.carts.filter((one) => one !== cart);
  answer(response, null);
});

carts.post('/cart/empty', (request, response) => {
  const { book, customer, body } = request;
  // An id that matches no cart leaves given undefined. The filter then keeps every cart and the
  // answer is the same, so emptying a cart twice is no error.
  const given = book.cartsOf(customer).find(({ id }) => id === numberIn(body.cart_id));
  book.carts = book.carts.filter((cart) => cart !== given);
  answer(response, null);
});

carts.get('/cart/suggested_products', (request, response) => {
  answer(response, productRecords(request, request.assortment.suggestions));
});

carts.post('/buy-x-get-voucher', (request, response) => answer(response, voucherFor(request)));
