// The goods of the sample shops, each on the coloured ground of its kind.
import { art, fade, shadow, sign, svg } from './drawing.js';
import { board, bowl, dates, eggs, powder, rice, saffron } from './dishes.js';
import { chicken, chop, cubes, lambLeg, mince, skewer, steak } from './meat.js';
import { coffeePot, well } from './objects.js';
import {
  animal,
  brownCoat,
  crate,
  creamWool,
  darkWool,
  grass,
  rawMeat,
  rings,
  roast,
  scores,
  wood,
} from './scenery.js';
import { fish, ice, shrimps } from './seafood.js';

/**
 * The size that `on` hands to `svg`; `files` gives the same 456 as the picture's width in pixels.
 */
const WIDTH = 456;
const HEIGHT = 504;
/**
 * Half the width, 228. Boards, trays and shadows hang on it, but many goods below have their
 * places written out, such as `mince(228, 300, 340)`, and the crate spans 32 to 424. A new WIDTH
 * alone would therefore pull the scenes apart.
 */
const MIDDLE = WIDTH / 2;

/**
 * Three colours to a ground, read by position: light, middle, deep. The wall runs between the
 * first two and the table between deep and middle, so their order matters.
 */
const grounds = {
  green: ['#EEF7E6', '#C3DFB8', '#A5CB9C'],
  cream: ['#FFFBF0', '#F6E6C3', '#E9D09C'],
  sand: ['#FFF3DF', '#F3D3A2', '#E2B67B'],
  rose: ['#FFF4EF', '#F7D5C9', '#EBB9AA'],
  sea: ['#EFFAFB', '#BFE2EA', '#97CAD8'],
};

/** A studio: a wall with soft light, a table, and the goods on it. */
export const on = (ground, ...content) => {
  // A ground that is not a key of `grounds` throws here, while the module loads, because the
  // scenes are built at once.
  const [light, middle, deep] = grounds[ground];
  // SVG paints in the order written, so each layer covers the ones before. The largest ring
  // reaches down to 216 + 196 = 412, and the table hides its lower part. The table's edge is a
  // curve from 366 at the sides to 356 in the middle: the control point at 346 pulls it only
  // halfway.
  return svg(
    WIDTH,
    HEIGHT,
    fade('wall', light, middle),
    fade('table', deep, middle),
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#wall)"/>`,
    rings(MIDDLE, 216, [196, 150], '#fff', 0.36),
    `<path fill="url(#table)" d="M0 366Q${MIDDLE} 346 ${WIDTH} 366V${HEIGHT}H0Z"/>`,
    content,
  );
};

/**
 * Two sprigs, the second set off by shares of `size` so that the bunch keeps its form at any
 * scale. With 90 the second lies 27 to the right and 14.4 lower, at size 72.
 */
const herbs = (x, y, size = 90) => [
  art('herb', x, y, size, { turn: 30 }),
  art('herb', x + size * 0.3, y + size * 0.16, size * 0.8, { turn: 70 }),
];

/**
 * The first shadow lies under the board and the second on it, so the board has to come between
 * them. The goods bring their own coordinates and come last.
 */
const onBoard = (...content) => [
  shadow(MIDDLE, 432, 440, 70, 0.4),
  board(MIDDLE, 380, 390),
  shadow(MIDDLE, 380, 320, 70, 0.35),
  content,
];

/**
 * The ice spans 38 to 418 across and 327 to 417 down, not counting pieces that stick out at the
 * rim. At this width `ice` lays 112 pieces, since 380 / 3.4 rounds to 112.
 */
const onIce = (...content) => [
  shadow(MIDDLE, 424, 440, 80, 0.3),
  ice(MIDDLE, 372, 380, 90),
  content,
];

/**
 * `options` replaces the default as a whole and is not merged with it: a caller that passes
 * colours must repeat `warm: true` to keep it, as naimi-sheep does and najdi-sheep does not. The
 * grass follows the animal so that it can overlap the feet.
 */
