// Cuts and roasts that the open artwork lacks, drawn in its manner. x, y is the middle.
import { art, fade, heap, placed, round } from './drawing.js';

/**
 * These are gradient definitions, not shapes. A drawing that fills with url(#flesh) or url(#fat)
 * has to list them among its parts, as chop and steak do, or the fill finds nothing.
 */
const flesh = round('flesh', '#F4807C', '#D23F4C', '#9C2233');
const fat = round('fat', '#FFF8EC', '#FBE0CB', '#E5AE94');
/**
 * One path may hold several strokes, each starting with its own M. The fill must stay "none",
 * since SVG would otherwise fill the open curves with black.
 */
const veins = (path) =>
  `<path d="${path}" fill="none" stroke="#FFD8CC" stroke-width="2.4" stroke-linecap="round"` +
  ` opacity=".75"/>`;

/** A lamb chop, its rib to the upper right. */
export const chop = (x, y, size, look) =>
  placed(
    x,
    y,
    size,
    [
      flesh,
      fat,
      '<path d="M6 -4C12 -20 24 -34 42 -44" fill="none" stroke="#D9AF92" stroke-width="13"' +
        ' stroke-linecap="round"/>',
      '<path d="M5 -6C11 -21 23 -35 41 -45" fill="none" stroke="#FFF3E3" stroke-width="8"' +
        ' stroke-linecap="round"/>',
      '<path fill="url(#fat)" d="M-42 18C-46 -8 -26 -26 -2 -24C20 -22 30 -8 24 12C18 38 -36 46' +
        ' -42 18Z"/>',
      '<path fill="url(#flesh)" d="M-34 16C-36 -4 -22 -17 -3 -16C14 -15 21 -4 16 10C10 29 -30 36' +
        ' -34 16Z"/>',
      veins('M-24 10C-18 0 -10 -2 -4 -6M-16 22C-6 20 0 12 2 4M4 14C8 10 9 6 9 2'),
    ],
    look,
  );

/** A slice of steak with its rim of fat. */
export const steak = (x, y, size, look) =>
  placed(
    x,
    y,
    size,
    [
      flesh,
      fat,
      '<path fill="#C98E78" d="M-46 10C-50 -18 -24 -34 4 -32C34 -30 52 -10 46 12C40 34 14 30 -6' +
        ' 36C-28 42 -44 34 -46 10Z" transform="translate(0 6)"/>',
      '<path fill="url(#fat)" d="M-46 10C-50 -18 -24 -34 4 -32C34 -30 52 -10 46 12C40 34 14 30 -6' +
        ' 36C-28 42 -44 34 -46 10Z"/>',
      '<path fill="url(#flesh)" d="M-38 10C-42 -12 -20 -25 5 -24C30 -22 44 -7 39 9C33 26 12 22 -7' +
        ' 28C-24 33 -36 27 -38 10Z"/>',
      veins(
        'M-26 6C-20 -6 -12 -10 -4 -12M-20 18C-12 16 -8 8 0 4S14 -6 18 -12M6 16C14 14 18 6 28 4' +
          'M-30 -4l4 -5M24 -8l5 4',
      ),
    ],
    look,
  );

/** A leg in one piece; the open artwork has that of a chicken. */
export const lambLeg = (x, y, size, look) =>
  art('poultry-leg', x, y, size, {
    ...look,
    warm: true,
    colors: {
      '#FFC995': '#F79A94',
      '#C07554': '#D24C58',
      '#B26B50': '#B93848',
      '#80584B': '#8E2433',
      '#D1815D': '#D24C58',
      '#FFD2B0': '#FFC9BF',
      '#FCB682': '#F08C88',
      '#FFAF79': '#F59A92',
      '#FFAD78': '#F59A92',
      '#956A56': '#9C2233',
      '#B27759': '#C94552',
      '#874E46': '#8E2433',
      '#874E45': '#8E2433',
      '#E78A61': '#FFD2CA',
    },
  });

/**
 * The remainders stand in for chance, so the heap looks loose but comes out the same on every run.
 * For i = 3 the cube moves by -1 and 3, has size 34 and turns by -6 degrees. The shift stays
 * within -2 to 2 across and 0 to 4 down, the size within 30 to 34 and the turn within -8 to 8. The
 * top face is painted last, over the edges of both sides.
 */
