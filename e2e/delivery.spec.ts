import type { Page } from '@playwright/test';

import { button, choice, expect, openSample, sent, test } from './app';

// Stands outside any describe, so it holds for the whole file.
test.use({ site: 'e2e/stage/dist' });

const slot = (from: string, to: string, available = true) => ({ from, to, available });
const morning = slot('10:00 AM', '12:00 PM');
const evening = slot('06:00 PM', '08:00 PM');
/**
 * The same hours as the evening slot but taken, so that a time chosen earlier can become
 * unavailable in a later answer.
 */
const full = { ...evening, available: false };

const standard = { id: 1, name: 'Standard', price: 15 };
/**
 * The price is text here and a number above. The store is compared with these very objects, so a
 * price has to be kept in the form in which it came.
 */
const cooled = { id: 2, name: 'Cooled', price: '25.00' };

/**
 * Both ends are offered, which makes four dates across the end of a month: 31 January to 3
 * February.
 */
const range = {
  shipping_methods: [standard, cooled],
  date_style: 'range',
  date_from: '2027-01-31',
  date_to: '2027-02-03',
  delivery_times: [morning, evening],
};
/**
 * One day is text among numbers, and day 4 is left out, so days can't be counted up from the
 * first.
 */
const days = { ...range, date_style: 'days', available_days: [1, '2', 3, 5] };

const settings = (data: object, wait?: number) => ({ wait, body: { status: 200, data } });

/** What the store holds of the cart's delivery. */
const held = async (page: Page) =>
  JSON.parse((await page.getByRole('log', { includeHidden: true }).textContent())!);
/**
 * Role queries pass over hidden elements, so includeHidden is needed to read this one, as for the
 * log above.
 */
const answer = (page: Page) => page.getByRole('status', { includeHidden: true });
const message = (page: Page, text: string | RegExp) => page.getByRole('alert').getByText(text);

/**
 * The fields that go with each settings request. The tests add the method and the date to them, or
 * replace the address.
 */
const cart = { cart_id: 1, shop_id: 4, address_type: 'user_address', address_id: 1 };

test('a delivery is chosen, kept for the cart and told to the server once', async ({
  page,
  standIn,
}) => {
  standIn.always('checkout/settings', settings(range));
  standIn.always('cart/update-time', settings({}));
  await openSample(page, standIn, 'Delivery');
  await button(page, 'Date and time').click();
  await expect(choice(page, 'Sunday 2027-01-31')).toBeChecked();
  await expect(choice(page, 'Standard')).toBeChecked();

  await button(page, 'Confirm').click();
  // A trial click makes the checks of a real one without pressing, so it also proves that nothing
  // covers the message.
  await message(page, 'Select delivery time and date').click({ trial: true });
  // The preselected method and first date are kept, but without a time the sheet stays open and
  // the server is told nothing.
  expect(await held(page)).toEqual({ shippingMethod: standard, selectedDate: '2027-01-31' });
  expect(sent(standIn, 'cart/update-time')).toEqual([]);

  await choice(page, 'Cooled').click();
  await choice(page, 'Monday 2027-02-01').click();
  await choice(page, /10:00 AM/).click();
  // The second press of the double click must not send the time again; a single update is expected
  // below.
  await button(page, 'Confirm').dblclick();
  await expect(answer(page)).toHaveText('closed');
  expect(await held(page)).toEqual({
    shippingMethod: cooled,
    selectedDate: '2027-02-01',
    selectedTime: morning,
  });
  // One request for the opening, one for the other method and one for the date, each with all that
  // is chosen so far. Choosing a time asks nothing.
  expect(sent(standIn, 'checkout/settings').map(({ fields }) => fields)).toEqual([
    cart,
    { ...cart, shipping_method_id: 2 },
    { ...cart, shipping_method_id: 2, date: '2027-02-01' },
  ]);
  // The time goes out as both ends of the slot joined by a hyphen.
  expect(sent(standIn, 'cart/update-time').map(({ fields }) => fields)).toEqual([
    { cart_id: 1, delivery_time: '10:00 AM-12:00 PM' },
  ]);

  await button(page, 'Date and time').click();
  // Opened again, the sheet starts from the preselected method and without a time, not from what
  // was just confirmed.
  await expect(choice(page, 'Standard')).toBeChecked();
  await expect(choice(page, /10:00 AM/)).not.toBeChecked();
});

