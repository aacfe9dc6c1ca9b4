/*
 * Draws three tall scenes and exports them as opaque pictures. Each is a single svg call whose
 * arguments lead from the gradients through the backdrop to the figures in front, and ends with
 * textGround, which darkens the lower part for the text. The helpers return markup, or nested
 * lists of it, and paint by gradient id, so the scene that calls them must hold the gradients they
 * name, as giving does for 'sleeve'. All is built while the module loads, so constants such as
 * grains must stand above the scene that uses them.
 */
import {
  art,
  cream,
  deepGreen,
  gold,
  gradient,
  green,
  nightGreen,
  shadow,
  sign,
  svg,
} from './drawing.js';
import {
  animal,
  grass,
  lantern,
  palmLeaf,
  rawMeat,
  rings,
  roast,
  scores,
  stall,
  steam,
  wood,
} from './scenery.js';

/**
 * Serves as the width of the drawing and of the exported picture. Many paths and rectangles have
 * 1080 and 2160 written out, so changing these constants alone would leave hills, shelf and table
 * at their old size.
 */
const WIDTH = 1080;
/**
 * Groups that are moved up need shapes reaching below this height. The kitchen is raised by 80 and
 * its cloth ends at 2240; the hands are raised by 85 and the sleeves end at 2245. Both therefore
 * meet the lower edge at 2160.
 */
const HEIGHT = 2160;
const MIDDLE = WIDTH / 2;

/** The quiet lower part, on which the slide's text stands in white. */
const textGround = (from) => [
  gradient('ground', [
    [0, nightGreen, 0],
    [0.3, nightGreen, 0.75],
    [1, nightGreen, 1],
  ]),
  `<rect y="${from}" width="${WIDTH}" height="${HEIGHT - from}" fill="url(#ground)"/>`,
  palmLeaf(-60, 2190, 560, -62, '#0B4324'),
  palmLeaf(-50, 2200, 430, -24, '#0D4D2A'),
  palmLeaf(1140, 2190, 560, -118, '#0B4324'),
  palmLeaf(1130, 2200, 430, -156, '#0D4D2A'),
];

/** Morning at the market: a stall full of meat, and the herd before it. */
const market = svg(
  WIDTH,
  HEIGHT,
  gradient('sky', [
    [0, '#4A977A'],
    [0.35, '#9CCB9A'],
    [0.62, '#FBE6AC'],
    [1, '#FBD488'],
  ]),
  gradient('farDune', [
    [0, '#F6D498'],
    [1, '#E3B770'],
  ]),
  gradient('nearDune', [
    [0, '#DDB968'],
    [1, '#9FB05A'],
  ]),
  gradient('meadow', [
    [0, '#86BE58'],
    [0.2, '#459649'],
    [0.45, '#17692F'],
    [1, deepGreen],
  ]),
  `<rect width="${WIDTH}" height="1300" fill="url(#sky)"/>`,
  rings(MIDDLE, 560, [640, 500, 370], '#FFF6D0', 0.2),
  '<path fill="url(#farDune)" d="M0 850C150 770 300 800 520 860S880 740 1080 830V1300H0Z"/>',
  art('palm-tree', 74, 770, 230),
  '<path fill="url(#nearDune)" d="M0 900C220 830 420 900 600 930S900 860 1080 900V1400H0Z"/>',
  art('camel', 1000, 818, 220, { flip: true }),
  '<path fill="url(#meadow)" d="M0 985C260 930 700 930 1080 980V2160H0Z"/>',

  stall(),

  // the herd
  animal('cow', 820, 1290, 430),
  animal('ram', 300, 1330, 440, { flip: true }),
  animal('goat', 585, 1400, 290),
  animal('rooster', 130, 1450, 170, { flip: true }),
  grass(440, 1420, 44, '#1F7A3A'),
  grass(760, 1400, 56, '#1F7A3A'),
  grass(960, 1350, 44, '#2C8A43'),
  grass(230, 1440, 50, '#1A6E33'),
  textGround(1330),
);

/**
 * x and y are the top left corner. The dark copy lies 12 lower and shows as the front edge, making
 * the board 42 high in all: at y = 860 it ends at 902, overlapping the shelf that starts at 894.
 * The scene must supply the gradient 'board'.
 */
