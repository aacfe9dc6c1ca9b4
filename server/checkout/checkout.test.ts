/*
 * Runs the app's own checkout requests against a server started for each test, and compares the
 * answers with what that server then holds. Carts are filled through cart/add, bodies are built by
 * the app's orderBody and summaryBody or written by hand, and the results are read from the book
 * of the meat section and from the customers. The clock starts on 4 January 2027, which the
 * delivery dates depend on.
 */
import type { Cart, CartDelivery } from '../../src/cart/records';
import { createOrder, getCheckout } from '../../src/checkout/checkoutRequests';
import { orderBody, summaryBody, type OrderChoices } from '../../src/checkout/orderBody';
import { PaymentMethod } from '../../src/checkout/records';
import { ApiClient, type Fields } from '../../src/core/requests/ApiClient';
import { DeliveryAddressType } from '../../src/core/store/DeliveryAddressType';
import type { Book } from '../books';
import { usualFields } from '../cart/choice';
import { findProduct } from '../catalogue/assortment';
import { meat } from '../meat/assortment';
import type { ProductId } from '../meat/products';
import type { StandIn } from '../standIn';
import { startForApp } from '../startForApp';

jest.spyOn(console, 'warn').mockImplementation();
// Friday the 1st is a day of rest.
beforeAll(
  () => void jest.useFakeTimers({ now: new Date('2027-01-04T08:00:00'), advanceTimers: true }),
);
afterAll(() => void jest.useRealTimers());

let standIn: StandIn;
let book: Book;
// A new server means that carts, orders, points and cards changed by one test don't reach the
// next. The book has to be fetched again each time, as it belongs to the new world.
beforeEach(async () => {
  standIn = await startForApp();
  book = standIn.world.books['meat/uae'];
});
afterEach(() => standIn.close());

/** The customer's cart with so much of a product. */
async function fill(id: ProductId, more: Fields = {}) {
  // The product's usual choices come first, so that a test names only what it wants different.
  await ApiClient.post('cart/add', { ...usualFields(meat, findProduct(meat, id)!), ...more });
  // Takes the last cart of the book, which is the right one as long as the product has just opened
  // a cart of its own.
  return book.carts.at(-1)! as unknown as Cart;
}

/**
 * The day after the clock's start; both must be moved together.
 */
const tomorrow: CartDelivery = {
  shippingMethod: { id: 1 },
  selectedDate: '2027-01-05',
  selectedTime: { from: '10:00 AM', to: '12:00 PM', available: true },
};

/**
 * Gives each cart the same delivery. A field in more replaces the usual one as a whole and is not
 * merged with it.
 */
const choices = (carts: Cart[], more: Partial<OrderChoices> = {}): OrderChoices => ({
  cartDelivery: Object.fromEntries(carts.map(({ id }) => [id, tomorrow])),
  deliveryAddressType: DeliveryAddressType.UserAddress,
  selectedAddress: { id: 1 } as OrderChoices['selectedAddress'],
  paymentMethod: PaymentMethod.CashOnDelivery,
  usePoints: false,
  useWallet: false,
  codes: [],
  ...more,
});

/**
 * The quotation marks in the message show whether the text survives the way through the form. The
 * server keeps the message as description and the recipient as receive_name.
 */
const giftCard = {
  recipientName: 'Mona',
  messageSubject: 'Eid',
  message: 'Enjoy "it"',
  yourName: 'Salem',
  video: '',
  enableProfileImg: true,
  addImageToCard: true,
  images: [],
};
const details = { department: { id: 13 }, notes: 'Ring twice', giftCard };

