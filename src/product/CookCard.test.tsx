/*
 * Runs the cooking choice against a mocked ApiClient, with ProductPage keeping the choices as a
 * real page would. Each test starts with cooking switched on and the panel open, then clicks on
 * from there. The output element shows what calculateTotalPrice makes of the same choices that the
 * card changes, so a wrong choice shows up as a wrong sum.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import { ApiClient } from '../core/requests/ApiClient';
import { show } from '../showInTest';
import { calculateTotalPrice, firstChoices } from './choices';
import { CookCard } from './CookCard';
import { FullProduct } from './fullProduct';

const product = FullProduct({
  id: 3,
  price: 1000,
  available_restaurants: [
    { id: 7, name: 'Ember', person_price: '15', plate_price: 5 },
    { id: 8, name: 'Clay', person_price: 20, plate_price: 10 },
  ],
});
const packages = {
  7: [{ id: 71, name: 'Mandi', price: 100, plates: '3 - 4' }],
  8: [{ id: 81, name: 'Kabsa', price: '200', plates: 1 }],
};
/**
 * Answers by the shop_id of the request, so 7 brings Mandi and 8 brings Kabsa.
 */
const post = jest.spyOn(ApiClient, 'post').mockImplementation(async (_path, fields) => {
  const { shop_id } = fields as { shop_id: 7 | 8 };
  return { status: 200, data: { data: packages[shop_id] } };
});

function ProductPage() {
  const [choices, setChoices] = useState(firstChoices(product));
  return (
    <>
      <CookCard
        resturantsData={product.available_restaurants}
        productId={product.id}
        addResturant={choices.addResturant}
        resturantInfo={choices.resturantInfo}
        onChange={(change) => setChoices({ ...choices, ...change })}
      />
      <output>{calculateTotalPrice(product, choices)}</output>
    </>
  );
}

const press = (role: string, name: string | RegExp) =>
  fireEvent.click(screen.getByRole(role, { name }));
const total = () => screen.getByRole('status', { hidden: true }).textContent;
/**
 * Gives null instead of throwing when there is no such button, so that its absence can be checked.
 */
const done = () => screen.queryByRole('button', { name: 'done' });

beforeEach(() => {
  show(<ProductPage />);
  press('switch', 'Do You want to Cook it');
  press('button', 'Select Restaurant');
});

test('a package is confirmed with its own restaurant only', async () => {
  press('radio', 'Ember');
  fireEvent.click(await screen.findByRole('radio', { name: /Mandi/ }));
  expect(done()).not.toBeNull();

  press('radio', 'Clay');
  const kabsa = await screen.findByRole('radio', { name: /Kabsa/ });
  // Changing the restaurant has dropped Mandi, so there is nothing to confirm yet.
  expect(done()).toBeNull();
  fireEvent.click(kabsa);
  press('button', 'done');
  screen.getByText('Cooking the carcass includes 1 plate');
  // 1000 for the product and 200 for Kabsa; Mandi's 100 is not in it.
  expect(total()).toBe('1200');
});

test('the plates of page and panel are those that are paid', async () => {
  press('radio', 'Ember');
  fireEvent.click(await screen.findByRole('radio', { name: /Mandi/ }));
  press('button', 'Increase, Additional Plates');
  press('button', 'done');
  screen.getByText('Cooking the carcass includes 3 - 4 plates');
  press('button', 'Increase, The Number Of Additional People');
  press('button', 'Increase, The Number Of Additional People');
  // 1000, 100 for Mandi, 5 for one plate and twice 15 for two people.
  expect(total()).toBe('1135');

  press('button', 'Increase, Additional Number Of Plates');
  press('button', 'Change');
  press('button', 'Increase, Additional Plates');
  press('button', 'done');
  press('button', 'Decrease, Additional Number Of Plates');
  // The page raises the plates to 2, the panel takes that over and makes them 3, and the page
  // lowers them to 2: 1000 + 100 + 30 + 10. Had the panel kept its own 1, this would end at 1135.
  expect(total()).toBe('1140');

  press('switch', 'Do You want to Cook it');
  expect(total()).toBe('1000');
  press('switch', 'Do You want to Cook it');
  // Switching off takes cooking out of the sum but keeps what was chosen.
  expect(total()).toBe('1140');
});

test('packages that did not arrive are asked for again in the panel', async () => {
  // Only the next request fails, by the status inside the body; the retry gets the usual packages.
  post.mockResolvedValueOnce({ status: 200, data: { status: 422, msg: 'Not now', data: null } });
  press('radio', 'Ember');
  await screen.findByText('Not now');
  press('button', 'Try again');
  await screen.findByRole('radio', { name: /Mandi/ });
});