const cuttingBoard = (x, y, width) =>
  `<rect x="${x}" y="${y + 12}" width="${width}" height="30" rx="14" fill="#8A5528"/>` +
  `<rect x="${x}" y="${y}" width="${width}" height="30" rx="14" fill="url(#board)"/>`;

/** A row of tiles with an eight-pointed star each. */
const tiles = (y, size) =>
  Array.from({ length: Math.ceil(WIDTH / size) }, (_, i) => {
    // Half the side of the square. For a size of 108 it is 32.4, so the points of the turned
    // square reach about 45.8 from the centre and stay inside the tile, whose half is 52.
    const r = size * 0.3;
    // The tile is 4 smaller than its step, which leaves a joint where the wall shows through.
    const edge = size - 4;
    // Used twice, once straight and once turned by 45 degrees, which together make the eight
    // points.
    const square = `<rect x="${-r}" y="${-r}" width="${2 * r}" height="${2 * r}"/>`;
    // The origin is moved to the middle of the tile so that the star can turn about itself. At
    // size 108 ten tiles fill the width, the first centred at 54. A size that does not divide the
    // width still covers it, as the count is rounded up and the last tile hangs over the edge.
    return [
      `<g transform="translate(${(i + 0.5) * size} ${y + size / 2})" fill="#F3E3BC">`,
      `<rect x="${-edge / 2}" y="${-edge / 2}" width="${edge}" height="${edge}" rx="6"/>`,
      `<g fill="#2C7A54">${square}<g transform="rotate(45)">${square}</g></g>`,
      `<circle r="${r * 0.62}"/><circle r="${r * 0.3}" fill="#D99A3A"/></g>`,
    ];
  });

/**
 * The grains are scattered without random numbers, so each run gives the same picture. They are
 * painted after the mound of rice and before the meat, whose shadow falls on them.
 */
const grains = Array.from({ length: 90 }, (_, i) => {
  // The fractional parts of multiples of two fixed numbers spread the grains without visible rows.
  // Both lie from 0 up to but not including 1: for i = 2, u is about 0.236 and v about 0.510.
  const [u, v] = [(i * 0.618034) % 1, (i * 0.754877) % 1];
  // The spread widens with v to follow the slope of the mound: up to 170.5 to either side at the
  // top and 310 at the bottom. For i = 2 this gives x of about 412.
  const x = MIDDLE + (u - 0.5) * 620 * (0.55 + 0.45 * v);
  // Keeps the grains between 1160 and 1310, below the peak of the mound at 1130 and above its
  // widest line at 1318.
  const y = 1160 + v * 150;
  // The turn names the grain's own centre; without it the grain would swing around the corner of
  // the canvas. Every third grain is golden and the others are pale.
  return (
    `<ellipse cx="${x}" cy="${y}" rx="11" ry="4" transform="rotate(${(i * 67) % 180} ${x}` +
    ` ${y})" fill="${i % 3 ? '#FFFBEA' : '#E9A93C'}" opacity=".85"/>`
  );
});

