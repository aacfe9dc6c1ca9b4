// The sample shops: a scene for the head of each shop's page, and the sign on its card.
import { art, fade, round, scatter, shadow, svg } from './drawing.js';
import { board, bowl, dates, eggs, grill, plate, powder, rice, saffron, stew } from './dishes.js';
import { chicken, chop, mince, skewer, steak } from './meat.js';
import { coffeePot } from './objects.js';
import {
  animal,
  awning,
  crate,
  creamWool,
  grass,
  lantern,
  palmLeaf,
  rawMeat,
  rings,
  steam,
  stripes,
  wood,
} from './scenery.js';
import { fish, ice } from './seafood.js';

/**
 * The head scene's width in units and its banner's width in pixels. Fences, shelves and rails are
 * written out for 600.
 */
const WIDTH = 600;
const HEIGHT = 340;

/**
 * `sky` may hold two or three colours, since it is spread into `fade`. `wood` is part of each
 * scene, so counters, shelves and crates find their paint. `stripes` is not: a scene with an
 * awning has to list it, as valley-greens does.
 */
export const scene = (sky, ...content) =>
  svg(
    WIDTH,
    HEIGHT,
    wood,
    fade('sky', ...sky),
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>`,
    content,
  );

/**
 * `path` is the skyline alone, from x = 0 to the right edge; the rest of the outline is added
 * here. `M0 130H600` becomes `M0 130H600V340H0Z`, a flat band down to the lower edge. Two lands in
 * one scene need different ids, as farDune and nearDune have, or both would take the same paint.
 */
export const land = (id, path, ...colors) => [
  fade(id, ...colors),
  `<path fill="url(#${id})" d="${path}V${HEIGHT}H0Z"/>`,
];

/** A table along the whole lower edge; goods stand on its top, from `y` on. */
export const counter = (y, top = 46) => [
  `<rect y="${y}" width="${WIDTH}" height="${HEIGHT - y}" fill="url(#timber)"/>`,
  `<rect y="${y}" width="${WIDTH}" height="${top}" fill="url(#board)"/>`,
  `<rect y="${y + top}" width="${WIDTH}" height="5" opacity=".25"/>`,
];

/**
 * The hook runs from 40 to 66, and the rail at 40 belongs to the scene. The y of the goods grows
 * with their size, so that large and small ones meet the hook at about the same height: 104.2 for
 * a size of 96, 113 for 116.
 */
const hanging = (name, x, size, options) => [
  `<path d="M${x} 40v26" stroke="#DDE3DA" stroke-width="4" stroke-linecap="round"/>`,
  art(name, x, 62 + size * 0.44, size, options),
];

/** Goods side by side over the whole width. */
const row = (names, y, size) =>
  names.map((name, i) => art(name, ((i + 0.5) * WIDTH) / names.length, y, size));

/**
 * `y` is the top of the plank, which reaches from 24 to 576. `row` shares out the full 600 by the
 * number of names, so seven goods stand 85.7 apart, the first at 42.9. Their size stays 62 however
 * many there are, so a long list makes them overlap.
 */
export const shelf = (y, names) => [
  row(names, y - 27, 62),
  `<rect x="24" y="${y}" width="552" height="10" rx="4" fill="url(#board)"/>`,
  `<rect x="30" y="${y + 10}" width="540" height="5" opacity=".12"/>`,
];

/**
 * `y` is near the tips of the posts: for 214 the tips are at 212 and the feet at 260. Posts are 12
 * wide and 40 apart, and the first and last are centred on the picture's edges, so half of each is
 * cut off. The rails come first and pass behind them.
 */
export const fence = (y) => [
  `<path d="M0 ${y + 14}H${WIDTH}M0 ${y + 32}H${WIDTH}" stroke="#F3E6CF" stroke-width="6"/>`,
  Array.from(
    { length: 16 },
    (_, i) => `<path fill="#FFF8E8" d="M${i * 40 - 6} ${y + 46}v-40l6 -8l6 8v40Z"/>`,
  ),
];

/**
 * Scenes are listed from back to front, and the order carries the depth. In valley-greens the
 * crates cover the lower part of the vegetables, and the awning comes last, over the top. In
 * ember-grill the flames come before the grill and the skewers after it. The keys match those of
 * `logos`, so that a shop's two files share a name.
 */
const banners = {
  'palm-butchery': scene(
    ['#2A7A4F', '#12502E'],
    rings(300, 120, [260, 190], '#FFE9B0', 0.08),
    palmLeaf(-20, 60, 150, 20, '#3E9463'),
    palmLeaf(620, 60, 150, 160, '#3E9463'),
    '<path d="M0 40H600" stroke="#C9D2C4" stroke-width="6"/>',
    hanging('cut-of-meat', 96, 96),
    hanging('meat-on-bone', 192, 116, { turn: 45, colors: rawMeat, warm: true }),
    hanging('poultry-leg', 300, 100, { turn: 200, warm: true }),
    hanging('meat-on-bone', 408, 116, { turn: 45, colors: rawMeat, warm: true }),
    hanging('cut-of-meat', 504, 96, { flip: true }),
    counter(246),
    board(120, 262, 190),
    chop(86, 226, 90),
    chop(124, 236, 94),
    chop(164, 248, 94),
    board(310, 268, 170),
    steak(310, 236, 140, { turn: -10 }),
    board(494, 262, 180),
    mince(494, 234, 150),
  ),
  'dunes-livestock': scene(
    ['#F9B873', '#FDDCA0', '#FFF1CF'],
    rings(400, 120, [140, 98, 58], '#FFF8DC', 0.4),
    land('farDune', 'M0 190C120 130 240 170 340 190S520 150 600 176', '#F3C583', '#E0A55E'),
    art('palm-tree', 60, 126, 150),
    art('palm-tree', 124, 148, 100),
    art('palm-tree', 566, 136, 110),
    land('nearDune', 'M0 226C160 190 330 230 600 206', '#EDBE78', '#C98B45'),
    animal('camel', 300, 262, 140, { flip: true }),
    animal('camel', 450, 300, 232),
    animal('ewe', 214, 316, 146, { flip: true, warm: true, colors: creamWool }),
    animal('goat', 90, 306, 132, { flip: true }),
    grass(556, 316, 26, '#A98A45'),
    grass(24, 326, 30, '#A98A45'),
  ),
  'harbour-fish': scene(
    ['#BFE6F0', '#F3FBF7'],
    rings(300, 90, [180, 120], '#fff', 0.4),
    land('sea', 'M0 130H600', '#5FB4CB', '#2B7F9E'),
    art('sailboat', 110, 96, 112),
    art('sailboat', 490, 106, 80),
    counter(250, 60),
    ice(300, 246, 600, 110),
    fish('hamour', 160, 214, 240, { turn: -6 }),
    fish('kingFish', 410, 216, 270, { turn: 4 }),
    art('shrimp', 300, 264, 100),
    art('lemon', 222, 284, 54),
    art('crab', 520, 276, 84),
  ),
  'valley-greens': scene(
    ['#D8F0DC', '#F6FBE9'],
    land('hill', 'M0 150C150 90 300 150 420 120S560 110 600 130', '#9CCB83', '#5FA458'),
    stripes,
    row(['leafy-green', 'broccoli', 'carrot', 'pineapple', 'ear-of-corn', 'leafy-green'], 150, 112),
    row(['tomato', 'cucumber', 'bell-pepper', 'eggplant', 'lemon', 'red-apple', 'pear'], 194, 88),
    crate(12, 212, 188, 84),
    crate(206, 212, 188, 84),
    crate(400, 212, 188, 84),
    counter(290, 20),
    awning(-20, -8, 640, 74, 11),
  ),
  'saffron-spices': scene(
    ['#8E3B24', '#C9683A'],
    rings(300, 130, [260, 180], '#FFD98F', 0.14),
    '<path d="M0 40H600" stroke="#5E2414" stroke-width="6"/>',
    hanging('garlic', 120, 76),
    hanging('hot-pepper', 210, 80),
    lantern(300, 44, 76),
    hanging('hot-pepper', 390, 80, { flip: true }),
    hanging('garlic', 480, 76),
    counter(226, 60),
    bowl(84, 190, 130, 'brass', powder('#F8C33A', '#D98A14')),
    bowl(516, 190, 130, 'brass', powder('#A9C25A', '#66822C')),
    bowl(194, 210, 140, 'blue', powder('#E8572F', '#A82A18')),
    bowl(406, 210, 140, 'white', powder('#C8763A', '#7D3F1A')),
    bowl(300, 218, 170, 'brass', saffron),
  ),
  'ember-grill': scene(
    ['#2E1210', '#6B2A18'],
    rings(300, 150, [250, 180, 120], '#FF9A3C', 0.1),
    lantern(70, 20, 64),
    lantern(530, 20, 64),
    scatter(34, (u, v, i) => {
      // Sparks over the middle of the scene: as `u` and `v` go from 0 to 1, x goes from 130 to 470
      // and y from 0 to 150. The radii 1.4, 2.4 and 3.4 take turns. They come before the counter
      // and the flames, which may cover some of them.
      const [x, y] = [130 + u * 340, v * 150];
      return `<circle cx="${x}" cy="${y}" r="${1.4 + (i % 3)}" fill="#FFB34A" opacity=".7"/>`;
    }),
    counter(270, 40),
    art('fire', 236, 112, 120),
    art('fire', 366, 112, 120),
    art('fire', 300, 92, 150),
    grill(300, 186, 300),
    skewer(300, 158, 262, ['meat', 'onion', 'pepper', 'meat', 'tomato', 'meat', 'pepper']),
    skewer(304, 188, 280, ['chicken', 'tomato', 'chicken', 'pepper', 'chicken', 'onion']),
    board(82, 280, 176),
    chop(54, 248, 84),
    chop(98, 260, 88),
    board(518, 280, 176),
    steak(518, 250, 136, { turn: -10 }),
  ),
  'sunrise-poultry': scene(
    ['#F7A873', '#FCD79A', '#FFF3D2'],
    rings(300, 150, [170, 120, 74], '#FFF8DC', 0.42),
    land('hill', 'M0 180C150 130 300 190 420 160S560 150 600 170', '#C3D58A', '#86BE58'),
    art('house', 496, 134, 150),
    art('palm-tree', 66, 122, 130),
    land('meadow', 'M0 222C200 196 400 206 600 218', '#8CC65C', '#3F8F45'),
    fence(214),
    animal('rooster', 190, 306, 210, { flip: true }),
    animal('baby-chick', 330, 316, 84),
    animal('baby-chick', 60, 306, 70, { flip: true }),
    shadow(470, 312, 190, 26, 0.45),
    bowl(470, 244, 160, 'clay', eggs),
  ),
  'clay-pot-kitchen': scene(
    ['#F7E3C0', '#EBC08A'],
    shelf(86, ['amphora', 'honey-pot', 'jar', 'garlic', 'teapot', 'amphora', 'jar']),
    counter(246, 50),
    [118, 300, 482].map((x) => steam(x, 176, 100, 13)),
    bowl(108, 204, 180, 'clay', stew),
    bowl(492, 204, 180, 'clay', stew),
    rice(300, 244, 270, 'white'),
    chicken(298, 176, 164, 'roasted'),
  ),
  'home-delights': scene(
    ['#FCE9E2', '#F4C6B6'],
    shelf(86, [
      'teacup-without-handle',
      'honey-pot',
      'potted-plant',
      'jar',
      'bouquet',
      'jar',
      'candy',
    ]),
    counter(246, 50),
    plate(118, 262, 200),
    art('cupcake', 72, 214, 92),
    art('moon-cake', 126, 224, 84),
    art('cookie', 178, 236, 76),
    coffeePot(298, 190, 170),
    steam(398, 196, 70, 9),
    art('hot-beverage', 398, 242, 84),
    bowl(510, 214, 150, 'brass', dates),
  ),
};

/**
 * Side of the square sign, in units and in pixels. The ring and shadow in `onDisc` are written out
 * for its middle, 72.
 */
const SIGN = 144;

/**
 * The colours fill the whole square, corners included, and the disc itself is only a white ring.
 * With its stroke the ring reaches 65.25 from the middle, which leaves 6.75 to the edge. The
 * shadow comes before the content so that the goods stand on it.
 */
export const onDisc = (colors, ...content) =>
  svg(
    SIGN,
    SIGN,
    round('ground', ...colors),
    `<rect width="${SIGN}" height="${SIGN}" fill="url(#ground)"/>`,
    '<circle cx="72" cy="72" r="64" fill="none" stroke="#fff" stroke-width="2.5" opacity=".6"/>',
    shadow(72, 112, 84, 14, 0.35),
    content,
  );

/**
 * Keys as in `banners`. Most signs repeat a thing from their scene, drawn anew at about 92 to 100
 * units.
 */
const logos = {
  'palm-butchery': onDisc(['#3FA066', '#0F5A2D'], art('cut-of-meat', 72, 70, 94)),
  'dunes-livestock': onDisc(['#A5DCC8', '#2F8273'], art('camel', 72, 70, 98)),
  'harbour-fish': onDisc(['#8FD6E8', '#23728F'], fish('kingFish', 70, 74, 100, { turn: -14 })),
  'valley-greens': onDisc(['#FBFCE6', '#B9D98C'], art('broccoli', 72, 70, 94)),
  'saffron-spices': onDisc(['#FFDF86', '#D9822B'], bowl(72, 64, 92, 'clay', saffron)),
  'ember-grill': onDisc(['#7A3A26', '#2E120D'], art('fire', 72, 68, 94)),
  'sunrise-poultry': onDisc(['#FFF3C4', '#F3B83E'], art('rooster', 72, 68, 98)),
  'clay-pot-kitchen': onDisc(['#FFF0D2', '#E6B26E'], bowl(72, 58, 92, 'clay', stew)),
  'home-delights': onDisc(['#FFD9D9', '#D9697A'], coffeePot(74, 70, 94)),
};

/**
 * `part` ends the file name and so keeps a shop's two pictures apart in one folder:
 * palm-butchery-banner.webp and palm-butchery-logo.webp. No quality is given, so the default of
 * `render.js` holds.
 */
const files = (part, width, drawings) =>
  Object.entries(drawings).map(([name, picture]) => ({
    file: `../../server/pictures/shops/${name}-${part}.webp`,
    width,
    svg: picture,
    opaque: true,
  }));

/**
 * The two maps are not compared. A shop found in just one of them gets just that one picture,
 * without an error.
 */
export const signs = (scenes, signsOnCards) => [
  ...files('banner', WIDTH, scenes),
  ...files('logo', SIGN, signsOnCards),
];

/**
 * The drawings are already built at this point, so a mistake in one of them stops `render.js` at
 * its imports, before it writes a file.
 */
export const pictures = signs(banners, logos);