test('an order costs what the summary said, and takes away what it uses', async () => {
  const carts = [await fill(42, { quantity: 2 }), await fill(50)];
  const chosen = choices(carts, {
    driverTip: { id: 0, amount: '7.5' },
    usePoints: true,
    useWallet: true,
    codes: ['KALVORA10'],
    paymentMethod: PaymentMethod.CreditCard,
  });
  const summary = await getCheckout(summaryBody(carts, chosen));
  // 88 + 30 - 7 makes 111, and 5 % of that is the tax of 5.55. With the tip of 7.5 the total is
  // 124.05. The points pay 100 and the balance the other 24.05, so nothing is left to collect.
  expect(summary?.data).toMatchObject({
    subtotal: 88,
    delivery: 30,
    discount_total: 7,
    tax: 5.55,
    driver_tips: 7.5,
    total: 124.05,
    points: { used: 5000, discount: 100 },
    used_balance: 24.05,
    collect: 0,
    carts: [{ cards: [{ id: 1 }, { id: 2 }] }, {}],
  });

  const { order } = await createOrder(orderBody(carts, chosen, details));
  // The answer's total is what is still due, while the stored sums keep the full 124.05.
  expect(order).toMatchObject({ total: 0 });
  expect(book.orders[0]).toMatchObject({
    id: order!.id,
    state: 'placed',
    sums: { total: summary!.data.total },
    address: { name: 'Home' },
    notes: 'Ring twice',
    shipments: [{ delivery: { date: '2027-01-05', from: '10:00 AM' } }, {}],
  });
  expect(book.carts).toEqual([]);
  // The balance was 250 before the 24.05 were taken from it.
  expect(standIn.world.customers[0]).toMatchObject({ points: 0, balance: 225.95 });
  const home = await ApiClient.get('home');
  expect(home.data!.data).toMatchObject({ repeat_orders: [{ id: order!.id }, {}, {}] });
});

test('the same order sent twice at once is placed once', async () => {
  const cart = await fill(42, { quantity: 2 });
  const body = orderBody([cart], choices([cart]), details);
  // Both requests are on their way before either is answered. Which one wins is open, so the
  // outcomes are sorted; sort puts undefined, the success, last.
  const outcomes = await Promise.all([createOrder(body), createOrder(body)]);
  expect(outcomes.map(({ refusal }) => refusal).sort()).toEqual([
    'You have already ordered this',
    undefined,
  ]);
});

test('a gift card comes with its picture', async () => {
  // The test browser lacks fetch.
  global.fetch = async () => ({ arrayBuffer: async () => Buffer.from('hello') }) as never;
  const carts = [await fill(70, { is_gift: 1 }), await fill(42, { is_gift: 1, quantity: 2 })];
  // The mocked fetch supplies the bytes of this picture, and the stored card must hold the same
  // address again.
  const images = [{ path: 'data:image/png;base64,aGVsbG8=', mime: 'image/png' }];
  const { order } = await createOrder(
    orderBody(carts, choices(carts, { codes: ['KALVORA10'] }), {
      ...details,
      department: { id: 168 },
      giftCard: { ...giftCard, images: images as never },
    }),
  );
  // A picture makes the app send a form instead of JSON. The boolean in the stored card shows that
  // its fields are still read properly.
  expect(standIn.requests.at(-1)!.encoding).toBe('multipart/form-data');
  expect(book.orders[0]).toMatchObject({
    id: order!.id,
    sums: { discount: 13 },
    giftCard: {
      receive_name: 'Mona',
      description: 'Enjoy "it"',
      show_owner_image: true,
      image: 'data:image/png;base64,aGVsbG8=',
    },
  });
});

