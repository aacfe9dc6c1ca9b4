// What stables, riders and falconers need and the open artwork lacks, drawn in its manner.
// x, y is the middle, `size` the height.
import { art, fade, gradient, placed, round, scatter } from './drawing.js';

/**
 * Counts the ids handed out so far, for the whole module and not for one picture. It only goes up,
 * so the number in an id depends on what was drawn before: code must use the id it got from own,
 * not spell one out.
 */
let drawn = 0;
/**
 * Gives an id with a number of its own: the first call, own('cloth'), makes cloth1, and
 * own('front') after it front2. A url(#…) is looked up in the whole page, so two sacks of
 * different colours under one id would both be filled from the same definition. The drawings
 * further down with fixed names, such as camelCloth, do without this because their colours are
 * fixed too, so a second copy defines the same thing.
 */
const own = (name) => `${name}${(drawn += 1)}`;

/** A full sack, its emblem on a light label. */
export function sack(x, y, size, [light, deep], emblem) {
  // Taken once and kept, because the definition and the shape that refers to it must use the same
  // id. Calling own again inside the list would give another number and leave the sack without its
  // fill.
  const cloth = own('cloth');
  // The list is painted in order, later shapes over earlier ones, in coordinates around a middle
  // of 0, 0. The emblem is markup in these same coordinates and comes last, so that it lies on the
  // label. That reaches from -24 to 24 across and from -17 to 29 down, which puts the emblem's
  // middle at 0, 6.
  return placed(x, y, size, [
    fade(cloth, light, deep),
    `<path fill="url(#${cloth})" d="M-33 -32C-42 -6 -41 26 -36 46Q0 53 36 46C41 26 42 -6 33 -32Q0` +
      ' -25 -33 -32Z"/>',
    `<path fill="${light}" d="M-33 -32L-29 -47Q0 -40 29 -47L33 -32Q0 -25 -33 -32Z"/>`,
    '<path d="M-31 -37Q0 -30 31 -37" fill="none" stroke="#fff" stroke-width="1.6"' +
      ' stroke-dasharray="3.4 2.6" opacity=".85"/>',
    '<path d="M-30 -26Q-33 4 -30 40M31 -24Q26 -4 32 34" fill="none" stroke="#000" opacity=".13"' +
      ' stroke-width="3" stroke-linecap="round"/>',
    '<rect x="-24" y="-17" width="48" height="46" rx="12" fill="#FFF9E8"/>',
    emblem,
  ]);
}

/** A pressed bale with its two strings. */
export function bale(x, y, size, [light, middle, deep], strings = '#C8452F') {
  // Two ids, as the faces are shaded apart: the top goes from light to middle and the front from
  // middle to deep, so that the middle colour is common to both.
  const [front, top] = [own('front'), own('top')];
  // The top comes before the front and ends at -12, while the front begins at -14: the overlap of
  // 2 leaves no gap at the edge. The strings come last to lie over the straws, from the back edge
  // at -32 down to the front's lower edge at 34.
  return placed(x, y, size, [
    fade(front, middle, deep),
    fade(top, light, middle),
    `<path fill="url(#${top})" d="M-46 -12L-30 -32H44L50 -12Z"/>`,
    `<rect x="-48" y="-14" width="98" height="48" rx="6" fill="url(#${front})"/>`,
    scatter(90, (u, v, i) => {
      // For u and v between 0 and 1, straws start from -45 to 39 across and from -11 to 31 down.
      // With a length of at most 9 and a tilt of at most 3 either way they end by 48 and stay
      // between -14 and 34, which is inside the front. Widen these ranges only together with the
      // rectangle above.
      const [left, height] = [-45 + u * 84, -11 + v * 42];
      // Every third straw, 0, 3, 6 and so on, is deep and the two between are light, so the straws
      // show against both ends of the fade.
      const color = i % 3 ? light : deep;
      // Length, tilt and colour repeat after 5, 7 and 3 straws, so the same three come together
      // again only after 105, more than the 90 drawn. Straw 8, for example, is light and runs 8
      // across and 2 up.
      return (
        `<path d="M${left} ${height}l${5 + (i % 5)} ${(i % 7) - 3}" stroke="${color}"` +
        ' stroke-width="1.3" stroke-linecap="round" opacity=".8"/>'
      );
    }),
    [-22, 24].map(
      (band) =>
        `<path d="M${band + 4} -32L${band} -13V34" fill="none" stroke="${strings}"` +
        ' stroke-width="2.6"/>',
    ),
  ]);
}

