/*
 * Checks that Military follows the customer's record until the field is edited, and then keeps
 * what was typed.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { updateCustomer } from '../../auth/session';
import { showScreen } from '../../showInTest';
import { Military } from './Military';

test('the membership number fills in when it is known, unless something is typed', () => {
  showScreen(Military, { customer: { id: 1 } });
  const field = () => screen.getByRole<HTMLInputElement>('textbox');
  act(() => updateCustomer({ military_code: '4711' }));
  expect(field().value).toBe('4711');

  // Clearing the field counts as typing, so the later 4712 must not replace the empty text.
  fireEvent.change(field(), { target: { value: '' } });
  act(() => updateCustomer({ military_code: '4712' }));
  expect(field().value).toBe('');
});
