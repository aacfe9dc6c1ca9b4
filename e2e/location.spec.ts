/*
 * Follows a delivery address through the app: found on the map, chosen at the start, edited, made
 * the default and deleted. An address decides which country's server is asked and which branch,
 * emirate and region the requests name, so the tests read servers and headers as well as the
 * screen. Filled carts belong to the old place, and moving away has to empty them or be called
 * off. The last group opens the address screens alone on the stage site; the others run the whole
 * app.
 */
import type { Page } from '@playwright/test';

import type { StandIn } from '../server/standIn';
import {
  button,
  expect,
  field,
  fill,
  fillMarket,
  home,
  newcomer,
  openSample,
  returningCustomer,
  sent,
  StorageKeys,
  stored,
  tab,
  test,
  uae,
} from './app';

const oman = { id: 1, name: 'عمان', name_en: 'Oman', lat: 23.588, lng: 58.3829 };
/**
 * The position given to the browser, and the same numbers that must arrive as lat and lng in the
 * saved address.
 */
const seeb = { latitude: 23.671, longitude: 58.19 };

test.describe('with the phone’s position', () => {
  test.use({ permissions: ['geolocation'], geolocation: seeb });

  test('a new customer goes from the map over one saved address to the tabs', async ({
    page,
    standIn,
    openApp,
  }) => {
    await openApp(newcomer(standIn, oman));
    // While the button is busy, the position is still being looked for and the map has no place to
    // confirm.
    await expect(button(page, 'My position')).toHaveAttribute('aria-busy', 'false');
    await button(page, 'Location Selected').dblclick();

    const building = page.getByPlaceholder('Building Name/Number');
    await building.fill('12');
    await building.press('Enter');
    // Typed without choosing a field, so it lands in the right one only if Enter has moved the
    // focus on. The Arabic digits must be sent as 34.
    await page.keyboard.type('٣٤');
    // The leading zero is dropped before sending, because the country code 968 goes in a field of
    // its own.
    await page.getByPlaceholder('Mobile number').fill('091234567');
    await page.getByRole('radio', { name: 'Work' }).click();
    await button(page, 'add address').dblclick();

    await expect(home(page)).toBeVisible();
    // Both this and the single save below show that the second click of a double click does
    // nothing.
    expect(sent(standIn, 'geolocation')).toHaveLength(1);
    const saves = sent(standIn, 'user/address/add');
    expect(saves).toHaveLength(1);
    expect(saves[0]!.fields).toMatchObject({
      name: 'Work',
      address: expect.stringContaining('السيب'),
      lat: '23.671',
      lng: '58.19',
      region_id: '311',
      apartment_num: '34',
      mobile: '91234567',
      country_code: '968',
    });
    expect(await stored(page, StorageKeys.SelectedAddress)).toContain('"apartment_num":"34"');
  });
});

test('without a position the map still finds places, and says which it can’t take', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(newcomer(standIn, oman));
  await expect(page.getByText('Plaese Check Your Loctaion Services')).toBeVisible();
  // With no position and no place chosen there is nothing to ask the server, so the hint comes
  // without a request.
  await button(page, 'Location Selected').click();
  await expect(page.getByText('Please select your location on the map')).toBeVisible();
  expect(sent(standIn, 'geolocation')).toHaveLength(0);

  await page.getByPlaceholder('Search').fill('muttrah');
  // The details of the place come half a second late, so the button is pressed while the map may
  // still wait for them.
  standIn.next('place/details/json', { wait: 500 });
  await page.getByRole('button', { name: /^Muttrah/ }).click();
  // One answer says that the region is not available. The next press of the same button gets the
  // usual one and leads on to the form.
  standIn.next('geolocation', { body: { status: 200, data: { available: false } } });
  await button(page, 'Location Selected').click();
  await expect(page.getByText('This region is not supported')).toBeVisible();
  await button(page, 'Location Selected').click();
  await expect(page.getByText('location from the map')).toBeVisible();
});

test('the gate offers complete addresses, and a new place in another country', async ({
  page,
  standIn,
  openApp,
}) => {
  // The addresses fail to load at first, and the gate has to offer another try instead of treating
  // the customer as one without any.
  standIn.next('user/addresses', { status: 500 });
  await openApp(newcomer(standIn, { id: 0, name: 'UAE' }));
  await button(page, 'Try again').click();
  await expect(page.getByText('Office - First Al Khail Street')).toBeVisible();
  await expect(page.getByText('Old farm')).not.toBeAttached();

  await button(page, 'New Address').click();
  await page.getByPlaceholder('What are you looking for?').fill('jeddah');
  await page.getByRole('button', { name: /^Jeddah/ }).click();
  // The country in this answer decides the server: the branches are then asked of meat/saudi,
  // although the customer started in the UAE.
  standIn.next('geolocation', { body: { status: 200, data: { available: 1, country: 'saudi' } } });
  await button(page, 'Confirm').click();
  await button(page, 'Jeddah').click();
  // A refused branch leaves the customer on the list, where the same one can be pressed again.
  standIn.next('branches', { refuse: 'Closed today' });
  await button(page, 'Al Rawdah').click();
  await expect(page.getByText('Closed today')).toBeVisible();
  await button(page, 'Al Rawdah').dblclick();

  await expect(home(page)).toBeVisible();
  expect(sent(standIn, 'branches').at(-1)!.server).toBe('meat/saudi');
  expect(await stored(page, StorageKeys.SelectedEmira)).toContain('Jeddah');
});

