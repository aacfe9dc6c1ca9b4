/*
 * Renders the ad page against a mocked `ApiClient` and checks what different viewers can do, that
 * a sale loads the ad again, and that malformed data doesn't break the page. Each test goes
 * through `open`, which fakes the answer, shows the screen and waits for the comments heading, a
 * section drawn whatever the ad holds.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { ApiClient } from '../core/requests/ApiClient';
import { showScreen } from '../showInTest';
import { MarketProduct } from './MarketProduct';

const salem = { id: 1, first_name: 'Salem' };
/**
 * Belongs to `salem`, so signing in as him makes the viewer its owner. It has a mobile number but
 * an empty WhatsApp one, so no case expects a WhatsApp button or notice.
 */
const full = {
  id: 5,
  name: 'Camel',
  price: 900,
  images: ['/camel.png'],
  fields: [{ field: { id: 1, name: 'Age' }, value: '3' }],
  video: 'javascript:alert(1)',
  user: salem,
  mobile: '50 123',
  mobile_calling_code: 971,
  mobile_country_code: 'AE',
  whatsapp: '',
  allow_chat: '1',
  status: 'pending',
  reviews: [{ id: 7, user: { first_name: 'Mariam' }, review: 'How old?', replies: [] }],
};

/**
 * Leaving out `customer` makes the viewer a guest.
 */
async function open(ad: object, customer?: typeof salem) {
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ status: 200, data: { data: ad } });
  showScreen(MarketProduct, { params: { adId: 5 }, customer });
  await screen.findByText(/^Comments/);
}

test.each([
  ['a guest', undefined, 'pending', ['Call', 'Chat Kalvora']],
  ['another customer', { id: 2, first_name: 'Mariam' }, 'pending', ['Call', 'Chat Kalvora']],
  ['its owner', salem, 'pending', ['Sold', 'Edit', 'Remove Ad', 'Waiting', 'phone number']],
  ['its owner, once it is removed', salem, 'canceled', ['phone number']],
  ['its owner, once it is sold', salem, 'sold', ['phone number']],
  ['a guest, once it is sold', undefined, 'sold', []],
])('%s finds what they can do with an ad', async (_viewer, customer, status, expected) => {
  await open({ ...full, status }, customer);
  const buttons = ['Call', 'Whatsapp', 'Chat Kalvora', 'Sold', 'Edit', 'Remove Ad'].filter((name) =>
    screen.queryByRole('button', { name }),
  );
  // The optional `The ` lets one entry match both a label and a sentence that starts with the
  // article.
  const notes = ['Waiting', 'published', 'phone number', 'WhatsApp number'].filter((text) =>
    screen.queryByText(new RegExp(`^(The )?${text}`)),
  );
  // Order matters: buttons come first, then notes, both in the order of the lists above, not of
  // the page.
  expect([...buttons, ...notes]).toEqual(expected);
});

test('an ad that its owner marks sold is loaded again, for the stamp that it bears now', async () => {
  await open(full, salem);
  // Clears the calls of the first load but keeps its mocked answer. Otherwise the check at the end
  // would pass without any reload.
  const load = jest.spyOn(ApiClient, 'get').mockClear();
  jest.spyOn(ApiClient, 'post').mockResolvedValue({ status: 200, data: { data: null } });
  fireEvent.click(screen.getByRole('button', { name: 'Sold' }));
  await waitFor(() => expect(load).toHaveBeenCalledWith('ads/details/5'));
});

test.each([[null], [{}], [[{}]], ['?'], [7]])(
  'an ad of which everything but its id is %j still has a page',
  async (wrong) => {
    // Takes the keys of `full` plus five that it lacks. The id is put back last, so for `null` the
    // ad becomes `{ name: null, price: null, …, id: 5 }`.
    const names = [...Object.keys(full), 'related_ads', 'lat', 'lng', 'region_id', 'created_at'];
    await open({ ...Object.fromEntries(names.map((name) => [name, wrong])), id: 5 });
    expect(screen.getByRole('button', { name: 'Add a comment' })).toBeTruthy();
  },
);

// Latitude ends at 90 and longitude at 180, so 95 and 500 are no point on a map.
test('pictures and a video without an address are left out, and so is a place off the earth', async () => {
  await open({ ...full, images: ['', null, 'camel'], lat: 95, lng: 500 });
  expect(screen.queryByText(/^1\//)).toBeNull();
  expect(screen.queryByRole('link')).toBeNull();
  expect(screen.queryByText('Location')).toBeNull();
});
