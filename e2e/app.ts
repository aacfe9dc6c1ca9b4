import { expect, test as base, type Locator, type Page } from '@playwright/test';

import type { ServerName } from '../server/books';
import { readChoice, usualFields } from '../server/cart/choice';
import { addToCart } from '../server/cart/sampleCart';
import { findProduct } from '../server/catalogue/assortment';
import { assortments } from '../server/catalogue/assortments';
import type { StandIn } from '../server/standIn';
import { startStandIn } from '../server/standIn';
import { StorageKeys, type StorageKey } from '../src/core/StorageKeys';

export { expect, StorageKeys };

interface Fixtures {
  /** The folder of the built site. */
  site: string;
  /** A server of the test's own, which also serves the built app. */
  standIn: StandIn;
  /** Opens the app on a phone that already keeps these values, or a link to one of its pages. */
  openApp: (stored?: Partial<Record<StorageKey, string>>, link?: string) => Promise<void>;
}

export const test = base.extend<Fixtures>({
  site: ['dist', { option: true }],
  standIn: async ({ site }, provide) => {
    const standIn = await startStandIn({ site });
    // They would stand in the way of every journey.
    standIn.world.popups = [];
    await provide(standIn);
    await standIn.close();
  },
  openApp: async ({ page, standIn }, provide) => {
    await provide((stored = {}, link) => openOn(page, standIn, stored, link));
  },
});

/** Does so in any page, where a test needs more than one. */
export async function openOn(
  page: Page,
  standIn: StandIn,
  stored: Partial<Record<StorageKey, string>>,
  link = '',
) {
  // A page of the same address, where the app does not start yet.
  await page.goto(`${standIn.url}/metadata.json`);
  await page.evaluate((values) => {
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
  }, stored);
  await page.goto(standIn.url + link);
}

export const uae = { id: 0, name: 'الإمارات', name_en: 'UAE' };
const saudi = { id: 2, name: 'السعودية', name_en: 'Saudi' };

const savedAddress = (id: number, name: string, emirate: object, region: number) => ({
  id,
  name,
  emirate,
  branch: emirate,
  region: { id: region },
});
const atHome = savedAddress(1, 'Home', { id: 1, name: 'Abu Dhabi' }, 11);
const atGrandparents = savedAddress(4, 'Grandparents', { id: 41, name: 'Riyadh' }, 411);

/** What a phone keeps of a customer who has used the app before: of the first one, or of another. */
export function returningCustomer(standIn: StandIn, country: object = saudi, id = 1) {
  const user = standIn.world.customers.find((customer) => customer.id === id);
  return {
    [StorageKeys.UserData]: JSON.stringify({ user, token: standIn.world.signIn(user!) }),
    [StorageKeys.SelectedCountry]: JSON.stringify(country),
    [StorageKeys.SelectedAddress]: JSON.stringify(country === uae ? atHome : atGrandparents),
    [StorageKeys.SelectedLanguage]: 'en',
    [StorageKeys.skipOnBoard]: 'true',
  };
}

/** The same customer on a phone that keeps no address yet. */
export function newcomer(standIn: StandIn, country: object = uae) {
  const { [StorageKeys.SelectedAddress]: _, ...customer } = returningCustomer(standIn, country);
  return customer;
}

/** The same phone once its customer has signed out. */
export function guest(standIn: StandIn, country?: object) {
  const { [StorageKeys.UserData]: _, ...phone } = returningCustomer(standIn, country);
  return phone;
}

/** Puts one of each into the customer's cart in the Emirates, or on the server that is named. */
export function fill(
  { world, server = 'meat/uae' }: StandIn & { server?: ServerName },
  ...products: [id: number, more?: object][]
) {
  const assortment = assortments[server];
  const asker = { world, book: world.books[server], customer: world.customers[0]! };
  for (const [id, more] of products) {
    const usual = usualFields(assortment, findProduct(assortment, id)!);
    addToCart(asker, readChoice(assortment, { ...usual, ...more }), 1);
  }
}

/** The same on the server of the market. */
export const fillMarket = (standIn: StandIn, ...ids: number[]) =>
  fill({ ...standIn, server: 'market/uae' }, ...ids.map((id): [number] => [id]));

/** Lets the test say when an answer comes that waits for it, however slow the machine is. */
export function heldBack() {
  let release = () => {};
  const wait = new Promise<void>((go) => (release = go));
  return { wait, release };
}

