/*
 * Renders `Summary` with two sets of prices and compares its rows, in order, as plain text.
 */
import { render } from '@testing-library/react';

import { AppSettings } from '../core/AppSettings';
import type { CheckoutSummary } from './records';
import { Summary } from './Summary';

/**
 * Here 100 + 15 + 5.25 = 120.25, with nothing taken off.
 */
const plain: CheckoutSummary = {
  subtotal: 100,
  delivery: 15,
  tax: 5.25,
  discount_total: 0,
  total: 120.25,
  carts: [],
};

const plainRows = [
  'order cost 100.00 AED',
  'Delivery +15.00 AED',
  'added tax +5.25 AED',
  'Total Discounts -0.00 AED',
  'Total 120.25 AED',
];

// The second order expects 0.00 as its total although `total` stays 120.25: a `collect` of 0 has
// to count as given. Its 100.125 from the wallet is expected as 100.13.
test.each<[string, Partial<CheckoutSummary>, string[]]>([
  ['a plain order', { driver_tips: 0, used_balance: 0 }, plainRows],
  [
    'one partly paid with points and the wallet',
    {
      driver_tips: 5,
      points: { used: 50, discount: 5 },
      used_balance: 100.125,
      discount_total: 5,
      collect: 0,
    },
    [
      ...plainRows.slice(0, 3),
      'Driver Tip +5.00 AED',
      'My Points (50) -5.00 AED',
      'my wallet -100.13 AED',
      'Total Discounts -5.00 AED',
      'Total 0.00 AED',
    ],
  ],
])('the summary of %s', (_, prices, rows) => {
  AppSettings.setCurrency('AED');
  const { container } = render(<Summary prices={{ ...plain, ...prices }} />);
  // Label and price are joined with a space, and the price's non-breaking space becomes a plain
  // one to match the expected text.
  const shown = [...container.firstElementChild!.children].map((row) =>
    [...row.children].map(({ textContent }) => textContent!.replace('\u00A0', ' ')).join(' '),
  );
  expect(shown).toEqual(rows);
});