const cube = (x, y, i) =>
  placed(
    x + ((i * 7) % 5) - 2,
    y + ((i * 11) % 5),
    30 + ((i * 13) % 5),
    [
      '<g stroke-width="9" stroke-linejoin="round">',
      '<path fill="#B52C3C" stroke="#B52C3C" d="M-42 -20L0 0V46L-42 24Z"/>',
      '<path fill="#8F2030" stroke="#8F2030" d="M42 -20L0 0V46L42 24Z"/>',
      '<path fill="#E35E62" stroke="#E35E62" d="M0 -40L42 -20L0 0L-42 -20Z"/></g>',
      veins(['M-24 -20Q0 -30 20 -18M-30 0L-14 26', 'M-10 -10Q10 -14 14 -28M14 16L32 8'][i % 2]),
    ],
    { flip: i % 3 === 1, turn: ((i * 29) % 17) - 8 },
  );

/** A heap of diced meat. */
export const cubes = (x, y, size) => placed(x, y, size, heap(0, -16, [2, 3, 4], [25, 14], cube));

const strandColors = ['#EE8482', '#DD5F66', '#F7B3A8', '#E87376'];

/** Strands of mince as they fall from the mincer, from the outer ones to the foremost. */
const strands = Array.from({ length: 27 }, (_, i) => {
  // Even strands go left and odd ones right, so each pair is laid from the outside in and later
  // strands cover earlier ones.
  const side = i % 2 ? 1 : -1;
  // The distance from the middle shrinks by 3.5 per pair: -46, 46, -42.5, 42.5 and so on to -0.5
  // for the last, i = 26. From i = 28 on it would turn negative and the strands would cross to the
  // other side.
  const out = side * (46 - Math.floor(i / 2) * 3.5);
  // y grows downwards, so the heap bulges at the front: feet lie at 24 on the outside and near 32
  // in the middle, raised by 0 to 4 for unevenness.
  const foot = 24 + (1 - Math.abs(out) / 46) * 8 - ((i * 7) % 5);
  // The outermost strand starts at about -9.4 and the last, near the middle, at about -20.8, which
  // gives the heap its dome.
  const top = -25 + Math.abs(out) * 0.34 + ((i * 5) % 7);
  // The strand starts at half its final distance, so that all fan out from a narrower top. The S
  // command mirrors the previous control point and keeps the bend smooth.
  const path =
    `M${out * 0.5} ${top}C${out * 0.9 + 5} ${top + 8} ${out - 6} ${foot - 22}` +
    ` ${out + 1} ${foot - 12}S${out - 3} ${foot - 3} ${out} ${foot}`;
  // The dark stroke is wider by 1.8 and shows as an edge of 0.9 on both sides, which parts the
  // strands. Adding half the index to i gives neighbours on the same side different colours.
  return (
    `<path d="${path}" stroke="#A62F42" stroke-width="7.8"/>` +
    `<path d="${path}" stroke="${strandColors[(i + Math.floor(i / 2)) % 4]}" stroke-width="6"/>`
  );
});

/** A heap of mince. */
export const mince = (x, y, size) =>
  placed(x, y, size, ['<g fill="none" stroke-linecap="round">', strands, '</g>']);

/**
 * The keys also serve as gradient ids in chicken, which keeps a fresh and a roasted bird apart
 * when both stand in one drawing.
 */
const skins = {
  fresh: ['#FFF0DC', '#F8D2B0', '#DE9C7C'],
  roasted: ['#FFC768', '#D8802F', '#8A4016'],
};

