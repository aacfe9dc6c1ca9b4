/*
 * Composes square category tiles as SVG text and lists them as opaque pictures with their file
 * paths. Content goes through `tile` or `marketTile`, which choose the two ground colours, to
 * `tileOn`, which lays ground, rings and shadow beneath it. The tiles are drawn while the module
 * loads, so the helpers must be defined before the two tables that call them.
 */
import { art, gradient, shadow, svg } from './drawing.js';
import { coffeePot, ostrich } from './objects.js';
import { rings, stall } from './scenery.js';

/**
 * Serves both as the drawing's units and as the output width, so the fixed positions in the tiles
 * hold for 240 alone.
 */
const SIZE = 240;

/** The ground fills the square, as most screens cut a circle from it. */
const tile = (...content) => tileOn(['#F4FAF1', '#C5E2CC'], content);

/**
 * The callers pass their content as one array, so it arrives nested; `svg` flattens it before
 * joining.
 */
const tileOn = ([top, bottom], ...content) =>
  svg(
    SIZE,
    SIZE,
    gradient('ground', [
      [0, top],
      [1, bottom],
    ]),
    `<rect width="${SIZE}" height="${SIZE}" fill="url(#ground)"/>`,
    rings(120, 112, [104, 78], '#FFFFFF', 0.4),
    shadow(120, 200, 176, 30, 0.28),
    content,
  );

/**
 * Later items are painted over earlier ones. The fish's filter keeps its plain id because `art`
 * renames only the ids inside the artwork, not the `filter` it is given.
 */
const categories = {
  Personal: tile(art('ewe', 118, 116, 178)),
  Aqeeqa: tile(art('ram', 104, 112, 164, { flip: true }), art('baby-bottle', 182, 168, 76)),
  gifts: tile(art('wrapped-gift', 120, 118, 158)),
  Donations: tile(
    art('palms-up-together-medium-light', 120, 152, 134),
    art('red-heart', 120, 78, 82),
  ),
  Butcher: tile(
    art('cut-of-meat', 104, 126, 156),
    art('kitchen-knife', 172, 112, 124, { flip: true }),
  ),
  chicken: tile(art('rooster', 104, 108, 152, { flip: true }), art('poultry-leg', 178, 166, 84)),
  Udhyaa: tile(art('crescent-moon', 66, 62, 66), art('ram', 122, 126, 170, { flip: true })),
  Fawalah: tile(coffeePot(108, 122, 150), art('hot-beverage', 184, 166, 70)),
  Spices: tile(
    art('hot-pepper', 150, 104, 130),
    art('garlic', 84, 144, 108),
    art('herb', 76, 74, 78),
  ),
  Fish: tile(
    '<filter id="silver"><feColorMatrix type="saturate" values="0.5"/></filter>',
    art('fish', 114, 116, 164, { filter: 'silver' }),
    art('lemon', 184, 170, 70),
  ),
  'Vegetables&Fruits': tile(
    art('broccoli', 78, 92, 100),
    art('carrot', 166, 94, 108),
    art('red-apple', 92, 152, 94),
    art('tomato', 160, 156, 88),
  ),
  'Birds&Ostriches': tile(ostrich(128, 108, 172), art('duck', 72, 164, 76)),
  productivefamilies: tile(art('house', 104, 104, 156), art('pot-of-food', 170, 162, 96)),
  SlaughterHouses: tile('<g transform="translate(6 -32) scale(.211)">', stall(), '</g>'),
  'Packing&Cleaning': tile(
    art('package', 108, 116, 152),
    art('sponge', 180, 168, 74),
    art('bubbles', 192, 112, 48),
  ),
  '30min': tile(art('motor-scooter', 106, 128, 156, { flip: true }), art('stopwatch', 178, 84, 86)),
};

/** The kinds of the livestock market, on the market's yellow. */
const marketTile = (...content) => tileOn(['#FFFDE3', '#FFE95C'], content);

const market = {
  sheepMarket: marketTile(art('ewe', 118, 116, 178)),
  sheep2Market: marketTile(art('goat', 120, 116, 178)),
  cowMarket: marketTile(art('cow', 118, 112, 184)),
  camelMarket: marketTile(art('camel', 120, 112, 184)),
  ADImage: marketTile(art('loudspeaker', 104, 112, 150), art('ram', 176, 164, 88)),
};

/**
 * The folder brings its own slash, as it is joined directly to the name: 'NewIcons/' and 'Fish'
 * give PNG/NewIcons/Fish.png, while '' and 'cowMarket' give PNG/cowMarket.png.
 */
const inFolder = (folder, group) =>
  Object.entries(group).map(([name, picture]) => ({
    file: `PNG/${folder}${name}.png`,
    width: SIZE,
    svg: picture,
    opaque: true,
  }));

export const pictures = [...inFolder('NewIcons/', categories), ...inFolder('', market)];