const standing = (name, size, options = { warm: true }) => [
  animal(name, MIDDLE, 432, size, options),
  grass(66, 448, 44, '#7FA65A'),
  grass(398, 440, 36, '#8FB368'),
];

/**
 * Meat and scores share x, y and size, so the marks move and grow with the joint. `scores` takes
 * no turn, so its strokes fit the meat only at -45; another angle here needs other strokes there.
 */
const joint = (colors, scoreColor, x, y, size) => [
  art('meat-on-bone', x, y, size, { colors, turn: -45, warm: true }),
  scores(x, y, size, scoreColor),
];

/** A market box, with its goods looking over the edge. */
const boxOf = (...goods) => [
  wood,
  shadow(MIDDLE, 446, 450, 60, 0.45),
  '<rect x="48" y="296" width="360" height="60" rx="8" fill="#71401D"/>',
  goods,
  crate(32, 334, 392, 114),
  sign(196, 356, 64, { hornColor: '#8A5528' }),
];

/**
 * The second shadow falls on the rice, so it comes after the rice and before the roasts. `color`
 * goes to `rice` alone.
 */
const onTray = (color, ...roasts) => [
  shadow(MIDDLE, 424, 460, 70, 0.45),
  rice(MIDDLE, 352, 436, color),
  shadow(MIDDLE, 306, 230, 50, 0.35),
  roasts,
];

/**
 * One turn for the three skewers of the mixed grill, which keeps them parallel at 216, 288 and
 * 360.
 */
const tilt = { turn: -10 };

/**
 * Each key becomes a file name in `files`, so renaming one leaves the old picture on disk and
 * writes a new one. Within a scene the far goods are listed first: in the vegetable box the row at
 * about 200 to 222 precedes the row at about 300, and `boxOf` then lays the crate over both.
 */
