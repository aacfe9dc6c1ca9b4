/*
 * Drives the panel as a customer would, with one mock that records which card and which answer
 * about saving reach completeOrder. The steps build on each other, since the choices made early on
 * have to survive the later rerenders.
 */
import { fireEvent, screen } from '@testing-library/react';

import { show } from '../../showInTest';
import type { SavedCard } from '../records';
import { CreditCardsListModal } from './CreditCardsListModal';

const [visa, other] = [
  { id: 5, card: '**** 4242' },
  { id: 6, card: '**** 1111' },
];
/**
 * These name the second argument of completeOrder, whether a new card is to be saved.
 */
const [KEPT, NOT_KEPT] = [true, false];
const tap = (role: string, name: string) => fireEvent.click(screen.getByRole(role, { name }));

test('an order is paid with the chosen card, or else with a new one', () => {
  const completeOrder = jest.fn();
  // Rerendering with this keeps the same component mounted, so its state carries over from one
  // step to the next.
  const panel = (isVisible: boolean, ...cardsData: SavedCard[]) => (
    <CreditCardsListModal
      isVisible={isVisible}
      cardsData={cardsData}
      completeOrder={completeOrder}
    />
  );
  const { rerender } = show(panel(true, visa, other));
  tap('button', 'Complete the order');
  expect(completeOrder).toHaveBeenLastCalledWith(undefined, KEPT);
  tap('radio', other.card);
  tap('switch', 'Save card for next time');

  // Both choices stay while the panel is hidden, unless the card is deleted.
  rerender(panel(false, visa, other));
  rerender(panel(true, visa, other));
  tap('button', 'Complete the order');
  expect(completeOrder).toHaveBeenLastCalledWith(other, NOT_KEPT);
  tap('button', 'Add a new card');
  expect(completeOrder).toHaveBeenLastCalledWith(undefined, NOT_KEPT);
  // Card 6 was chosen and is gone now, so the order falls back to a new card.
  rerender(panel(true, visa));
  tap('button', 'Complete the order');
  expect(completeOrder).toHaveBeenLastCalledWith(undefined, NOT_KEPT);
});
