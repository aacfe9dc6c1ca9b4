import { render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { List } from './lists/List';
import { Text } from './Text';

test('an item that can’t be drawn is left out until it comes anew', () => {
  const told = jest.spyOn(console, 'error').mockImplementation();
  const list = (items: { name?: string }[]) => (
    <SafeAreaProvider>
      <List noRefresh data={items} renderItem={({ item }) => <Text>{item.name!.trim()}</Text>} />
    </SafeAreaProvider>
  );
  const shown = () => screen.getAllByText(/./).map((text) => text.textContent);

  const { rerender } = render(list([{ name: 'Lamb' }, {}, { name: 'Fish' }]));
  expect(shown()).toEqual(['Lamb', 'Fish']);
  rerender(list([{ name: 'Lamb' }, { name: 'Beef' }, { name: 'Fish' }]));
  expect(shown()).toEqual(['Lamb', 'Beef', 'Fish']);
  told.mockRestore();
});
