/*
 * Checks which point confirm() passes to findPoint() after the pin was sent somewhere and the map
 * has reported its moves.
 */
import { act } from '@testing-library/react';

import type { Navigation } from '../core/routing/routes';
import { showHook } from '../showInTest';
import { findPoint } from './pointOnMap';
import { useMapPin, usualPlace } from './useMapPin';

jest.mock('./pointOnMap');

const home = { latitude: 24.5, longitude: 54.5 };
const near = { latitude: 24.6, longitude: 54.6 };

// In the first row home is reported while the pin is at near, so follow() ignores it. In the
// second, near ends the opening phase, and the same home then counts as a move.
test.each([
  ['a late report of where the map opened moves no pin', near, [home], near],
  ['a map that was moved back holds the place where it opened', undefined, [near, home], home],
])('%s', async (_rule, sentTo, shown, confirmed) => {
  const { result } = showHook(() =>
    useMapPin({
      navigation: {} as Navigation,
      start: home,
      locates: 'never',
      onChosen: () => {},
    }),
  );
  if (sentTo) act(() => result.current.moveTo(sentTo));
  for (const place of shown) result.current.follow({ ...usualPlace, ...place });
  await act(() => result.current.confirm());
  expect(findPoint).toHaveBeenLastCalledWith(expect.objectContaining(confirmed), false);
});
