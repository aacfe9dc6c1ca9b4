/*
 * Builds a list of pictures, each a record with a file, a width and SVG markup, from ready-made
 * artwork and hand-written shapes. The builders spot and choice return such records without the
 * file, while the wheel, rosette, avatar and flock give only a drawing, which the table of
 * illustrations wraps with a width. Everything is drawn once, as the module loads, and the last
 * statement turns the table into the exported list. Within a drawing the order of arguments
 * matters, since SVG paints later elements over earlier ones.
 */
import { art, cream, gold, gradient, green, shadow, sign, svg } from './drawing.js';
import { animal, grass, rings, stall } from './scenery.js';

/** A small scene on a pale green cloud, for white pages. */
const spot = (...content) => ({
  width: 720,
  svg: svg(
    300,
    240,
    gradient('cloud', [
      [0, '#F1F8EF'],
      [1, '#CBE5D1'],
    ]),
    '<path fill="url(#cloud)" d="M40 196C-6 176 4 112 40 96C38 40 104 14 146 32C186 2 262 24 262' +
      ' 82C304 104 300 184 254 198C200 214 96 214 40 196Z"/>',
    shadow(150, 200, 216, 26, 0.3),
    content,
  ),
});

/** The choice between meat (Z) and market (M): in colour when chosen, else grey. */
const choice = (animalName, ground, chosen) => ({
  width: 192,
  svg: svg(
    64,
    64,
    gradient(
      'ground',
      ground.map((color, i) => [i, color]),
    ),
    '<filter id="pale"><feColorMatrix type="saturate" values="0"/></filter>',
    `<g${chosen ? '' : ' filter="url(#pale)" opacity=".55"'}>`,
    `<circle cx="32" cy="32" r="31" fill="url(#ground)" stroke="${chosen ? gold : '#B4BDB7'}"` +
      ` stroke-width="2"/>`,
    art(animalName, 32, 32, 42),
    '</g>',
  ),
});

/**
 * Exactly two colours: choice uses each colour's index as its gradient stop, so the first sits at
 * 0 and the second at 1. A third would land at 2, outside the gradient.
 */
const meatGround = ['#3B9A5D', '#0F5A2D'];
const marketGround = ['#FFF685', '#F7D400'];

/**
 * Field i takes colour i % 4. With eight fields each colour shows twice, on opposite sides, and
 * the last field (red) differs from the first (green) where they meet.
 */
const wheelColors = ['#17723B', cream, gold, '#C9433F'];

/** The wheel of luck: eight fields with a prize each, and the pointer above. */
function wheel() {
  // The order runs clockwise from the top: index 0 lies under the pointer and index 2, a coin,
  // points to the right. Identical prizes sit four places apart, so they face each other.
  const prizes = [
    'wrapped-gift',
    'cut-of-meat',
    'coin',
    'poultry-leg',
    'wrapped-gift',
    'ram',
    'coin',
    'fish',
  ];
  const fields = prizes.map((prize, i) => {
    // Eight fields of 45 degrees close the circle. Another number of prizes needs a new angle here
    // and a new wedge in the path below. The ram, i = 5, is turned by 225 degrees and lies on
    // cream.
    const turn = i * 45;
    // Each field is drawn pointing up from the hub at (150, 156), then turned as a whole, so the
    // prize at the bottom stands on its head. The wedge corners at 48.4 and -116.9 lie 22.5
    // degrees to either side on a radius of 126.5.
    return (
      `<g transform="translate(150 156) rotate(${turn})">` +
      `<path fill="${wheelColors[i % 4]}" d="M0 0L-48.4 -116.9A126.5 126.5 0 0 1 48.4 -116.9Z"/>` +
      `${art(prize, 0, -84, 46)}</g>`
    );
  });
  // The bulbs sit 134 from the hub, between the fields (126.5) and the edge of the rim (142). The
  // extra 11.25 degrees keeps them clear of the pointer at the top and of the borders between
  // fields.
  const bulbs = Array.from(
    { length: 16 },
    (_, i) =>
      `<circle cx="150" cy="22" r="4.5" fill="#FFF6D6" transform="rotate(${i * 22.5 + 11.25} 150` +
      ` 156)"/>`,
  );
  // The hub discs come after the fields to cover the tips of the wedges, and the pointer comes
  // last to overlap the rim. The centre is 6 below the middle of the canvas, which leaves room for
  // the pointer above.
  return svg(
    300,
    300,
    gradient('rim', [
      [0, '#FFDF86'],
      [1, '#C98A26'],
    ]),
    '<circle cx="150" cy="156" r="142" fill="url(#rim)"/>',
    fields,
    bulbs,
    '<circle cx="150" cy="156" r="32" fill="url(#rim)"/>',
    `<circle cx="150" cy="156" r="27" fill="${green}"/>`,
    sign(130.5, 137, 39, { hornColor: gold, faceColor: cream }),
    '<path d="M150 48L133 13Q150 -3 167 13Z" fill="#C9433F" stroke="#fff" stroke-width="3"' +
      ' stroke-linejoin="round"/>',
  );
}