/** The kitchen: the same meat whole, in pieces, and cooked on its rice. */
const kitchen = svg(
  WIDTH,
  HEIGHT,
  wood,
  gradient('wall', [
    [0, '#4A977A'],
    [0.6, '#2F7F5A'],
    [1, '#226A49'],
  ]),
  gradient('table', [
    [0, '#D08F52'],
    [1, '#8E5327'],
  ]),
  gradient('dusk', [
    [0, '#EE8A4E'],
    [0.55, '#FBC874'],
    [1, '#FFE9B0'],
  ]),
  gradient('plate', [
    [0, '#FFFFFF'],
    [1, '#DCCBA4'],
  ]),
  gradient('rice', [
    [0, '#FFF3CC'],
    [1, '#F0BC4C'],
  ]),
  gradient('cloth', [
    [0, '#14602F'],
    [1, nightGreen],
  ]),
  `<rect width="${WIDTH}" height="1300" fill="url(#wall)"/>`,
  '<g transform="translate(0 -80)">',
  lantern(170, 340, 150),
  lantern(910, 340, 150),
  '<path fill="#F1D6A0" d="M318 850V430C318 300 430 232 540 160C650 232 762 300 762 430V850Z"/>',
  '<path fill="url(#dusk)" d="M346 850V440C346 322 445 260 540 196C635 260 734 322 734 440V850Z"/>',
  '<circle cx="600" cy="500" r="96" fill="#FFF3C9" opacity=".35"/>' +
    '<circle cx="600" cy="500" r="60" fill="#FFF6D6"/>',
  '<path fill="#D99C5F" d="M346 700C430 640 520 668 600 690S700 670 734 676V850H346Z"/>',
  art('palm-tree', 415, 618, 150, { opacity: 0.9 }),
  tiles(752, 108),
  '<rect y="744" width="1080" height="10" fill="#C98A45"/>',

  // the shelf with the fresh meat
  '<rect x="0" y="860" width="1080" height="260" fill="#1D5F40"/>',
  shadow(290, 900, 480, 50, 0.5),
  shadow(790, 900, 480, 50, 0.5),
  '<rect x="-20" y="894" width="1120" height="40" rx="6" fill="url(#board)"/>',
  '<rect x="-20" y="930" width="1120" height="16" fill="#7A4520"/>',
  cuttingBoard(70, 860, 430),
  art('meat-on-bone', 285, 772, 400, { colors: rawMeat, turn: -45 }),
  scores(285, 772, 400, '#FFD9D2'),
  cuttingBoard(580, 860, 430),
  [665, 765, 865, 965].map((x) => art('cut-of-meat', x, 748, 128)),
  [630, 732, 834, 936].map((x) => art('cut-of-meat', x, 812, 134)),

  // the table with the cooked meal
  '<path fill="url(#table)" d="M0 1130H1080V1500H0Z"/>',
  '<ellipse cx="540" cy="1310" rx="520" ry="150" fill="#FFD58A" opacity=".22"/>',
  '<path fill="url(#cloth)" d="M0 1440Q540 1500 1080 1440V2240H0Z"/>',
  `<path fill="none" stroke="${gold}" stroke-width="8" d="M0 1462Q540 1522 1080 1462"` +
    ` opacity=".8"/>`,
  shadow(MIDDLE, 1400, 960, 120, 0.6),
  '<ellipse cx="540" cy="1342" rx="420" ry="92" fill="#B07F2E"/>',
  '<ellipse cx="540" cy="1326" rx="420" ry="92" fill="url(#plate)"/>',
  '<ellipse cx="540" cy="1318" rx="360" ry="70" fill="#E4D0A2"/>',
  '<path fill="url(#rice)" d="M196 1318C240 1210 390 1130 540 1130S840 1210 884 1318C810 1394' +
    ' 270 1394 196 1318Z"/>',
  grains,
  shadow(MIDDLE, 1215, 520, 90, 0.35),
  art('meat-on-bone', MIDDLE, 1110, 470, { colors: roast, turn: -45 }),
  scores(MIDDLE, 1110, 470, '#5F2C12'),
  art('lemon', 300, 1290, 120),
  art('tomato', 775, 1296, 110),
  art('herb', 690, 1280, 130, { turn: 20 }),
  art('herb', 390, 1285, 130, { flip: true, turn: -20 }),
  steam(440, 1000, 230),
  steam(555, 985, 290),
  steam(665, 1000, 230),
  '</g>',
  textGround(1400),
);

/**
 * x, y is the tip and not the middle, so a pin is placed by the spot it points at. The head rises
 * 1.12 times the size above it: the large pin, at y = 330 and size 130, reaches up to about 184,
 * over the mosque.
 */
const pin = (x, y, size, color, heart) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})">` +
  `<path fill="${color}" d="M0 0C-12 -26 -40 -40 -40 -72A40 40 0 0 1 40 -72C40 -40 12 -26 0 0Z"/>` +
  `<path fill="${heart}" d="M0 -50C-10 -58 -21 -66 -21 -76C-21 -88 -6 -91 0 -81C6 -91 21 -88 21` +
  ` -76C21 -66 10 -58 0 -50Z"/></g>`;

/**
 * Dashes of 0.1 with round caps appear as dots as wide as the stroke. The gap is twice the width
 * because the caps take up half of it: at width 12 the dots are 12 across and about 12 apart.
 */