/** A riding saddle from its left side. */
export function saddle(x, y, size, [light, middle, deep]) {
  // The seat and the flap share the middle colour, as the faces of the bale do, and each needs an
  // id of its own for its fade.
  const [seat, flap] = [own('seat'), own('flap')];
  // From back to front: the pale pad, the flap, the seat over the flap's upper edge, then the
  // strap with its stirrup. The strap ends at 34 and the stirrup begins at 33, so the two stay
  // joined when either is moved by the same amount.
  return placed(x, y, size, [
    fade(seat, light, middle),
    fade(flap, middle, deep),
    '<path fill="#F6EBD6" d="M-46 -4C-30 -12 22 -14 46 -8C48 6 42 14 34 16C10 10 -20 12 -38' +
      ' 16C-44 12 -47 4 -46 -4Z"/>',
    `<path fill="url(#${flap})" d="M-26 -10C-38 8 -36 32 -20 36C-2 40 14 32 16 12L18 -10Z"/>`,
    '<path d="M-24 28C-8 34 6 28 10 14" fill="none" stroke="#fff" stroke-width="1"' +
      ' stroke-dasharray="2 2" opacity=".5"/>',
    `<path fill="url(#${seat})" d="M-44 -16C-42 -30 -32 -34 -25 -27C-12 -16 10 -18 26 -33C35 -42` +
      ' 47 -36 46 -20C45 -6 26 -3 4 -3C-22 -3 -43 -4 -44 -16Z"/>',
    '<path d="M-36 -22C-20 -8 14 -8 38 -26" fill="none" stroke="#fff" stroke-width="2.4"' +
      ' stroke-linecap="round" opacity=".35"/>',
    `<path d="M-6 -4V34" stroke="${deep}" stroke-width="5"/>`,
    '<path d="M-6 33C-15 36 -16 46 -15 48H3C4 46 3 36 -6 33Z" fill="none" stroke="#C9CED1"' +
      ' stroke-width="3.4" stroke-linejoin="round"/>',
  ]);
}

/**
 * Gives a list of nine strings, which camelSaddle puts into its own list as one entry. It comes
 * there before the frame and the cloth, so these are painted over the tassels where they meet.
 */
const tassels = (from, to, y) =>
  Array.from({ length: 9 }, (_, i) => {
    // Nine tassels have eight gaps, so dividing by 8 puts the first on `from` and the last on
    // `to`: -40 to 40 gives -40, -30 and so on up to 40. Another number of tassels needs another
    // divisor here, and another middle than 4 below.
    const left = from + ((to - from) * i) / 8;
    // Gold, green and cream take turns, three rounds in nine tassels, so the row begins with gold
    // and ends with cream.
    const color = ['#F2C14E', '#1B7D42', '#F7EEDC'][i % 3];
    return (
      `<path d="M${left} ${y - Math.abs(i - 4) * -1.6}v15" stroke="${color}" stroke-width="3.4"` +
      ' stroke-linecap="round"/>'
    );
  });

/** Woven cloth over a wooden frame, for a camel. */
export const camelSaddle = (x, y, size) =>
  placed(x, y, size, [
    fade('camelCloth', '#D8503A', '#8E2321'),
    fade('camelWood', '#D69A58', '#8A5226'),
    tassels(-40, 40, 22),
    '<path d="M-32 -4L-22 -44M-16 -4L-30 -44M32 -4L22 -44M16 -4L30 -44" stroke="url(#camelWood)"' +
      ' stroke-width="6" stroke-linecap="round"/>',
    '<circle cx="-26" cy="-46" r="5" fill="#F2C14E"/><circle cx="26" cy="-46" r="5"' +
      ' fill="#F2C14E"/>',
    '<path fill="url(#camelCloth)" d="M-46 22C-44 -4 -26 -12 0 -12S44 -4 46 22C24 34 -24 34 -46' +
      ' 22Z"/>',
    '<path d="M-42 12L-35 4L-28 12L-21 4L-14 12L-7 4L0 12L7 4L14 12L21 4L28 12L35 4L42 12"' +
      ' fill="none" stroke="#F7EEDC" stroke-width="3"/>',
    '<path d="M-43 20C-22 30 22 30 43 20" fill="none" stroke="#F2C14E" stroke-width="3"/>',
  ]);