/** Server and location headers of the last request to a path. */
const askedFrom = (standIn: StandIn, path: string) => {
  const { server, headers } = sent(standIn, path).at(-1)!;
  // Joining turns a missing header into nothing but keeps its space, so a request without a
  // location reads as the server and three spaces.
  return [server, headers['branch-id'], headers['emirate-id'], headers['region-id']].join(' ');
};

test('a new address in another country counts once it is saved', async ({
  page,
  standIn,
  openApp,
}) => {
  await openApp(newcomer(standIn, { id: 0, name: 'UAE' }));
  await page.getByRole('button', { name: 'First Al Khail Street' }).click();
  const place = page.getByRole('button', { name: 'Deliver to:' });
  await expect(place).toContainText('Dubai');

  const fillIn = async () => {
    await place.click();
    await button(page, 'New Address').last().click();
    await field(page, 'What are you looking for?').fill('muttrah');
    await page.getByRole('button', { name: /^Muttrah/ }).click();
    await button(page, 'Confirm').click();
    await expect(page.getByText('location from the map')).toBeVisible();
  };
  await fillIn();
  // While the form is open, the new country is already asked for its branches, but without the
  // branch and region of the old address.
  expect(askedFrom(standIn, 'branches')).toBe('meat/oman   ');
  // Goes back over the form and the map without saving. Even after a reload the old address must
  // be in force, with its server and its headers.
  await button(page, 'Back').last().click();
  await button(page, 'Back').last().click();
  await page.reload();
  await expect(place).toContainText('Dubai');
  await expect.poll(() => askedFrom(standIn, 'home')).toBe('meat/uae 2 2 21');

  await fillIn();
  // After a 500 nobody knows whether the address was stored, so the message says that it may have
  // been, and the form stays open for another try.
  standIn.next('user/address/add', { status: 500 });
  await button(page, 'add address').click();
  await expect(page.getByText(/your address may have been saved/)).toBeVisible();
  await button(page, 'add address').click();
  await expect(place).toContainText('Muttrah');
  // Already the first try went to the new country's server, before the address was in force.
  expect(sent(standIn, 'user/address/add')[0]!.server).toBe('meat/oman');
  await page.reload();
  await expect(place).toContainText('Muttrah');
  await expect.poll(() => askedFrom(standIn, 'home')).toBe('meat/oman 31 31 312');
});

test('a saved address moves the customer only if the carts may go', async ({
  page,
  standIn,
  openApp,
}) => {
  // Something lies in the meat cart and in the market cart, so a move has two carts to empty.
  fill(standIn, [1]);
  fillMarket(standIn, 3001);
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'My account').click();
  await button(page, 'My saved addresses').click();
  // Edits the last address and answers the question about the carts. Both answers lead back to the
  // list of addresses.
  const correct = async (answer: string) => {
    await page.getByRole('button', { name: /^Edit/ }).last().click();
    await button(page, 'Edit Address').dblclick();
    await button(page, answer).click();
    await expect(button(page, 'Add a new location')).toBeVisible();
  };
  await correct('Cancel');
  await tab(page, 'Home').click();
  const place = page.getByRole('button', { name: 'Deliver to:' });
  await expect(place).toContainText('Abu Dhabi');
  // "Cancel" keeps the place and the carts, but the corrected address itself has been saved, and
  // once in spite of the double click.
  expect(sent(standIn, 'user/address/update')).toHaveLength(1);
  expect(sent(standIn, 'cart/empty')).toHaveLength(0);

  await tab(page, 'My account').click();
  await correct('Change');
  await tab(page, 'Home').click();
  await expect(place).toContainText('Dubai');
  const emptied = sent(standIn, 'cart/empty').map(({ server }) => server);
  // Sorted, because the order in which the two servers are asked does not matter.
  expect(emptied.sort()).toEqual(['market/uae', 'meat/uae']);
});

test('whoever leaves the map without an address is not led there again', async ({
  page,
  standIn,
  openApp,
}) => {
  const map = button(page, 'My position');
  await openApp(returningCustomer(standIn, uae));
  await expect(home(page)).toBeVisible();
  // From here on the customer has no address at all, so "Deliver to:" leads to the map.
  standIn.always('user/addresses', { body: { status: 200, data: [] } });
  await page.getByRole('button', { name: 'Deliver to:' }).click();
  await expect(map).toBeVisible();
  await page.goBack();
  await expect(map).toBeHidden();
  // A second answer would come by now.
  await page.waitForTimeout(1000);
  await expect(map).toBeHidden();
});

