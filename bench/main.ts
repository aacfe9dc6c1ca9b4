import { execSync } from 'node:child_process';
import { gzipSync } from 'node:zlib';

import { chromium, type Browser, type Page, type Response } from '@playwright/test';

import { returningCustomer } from '../e2e/app';
import { findChromium } from '../scripts/chromium.mjs';
import { startStandIn, type StandIn } from '../server/standIn';
import { StorageKeys } from '../src/core/StorageKeys';

// The attached debugger flatters the ratio: 2.2 is 2.6 without it.

/** How many times slower than this machine a phone's processor is taken to be. */
const slowdown = 4;
/**
 * An odd count has a true middle: of five sorted results the median takes index 5 >> 1 = 2, the
 * third.
 */
const runs = 5;
const phone = { viewport: { width: 390, height: 844 } };

/**
 * Sorts the array it is given, so callers hand over a fresh one from map. An even count would give
 * the upper of the two middle values.
 */
const median = (numbers: number[]) => numbers.sort((a, b) => a - b)[numbers.length >> 1]!;

/** Opens the page as a phone would for the first time and waits for a text that can be used. */
async function firstScreen(browser: Browser, url: string, text: string) {
  // A new context starts with an empty cache and empty storage, so every run loads all scripts
  // again.
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  const scripts: Response[] = [];
  // Has to listen before the page is opened, or the first scripts would be missing from the sum.
  page.on('response', (response) => {
    if (response.url().endsWith('.js')) scripts.push(response);
  });
  // Slowed before the navigation, so that reading and starting the scripts counts at a phone's
  // pace too.
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });

  // Waits only until the answer begins, because waiting for the load event could outlast the
  // moment that is looked for.
  await page.goto(url, { waitUntil: 'commit' });
  // The page itself tells when: from outside it is looked at only now and then.
  const shown = await page.waitForFunction<number>(
    `document.body?.textContent.includes('${text}') && performance.now()`,
    undefined,
    { polling: 'raf' },
  );
  // This is performance.now() in the frame where the text was first found, so it counts from the
  // start of the navigation.
  const milliseconds = await shown.jsonValue();
  // Compressed here, so the sizes compare whether or not the server compresses. The bodies come
  // from the browser and must be read before its context closes.
  const sizes = [...scripts].map(async (script) => gzipSync(await script.body()).length);
  const bytes = (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
  await context.close();
  return { milliseconds, bytes };
}

async function measure(browser: Browser, site: string, text: string) {
  const standIn = await startStandIn({ site });
  const screens = [];
  for (let run = 0; run < runs; run++) {
    screens.push(await firstScreen(browser, standIn.url, text));
  }
  await standIn.close();
  // The two medians are taken separately and may come from different runs.
  return {
    'first screen, ms': Math.round(median(screens.map(({ milliseconds }) => milliseconds))),
    'script until then, KB compressed': Math.round(
      median(screens.map(({ bytes }) => bytes)) / 1024,
    ),
  };
}

/** Scrolls down the page and tells how long its frames took. */
async function scroll(page: Page, distance: number) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });

  // As text, because the functions of this file are compiled for Node.
  await page.evaluate(`
    frames = [];
    last = performance.now();
    requestAnimationFrame(function next(now) {
      frames.push(now - last);
      last = now;
      requestAnimationFrame(next);
    });
  `);
  // A negative distance scrolls down. At 3000 pixels a second, 20000 of them take almost seven
  // seconds.
  await session.send('Input.synthesizeScrollGesture', {
    x: 200,
    y: 600,
    yDistance: -distance,
    speed: 3000,
    gestureSourceType: 'mouse',
  });
  const frames = await page.evaluate<number[]>('frames');
  // Three frames at 60 Hz last 50 ms and may be measured a trifle longer. With the limit at 51,
  // one of 50.4 ms is not counted, but one of 66.7 ms is.
  return {
    'longest frame, ms': Math.round(Math.max(...frames)),
    'frames over 50 ms': frames.filter((frame) => frame > 51).length,
    frames: frames.length,
  };
}

