/*
 * Serves the receipt of a paid or placed order as a PDF, made afresh on each request. The route
 * looks up the order, has it drawn row by row from top to bottom, and streams the document into
 * the response. Texts are in the language stored with the order, whatever the request asks for.
 * Places on the page are shares of the width counted from where reading begins, so the same
 * numbers serve English and Arabic.
 */
import { Router, type Request } from 'express';

import { fullName } from '../../src/auth/fullName';
import { buildSettings } from '../../src/core/buildSettings';
import { addressRecord } from '../addresses';
import type { Bilingual } from '../answer';
import { linePrice } from '../cart/cartRecord';
import { deliveryPoints } from '../cart/deliveryPoints';
import { decimal, money } from '../countries';
import { numberIn } from '../sentFields';
import { costOf } from './costs';
import { findOrder, linesIn, type SampleOrder, type ShownOrder } from './order';
import { orderLine, paymentName } from './orderRecord';
import { newPaper } from './paper';

const texts = {
  receipt: { en: 'Tax invoice', ar: 'فاتورة ضريبية' },
  order: { en: 'Order number', ar: 'رقم الطلب' },
  date: { en: 'Date', ar: 'التاريخ' },
  customer: { en: 'Customer', ar: 'العميل' },
  address: { en: 'Delivery address', ar: 'عنوان التوصيل' },
  point: { en: 'Pick-up point', ar: 'نقطة الاستلام' },
  payment: { en: 'Payment method', ar: 'طريقة الدفع' },
  product: { en: 'Product', ar: 'المنتج' },
  quantity: { en: 'Quantity', ar: 'الكمية' },
  price: { en: 'Price', ar: 'السعر' },
  amount: { en: 'Amount', ar: 'المبلغ' },
  subtotal: { en: 'Products', ar: 'المنتجات' },
  discount: { en: 'Discount', ar: 'الخصم' },
  delivery: { en: 'Delivery', ar: 'التوصيل' },
  tax: { en: 'VAT', ar: 'ضريبة القيمة المضافة' },
  tip: { en: 'Driver tip', ar: 'إكرامية السائق' },
  total: { en: 'Total', ar: 'الإجمالي' },
  points: { en: 'Paid with points', ar: 'مدفوع بالنقاط' },
  balance: { en: 'Paid from the balance', ar: 'مدفوع من الرصيد' },
  due: { en: 'Amount due', ar: 'المبلغ المستحق' },
  taxNumber: { en: 'Tax number of the seller', ar: 'الرقم الضريبي للبائع' },
};

type Words = Bilingual | string | undefined;

const green = '#0b4c24';
const grey = '#646464';

/**
 * Returns the document still open: the caller has to pipe it and end it. The id can be that of a
 * part, and then only the lines of that part are listed.
 */
