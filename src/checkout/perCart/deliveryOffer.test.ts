/*
 * Checks how offers are built from checkout settings, how a choice is settled against an offer,
 * and how several carts' offers and choices are combined. The fixtures build on one another:
 * settings offers two methods, two dates and two slots, and chosen is a complete choice from it.
 * The clock is fixed before each test, since slots are compared with the current time.
 */
import type { CartDelivery, CheckoutSettings } from '../../cart/records';
import {
  commonDelivery,
  commonOffer,
  nearestDelivery,
  offerOf,
  settledDelivery,
} from './deliveryOffer';

// The dates below are still to come.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2027-01-02T09:20') }));

const slot = (from: string, to: string, available = true) => ({ from, to, available });
/**
 * The two slots lie on either side of 9:20, the hour of the fixed clock, so on the current day the
 * first has begun and the second has not.
 */
const morning = slot('9:00 AM', '12:00 PM');
const noon = slot('12:00 PM', '3:00 PM');
const standard = { id: 1, name: 'Standard', price: 15 };
const cooled = { id: 2, name: 'Cooled', price: 25 };

/**
 * The range spans three dates and the middle one is excluded, which leaves 31 January and 2
 * February.
 */
const settings: CheckoutSettings = {
  shipping_methods: [standard, cooled],
  date_style: 'range',
  date_from: '2027-01-31',
  date_to: '2027-02-02',
  not_available_dates: ['2027-02-01'],
  available_days: [],
  delivery_times: [morning, noon],
  available_slaughter_days: [],
  payments: [],
};
/**
 * Offers weekday numbers in place of dates, so a choice from it fills selectedDay and not
 * selectedDate.
 */
const byDays = { ...settings, date_style: 'days', available_days: [2, 3] };
const chosen: CartDelivery = {
  shippingMethod: cooled,
  selectedDate: '2027-02-02',
  selectedTime: noon,
};
const first = { shippingMethod: standard, selectedDate: '2027-01-31' };
const all = { method: true, day: true };

test.each<[string, CheckoutSettings, CartDelivery, object, CartDelivery]>([
  ['nothing is chosen by itself', settings, {}, {}, {}],
  ['the first method and date', settings, {}, all, first],
  ['the first day', byDays, {}, { day: true }, { selectedDay: 2 }],
  ['what is offered stays', settings, chosen, all, chosen],
  [
    'a method at its price of now',
    settings,
    { shippingMethod: { id: 1 } },
    {},
    { shippingMethod: standard },
  ],
  [
    'a method that is gone leaves day and time',
    { ...settings, shipping_methods: [standard] },
    chosen,
    {},
    { ...chosen, shippingMethod: undefined },
  ],
  [
    'a date that is gone takes its time along',
    settings,
    { ...chosen, selectedDate: '2027-02-01' },
    {},
    { shippingMethod: cooled },
  ],
  [
    'a day in place of dates',
    settings,
    { selectedDay: 2, selectedTime: noon },
    { day: true },
    { selectedDate: '2027-01-31' },
  ],
  [
    'a time that is taken',
    { ...settings, delivery_times: [morning, slot('12:00 PM', '3:00 PM', false)] },
    chosen,
    {},
    { ...chosen, selectedTime: undefined },
  ],
])('%s', (_, sent, before, byItself, after) => {
  // The earlier choice goes into offerOf too, because the availability of slots depends on its
  // date. toEqual ignores undefined properties, so {} matches a result whose four fields are all
  // undefined.
  expect(settledDelivery(offerOf(sent, before), before, byItself)).toEqual(after);
});

test('of today only what has not begun can be chosen', () => {
  // Moves the clock to the first offered date; beforeEach sets it back for the next test.
  jest.setSystemTime(new Date('2027-01-31T09:20'));
  const today = { ...chosen, selectedDate: '2027-01-31' };
  // A slot that has begun stays in the list and is only marked as unavailable.
  expect(offerOf(settings, today).slots).toEqual([slot('9:00 AM', '12:00 PM', false), noon]);
  expect(offerOf(settings, chosen).slots).toEqual([morning, noon]);
  // No date is given to offerOf here, so it marks nothing as begun. nearestDelivery checks the
  // slots against the first day itself and passes over 9:00 for noon.
  expect(nearestDelivery(offerOf(settings), [])).toEqual({ day: '2027-01-31', slot: noon });
  // Its slots are those of another day.
  expect(nearestDelivery(offerOf(settings), [chosen])).toEqual({ day: '2027-01-31' });
});

test('several carts can have what each of them can', () => {
  // Shares with settings only the cooled method, 2 February and the noon slot. The prices add up
  // to 25 + 30 = 55, noon is unavailable because one cart cannot have it, and the morning slots
  // differ in their end, 12:00 against 11:00.
  const other = {
    ...settings,
    shipping_methods: [{ ...cooled, price: 30 }],
    date_from: '2027-02-02',
    date_to: '2027-02-05',
    delivery_times: [slot('12:00 PM', '3:00 PM', false), slot('9:00 AM', '11:00 AM')],
  };
  const offers = [settings, other].map((one) => offerOf(one));
  expect(commonOffer(offers)).toEqual({
    methods: [{ ...cooled, price: 55 }],
    days: [{ title: '2027-02-02', day: '2027-02-02' }],
    slots: [slot('12:00 PM', '3:00 PM', false)],
  });
  // Days must agree in title and id, so dates and weekdays have nothing in common.
  expect(commonOffer([settings, byDays].map((one) => offerOf(one))).days).toEqual([]);
});

test('several carts have what none of them lacks', () => {
  expect(commonDelivery([chosen, { ...chosen }])).toEqual(chosen);
  // Differs in date and has no time, so only the method is left. Both orders are tried because the
  // result is taken from the first choice.
  const others = { shippingMethod: cooled, selectedDate: '2027-01-31' };
  expect(commonDelivery([chosen, others])).toEqual({ shippingMethod: cooled });
  expect(commonDelivery([others, chosen])).toEqual({ shippingMethod: cooled });
});