/** The seal of quality: a rosette with the sign. */
const rosette = svg(
  100,
  120,
  gradient('seal', [
    [0, '#FFDF86'],
    [1, '#D2942A'],
  ]),
  '<path fill="#B4373A" d="M30 70L18 116L34 108L44 120L54 78Z"/>' +
    '<path fill="#D24A4A" d="M70 70L82 116L66 108L56 120L46 78Z"/>',
  '<g fill="url(#seal)">',
  [0, 22.5, 45, 67.5].map(
    (turn) =>
      `<rect x="13" y="13" width="74" height="74" rx="8" transform="rotate(${turn} 50 50)"/>`,
  ),
  '</g>',
  `<circle cx="50" cy="50" r="34" fill="${green}" stroke="${cream}" stroke-width="2.5"/>`,
  sign(26, 27, 48, { hornColor: gold, faceColor: cream }),
);

const avatar = svg(
  100,
  100,
  gradient('ground', [
    [0, '#D6EADB'],
    [1, '#8CC19E'],
  ]),
  gradient('person', [
    [0, '#4E9B6B'],
    [1, '#1D6A3D'],
  ]),
  '<rect width="100" height="100" fill="url(#ground)"/>',
  '<circle cx="50" cy="40" r="17" fill="url(#person)"/><path fill="url(#person)" d="M16 100C16' +
    ' 76 30 64 50 64S84 76 84 100Z"/>',
);

/** The flock on its pasture, for wide banners. */
const flock = svg(
  630,
  300,
  gradient('sky', [
    [0, '#8CC7A0'],
    [1, '#FBE6AC'],
  ]),
  gradient('hill', [
    [0, '#A9C66A'],
    [1, '#5FA458'],
  ]),
  gradient('meadow', [
    [0, '#6DB155'],
    [1, '#1F6E39'],
  ]),
  '<rect width="630" height="300" fill="url(#sky)"/>',
  rings(430, 110, [190, 130, 74], '#FFF6D0', 0.25),
  '<path fill="url(#hill)" d="M0 150C120 100 230 130 330 160S540 120 630 140V300H0Z"/>',
  art('palm-tree', 74, 104, 110),
  art('palm-tree', 580, 108, 92),
  '<path fill="url(#meadow)" d="M0 190C180 160 420 165 630 195V300H0Z"/>',
  animal('ewe', 470, 238, 128),
  animal('ewe', 170, 236, 118, { flip: true }),
  animal('ram', 318, 274, 190, { flip: true }),
  grass(70, 270, 26, '#2C8A43'),
  grass(240, 288, 22, '#2C8A43'),
  grass(560, 276, 28, '#2C8A43'),
);

/**
 * Each key becomes a file name exactly as written, so renaming a key moves the output. The stall
 * is scaled by .22 because it is laid out for a canvas 1080 wide: 1080 shrinks to about 238 and
 * fits the spot. Only avatar and sheep are marked opaque; both begin with a rectangle over the
 * whole canvas.
 */
const illustrations = {
  welcomeImg: spot(
    '<g transform="translate(44 -32) scale(.22)">',
    stall(),
    '</g>',
    animal('ram', 84, 214, 104, { flip: true }),
    animal('ewe', 226, 214, 84),
  ),
  country: spot(
    art('globe-showing-europe-africa', 150, 116, 150),
    art('round-pushpin', 196, 66, 62),
  ),
  GettingStarted: spot(
    art('mobile-phone', 126, 116, 150),
    art('basket', 204, 156, 88),
    art('cut-of-meat', 204, 122, 54),
  ),
  BestPerformance: spot(
    art('trophy', 150, 112, 156),
    art('sparkles', 232, 70, 48),
    art('ewe', 76, 164, 72, { flip: true }),
  ),
  decap: spot(
    art('cut-of-meat', 132, 122, 142),
    art('kitchen-knife', 206, 112, 128, { flip: true }),
  ),
  howToUsePoints: spot(
    art('wrapped-gift', 180, 120, 136),
    art('coin', 88, 158, 76),
    art('coin', 112, 104, 54),
    art('star', 76, 86, 40),
  ),
  anthing: spot(art('basket', 132, 124, 146), art('magnifying-glass-tilted-left', 210, 140, 100)),
  congrats: spot(art('party-popper', 132, 118, 150), art('check-mark-button', 214, 152, 72)),
  'Rating-Icon': spot(
    art('speech-balloon', 150, 112, 170),
    art('star', 106, 106, 46),
    art('star', 150, 106, 46),
    art('star', 194, 106, 46),
  ),
  patch: { width: 300, svg: rosette },
  avatar: { width: 300, svg: avatar, opaque: true },
  sheep: { width: 945, svg: flock, opaque: true },
  'wheel-of-fortune': { width: 900, svg: wheel() },
  selectedZ: choice('ram', meatGround, true),
  unselectedZ: choice('ram', meatGround, false),
  selectedM: choice('cow', marketGround, true),
  unselectedM: choice('cow', marketGround, false),
};

/**
 * The record is spread after `file`, so a `file` inside an entry would win over the name built
 * from the key.
 */
export const pictures = Object.entries(illustrations).map(([name, picture]) => ({
  file: `PNG/${name}.png`,
  ...picture,
}));