function drawReceipt(request: Request, shown: ShownOrder) {
  const { id, order } = shown;
  const { language } = order;
  const customer = request.world.customers.find((one) => one.id === order.customer);
  // Translated words give the order's language, plain strings stay as they are, and what is
  // missing becomes empty, so that filter(Boolean) can drop it.
  const say = (words: Words) => (typeof words === 'object' ? words[language] : (words ?? ''));
  const { document, row, rule, gap } = newPaper(language, `${say(texts.receipt)} ${id}`);

  row(
    { text: 'Kalvora', size: 22, isBold: true, colour: green, to: 0.5 },
    { text: say(texts.receipt), size: 16, isBold: true, atEnd: true, from: 0.5 },
  );
  gap(12);
  rule();
  // The place adds one row or none, since placeOf gives an empty list when there is neither an
  // address nor a known point.
  const facts: [name: Bilingual, value: string][] = [
    [texts.order, `#${id}`],
    [texts.date, order.placed.format('DD/MM/YYYY')],
    [texts.customer, fullName(customer!)],
    ...placeOf(order).map(([name, parts]): [Bilingual, string] => [
      name,
      parts
        .map(say)
        .filter(Boolean)
        .join(language === 'ar' ? '، ' : ', '),
    ]),
    [texts.payment, say(paymentName(order))],
    [texts.taxNumber, buildSettings.taxNumber],
  ];
  // A long value wraps within its own 65 percent of the width, and the row grows with it.
  for (const [name, text] of facts) {
    row({ text: say(name), colour: grey, to: 0.35 }, { text, from: 0.35 });
    gap(3);
  }

  gap(16);
  // Shared by the heading and the lines below, so that figures stand under their titles. Product
  // names end at 0.5, which leaves a small space before the quantity.
  const columns = { quantity: { from: 0.52, to: 0.64 }, price: { from: 0.64, to: 0.82 } };
  const heading = { isBold: true, colour: green };
  row(
    { text: say(texts.product), ...heading, to: 0.5 },
    { text: say(texts.quantity), ...heading, ...columns.quantity, atEnd: true },
    { text: say(texts.price), ...heading, ...columns.price, atEnd: true },
    { text: say(texts.amount), ...heading, from: 0.82, atEnd: true },
  );
  gap(4);
  rule();
  for (const line of linesIn(shown)) {
    const { quantity, product, attributes } = orderLine(request, line);
    row(
      { text: say(product.name), to: 0.5 },
      { text: String(quantity), ...columns.quantity, atEnd: true },
      { text: decimal(product.price, order.country), ...columns.price, atEnd: true },
      { text: decimal(linePrice(line, order.country), order.country), from: 0.82, atEnd: true },
    );
    const options = attributes.map(
      ({ attribute, values }) => `${say(attribute)}: ${values.map(say).join(' - ')}`,
    );
    // The kind of product and the chosen options go below the line, smaller and in grey, each in a
    // row of its own; empty ones are left out.
    for (const text of [say(product.sub_product?.name), ...options].filter(Boolean)) {
      row({ text, size: 8, colour: grey, to: 0.5 });
    }
    gap(6);
  }
  rule();

  const cost = costOf(shown);
  // The discount is negative because it is taken off. Amounts of zero get no row, and that
  // includes the -0 of an order without a discount.
  const sums: [name: Bilingual, amount: number][] = [
    [texts.subtotal, cost.subtotal],
    [texts.discount, -cost.discount],
    [texts.delivery, cost.delivery],
    [texts.tax, cost.tax],
    [texts.tip, cost.tip],
  ];
  // The look is spread last, so it can override anything set here, for both cells alike.
  const sumRow = (name: Bilingual, amount: number, look = {}) => {
    row(
      { text: say(name), from: 0.45, to: 0.75, ...look },
      { text: money(amount, order), from: 0.75, atEnd: true, ...look },
    );
    gap(3);
  };
  for (const [name, amount] of sums) if (amount) sumRow(name, amount);
  gap(4);
  sumRow(texts.total, cost.total, { size: 13, isBold: true, colour: green });
  // Points and balance are ways of paying, so they stand below the total and don't change it. The
  // amount due is written only if one of them was used.
  if (cost.points) sumRow(texts.points, -cost.points);
  if (cost.balance) sumRow(texts.balance, -cost.balance);
  if (cost.points || cost.balance) sumRow(texts.due, cost.due, { isBold: true });
  return document;
}

/** Where it went; donations go nowhere. */
function placeOf({ address, deliveryPoint }: SampleOrder): [Bilingual, Words[]][] {
  // An address wins over a pick-up point if an order has both.
  if (address) {
    const { building_number, apartment_num, street_name, region, emirate } = addressRecord(address);
    const parts = [building_number, apartment_num, street_name, region?.name, emirate?.name];
    return [[texts.address, parts]];
  }
  // Points are kept in groups, so all groups are searched for the id.
  const point = Object.values(deliveryPoints)
    .flat()
    .find(({ id }) => id === deliveryPoint);
  return point ? [[texts.point, [point.name]]] : [];
}

/** Receipts open without a session, as files do. */
export const receipts = Router();

receipts.get('/receipt/:order', (request, response) => {
  // No customer is known here, so the whole book is searched and not just somebody's own orders.
  const shown = findOrder(request.book.orders, numberIn(request.params.order));
  if (!shown || shown.order.state === 'unpaid') {
    return void response.status(404).type('text').send('This receipt does not exist');
  }
  // Drawn before anything is sent, so an error on the way can still be answered with a proper
  // status.
  const document = drawReceipt(request, shown);
  response.type('pdf').set('Cache-Control', 'no-store');
  document.pipe(response);
  // Finishes the PDF; without it the response would never end.
  document.end();
});