test('another date keeps the chosen time only where it is free, and only its own times show', async ({
  page,
  standIn,
}) => {
  // Answers are used up in the order of the requests. That for 1 February takes 3500 and that for
  // 2 February, asked later, only 2000, so the older answer arrives last and must be ignored.
  standIn.next(
    'checkout/settings',
    settings(range),
    settings({ ...range, delivery_times: [slot('01:00 PM', '02:00 PM')] }, 3500),
    settings({ ...range, delivery_times: [morning, full] }, 2000),
    settings(range),
  );
  await openSample(page, standIn, 'Delivery');
  await button(page, 'Date and time').click();
  await choice(page, /06:00 PM/).click();
  await choice(page, /2027-02-01/).click();
  // The times of the former date go at once, so none can be picked for a date to which they may
  // not belong.
  await expect(choice(page, /:00/)).toHaveCount(0);
  await choice(page, /2027-02-02/).click();
  const confirm = button(page, 'Confirm');
  await expect(confirm).toHaveAttribute('aria-busy', 'true');
  // Pressed while the times are still loading, the button settles nothing: the store is empty
  // afterwards.
  await confirm.click();
  await expect(choice(page, 'Not available 06:00 PM')).toBeDisabled();
  // The evening was chosen on the first date but is taken on this one, so the choice is dropped.
  await expect(choice(page, /06:00 PM/)).not.toBeChecked();
  expect(await held(page)).toEqual({});

  // Until the answer about the first of the two dates has come.
  await page.waitForTimeout(2000);
  // Two times are those of 2 February. The late answer for 1 February would have left one, 01:00
  // PM.
  await expect(choice(page, /:00/)).toHaveCount(2);
  await choice(page, /10:00 AM/).click();
  await choice(page, /2027-02-03/).click();
  await expect(choice(page, /10:00 AM/)).toBeChecked();
});

test('the first times belong to the first date that can be chosen', async ({ page, standIn }) => {
  // The first answer excludes its own first date, so its times do not fit 1 February, the first
  // date left. A second request with that date has to fetch the right ones.
  standIn.next(
    'checkout/settings',
    settings({ ...range, not_available_dates: ['2027-01-31'] }),
    settings({ ...range, delivery_times: [evening] }),
    settings({ ...range, date_style: 'list', available_days: ['2027-02-06', '2027-02-09'] }),
  );
  await openSample(page, standIn, 'Delivery', 'ar');
  await button(page, 'Date and time').click();
  await expect(choice(page, 'الاثنين 2027-02-01')).toBeChecked();
  await expect(choice(page, /06:00 مساءاً/)).toBeVisible();
  // The morning slot came only with the first answer, for the excluded date, and must not be
  // shown.
  await expect(choice(page, /10:00 صباحاً/)).toHaveCount(0);
  await page.keyboard.press('Escape');

  await expect(answer(page)).toHaveText('closed');
  await button(page, 'Date and time').click();
  await expect(choice(page, 'السبت 2027-02-06')).toBeChecked();
  await expect(choice(page, 'السبت 2027-02-06')).toBeInViewport({ ratio: 1 });
  // Two requests for the first opening and one for the second, where the first date of the list
  // can be chosen as it stands.
  expect(sent(standIn, 'checkout/settings').map(({ fields }) => fields)).toEqual([
    cart,
    { ...cart, shipping_method_id: 1, date: '2027-02-01' },
    cart,
  ]);
});

test('no delivery comes before the slaughter, nor a slaughter after the delivery', async ({
  page,
  standIn,
}) => {
  standIn.always('checkout/settings', settings({ ...days, available_slaughter_days: [1, 2, 3] }));
  await openSample(page, standIn, 'Delivery');
  await button(page, 'Slaughter on day 3').click();
  await button(page, 'Date and time').click();
  // Day 2 lies before the slaughter on day 3 and is refused. Day 3 itself is accepted further
  // down, so both may fall on the same day.
  await choice(page, 'Second day').click();
  await message(page, /^Please select valid delivery day/).click({ trial: true });
  await expect(choice(page, 'Second day')).not.toBeChecked();
  await choice(page, 'Day 5').click();
  await choice(page, 'Third day').click();
  await choice(page, /10:00 AM/).click();
  await button(page, 'Confirm').click();
  await expect(answer(page)).toHaveText('closed');
  expect(await held(page)).toMatchObject({ selectedDay: 3, selectedTime: morning });

  // The day that went with the other method is no choice for this one.
  await button(page, 'Date and time').click();
  await choice(page, 'Cooled').click();
  await expect(choice(page, 'Third day')).not.toBeChecked();
  await button(page, 'Confirm').click();
  await message(page, 'Select delivery time and date').waitFor();
  // An exact comparison: the other method took the day and the time with it, while the slaughter
  // day, chosen elsewhere, stays.
  expect(await held(page)).toEqual({ shippingMethod: cooled, selectedSlaughterDay: 3 });
  await page.keyboard.press('Escape');

  await button(page, 'Delivery on day 2').click();
  await button(page, 'Slaughter day').click();
  // The same rule from the other side: with delivery on day 2, slaughter on day 3 is too late and
  // day 2 is just in time.
  await choice(page, 'Third day').click();
  await message(page, /^Please select valid slaughter day/).click({ trial: true });
  await choice(page, 'Second day').click();
  await button(page, 'Confirm').click();
  await expect.poll(() => held(page)).toMatchObject({ selectedSlaughterDay: 2, selectedDay: 2 });
});