/** A whole chicken, `fresh` or `roasted`. */
export const chicken = (x, y, size, skin, look) => {
  // A skin that is not in the table gives undefined, and taking it apart throws a TypeError.
  const [light, middle, dark] = skins[skin];
  // The bone comes before the leg, which covers its inner end. Its gradient has no skin in its id
  // because its colours are the same for both birds.
  return placed(
    x,
    y,
    size,
    [
      round(skin, light, middle, dark),
      fade(`${skin}Leg`, light, middle, dark),
      `<path fill="${dark}" d="M10 -24C24 -30 34 -26 42 -29L47 -20C40 -12 34 0 22 2Z"/>`,
      `<path fill="url(#${skin})" d="M-47 12C-50 -14 -28 -35 0 -35C28 -35 46 -16 45 10C44 28 28 35` +
        ` 0 35C-28 35 -46 30 -47 12Z"/>`,
      `<path d="M-30 -14C-20 -25 -6 -29 8 -28" fill="none" stroke="#fff" stroke-width="6"` +
        ` stroke-linecap="round" opacity=".5"/>`,
      `<path fill="${dark}" opacity=".45" d="M-10 16C-10 -4 12 -14 28 -10L46 -12C46 8 40 30 12 33C-2` +
        ` 32 -10 26 -10 16Z"/>`,
      fade('bone', '#FFF6E6', '#DDB68E'),
      '<path fill="url(#bone)" d="M44 -13L53 -17C51 -24 59 -26 61 -20C68 -20 67 -11 60 -11L47 -4Z"/>',
      `<path fill="url(#${skin}Leg)" d="M-6 14C-6 -4 14 -13 28 -10C36 -9 42 -12 48 -14L51 -5C46 1` +
        ` 43 8 38 15C31 28 16 33 5 29C-3 26 -6 21 -6 14Z"/>`,
      '<path d="M2 8C6 -1 16 -5 25 -4" fill="none" stroke="#fff" stroke-width="4"' +
        ' stroke-linecap="round" opacity=".5"/>',
      `<path fill="url(#${skin}Leg)" stroke="${dark}" stroke-opacity=".4" stroke-width="1.5"` +
        ` d="M-38 8C-37 -7 -22 -10 -15 -1C-8 8 -13 20 -24 20C-33 20 -39 16 -38 8Z"/>`,
    ],
    look,
  );
};

/**
 * x is the left edge, and the piece is centred on the rod at y = 0. The coloured part is 4 shorter
 * than the darker one beneath, which leaves a shaded rim at the bottom.
 */
const piece = (x, color, edge, width = 15) =>
  `<rect x="${x}" y="-9" width="${width}" height="18" rx="5" fill="${edge}"/>` +
  `<rect x="${x}" y="-9" width="${width}" height="14" rx="5" fill="${color}"/>`;

/**
 * The widths drawn here, 15 by default, are repeated in skewer, where they move the next piece
 * along. Change both together, or pieces overlap or drift apart.
 */
const onSkewer = {
  meat: (x) =>
    piece(x, '#B8622F', '#6E3216') +
    `<path d="M${x + 4} -5l3 9M${x + 9} -5l3 9" stroke="#5A2510" stroke-width="1.8"/>`,
  chicken: (x) =>
    piece(x, '#F4B04C', '#B8691F') +
    `<path d="M${x + 4} -5l3 9M${x + 9} -5l3 9" stroke="#9A4E16" stroke-width="1.8"/>`,
  pepper: (x) => piece(x, '#5DAE46', '#2F7A33', 9),
  tomato: (x) => piece(x, '#EE5540', '#B12E28', 10),
  onion: (x) => piece(x, '#F3DDEB', '#C08DB0', 7),
};

/** A skewer with the pieces named, from its handle to its tip. */
export const skewer = (x, y, size, pieces, look) => {
  // Left edge of the next piece. The rod ends at 52, so there is room for 90 units: five pieces of
  // meat end at 39.4, while six would run past the tip.
  let at = -38;
  // Each call depends on the position left by the one before, so the order of the names is the
  // order on the rod. A name missing from onSkewer throws here.
  const threaded = pieces.map((name) => {
    const drawn = onSkewer[name](at);
    // The extra 0.6 is the gap between pieces. Meat, onion, pepper start at -38, -22.4 and -14.8.
    at += { meat: 15, chicken: 15, pepper: 9, tomato: 10, onion: 7 }[name] + 0.6;
    return drawn;
  });
  // The rod is painted before the pieces, so it shows only in the gaps and at both ends.
  return placed(
    x,
    y,
    size,
    [
      '<path d="M-56 0H52" stroke="#8F9693" stroke-width="3" stroke-linecap="round"/>',
      '<path d="M-56 -.8H52" stroke="#E9EDEA" stroke-width="1.2" stroke-linecap="round"/>',
      '<circle cx="-59" r="4" fill="none" stroke="#A9B0AC" stroke-width="2.4"/>',
      threaded,
    ],
    look,
  );
};
