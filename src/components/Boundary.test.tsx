/*
 * Draws a list in which one item throws, and checks that its neighbours stay and that it shows
 * once its record is replaced.
 */
import { screen } from '@testing-library/react';

import { show } from '../showInTest';
import { List } from './lists/List';
import { Text } from './Text';

test('an item that can’t be drawn is left out until it comes anew', () => {
  // React logs the error that it catches, which would clutter the output.
  const told = jest.spyOn(console, 'error').mockImplementation();
  const list = (items: { name?: string }[]) => (
    <List noRefresh data={items} renderItem={({ item }) => <Text>{item.name!.trim()}</Text>} />
  );
  const shown = () => screen.getAllByText(/./).map((text) => text.textContent);

  const { rerender } = show(list([{ name: 'Lamb' }, {}, { name: 'Fish' }]));
  expect(shown()).toEqual(['Lamb', 'Fish']);
  // These are new objects, so a boundary that has failed gets another subject and tries again.
  rerender(list([{ name: 'Lamb' }, { name: 'Beef' }, { name: 'Fish' }]));
  expect(shown()).toEqual(['Lamb', 'Beef', 'Fish']);
  told.mockRestore();
});
