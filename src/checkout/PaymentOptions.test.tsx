/*
 * Checks which ways to pay are listed, what opens below the chosen one, and how the Tabby
 * instalments behave while the price changes. Most tests go through a parent that holds the
 * choices, since PaymentOptions reports them and keeps none itself.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { PaymentOptions } from './PaymentOptions';
import type { InstalmentOption, SavedCard } from './records';

// Writes the price out as plain text, so a test can read which one was passed on.
jest.mock('../platform/TabbySnippet', () => ({
  TabbySnippet: ({ price }: { price: number }) => <p>Tabby: {price}</p>,
}));

/**
 * Cards and instalments are always given here; the test that needs them absent renders
 * PaymentOptions directly.
 */
function Payment({ paymentMethods, total }: { paymentMethods: number[]; total?: number }) {
  const [method, setMethod] = useState<number>();
  const [card, setCard] = useState<SavedCard>();
  const [instalment, setInstalment] = useState<InstalmentOption>();
  return (
    <PaymentOptions
      paymentMethods={paymentMethods}
      total={total}
      creditCards={[{ id: 5, card: '**** 4242' }]}
      instalments={[3, 4].map((count) => ({ instalment: count, description_en: `In ${count}` }))}
      method={method}
      card={card}
      instalment={instalment}
      onChooseMethod={setMethod}
      onChooseCard={setCard}
      onChooseInstalment={setInstalment}
    />
  );
}

/**
 * Without an argument it lists all the radios in the order of the page, those of the nested groups
 * included.
 */
const rows = (checked?: boolean) =>
  screen.queryAllByRole('radio', { checked }).map((row) => row.getAttribute('aria-label'));
const tap = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));

test('the ways to pay that the app knows stand in the order of the server', () => {
  // Of these ids 6, 2 and 1 are drawn, in that order; 3 and 99 have no look and are skipped.
  render(<Payment paymentMethods={[6, 3, 2, 99, 1]} />);
  expect(rows()).toEqual(['Tamara', 'Credit/Debit Card', 'Cash on Delivery']);
});

test('cards and instalments show below their way to pay, and stay chosen', () => {
  render(<Payment paymentMethods={[2, 6]} />);
  tap('Credit/Debit Card');
  expect(rows()).toEqual(['Credit/Debit Card', '**** 4242', 'Add a New Card', 'Tamara']);
  // Opening the cards chooses none of them: the new card has the id 0, which differs from no card
  // at all.
  expect(rows(true)).toEqual(['Credit/Debit Card']);
  tap('Add a New Card');
  tap('Tamara');
  tap('In 4');
  expect(rows(true)).toEqual(['Tamara', 'In 4']);
  tap('Credit/Debit Card');
  // The new card was chosen before the switch to Tamara, and the parent kept it while its row was
  // hidden.
  expect(rows(true)).toEqual(['Credit/Debit Card', 'Add a New Card']);
});

test('where cards are asked for later there are none to choose, and no instalments', () => {
  // Tamara is allowed by its id 6, but without instalments it is not drawn.
  render(<PaymentOptions paymentMethods={[1, 2, 6]} method={2} onChooseMethod={() => {}} />);
  expect(rows()).toEqual(['Cash on Delivery', 'Credit/Debit Card']);
});

test('the instalments stay in their place while another price is on its way', () => {
  const plans = () => screen.queryAllByText(/^Tabby: /).map(({ textContent }) => textContent);
  const { rerender } = render(<Payment paymentMethods={[7]} />);
  expect(plans()).toEqual([]);
  rerender(<Payment paymentMethods={[7]} total={120} />);
  // The price is unknown again, yet the last one has to stay in the page. It is hidden by its
  // opacity only, so the text query still finds 120.
  rerender(<Payment paymentMethods={[7]} />);
  expect(plans()).toEqual(['Tabby: 120']);
  rerender(<Payment paymentMethods={[7]} total={80} />);
  expect(plans()).toEqual(['Tabby: 80']);
});