const products = {
  'naimi-sheep': on('green', standing('ewe', 380, { colors: creamWool, warm: true })),
  'najdi-sheep': on('green', standing('ewe', 380, { colors: darkWool, flip: true })),
  'mountain-goat': on('green', standing('goat', 376)),
  'young-camel': on('sand', standing('camel', 390)),
  calf: on('green', standing('cow', 376, { colors: brownCoat, warm: true })),

  'lamb-shoulder': on('rose', onBoard(joint(rawMeat, '#FFD9D2', 226, 262, 330), herbs(330, 372))),
  'lamb-leg': on(
    'rose',
    onBoard(lambLeg(236, 246, 350), art('garlic', 100, 364, 90), herbs(350, 370)),
  ),
  'lamb-chops': on(
    'rose',
    onBoard(chop(140, 246, 236), chop(216, 286, 244), chop(300, 328, 250), herbs(84, 366)),
  ),
  'minced-lamb': on('rose', onBoard(mince(228, 300, 340), herbs(352, 374, 84))),
  'beef-steak': on('rose', onBoard(steak(228, 268, 350, { turn: -12 }), herbs(336, 374))),
  'beef-cubes': on('rose', onBoard(cubes(228, 284, 340), herbs(356, 380, 80))),
  'whole-chicken': on('cream', onBoard(chicken(214, 268, 340, 'fresh'), herbs(84, 370))),
  'chicken-legs': on(
    'cream',
    onBoard(
      art('poultry-leg', 140, 256, 230, { warm: true }),
      art('poultry-leg', 314, 256, 230, { flip: true, warm: true }),
      art('poultry-leg', 226, 300, 250, { turn: 8, warm: true }),
      herbs(350, 380, 76),
    ),
  ),
  eggs: on('cream', bowl(MIDDLE, 290, 350, 'blue', eggs)),

  hamour: on('sea', onIce(fish('hamour', 226, 276, 390), art('lemon', 352, 384, 90))),
  'king-fish': on(
    'sea',
    onIce(fish('kingFish', 218, 218, 376, { turn: -12 }), fish('kingFish', 222, 318, 376)),
  ),
  shrimps: on('sea', onIce(shrimps(228, 262, 216), art('lemon', 356, 392, 80))),

  'vegetable-box': on(
    'green',
    boxOf(
      art('leafy-green', 110, 216, 170),
      art('broccoli', 232, 200, 180),
      art('carrot', 350, 222, 170),
      art('eggplant', 96, 300, 120),
      art('tomato', 184, 300, 116),
      art('cucumber', 272, 304, 116),
      art('bell-pepper', 356, 306, 120),
    ),
  ),
  'fruit-box': on(
    'cream',
    boxOf(
      art('pineapple', 116, 196, 210),
      art('watermelon', 330, 216, 190),
      art('grapes', 226, 226, 150),
      art('red-apple', 96, 304, 120),
      art('tangerine', 184, 308, 112),
      art('mango', 272, 304, 120),
      art('pear', 356, 300, 120),
    ),
  ),
  dates: on('sand', bowl(MIDDLE, 284, 360, 'brass', dates)),
  'spice-mix': on(
    'sand',
    bowl(124, 226, 204, 'white', powder('#F8C33A', '#D98A14')),
    bowl(332, 226, 204, 'clay', powder('#A9C25A', '#66822C')),
    bowl(228, 320, 230, 'blue', powder('#E8572F', '#A82A18')),
  ),
  saffron: on('sand', bowl(MIDDLE, 284, 350, 'brass', saffron)),

  'lamb-mandi': on(
    'cream',
    onTray('white', joint(roast, '#5F2C12', 228, 220, 310), herbs(120, 346, 80)),
  ),
  'chicken-kabsa': on(
    'cream',
    onTray('red', chicken(220, 238, 270, 'roasted'), art('lemon', 92, 340, 74)),
  ),
  'mixed-grill': on(
    'sand',
    onBoard(
      skewer(240, 216, 356, ['meat', 'onion', 'pepper', 'meat', 'tomato', 'meat', 'pepper'], tilt),
      skewer(240, 288, 356, ['chicken', 'tomato', 'chicken', 'pepper', 'chicken', 'onion'], tilt),
      skewer(240, 360, 356, ['meat', 'onion', 'pepper', 'meat', 'tomato', 'meat', 'pepper'], tilt),
    ),
  ),
  'barbecue-box': on(
    'rose',
    boxOf(
      skewer(166, 214, 270, ['meat', 'onion', 'pepper', 'meat', 'tomato'], { turn: 112 }),
      skewer(242, 204, 270, ['chicken', 'pepper', 'chicken', 'tomato', 'onion'], { turn: 92 }),
      art('poultry-leg', 346, 230, 190, { warm: true, flip: true }),
      steak(130, 296, 190, { turn: -10 }),
      chop(262, 300, 150),
      art('hot-pepper', 360, 300, 110),
    ),
  ),
  'gift-box': on(
    'rose',
    shadow(MIDDLE, 430, 440, 64, 0.4),
    art('wrapped-gift', 250, 254, 340),
    coffeePot(106, 312, 196),
    bowl(338, 364, 170, 'brass', dates),
  ),
  'family-meal': on(
    'green',
    onTray('white', chicken(222, 250, 240, 'roasted')),
    art('red-heart', 228, 96, 110),
  ),
  'water-well': on(
    'sea',
    shadow(MIDDLE, 442, 430, 60, 0.4),
    well(MIDDLE, 250, 400),
    grass(50, 450, 40, '#6FA873'),
    grass(410, 452, 44, '#6FA873'),
  ),
};

/**
 * Works for any map of names to drawings made at this width. The names share one folder, so a name
 * used twice is written twice and the later picture stays. The path is relative to `src/assets/`,
 * from which `render.js` resolves it, and 74 replaces that script's default quality of 82.
 */
export const files = (drawings) =>
  Object.entries(drawings).map(([name, picture]) => ({
    file: `../../server/pictures/products/${name}.webp`,
    width: WIDTH,
    svg: picture,
    opaque: true,
    quality: 74,
  }));

export const pictures = files(products);