async function longList(browser: Browser) {
  const standIn = await startStandIn({ site: 'e2e/stage/dist' });
  const page = await browser.newPage(phone);
  await page.goto(`${standIn.url}/?LongList`);
  await page.getByText('Product 1', { exact: true }).waitFor();
  const frames = await scroll(page, 20000);
  await page.close();
  await standIn.close();
  return frames;
}

/** Scrolls a page of the app, as a customer finds it who is signed in. */
async function signedIn(
  browser: Browser,
  heading: string,
  distance: number,
  prepare?: (standIn: StandIn) => Record<string, string>,
) {
  const standIn = await startStandIn({ site: 'dist' });
  standIn.world.popups = [];
  const page = await browser.newPage(phone);
  // Storage belongs to the address, so it can be filled from here before the app first reads it.
  await page.goto(`${standIn.url}/metadata.json`);
  await page.evaluate(
    (values) => Object.entries(values).forEach(([key, value]) => localStorage.setItem(key, value)),
    { ...returningCustomer(standIn), ...prepare?.(standIn) },
  );
  await page.goto(standIn.url);
  await page.getByRole('heading', { name: heading }).first().waitFor();
  // Pictures still on their way would add their loading to the frames.
  await page.waitForLoadState('networkidle');
  const frames = await scroll(page, distance);
  await page.close();
  await standIn.close();
  return frames;
}

/** Opens a shop that has 1,000 products, by way of a push message. */
function bigShop(standIn: StandIn) {
  const pictures = ['lamb-chops', 'lamb-leg', 'beef-steak', 'barbecue-box', 'whole-chicken'];
  // Five pictures serve all products, but the number after the question mark makes each address
  // different, so the browser can't reuse one it has loaded. Product 7 has index 6 and gets
  // lamb-leg.webp?6.
  const products = Array.from({ length: 1000 }, (_, index) => ({
    id: index + 1,
    name: `Product ${index + 1}`,
    image: `${standIn.url}/pictures/products/${pictures[index % 5]}.webp?${index}`,
    price: 80,
    old_price: 100,
    department: { name: 'Butcher' },
    shop: { name: 'Big Butchery' },
  }));
  const shop = { id: 1, name: 'Big Butchery', products };
  standIn.always('shop/1', { body: { status: 200, data: shop } });
  const message = { data: { page: 'shop', params: '{"id":1}' } };
  return { [StorageKeys.PushNotificationData]: JSON.stringify(message) };
}

/** Opens 500 orders, some of them placed together. */
function manyOrders(standIn: StandIn) {
  const { books } = standIn.world;
  const samples = books['meat/uae'].orders;
  // Repeats the sample orders under falling numbers, from 100000 to 99501. They go to the Saudi
  // books because returningCustomer chooses that country unless told otherwise.
  books['meat/saudi'].orders = Array.from({ length: 500 }, (_, index) => ({
    ...samples[index % samples.length]!,
    id: 100000 - index,
    country: 'saudi' as const,
  }));
  return { [StorageKeys.PushNotificationData]: JSON.stringify({ data: { page: 'orders' } }) };
}

async function main() {
  // A failed export throws and ends the run, so an older build is not measured by mistake.
  execSync('expo export --platform web', { stdio: 'ignore' });
  execSync('expo export e2e/stage --platform web', { stdio: 'ignore' });
  execSync('expo export bench/empty-app --platform web', { stdio: 'ignore' });

  const browser = await chromium.launch({ executablePath: findChromium() });
  const empty = await measure(browser, 'bench/empty-app/dist', 'Ready');
  const kalvora = await measure(browser, 'dist', 'Choose Language');
  const scrolling = {
    'a list of 1,000 rows with pictures': await longList(browser),
    'the home': await signedIn(browser, 'Categories', 3000),
    'a shop with 1,000 products': await signedIn(browser, 'Big Butchery', 20000, bigShop),
    '500 orders': await signedIn(browser, 'Orders', 40000, manyOrders),
  };
  await browser.close();

  console.log(`On a processor slowed ${slowdown} times:`);
  console.table({ 'an empty app': empty, Kalvora: kalvora });
  console.table(scrolling);
}

main();
