/*
 * Gathers the `pictures` lists of the drawing modules, keeps the entries whose path contains the
 * first command line argument, and writes them one after another as WebP or PNG. An entry brings
 * its SVG, a target path and a width, and may override the defaults for colours, dithering,
 * opacity and quality. The filter works on finished entries, so it shortens the rendering but not
 * the building of the drawings.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import * as ads from './ads.js';
import * as banners from './banners.js';
import * as brands from './brands.js';
import * as categories from './categories.js';
import * as controls from './controls.js';
import * as flags from './flags.js';
import * as goods from './goods.js';
import * as grounds from './grounds.js';
import * as illustrations from './illustrations.js';
import * as logos from './logos.js';
import * as marketShops from './marketShops.js';
import * as onboarding from './onboarding.js';
import * as products from './products.js';
import * as sections from './sections.js';
import * as shops from './shops.js';

const modules = [
  logos,
  onboarding,
  flags,
  categories,
  sections,
  controls,
  brands,
  grounds,
  illustrations,
  banners,
  ads,
  products,
  goods,
  shops,
  marketShops,
];
/**
 * The match is case-sensitive and covers folders too: `lamb-` picks lamb-leg.webp as well as
 * lamb-mandi.webp.
 */
const wanted = process.argv[2] ?? '';
const pictures = modules
  .flatMap((module) => module.pictures)
  .filter(({ file }) => file.includes(wanted));

const assets = new URL('../../src/assets/', import.meta.url);
const { resolve } = createRequire(import.meta.url);
const fontFiles = ['700Bold/Alexandria_700Bold.ttf', '500Medium/Alexandria_500Medium.ttf'].map(
  (file) => resolve(`@expo-google-fonts/alexandria/${file}`),
);

for (const {
  file,
  svg,
  width,
  colors = 256,
  dither = 0.6,
  opaque = false,
  quality = 82,
} of pictures) {
  // Drawn at twice the size and reduced: the artwork's soft edges come out ragged otherwise.
  const drawn = new Resvg(svg, {
    fitTo: { mode: 'width', value: width * 2 },
    font: { fontFiles, loadSystemFonts: false, defaultFontFamily: 'Alexandria' },
  }).render();
  // Calls on a sharp instance change that instance, so their results can be dropped here; the work
  // itself runs at `toBuffer`.
  const picture = sharp(drawn.asPng()).resize(width);
  if (opaque) picture.flatten().removeAlpha();

  // WebP entries ignore `colors` and `dither`, and PNG entries ignore `quality`.
  if (file.endsWith('.webp')) picture.webp({ quality, effort: 6 });
  else picture.png({ palette: true, colors, dither, effort: 10 });

  const target = fileURLToPath(new URL(file, assets));
  await mkdir(dirname(target), { recursive: true });
  await writeFile(target, await picture.toBuffer());
}

console.log(`${pictures.length} pictures drawn`);
