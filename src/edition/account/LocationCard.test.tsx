/*
 * Presses the buttons of one card and records which callbacks ran, and in what order.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { LocationCard } from './LocationCard';

test('an address is deleted after a question only, and chosen or changed without one', () => {
  const done: string[] = [];
  const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
  render(
    <LocationCard
      address="Majlis"
      onPress={() => done.push('choose')}
      onEdite={() => done.push('edit')}
      onDelete={() => done.push('delete')}
    />,
  );

  // Cancelling must leave no trace in `done`, so the first entry is the edit that follows.
  press('Delete, Majlis');
  press('Cancel');
  press('Edit, Majlis');
  fireEvent.click(screen.getByRole('radio', { name: /Majlis/ }));
  expect(done).toEqual(['edit', 'choose']);
  press('Delete, Majlis');
  press('Yes');
  expect(done).toEqual(['edit', 'choose', 'delete']);
  // The question closes by itself once it is answered, without help from the parent.
  expect(screen.queryByRole('button', { name: 'Yes' })).toBeNull();
});
