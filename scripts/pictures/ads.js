// What people sell in the market, and who they are. Each animal stands alone, among others and close by.
import { line } from './controls.js';
import { art, fade, shadow, svg } from './drawing.js';
import { animal, brownCoat, creamWool, darkWool, grass, rings } from './scenery.js';

const WIDTH = 900;
const HEIGHT = 660;
/**
 * Half of 900, so 450: the x of an animal that stands alone.
 */
const MIDDLE = WIDTH / 2;

/**
 * The path gives only the upper edge, from x 0 to x 900. This closes it down the right side to 660
 * and back along the bottom, so an edge that stops short of 900 would leave a gap.
 */
const land = (color, path) => `<path fill="${color}" d="${path}V${HEIGHT}H0Z"/>`;

/**
 * The control point lies 26 above the ends, which lifts the middle by half of that: for y 486 the
 * ground crests at 473. The gradient's id is fixed, so a picture can hold one ground.
 */
const ground = (y, ...colors) => [
  fade('ground', ...colors),
  land('url(#ground)', `M0 ${y}Q${MIDDLE} ${y - 26} ${WIDTH} ${y}`),
];

/**
 * One path can hold many strokes, each begun by its own M: the farm's fence is two rails and four
 * posts in a single call.
 */
const lines = (color, width, path) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

/**
 * Each scene is listed from back to front, since later shapes cover earlier ones; the ground comes
 * last to hide the lower parts of hills, trees and fences. The grass colour is kept apart because
 * the tufts are drawn after the scene.
 */
const places = {
  desert: {
    sky: ['#8CCBE8', '#FDF0D2'],
    scene: [
      rings(730, 120, [84, 56], '#FFF3C4', 0.7),
      land('#F0C98C', 'M0 380Q210 270 460 372T900 330'),
      land('#E8B772', 'M0 430Q320 370 560 430T900 396'),
      ground(486, '#E3AC63', '#C98A43'),
    ],
    grass: '#B9A25A',
  },
  evening: {
    sky: ['#6E5A9E', '#F6A76B', '#FFD99A'],
    scene: [
      rings(190, 300, [90, 62], '#FFE6A8', 0.6),
      land('#C97B4E', 'M0 400Q240 330 470 398T900 350'),
      ground(470, '#B9693F', '#8A4529'),
    ],
    grass: '#7A5A36',
  },
  farm: {
    sky: ['#9AD3EC', '#EAF7EE'],
    scene: [
      art('palm-tree', 96, 292, 270),
      art('palm-tree', 806, 300, 240, { flip: true }),
      land('#9CC57B', 'M0 400Q240 360 470 396T900 380'),
      lines('#F5EBD8', 14, 'M0 392H900M0 438H900M60 358V480M320 358V480M580 358V480M840 358V480'),
      ground(470, '#86B765', '#5D9148'),
    ],
    grass: '#4C7F3B',
  },
  yard: {
    sky: ['#F4E3C6', '#E7CDA2'],
    scene: [
      lines('#D9BA88', 5, 'M0 120H900M0 220H900M0 320H900M150 20V120M450 20V120M750 20V120'),
      lines('#D9BA88', 5, 'M300 120V220M600 120V220M150 220V320M450 220V320M750 220V320'),
      ground(440, '#D9B57E', '#B98A50'),
    ],
    grass: '#C9A95C',
  },
};

/**
 * A look picks one of these by its id. Black scales red, green and blue to about a third and keeps
 * the alpha. White first drains the colour, then lifts dark tones with a gamma of .38: 0.2 becomes
 * about 0.54, while 0 and 1 stay, so the shading survives.
 */
const coats =
  '<filter id="black"><feColorMatrix values=".3 0 0 0 0 0 .27 0 0 0 0 0 .3 0 0 0 0 0 1 0"/></filter>' +
  '<filter id="white"><feColorMatrix type="saturate" values=".45"/><feComponentTransfer>' +
  ['R', 'G', 'B'].map((way) => `<feFunc${way} type="gamma" exponent=".38"/>`).join('') +
  '</feComponentTransfer></filter>';

/**
 * The content comes last, so animals stand in front of the sky, the scene and the tufts of grass.
 */
const at = (place, ...content) =>
  svg(
    WIDTH,
    HEIGHT,
    coats,
    fade('sky', ...places[place].sky),
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#sky)"/>`,
    places[place].scene,
    grass(120, 616, 44, places[place].grass),
    grass(786, 590, 36, places[place].grass),
    content,
  );

/**
 * In the herd the nearest animal is drawn last and largest, over the other two, and the first one
 * faces the other way; without a flip in the look, !undefined turns it. The close view asks for
 * 960 in a picture 900 wide, so it is cropped, and its centre moves 110 to the right of the
 * middle, or to the left when flipped.
 */
const seen = (name, place, placeOfHerd, look = {}) => ({
  alone: at(place, animal(name, MIDDLE, 600, 540, look)),
  herd: at(
    placeOfHerd,
    animal(name, 622, 520, 290, { ...look, flip: !look.flip }),
    animal(name, 280, 534, 310, look),
    animal(name, 470, 624, 390, look),
  ),
  close: at(place, art(name, look.flip ? 340 : 560, 560, 960, look)),
});

const wool = { colors: creamWool, warm: true };

