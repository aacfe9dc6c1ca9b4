/*
 * Renders the page with a mocked `ApiClient.get` and looks for the like checkboxes, which tell
 * both which products are shown and whose hearts they carry. The first test changes the answer
 * between two loads, the second gives two products with the same id.
 */
import { act, fireEvent, screen } from '@testing-library/react';

import { keepSession } from '../auth/session';
import { ApiClient } from '../core/requests/ApiClient';
import { showScreen } from '../showInTest';
import { MainProduct } from './MainProduct';

test('whoever signs in finds their own hearts, also among what they have searched', async () => {
  // The index becomes the id, so Lamb is 0 at a price of 50 and Beef is 1 at 51. Both get the same
  // heart.
  const products = (hearts: number) =>
    ['Lamb', 'Beef'].map((name, id) => ({ id, name, price: 50 + id, in_favourite: hearts }));
  const load = jest.spyOn(ApiClient, 'get');
  const answerWith = (hearts: number) =>
    load.mockResolvedValue({ status: 200, data: { data: { products: products(hearts) } } });

  answerWith(0);
  showScreen(MainProduct, { params: { departmentId: 10, mainProduct: { id: 3 } } });
  await screen.findByRole('checkbox', { name: 'Like Lamb', checked: false });
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Beef' } });

  // Has to come before the sign-in, since that makes the page load again and this is what it must
  // then receive.
  answerWith(1);
  await act(async () => keepSession({ user: { id: 5 }, token: 'a token' }));
  // Beef was found among the old objects, with no heart. A checked box proves that the result now
  // shows the newly loaded object.
  await screen.findByRole('checkbox', { name: 'Like Beef', checked: true });
  // The search still holds after the reload, so Lamb does not come back.
  expect(screen.queryByRole('checkbox', { name: 'Like Lamb' })).toBeNull();
});

test('what two shops sell shows once for each, also when it is searched', async () => {
  // The two agree in id, name and price and differ in `shop.id` alone; whatever told them apart by
  // id would mix them up.
  const products = [1, 2].map((shop) => ({ id: 7, name: 'Lamb', price: 50, shop: { id: shop } }));
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ status: 200, data: { data: { products } } });
  showScreen(MainProduct, { params: { departmentId: 10, mainProduct: { id: 3 } } });
  await screen.findAllByRole('checkbox', { name: 'Like Lamb' });
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Lamb' } });
  expect(screen.getAllByRole('checkbox', { name: 'Like Lamb' })).toHaveLength(2);
});