const trail = (path, color, width, opacity) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}"` +
  ` stroke-linecap="round" stroke-dasharray="0.1 ${width * 2}" opacity="${opacity}"/>`;

/**
 * The shapes are written for the right arm, measured from the middle of the picture; side = -1
 * mirrors them to the left, so x = 14 falls on 554 or 526. The sleeves are painted after the hands
 * to cover the wrists, and before the gift.
 */
const sleeve = (side) =>
  `<g transform="translate(${MIDDLE} 0) scale(${side} 1)">` +
  '<path fill="url(#sleeve)" d="M14 1388Q108 1442 202 1376L420 2245H90Z"/>' +
  `<path fill="none" stroke="${gold}" stroke-width="14" stroke-linecap="round" d="M16 1392Q108` +
  ` 1446 202 1380"/></g>`;

/** The gift: a share of the sacrifice on its way to the house that was chosen. */
const giving = svg(
  WIDTH,
  HEIGHT,
  gradient('evening', [
    [0, '#3F8C7C'],
    [0.4, '#8DBB92'],
    [0.75, '#F8D193'],
    [1, '#F7B76F'],
  ]),
  gradient('farHill', [
    [0, '#9DB777'],
    [1, '#5F9560'],
  ]),
  gradient('middleHill', [
    [0, '#5FA458'],
    [1, '#1F6E39'],
  ]),
  gradient('nearHill', [
    [0, '#2B8044'],
    [0.4, '#14602F'],
    [1, deepGreen],
  ]),
  gradient('sleeve', [
    [0, '#2F9455'],
    [0.4, green],
    [1, nightGreen],
  ]),
  `<rect width="${WIDTH}" height="1300" fill="url(#evening)"/>`,
  rings(MIDDLE, 600, [600, 460, 330], '#FFF3CC', 0.2),
  '<path fill="url(#farHill)" d="M0 740C200 640 360 620 540 620S900 660 1080 740V1400H0Z"/>',
  art('palm-tree', 345, 560, 150),
  art('palm-tree', 745, 560, 150),
  art('mosque', MIDDLE, 500, 340),
  '<path fill="url(#middleHill)" d="M0 800C180 740 330 800 540 700S900 740 1080 800V1500H0Z"/>',
  shadow(205, 806, 330, 40, 0.45),
  shadow(880, 806, 330, 40, 0.45),
  art('school', 205, 690, 260),
  art('house', 925, 722, 190),
  art('house', 830, 712, 215),
  '<path fill="url(#nearHill)" d="M0 960C260 880 800 880 1080 960V2160H0Z"/>',
  trail('M500 880C420 860 300 880 230 835', cream, 12, 0.55),
  trail('M580 880C660 860 780 880 850 835', cream, 12, 0.55),
  trail('M540 850C590 800 490 740 540 680', gold, 18, 1),
  pin(205, 560, 90, cream, '#C9435A'),
  pin(880, 560, 90, cream, '#C9435A'),
  pin(MIDDLE, 330, 130, '#E0405A', '#fff'),
  '<g transform="translate(0 -85)">',
  rings(MIDDLE, 1040, [250, 190], '#FFE08A', 0.22),
  art('palms-up-together-medium-light', MIDDLE, 1230, 460),
  sleeve(-1),
  sleeve(1),
  art('wrapped-gift', MIDDLE, 1040, 270),
  `<circle cx="540" cy="1082" r="46" fill="${cream}" stroke="#E3A52E" stroke-width="6"/>`,
  sign(508, 1051, 64, { hornColor: '#C98A1E', faceColor: green }),
  art('sparkles', 730, 950, 90),
  '</g>',
  textGround(1330),
);

/**
 * The shared fields come after the spread and would override the same fields in an entry. For
 * `opaque` to hold, the ground of each scene has to reach both sides and the lower edge, because
 * sky and wall stop at 1300.
 */
export const pictures = [
  { file: 'PNG/onBoard/onBoard1.png', svg: market },
  { file: 'PNG/onBoard/onBoard2.png', svg: kitchen },
  { file: 'PNG/onBoard/onBoard3.png', svg: giving },
].map((picture) => ({ ...picture, width: WIDTH, opaque: true, dither: 1 }));