/**
 * The key names the folder of the pictures and the first argument the drawing, so one drawing
 * serves several kinds: a calf is the cow in a brown coat, a falcon is the eagle.
 */
const animals = {
  camel: seen('camel', 'desert', 'evening', { warm: true }),
  'black-camel': seen('camel', 'evening', 'desert', { filter: 'black' }),
  'white-camel': seen('camel', 'desert', 'farm', { filter: 'white', flip: true }),
  ewe: seen('ewe', 'farm', 'yard', wool),
  'dark-ewe': seen('ewe', 'yard', 'desert', { colors: darkWool, flip: true }),
  ram: seen('ram', 'yard', 'farm', { ...wool, flip: true }),
  goat: seen('goat', 'farm', 'desert'),
  'black-goat': seen('goat', 'yard', 'farm', { filter: 'black' }),
  cow: seen('cow', 'farm', 'yard'),
  calf: seen('cow', 'yard', 'farm', { colors: brownCoat, warm: true, flip: true }),
  horse: seen('horse', 'evening', 'farm'),
  'white-horse': seen('horse', 'desert', 'evening', { filter: 'white', flip: true }),
  rooster: seen('rooster', 'farm', 'yard'),
  duck: seen('duck', 'farm', 'yard'),
  parrot: seen('parrot', 'yard', 'farm', { flip: true }),
  peacock: seen('peacock', 'farm', 'yard'),
  falcon: seen('eagle', 'desert', 'evening'),
};

/** Twice as wide as high, with room for a title below. */
const slide = (place, ...content) => [
  svg(WIDTH, WIDTH / 2, '<g transform="translate(0 -216)">', at(place, content), '</g>'),
];

/**
 * The y values lie between 500 and 532; the slide's shift of 216 brings them to 284 to 316 of its
 * 450, which leaves the space below for the title.
 */
const slides = {
  camels: slide(
    'evening',
    animal('camel', 700, 500, 230, { warm: true }),
    animal('camel', 474, 516, 260, { warm: true }),
    animal('camel', 220, 532, 290, { warm: true }),
  ),
  flock: slide(
    'farm',
    animal('ewe', 720, 500, 190, { ...wool, flip: true }),
    animal('ewe', 540, 526, 220, wool),
    animal('ram', 330, 516, 230, wool),
    animal('goat', 150, 530, 210, { flip: true }),
  ),
  birds: slide(
    'yard',
    animal('peacock', 690, 512, 250),
    animal('rooster', 440, 520, 220),
    animal('duck', 220, 524, 190, { flip: true }),
  ),
};

/**
 * Drawn in units of 100 by 100; the pixel size is set only where the list of pictures is built.
 */
const portrait = (color, name) =>
  svg(100, 100, `<rect width="100" height="100" fill="${color}"/>`, art(name, 50, 56, 84));

const people = {
  saeed: portrait('#F7E3B5', 'man-wearing-turban-medium'),
  hamad: portrait('#CFE6D4', 'man-beard-medium'),
  aisha: portrait('#F5D5CC', 'woman-with-headscarf-medium-light'),
};

/** A veterinarian's paper on a table. */
const certificate = svg(
  600,
  800,
  '<rect width="600" height="800" fill="#B98A50"/>',
  shadow(300, 700, 560, 160, 0.4),
  '<rect x="60" y="60" width="480" height="680" rx="8" fill="#FFFDF6"/>',
  '<rect x="84" y="84" width="432" height="632" rx="4" fill="none" stroke="#8FB4A0" stroke-width="4"/>',
  art('ewe', 300, 190, 150, wool),
  lines('#4F7F66', 16, 'M190 310H410'),
  lines('#C9CFC4', 10, 'M130 380H470M130 424H470M130 468H400M130 512H470M130 556H330'),
  '<circle cx="420" cy="628" r="52" fill="none" stroke="#3866DE" stroke-width="8" opacity=".7"/>',
  lines('#3866DE', 10, 'M398 630L414 646L444 612'),
);

/**
 * The key becomes the file's name and the value is the icon drawn into it.
 */
const fieldIcons = {
  breed: 'tag',
  sex: 'venus-and-mars',
  age: 'cake',
  weight: 'weight',
  count: 'hash',
  colour: 'palette',
  certificate: 'shield-check',
};

/**
 * A picture may be one piece or a list of pieces. flat() opens a single level, so a list nested
 * deeper would be joined with commas inside the SVG.
 */
const inFolder = (folder, width, group) =>
  Object.entries(group).map(([name, picture]) => ({
    file: `../../server/pictures/${folder}/${name}.webp`,
    width,
    svg: [picture].flat().join(''),
    opaque: true,
    quality: 70,
  }));

/**
 * Each animal gives three files, such as ads/camel/herd.webp, so the 17 animals make 51. The
 * certificate lies beside their folders, in ads itself.
 */
export const pictures = [
  ...Object.entries(animals).flatMap(([name, views]) => inFolder(`ads/${name}`, WIDTH, views)),
  ...inFolder('slides', WIDTH, slides),
  ...inFolder('people', 132, people),
  ...inFolder('ads', 600, { certificate }),
  ...Object.entries(fieldIcons).map(([field, icon]) => ({
    file: `../../server/pictures/fields/${field}.png`,
    ...line(icon, 22, '#3866DE'),
  })),
];
