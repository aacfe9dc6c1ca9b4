/*
 * Renders the offers screen with a faked answer and checks which texts appear and which stay away.
 */
import { screen } from '@testing-library/react';

import { ApiClient } from '../core/requests/ApiClient';
import { showScreen } from '../showInTest';
import { Offers } from './Offers';

test.each([
  ['shops alone', [{ id: 3, name: 'Palm Butchery' }], ['Palm Butchery', 'No data available']],
  ['nothing', [], ['No data available', 'Shops']],
])('offers of %s', async (_what, shops, [shown, missing]) => {
  // The body carries its own status and data, and the mocked response wraps it once more.
  const data = { status: 200, data: { products: [], shops } };
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ status: 200, data });
  showScreen(Offers);
  expect(await screen.findByText(shown!)).toBeTruthy();
  expect(screen.queryByText(missing!)).toBeNull();
});
