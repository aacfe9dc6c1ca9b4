/*
 * Checks how the kind of a field marks its hint: required by default, optional, or without a mark.
 */
import { render, screen } from '@testing-library/react';

import { InputFieldDarvo } from './InputFieldDarvo';

test.each([
  [undefined, 'Name *'],
  ['Optional', 'Name ( optional )'],
  ['none', 'Name'],
])('inputType %s marks the hint as %s', (inputType, hint) => {
  render(<InputFieldDarvo placeholder="Name" inputType={inputType} />);
  screen.getByPlaceholderText(hint);
});