/** The server does the next thing that it is asked at a path, but nobody hears of it. */
export const loseAnswer = (page: Page, path: string) =>
  page.route(
    `**/${path}`,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

export const sent = (standIn: StandIn, path: string) =>
  standIn.requests.filter((request) => request.path === path);

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** One of several, such as a section of the app. */
export const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

/** One that waits for nothing. */
export const ready = (page: Page, name: string) =>
  button(page, name).and(page.locator('[aria-busy="false"]')).last();

/** One of several of which one counts. Pages behind may have the same. */
export const choice = (page: Page, name: string | RegExp) =>
  page.getByRole('radio', { name }).filter({ visible: true });

/** The first time of a delivery that nobody has taken. */
export const freeTime = (page: Page) =>
  page.getByRole('radio', { name: /:00/, disabled: false }).filter({ visible: true }).first();

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** The field in front: pages behind it may have one of the same name. */
export const field = (page: Page, name: string) =>
  page.getByPlaceholder(name, { exact: true }).filter({ visible: true }).last();

/** Answers the app's question for a picture. */
export async function choosePicture(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Gallery').click();
  await (await chooser).setFiles('src/assets/PNG/sheep.png');
}

/** Says where an ad stands. */
export async function markPlace(page: Page) {
  await page.getByRole('button', { name: /^Location, Mark/ }).click();
  await field(page, 'Search').fill('khalifa');
  await page.getByRole('button', { name: /^Khalifa City/ }).click();
  await button(page, 'Location Selected').click();
}

/** Goes on without an account, served in Khalifa City. */
export async function enterAsGuest(page: Page) {
  await button(page, 'Guest Entry').click();
  await field(page, 'What are you looking for?').fill('khalifa');
  await page.getByRole('button', { name: /^Khalifa City/ }).click();
  await button(page, 'Confirm').click();
}

/** Fills in the sign-in page in front, as the first customer. */
export async function signIn(page: Page) {
  await field(page, 'Mobile number').fill('501234567');
  await field(page, 'Password').fill('kalvora');
  await page.keyboard.press('Enter');
}

/** Far parts of a page are drawn only when it comes near them. */
export async function scrollTo(page: Page, target: Locator) {
  await page.mouse.move(200, 600);
  await expect(async () => {
    if (await target.count()) await target.scrollIntoViewIfNeeded({ timeout: 1000 });
    else await page.mouse.wheel(0, 300);
    await expect(target).toBeInViewport({ timeout: 200 });
  }).toPass();
}

/** Fingers on the page; each call says where they are now. */
export async function fingers(page: Page) {
  const session = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: points.map((point, id) => ({ ...point, id })),
    });
}

/** What every home shows: the switch to the meat section. */
export const home = (page: Page) => page.getByRole('radio', { name: /^(Kalvora|كالفورا)$/ }).last();

export const stored = (page: Page, key: string) =>
  page.evaluate((name) => localStorage.getItem(name), key);

/** What both sections say of an order that has arrived. */
export const placed = (page: Page) => page.getByText('Your order has been submitted successfully');

/** Takes the first free time for the next cart without one, at the checkout of the meat section. */
export async function chooseDelivery(page: Page, day?: string) {
  await page
    .getByRole('button', { name: /^Select Delivery Method/ })
    .first()
    .click();
  if (day) await choice(page, day).click();
  await choice(page, /^Available/)
    .first()
    .click();
  await button(page, 'Confirm').click();
  await expect(button(page, 'Confirm')).toBeHidden();
}

/** Goes from the home to the cart of the market. */
export async function openMarketCart(page: Page) {
  await radio(page, 'Market').click();
  await tab(page, 'Menu').click();
  await button(page, 'Cart').last().click();
}

/** Opens a sample of e2e/stage, whose site the test has to use. */
export async function openSample(
  page: Page,
  standIn: StandIn,
  sample: string,
  language: 'en' | 'ar' = 'en',
  kept: Partial<Record<StorageKey, string>> = {},
) {
  await page.addInitScript(
    (values) => {
      for (const [key, value] of Object.entries(values)) localStorage.setItem(key, value);
    },
    {
      ...kept,
      [StorageKeys.SelectedLanguage]: language,
      'layout-direction': language === 'ar' ? 'rtl' : 'ltr',
    },
  );
  await page.goto(`${standIn.url}/?${sample}`);
}
