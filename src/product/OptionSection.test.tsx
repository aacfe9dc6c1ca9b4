/*
 * Checks the text a section shows for its kind: the price of 12 appears in 'list-multi-price' but
 * not in 'without', the discount of 3 in neither, and a section with no values says so.
 */
import { screen } from '@testing-library/react';

import { show } from '../showInTest';
import { FullProduct } from './fullProduct';
import { OptionSection } from './OptionSection';

const head = { id: 5, value: 'Head', price: 12, discount: 3 };

test.each([
  ['without', [head], 'Head'],
  ['list-multi-price', [head], 'Head12'],
  ['cutting', [], 'No data available'],
])('a section "%s" of %j shows "%s"', (section_name, values, shown) => {
  const { attributes } = FullProduct({ id: 1, attributes: [{ id: 2, section_name, values }] });
  // The labelled region limits textContent to the section, so what show may put around it stays
  // out.
  show(
    <section aria-label="Options">
      <OptionSection section={attributes[0]!} onChoose={() => {}} />
    </section>,
  );
  expect(screen.getByRole('region', { name: 'Options' }).textContent).toBe(shown);
});
