/*
 * Runs `useMissing` together with `FormScroll` and `Needed` in a small form, and reads the outcome
 * from the page: notes are the marks, and the focused element shows where the page went. A row
 * leaves the list of missing ones once its button is pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Button } from 'react-native';

import { FormScroll } from './FormScroll';
import { Needed } from './Needed';
import { useMissing } from './useMissing';

const rows = ['size', 'colour'];

/** A button for each row fills it in. */
function Form() {
  const [chosen, setChosen] = useState<string[]>([]);
  // Until this is true only 'colour' is drawn, though 'size' is missing as well and comes first.
  const [isLoaded, setIsLoaded] = useState(false);
  const lacking = rows.filter((row) => !chosen.includes(row));
  const [marks, showMissing] = useMissing(lacking.map((row) => ({ row, text: `No ${row}` })));

  return (
    <FormScroll marks={marks}>
      {(isLoaded ? rows : ['colour']).map((row) => (
        <Needed key={row} name={row}>
          <Button title={row} onPress={() => setChosen([...chosen, row])} />
        </Needed>
      ))}
      <Button title="load" onPress={() => setIsLoaded(true)} />
      <Button title="send" onPress={showMissing} />
    </FormScroll>
  );
}

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const marked = () => screen.queryAllByRole('note').map((mark) => mark.getAttribute('aria-label'));
const reached = () => document.activeElement?.getAttribute('aria-label');

test('the page goes to the first missing row, even if it is drawn later, and marks all until they are chosen', () => {
  render(<Form />);
  expect(marked()).toEqual([]);
  press('send');
  expect(marked()).toEqual(['No colour']);
  // The goal is 'size', which is not on the page yet, so nothing takes the focus, not even the
  // marked 'colour'.
  expect(reached()).toBeNull();
  press('load');
  expect(marked()).toEqual(['No size', 'No colour']);
  expect(reached()).toBe('No size');

  // Moves the focus away first, as `fireEvent.click` doesn't; otherwise the next check would pass
  // without a second move.
  screen.getByRole('button', { name: 'send' }).focus();
  press('send');
  expect(reached()).toBe('No size');
  press('size');
  expect(marked()).toEqual(['No colour']);
  press('send');
  expect(reached()).toBe('No colour');
  press('colour');
  press('send');
  expect(marked()).toEqual([]);
});