test('an address that was moved on another phone gets no order, and the next start asks about the carts', async ({
  page,
  standIn,
  openApp,
}) => {
  fill(standIn, [10]);
  await openApp(returningCustomer(standIn, uae));
  await tab(page, 'Cart').click();
  await expect(page.getByRole('heading', { name: /^Shipment No/ })).toBeVisible();
  // Changes the region on the server alone; the app still holds the address as it was when it
  // started.
  standIn.world.addresses.find(({ name }) => name === 'Home')!.region_id = 21;
  await button(page, 'Complete the order').click();
  await expect(page.getByRole('button', { name: /No Address/ })).toBeVisible();

  await page.reload();
  // The check at the start of the second round shows that "Cancel" emptied nothing and left the
  // customer with the same choice.
  for (const answer of ['Cancel', 'Change']) {
    expect(sent(standIn, 'cart/empty')).toEqual([]);
    await page.getByRole('button', { name: /First Al Khail/ }).click();
    await button(page, answer).click();
  }
  await expect(home(page)).toBeVisible();
  expect(sent(standIn, 'cart/empty')).toHaveLength(1);
});

test.describe('saved addresses', () => {
  test.use({ site: 'e2e/stage/dist' });
  const open = (page: Page, standIn: StandIn, language?: 'en' | 'ar') =>
    openSample(page, standIn, 'Addresses', language, returningCustomer(standIn));

  test('another one is in force once all carts are given up', async ({ page, standIn }) => {
    fill(standIn, [1], [10]);
    const alerts: string[] = [];
    page.on('dialog', (dialog) => {
      alerts.push(dialog.message());
      dialog.accept();
    });
    await open(page, standIn);
    await button(page, 'Change').click();
    await page.getByRole('button', { name: /Abu Dhabi/ }).click();
    // The address in Abu Dhabi is the one in force already, so choosing it asks nothing about the
    // carts.
    await expect(page.getByText('Delivers to Home')).toBeVisible();
    await button(page, 'Change').click();
    await page.getByRole('button', { name: /Office/ }).dblclick();
    standIn.next('cart/empty', { refuse: 'Being prepared' });
    // The question has a "Change" button of its own, which comes after the one on the page below.
    await button(page, 'Change').last().click();
    await expect.poll(() => alerts).toEqual(['Being prepared']);
    await button(page, 'Change').last().click();

    await expect(page.getByText('Delivers to Office')).toBeVisible();
    // One refused request and two that went through. The refusal kept the old address in force
    // until the second try.
    expect(sent(standIn, 'cart/empty')).toHaveLength(3);
    await button(page, 'Account').click();
    await expect(page.getByText('Home - Abu Dhabi')).toBeVisible();
    // The latest request has to name the branch and region of Office, no longer those of Home.
    expect(standIn.requests.at(-1)!.headers).toMatchObject({ 'branch-id': '2', 'region-id': '21' });
  });

  test('a tap makes one the default, and a deleted one is no longer in force', async ({
    page,
    standIn,
  }) => {
    // Without its apartment number Office can still be chosen and made the default here.
    delete standIn.world.addresses.find(({ name }) => name === 'Office')!.apartment_num;
    await open(page, standIn);
    await button(page, 'Change').click();
    await page.getByRole('button', { name: /Office/ }).click();
    await expect(page.getByText('Delivers to Office')).toBeVisible();

    await button(page, 'Account').click();
    const office = page.getByRole('radio', { name: /Office/ });
    standIn.next('user/address/update', { refuse: 'Not now' });
    // The first double click is refused and the second succeeds. Each may send one update, which
    // makes two in the end.
    await office.dblclick();
    await expect(page.getByText('Not now')).toBeVisible();
    expect(sent(standIn, 'user/address/update')).toHaveLength(1);
    await office.dblclick();
    await expect(office).toBeChecked();
    expect(sent(standIn, 'user/address/update')).toHaveLength(2);
    expect(sent(standIn, 'user/addresses?is_gift=2')).toHaveLength(2);

    await page
      .getByRole('button', { name: /^delete/ })
      .last()
      .click();
    // Office was both the default and in force. Once it is deleted, no other address takes its
    // place, and the stored one is gone too.
    await expect(office).not.toBeAttached();
    await button(page, 'Back').click();
    await expect(page.getByText('Delivers to nobody')).toBeVisible();
    expect(await stored(page, StorageKeys.SelectedAddress)).toBeNull();
  });

  test('checkout offers those of the branch that has the order', async ({ page, standIn }) => {
    await open(page, standIn);
    await button(page, 'Change').click();
    await page.getByRole('button', { name: /Office/ }).click();
    await button(page, 'Checkout').click();
    await expect(page.getByRole('radio', { name: /Office/ })).toBeVisible();
    // Home belongs to another branch than the chosen Office, so the checkout must leave it out.
    await expect(page.getByText('Home - Abu Dhabi')).not.toBeAttached();
    await page.getByRole('radio', { name: /Office/ }).click();
    await expect(page.getByText('Orders go to Office')).toBeVisible();
  });
});
