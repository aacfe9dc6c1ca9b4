/*
 * Produces four flags at 3 to 2 and one round flag, two of them drawn here and two fitted from the
 * open set. The flags are complete SVG texts, so one can be nested in another picture, as the
 * round flag does with `uae`.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { svg } from './drawing.js';

const WIDTH = 120;
const HEIGHT = 80;

const { resolve } = createRequire(import.meta.url);

/** A flag of the open set, which is drawn 4 to 3; `fit` says how it comes into 3 to 2. */
const fromSet = (country, fit, colors = {}) => {
  let flag = readFileSync(resolve(`flag-icons/flags/4x3/${country}.svg`), 'utf8');
  for (const [from, to] of Object.entries(colors)) flag = flag.replaceAll(from, to);
  // The set's own `svg` element stays nested and gets size and fit here. 'none' stretches the flag
  // to the frame; 'xMidYMid slice' makes it 120 by 90 and cuts 5 off top and bottom.
  return svg(
    WIDTH,
    HEIGHT,
    flag.replace('<svg ', `<svg width="${WIDTH}" height="${HEIGHT}" preserveAspectRatio="${fit}" `),
  );
};

/**
 * Expects three colours. The extra 0.5 runs under the next stripe, so no seam shows between them.
 */
const stripes = (...colors) =>
  colors.map(
    (color, i) =>
      `<rect y="${(i * HEIGHT) / 3}" width="${WIDTH}" height="${HEIGHT / 3 + 0.5}"` +
      ` fill="${color}"/>`,
  );

const uae = svg(
  WIDTH,
  HEIGHT,
  stripes('#009639', '#fff', '#000'),
  `<rect width="${WIDTH / 4}" height="${HEIGHT}" fill="#C8102E"/>`,
);
const kuwait = svg(
  WIDTH,
  HEIGHT,
  stripes('#007A3D', '#fff', '#CE1126'),
  `<path d="M0 0L${WIDTH / 4} ${HEIGHT / 3}V${(HEIGHT / 3) * 2}L0 ${HEIGHT}Z"/>`,
);

/**
 * The shared settings are added before the round flag is pushed, so that one is not marked opaque
 * and keeps its clear corners.
 */
export const pictures = [
  { file: '../../server/pictures/flags/uae.png', svg: uae },
  {
    file: '../../server/pictures/flags/oman.png',
    svg: fromSet('om', 'none', {
      '#ef2d29': '#DB161B',
      '#ef2d28': '#DB161B',
      '#009025': '#008000',
    }),
  },
  {
    file: '../../server/pictures/flags/saudi.png',
    svg: fromSet('sa', 'xMidYMid slice', { '#165d31': '#005430' }),
  },
  { file: '../../server/pictures/flags/kuwait.png', svg: kuwait },
].map((picture) => ({ ...picture, width: WIDTH, opaque: true, colors: 64 }));

/** The round flag of the country field. */
pictures.push({
  file: 'PNG/loginscreen/flag-ae.png',
  width: 105,
  svg: svg(
    HEIGHT,
    HEIGHT,
    `<clipPath id="disc"><circle cx="${HEIGHT / 2}" cy="${HEIGHT / 2}" r="${HEIGHT / 2}"/>` +
      `</clipPath>`,
    `<g clip-path="url(#disc)">${uae}</g>`,
  ),
});