test('what fails is asked for again, and without an address there is nothing to choose', async ({
  page,
  standIn,
}) => {
  // In order: a refusal at the opening, a good answer to the retry, a lost connection for the
  // chosen date, a retry without times, and an answer without content for the slaughter sheet.
  standIn.next(
    'checkout/settings',
    { refuse: 'Closed for today' },
    settings(range),
    { cutOff: true },
    settings({ ...range, delivery_times: [] }),
    { status: 204 },
  );
  await openSample(page, standIn, 'Delivery');
  await button(page, 'At a pick-up point').click();
  await button(page, 'Date and time').click();
  await expect(message(page, 'Closed for today')).toBeVisible();
  await expect(button(page, 'Confirm')).toHaveCount(0);
  await button(page, 'Try again').click();
  await choice(page, /2027-02-01/).click();
  await button(page, 'Try again').click();
  await expect(page.getByText('No data available')).toBeVisible();
  // The failed request did not undo the date, so the retry was for the one that the customer had
  // chosen.
  await expect(choice(page, /2027-02-01/)).toBeChecked();
  // Takes the address out of the expected fields, since a pick-up point is sent under a field of
  // its own. A leftover address_id would fail the exact comparison.
  const { address_id: _, ...atPoint } = { ...cart, address_type: 'delivery_points' };
  expect(sent(standIn, 'checkout/settings')[0]!.fields).toEqual({
    ...atPoint,
    delivery_pickup_id: 7,
  });
  await page.keyboard.press('Escape');

  await expect(answer(page)).toHaveText('closed');
  await button(page, 'Slaughter day').click();
  await expect(message(page, 'Please choose a saved address first')).toBeVisible();
  // Without content in the answer the sheet closes by itself and leaves only the message.
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a pick-up point is chosen among those of its emirate', async ({ page, standIn }) => {
  const [here, there] = [
    { id: 1, name: 'Abu Dhabi' },
    { id: 2, name: 'Dubai' },
  ];
  // Each point carries its emirate as a whole object, while the request names it by number alone.
  const points = [
    { id: 5, name: 'City Market', emirate_id: here },
    { id: 6, name: 'Creek Market', emirate_id: there },
    { id: 7, name: 'Harbour', address: 'Gate 4', emirate_id: here },
  ];
  standIn.next('delivery_points', settings([]), settings(points));
  await openSample(page, standIn, 'Delivery');
  await button(page, 'Delivery points').click();
  await expect(page.getByText('No data available')).toBeVisible();
  await button(page, 'Confirm').click();
  // Confirming with nothing to choose from gives back an empty object, unlike Escape, which gives
  // 'closed'.
  await expect(answer(page)).toHaveText('{}');

  await button(page, 'Delivery points').click();
  // A list given to toHaveText must match in number and order, so the point in Dubai is proved
  // absent. Name and address run together because their elements have no space between them.
  await expect(page.getByRole('radio')).toHaveText([
    'Delivery toCity Market',
    'Delivery toHarbourGate 4',
  ]);
  await button(page, 'Dubai').click();
  await choice(page, /Creek Market/).click();
  await button(page, 'Confirm').click();
  // The text is compared, so the point must come back whole, with its fields in the same order.
  await expect(answer(page)).toHaveText(JSON.stringify({ selectedPoint: points[1] }));
  expect(sent(standIn, 'delivery_points')[0]!.fields).toEqual({ emirate_id: 1 });
});

// In Lebanon the clocks change at midnight.
for (const timezoneId of ['Pacific/Honolulu', 'Pacific/Kiritimati', 'Asia/Beirut']) {
  test.describe(timezoneId, () => {
    // Holds for this describe only, which gives each time zone a browser context of its own.
    test.use({ timezoneId });
    test('offers the same dates', async ({ page, standIn }) => {
      // The middle date is the night of the change in Lebanon, when local midnight does not exist.
      // Far west the risk is another: 27 March read as midnight UTC is still 26 March in Honolulu.
      const dates = { date_from: '2027-03-27', date_to: '2027-03-29' };
      standIn.always('checkout/settings', settings({ ...range, ...dates, shipping_methods: [] }));
      await openSample(page, standIn, 'Delivery');
      await button(page, 'Date and time').click();
      await expect(choice(page, /day/)).toHaveText([
        'Saturday2027-03-27',
        'Sunday2027-03-28',
        'Monday2027-03-29',
      ]);
    });
  });
}