/** A rope of two colours along a path. */
const rope = (path, width, [first, second]) =>
  `<g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"` +
  ` stroke="${first}" stroke-width="${width}"/><path d="${path}" stroke="${second}"` +
  ` stroke-width="${width * 0.62}" stroke-dasharray="${width * 0.5} ${width * 0.8}"` +
  ' stroke-linecap="butt"/></g>';

/**
 * Without a fill, so the rope shows through the hole. The stroke of 3 lies half on each side of r:
 * a ring of 5 is 6.5 to its outer edge and 3.5 to its inner one.
 */
const ring = (x, y, r = 5) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#D9A032" stroke-width="3"/>`;

/**
 * `colors` is the pair that rope takes: a solid line in the first and dashes of the second over
 * it, which at width 6 are 3.72 wide and 3 long with gaps of 4.8. No gradient is involved, so no
 * id is needed. The first four rings sit on the points where the ropes meet, such as -22, -12, and
 * come last to cover the joints. Whoever moves a joint must change it in the ropes and in its
 * ring.
 */
export const halter = (x, y, size, colors) =>
  placed(x, y, size, [
    rope('M-2 -44C-22 -40 -26 -26 -22 -12L-8 18M-2 -44C18 -42 26 -30 22 -14L8 18', 6, colors),
    rope('M-22 -12C-8 -4 10 -4 22 -14', 6, colors),
    rope('M-8 18C-30 16 -30 40 -2 42C30 42 30 16 8 18', 6.4, colors),
    rope('M-8 18C-2 22 4 22 8 18', 5, colors),
    ring(-22, -12),
    ring(22, -14),
    ring(-8, 18),
    ring(8, 18),
    ring(0, 44, 4),
  ]);

/**
 * Three closed loops, each 9 lower than the one before and painted over it, make the coil. In each
 * the S mirrors the last control point, so the lower half is the upper one turned over: the first
 * loop reaches 19.5 above and below 0. The loose end then runs to 10, 38, where the clasp starts,
 * and the clasp's line meets the ring at its end.
 */
export const leadRope = (x, y, size, colors) =>
  placed(x, y, size, [
    [0, 9, 18].map((low) =>
      rope(
        `M-34 ${low}C-34 ${low - 26} 34 ${low - 26} 34 ${low}S-34 ${low + 26} -34 ${low}`,
        8,
        colors,
      ),
    ),
    rope('M30 20C44 34 22 40 10 38', 8, colors),
    '<path d="M10 38h-14" stroke="#D9A032" stroke-width="6" stroke-linecap="round"/>',
    ring(-12, 38, 7),
  ]);

/** A quilted cloth that lies under the saddle. */
export const saddlePad = (x, y, size) =>
  placed(x, y, size, [
    fade('quilt', '#3C7FB8', '#1D4A7C'),
    '<clipPath id="padEdge"><path d="M-44 -30C-20 -20 20 -20 44 -34C50 -6 46 24 36 36C12 30 -16 30' +
      ' -34 38C-46 22 -48 -6 -44 -30Z"/></clipPath>',
    '<g clip-path="url(#padEdge)"><rect x="-50" y="-50" width="100" height="100" fill="url(#quilt)"/>',
    Array.from(
      { length: 16 },
      (_, i) =>
        `<path d="M${-110 + i * 14} -50l100 100M${-100 + i * 14} 50l100 -100" stroke="#9CC6EA"` +
        ' stroke-width="1.2" opacity=".55"/>',
    ),
    '</g><path d="M-44 -30C-20 -20 20 -20 44 -34C50 -6 46 24 36 36C12 30 -16 30 -34 38C-46 22 -48' +
      ' -6 -44 -30Z" fill="none" stroke="#F7EEDC" stroke-width="4.4" stroke-linejoin="round"/>',
  ]);

/** A hood of leather, with its plume. */
export const hood = (x, y, size) =>
  placed(x, y, size, [
    round('hoodSkin', '#D98A4C', '#8A4520'),
    round('hoodEye', '#3FA066', '#0F5A2D'),
    art('feather', 2, -34, 34, { turn: -46 }),
    art('feather', 14, -33, 34, { turn: -18 }),
    '<path d="M22 20C36 24 40 34 46 44M18 26C26 34 26 40 28 48" fill="none" stroke="#6E3516"' +
      ' stroke-width="3.6" stroke-linecap="round"/>',
    '<path fill="url(#hoodSkin)" d="M-30 14C-40 -12 -20 -28 6 -26C32 -24 38 2 26 24C14 34 -2 34 -10' +
      ' 30L-14 18Z"/>',
    '<path fill="url(#hoodEye)" d="M-14 8C-16 -10 0 -18 14 -12C24 -4 22 12 12 18C0 22 -12 18 -14' +
      ' 8Z"/>',
    '<path d="M-14 8C-16 -10 0 -18 14 -12C24 -4 22 12 12 18C0 22 -12 18 -14 8Z" fill="none"' +
      ' stroke="#F2C14E" stroke-width="2.2" stroke-dasharray="3 2"/>',
    '<path fill="#F2C14E" d="M-2 -26H14L11 -32H1Z"/>',
  ]);

