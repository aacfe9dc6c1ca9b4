/*
 * Renders the card for a plain order and for one with points, wallet money and a tip, then
 * compares its rows as text, order included.
 */
import { render } from '@testing-library/react';

import { AppSettings } from '../../core/AppSettings';
import { CheckoutCard } from './CheckoutCard';

/**
 * The sums agree: 100 + 15 + 5.25 - 7 = 113.25. The second case below adds a tip of 5, which gives
 * 118.25, and 118.25 - 12 - 50 leaves the 56.25 to collect.
 */
const plain = {
  subtotal: 100,
  delivery: 15,
  tax: 5.25,
  discount_total: 7,
  total: 113.25,
  carts: [],
};

test.each([
  ['a plain order', {}, ['My Points -0.00 AED', 'Total 113.25 AED']],
  [
    'one with a tip, partly paid already',
    {
      points: { discount: 12 },
      used_balance: 50,
      driver_tips: 5,
      total: 118.25,
      collect: 56.25,
    },
    ['My Points -12.00 AED', 'my wallet -50.00 AED', 'Driver Tip +5.00 AED', 'Total 56.25 AED'],
  ],
])('the sums of %s', (_, more, rows) => {
  // The expected texts end in this currency, so it is set before the card is rendered.
  AppSettings.setCurrency('AED');
  const { container } = render(<CheckoutCard prices={{ ...plain, ...more }} />);
  const shown = [...container.firstElementChild!.children].map((row) =>
    [...row.children].map(({ textContent }) => textContent!.replace('\u00A0', ' ')).join(' '),
  );
  expect(shown).toEqual([
    'order cost 100.00 AED',
    'Delivery +15.00 AED',
    'added tax +5.25 AED',
    'Discount coupon -7.00 AED',
    ...rows,
  ]);
});
