/*
 * Checks that the button follows the content of the field: empty, it browses; filled, it
 * activates.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { CoponInput } from './CoponInput';

test.each([
  ['', 'Browse', ['browse', 'activate']],
  ['KALVA10', 'activation', ['activate', 'activate']],
])('with the code "%s" the button says %s, and the send key applies', (code, title, expected) => {
  const done: string[] = [];
  render(
    <CoponInput
      coponValue={code}
      onActivate={() => done.push('activate')}
      onBrowse={() => done.push('browse')}
    />,
  );
  // The click comes first and the key second, so the recorded order tells them apart. Enter
  // activates even when the field is empty.
  fireEvent.click(screen.getByRole('button', { name: title }));
  fireEvent.keyDown(screen.getByRole('textbox'), { key: 'Enter' });
  expect(done).toEqual(expected);
});