/** A padded block on its post, to stand in the sand. */
export const perch = (x, y, size) =>
  placed(x, y, size, [
    fade('perchTop', '#3FA066', '#0F5A2D'),
    gradient(
      'perchPost',
      [
        [0, '#8A5226'],
        [0.4, '#E0A868'],
        [1, '#7E4A22'],
      ],
      'x1="0" y1="0" x2="1" y2="0"',
    ),
    '<path fill="#C9CED1" d="M-3 30H3L1.4 50H-1.4Z"/>',
    '<path fill="url(#perchPost)" d="M-9 -18H9L7 32H-7Z"/>',
    '<rect x="-12" y="0" width="24" height="5" rx="2.5" fill="#F2C14E"/>',
    '<path fill="url(#perchTop)" d="M-24 -38H24L16 -14Q0 -9 -16 -14Z"/>',
    '<ellipse cy="-38" rx="24" ry="7" fill="#5CB881"/>',
  ]);

/** A glove with a long cuff, for the falcon to sit on. */
export const glove = (x, y, size) =>
  placed(x, y, size, [
    fade('gloveSkin', '#E0A868', '#9A5B2B'),
    fade('gloveCuff', '#8A4520', '#5E2C12'),
    '<path fill="url(#gloveSkin)" d="M-20 14C-26 -4 -24 -14 -23 -28C-22 -36 -13 -36 -12 -28L-11' +
      ' -38C-10 -47 0 -47 1 -38L2 -39C4 -47 13 -45 13 -37L13 -32C16 -38 24 -36 23 -28C22 -16 22 -12' +
      ' 21 -4C28 -14 38 -10 34 -2C30 6 26 12 20 18Z"/>',
    '<path d="M-11 -28V-12M1 -36V-12M13 -32V-12" stroke="#7E4A22" stroke-width="2"' +
      ' stroke-linecap="round" opacity=".7"/>',
    '<path fill="url(#gloveCuff)" d="M-22 12Q0 22 22 14L28 46Q0 56 -28 44Z"/>',
    '<path d="M-24 22Q0 32 24 24M-26 38Q0 48 26 40" fill="none" stroke="#F2C14E" stroke-width="2"' +
      ' stroke-dasharray="3 2.4"/>',
  ]);

/** A block to lick, on a rope. */
export const mineralLick = (x, y, size) =>
  placed(x, y, size, [
    fade('lickFront', '#F0A9A0', '#C96F6C'),
    '<path d="M0 -16V-50" stroke="#C79A5A" stroke-width="4"/>',
    '<path fill="#FAD3CB" d="M-34 -10L-22 -26H30L38 -10Z"/>',
    '<path fill="url(#lickFront)" d="M-35 -11H39Q42 20 34 42Q0 48 -30 42Q-40 16 -35 -11Z"/>',
    '<path d="M-22 6Q-10 16 -18 30M6 0Q18 10 12 26M26 10Q24 22 28 34" fill="none" stroke="#fff"' +
      ' stroke-width="3" stroke-linecap="round" opacity=".45"/>',
    '<ellipse cx="2" cy="-19" rx="8" ry="3.4" fill="#A9504E"/>',
  ]);

/** A hoof and what trims it. */
export const hoof = (x, y, size) =>
  placed(x, y, size, [
    fade('hoofWall', '#8C7A6B', '#453A33'),
    fade('hoofCoat', '#C98A52', '#9A5B2B'),
    '<path fill="url(#hoofCoat)" d="M-16 -50H14L20 -6H-22Z"/>',
    '<path fill="#EAD8BD" d="M-23 -8Q0 -16 21 -8L23 2H-25Z"/>',
    '<path fill="url(#hoofWall)" d="M-25 0Q0 -8 23 0L36 36Q0 46 -36 36Z"/>',
    '<path d="M-30 30Q0 40 30 30" fill="none" stroke="#D5DADB" stroke-width="5"' +
      ' stroke-linecap="round"/>',
  ]);