describe('an order is refused', () => {
  const delivery = {
    shipping_method_id: 1,
    date: '2027-01-05',
    time_from: '10:00 AM',
    time_to: '12:00 PM',
  };
  const usual = { ...delivery, address_id: 1, payment_method: 1 };
  // The undefined date removes the usual one when this is spread over it, since these orders name
  // their day by a number.
  const sacrifice = { date: undefined, day: 3, slaughter_day: 1 };

  // The fields are laid over a usual order, and undefined takes one out. Product 30 needs no
  // change to be refused, as a single one stays below the shop's minimum.
  test.each([
    [42, { cart_id: 7 }, 'This cart does not exist'],
    [42, { address_id: undefined }, 'Please select your delivery address'],
    [42, { address_id: 4 }, 'This address does not exist'],
    [42, { address_id: 1, delivery_point_id: 8 }, 'This pick-up point does not exist'],
    [42, { shipping_method_id: undefined }, 'Please select delivery date and time'],
    [42, { shipping_method_id: 9 }, 'This way of delivery is not offered'],
    [42, { date: undefined }, 'Please select delivery date and time'],
    [42, { time_from: undefined }, 'Please select delivery date and time'],
    [42, { date: '2027-01-07' }, 'This delivery time is no longer free. Please select another one'],
    [42, { time_to: '1:00 PM' }, 'This delivery time is no longer free. Please select another one'],
    [42, { payment_method: 6 }, 'Please select payment method'],
    [42, { payment_method: 2, card_id: 9 }, 'This card is no longer saved'],
    [42, { driver_tips: '-5' }, 'Please enter a tip between 0 and 1000'],
    [42, { driver_tips: 'much' }, 'Please enter a tip between 0 and 1000'],
    [42, { promocode: ['GRILL15'] }, 'The code GRILL15 can not be used for this order'],
    [30, {}, 'The minimum order from Harbour Fish is 100 AED'],
    [1, { ...sacrifice, slaughter_day: 9 }, 'Please select slaughter day'],
    [
      1,
      { ...sacrifice, day: 1, slaughter_day: 2 },
      'The slaughter day can not be after the delivery day',
    ],
  ] satisfies [ProductId, Fields, string][])(
    'of product %i with %j',
    async (id, fields, reason) => {
      const { id: cart_id } = await fill(id, { quantity: id === 42 ? 2 : 1 });
      // These are copies: the customers themselves would change along with the world, and the
      // comparison at the end would then prove nothing. With use_wallet set, a balance taken
      // before the refusal would show.
      const before = standIn.world.customers.map((customer) => ({ ...customer }));
      const body = { cart_id, ...usual, use_wallet: 1, ...fields };
      expect(await createOrder(body)).toEqual({ refusal: reason });
      ApiClient.setAppLanguage('ar');
      // The second try must fail as well, now with a reason that begins with an Arabic letter.
      expect((await createOrder(body)).refusal).toMatch(/^[\u0600-\u06FF]/);
      // The cart outlives the refusals, so the customer can correct the order and send it again.
      expect(book.carts).toHaveLength(1);
      expect(standIn.world.customers).toEqual(before);
    },
  );

  // The counterparts to the refusals: a numbered day is enough for product 1, a pick-up point can
  // take the place of an address, and product 6 needs neither place nor time.
  test.each([
    [1, { ...usual, ...sacrifice }],
    [1, { ...usual, ...sacrifice, address_id: undefined, delivery_point_id: 5 }],
    [6, { payment_method: 1 }],
  ] satisfies [ProductId, Fields][])('but not of product %i with %j', async (id, fields) => {
    const { id: cart_id } = await fill(id);
    expect((await createOrder({ cart_id, ...fields })).refusal).toBeUndefined();
  });
});

test('a code holds for some carts only', async () => {
  const { id: cart_id } = await fill(42);
  const check = async (promocode: string) =>
    (await ApiClient.post('check/promocode', { cart_id, promocode })).data!.data;
  // Small letters find the code too, and it comes back in its own spelling. A code that doesn't
  // fit is no refusal here but exists: 0.
  expect(await check('welcome50')).toEqual({ exists: 1, cart_id, code: 'WELCOME50' });
  expect(await check('GRILL15')).toMatchObject({ exists: 0 });
  expect(await check('')).toMatchObject({ exists: 0 });
  const offered = async (fields: Fields) => (await ApiClient.post('promocodes', fields)).data!.data;
  // With a cart only the codes that hold for it are offered; without one the list is not narrowed.
  expect(await offered({ cart_id })).toMatchObject([{ code: 'KALVORA10' }, { code: 'WELCOME50' }]);
  expect(await offered({})).toHaveLength(4);
});

test('a saved card can be deleted by its owner, once', async () => {
  // A card of another customer, which the signed-in one must not be able to delete.
  standIn.world.cards.push({ id: 3, customer: 2, card: '**** 1111', type: 'Credit' });
  const remove = async (card_id: number) =>
    (await ApiClient.post('user/cards/delete', { card_id })).error?.response?.status;
  // The calls run one after the other, so the second finds card 1 already gone. A success has no
  // error and therefore no status.
  expect([await remove(1), await remove(1), await remove(3)]).toEqual([undefined, 422, 422]);
  expect((await ApiClient.get('user/cards')).data!.data).toMatchObject([{ card: '**** 3307' }]);
});
