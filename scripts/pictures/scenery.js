/*
 * Supplies SVG fragments, as strings or nested lists of them, for what surrounds the goods:
 * plants, standing animals, boxes, awnings, steam and a whole market stall. Beside them stand
 * colour maps, from a colour of the artwork to its replacement, which callers hand to `art` as
 * `colors`. Paints are found by id within the finished picture: `crate` uses the gradients of
 * `wood`, and `awning` those of `stripes`, without defining them. A picture with either one must
 * therefore include that list as well, as `stall` does.
 */
import { art, cream, fade, gold, gradient, green, shadow, sign } from './drawing.js';

/** Light as broad, even rings: soft from afar, without the banding of a fine gradient. */
export const rings = (x, y, radii, color, opacity) =>
  radii.map((r) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${color}" opacity="${opacity}"/>`);

/**
 * A lens from 0,0 to `length`,0, made of two mirrored curves. A curve reaches only half as far as
 * its control point, so the leaf is `width` thick in all: with 6 it bulges 3 to either side.
 */
const leaf = (length, width) =>
  `M0 0Q${length / 2} ${-width} ${length} 0Q${length / 2} ${width} 0 0Z`;

/** A palm leaf that grows from x, y in the direction of `turn`. */
export function palmLeaf(x, y, length, turn, color) {
  // Eleven steps along the stem, each giving a pair of leaflets. The pairs are nested lists, which
  // is why `flat` comes before `join` below; without it commas would end up in the markup.
  const leaves = Array.from({ length: 11 }, (_, i) => {
    // From 0.12 of the length at the first pair to 0.95 at the last, so the foot of the stem stays
    // bare.
    const along = length * (0.12 + i * 0.083);
    // The fifth pair is the longest, at 0.44 of the length. From there they shrink both ways, to
    // 0.296 at the foot and 0.224 at the tip.
    const size = length * (0.44 - Math.abs(i - 4) * 0.036);
    // The squared term lets the pairs sink along with the stem, whose tip lies 0.12 of the length
    // lower. The angle narrows towards the tip, and the added 8 degrees lean both sides the way
    // the stem bends: 70 and -54 at the first pair, 34 and -18 at the last.
    return [-1, 1].map(
      (side) =>
        `<path transform="translate(${along} ${(along / length) ** 2 * length * 0.12})` +
        ` rotate(${side * (62 - i * 3.6) + 8})" d="${leaf(size, size * 0.13)}"/>`,
    );
  });
  // With `translate` before `rotate` the leaf turns about its own foot; the other way round, x and
  // y would be turned as well. A turn of 20 points right and down, 160 left and down.
  return (
    `<g transform="translate(${x} ${y}) rotate(${turn})" fill="${color}">` +
    `<path d="M0 -7Q${length / 2} -4 ${length} ${length * 0.12}Q${length / 2} 12 0` +
    ` 7Z"/>${leaves.flat().join('')}</g>`
  );
}

/**
 * The tallest blade is drawn 40 high from a base at 0, so `size` is the height of the tuft and `y`
 * the ground it grows from. A size of 44 scales it by 1.1.
 */
export const grass = (x, y, size, color) =>
  `<path transform="translate(${x} ${y}) scale(${size / 40})" fill="${color}" d="M-16 0Q-18 -18` +
  ` -26 -26Q-10 -20 -8 -4Q-8 -26 -2 -40Q4 -24 3 -4Q8 -20 22 -28Q14 -14 13 0Z"/>`;

/** A standing animal with its shadow; `feet` is the height at which it stands. */
export const animal = (name, x, feet, size, options) => [
  shadow(x, feet - 4, size * 0.95, size * 0.13, 0.5),
  art(name, x, feet - size * 0.44, size, options),
];

/** The artwork's roast in the colours of fresh meat. */
export const rawMeat = {
  '#4F3B2E': '#A62F3F',
  '#67432F': '#CE4C57',
  '#915B42': '#F08E88',
  '#5E3A40': '#BE3F4C',
  '#995C4B': '#F3A49C',
  '#5D3743': '#A62F3F',
  '#AA7461': '#FFD2CA',
  '#74574D': '#F7B4AC',
};

/** … and in those of a golden roast, done to the bone. */
export const roast = {
  '#4F3B2E': '#7A3D1C',
  '#67432F': '#A65A2A',
  '#915B42': '#DB9250',
  '#5E3A40': '#8A4A24',
  '#995C4B': '#E3A05E',
  '#5D3743': '#7A3D1C',
  '#AA7461': '#F7CE93',
  '#74574D': '#C98A52',
  '#D8303C': '#C98458',
  '#CD2E7C': '#A9643C',
  '#AB1F4F': '#8F4E2C',
};

/** For `colors` of the artwork: all of these in one paint. */
export const painted = (colors, paint) => Object.fromEntries(colors.map((color) => [color, paint]));

/** The artwork's sheep are violet white; these are cream. */
export const creamWool = {
  ...painted(['#D6D1D5', '#E7E2E9', '#E7E3EA', '#EDE9F0'], '#FFF8EA'),
  ...painted(['#CBB9DC', '#C2BDBE'], '#EAD8BD'),
  ...painted(['#A381C0', '#AD93C4'], '#CBB08C'),
};

/** The breed with dark wool and a white face. */
export const darkWool = {
  ...painted(['#D6D1D5', '#E7E2E9', '#E7E3EA', '#EDE9F0'], '#5B4A45'),
  ...painted(['#CBB9DC', '#C2BDBE', '#A381C0', '#AD93C4', '#B197C1', '#857097'], '#2E2220'),
  ...painted(['#CD8B49', '#DEAC81'], '#F4ECE2'),
  ...painted(['#BE7550', '#C08150', '#C07950'], '#CDBDB0'),
};

/** A brown calf from the artwork's black and white cow. */
export const brownCoat = {
  ...painted(['#7D7A83', '#6F6B73', '#757575', '#8F8D91', '#87848A', '#777679'], '#B8743F'),
  ...painted(['#6A6075', '#6E6874', '#7E7C81', '#6E6972', '#6A5F76', '#756E7C'], '#B8743F'),
  ...painted(['#6E6B71', '#5B4B6A'], '#8F5229'),
  ...painted(['#CA5E6D', '#D36A78'], '#D9BC9F'),
};

/** Scores across a joint of `size`, whose middle is x, y. */
export const scores = (x, y, size, color) =>
  `<g transform="translate(${x} ${y}) scale(${size / 470})" fill="none" stroke="${color}"` +
  ` stroke-width="9" stroke-linecap="round" opacity=".6">` +
  '<path d="M-112 -58Q-96 -92 -52 -112M-126 -4Q-92 -66 -22 -100M-122 48Q-86 -16 -12 -48M-100' +
  ' 88Q-62 36 -14 12M-60 110Q-40 82 -14 66"/></g>';

/** A lantern that hangs from above, its top at x, y. */
export const lantern = (x, y, size) => [
  fade('lanternBrass', '#F9D778', '#B57A22'),
  fade('lanternGlass', '#FFF6CF', '#FFCF5E'),
  rings(x, y + size * 0.62, [size * 1.7, size * 1.2, size * 0.8], '#FFE7A3', 0.13),
  `<path d="M${x} -10V${y}" stroke="#5B3A1E" stroke-width="6"/>`,
  `<g transform="translate(${x} ${y}) scale(${size / 100})">`,
  '<path fill="url(#lanternBrass)" d="M-10 0H10L14 14H-14ZM-14 14C-34 20 -40 30 -40 36H40C40 30 34 20' +
    ' 14 14Z"/>',
  '<path fill="url(#lanternGlass)" d="M-38 36H38L28 92H-28Z"/>',
  '<path stroke="#9A6420" stroke-width="3.5" fill="none" d="M-13 36L-9 92M13 36L9 92M-36 54Q0 66' +
    ' 36 54M-32 74Q0 84 32 74"/>',
  '<path fill="url(#lanternBrass)" d="M-44 34H44V41H-44ZM-31 90H31L24 101H-24ZM-5 101H5L0 114Z"/></g>',
];

/** A wisp of steam that rises from x, y. */
export const steam = (x, y, height, width = 22) =>
  gradient('steam', [
    [0, '#fff', 0],
    [0.4, '#fff', 0.7],
    [1, '#fff', 0],
  ]) +
  `<path d="M${x} ${y}c${-width * 1.8} ${-height * 0.2} ${width * 1.8} ${-height * 0.38}` +
  ` ${width * 0.2} ${-height * 0.6}s${-width * 0.9} ${-height * 0.28} ${width * 0.45}` +
  ` ${-height * 0.4}" fill="none" stroke="url(#steam)" stroke-width="${width}"` +
  ` stroke-linecap="round"/>`;

/**
 * Beside `crate`, the counters and shelves of the shop scenes paint with `board` and `timber`, so
 * these ids must not be given to other gradients in the same picture.
 */
export const wood = [
  gradient('board', [
    [0, '#EDBB80'],
    [1, '#CC8A4B'],
  ]),
  gradient('timber', [
    [0, '#B9773C'],
    [1, '#71401D'],
  ]),
];

/**
 * The two paints between which `awning` alternates.
 */
export const stripes = [
  gradient('stripeDark', [
    [0, '#1B7D42'],
    [1, green],
  ]),
  gradient('stripeLight', [
    [0, '#FFFDF5'],
    [1, '#EFDDB4'],
  ]),
];

/** A striped awning, narrower above. */
export function awning(x, y, width, height, count) {
  // A stripe is wider at the bottom than at the top. For the stall, 840 wide with 9 stripes, that
  // is 93.3 below and 82.1 above; the upper edge starts 50.4 further in on either side.
  const step = width / count;
  const topStep = (width * 0.88) / count;
  return Array.from({ length: count }, (_, i) => {
    const right = x + (i + 1) * step;
    const top = x + width * 0.06 + i * topStep;
    // Even stripes are dark, so an odd count gives both ends the dark paint. The extra 0.5 makes
    // neighbours overlap at the top, where a fine gap could show. The arc runs back to the lower
    // left corner as half an ellipse and hangs step / 2.4 below `y + height`, 38.9 for the stall,
    // so an awning needs that much more room than its height says.
    return (
      `<path fill="url(#${i % 2 ? 'stripeLight' : 'stripeDark'})" d="M${top}` +
      ` ${y}h${topStep + 0.5}` +
      `L${right} ${y + height}a${step / 2} ${step / 2.4} 0 0 1 ${-step} 0Z"/>`
    );
  });
}

/**
 * Two boards lie over a timber back, each 5 short of half the height, so that the timber shows as
 * a dark joint. A height of 114 gives boards of 52, with their tops 57 apart. The nails are
 * strokes 0.1 long whose round caps turn them into dots 7 wide, one to each end of a board.
 */
export const crate = (x, y, width, height) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="9" fill="url(#timber)"/>` +
  [0, 1]
    .map(
      (row) =>
        `<rect x="${x}" y="${y + (row * height) / 2}" width="${width}"` +
        ` height="${height / 2 - 5}" rx="7" fill="url(#board)"/>`,
    )
    .join('') +
  [x + 12, x + width - 12]
    .map(
      (nail) =>
        `<path d="M${nail} ${y + 17}v.1m0 ${height / 2}v.1" stroke="#8A5528" stroke-width="7"` +
        ` stroke-linecap="round"/>`,
    )
    .join('');

/**
 * Starts on the stall's rail at 600. The hooks and the goods below them take their x from separate
 * lists, which have to be changed together.
 */
const hook = (x, y) =>
  `<path d="M${x} ${y}v26" stroke="#D8DDD2" stroke-width="6" stroke-linecap="round"/>`;

/** The market stall, 960 wide, as it stands in the picture of the market. */
export const stall = () => [
  wood,
  stripes,
  gradient('inside', [
    [0, '#0B3A1E'],
    [1, '#2E7143'],
  ]),
  '<filter id="silver"><feColorMatrix type="saturate" values="0.25"/></filter>',
  shadow(540, 1062, 960, 90, 0.45),
  '<rect x="200" y="520" width="680" height="430" fill="url(#inside)"/>',
  '<path d="M200 600H880" stroke="#C9D2C4" stroke-width="8"/>',
  [285, 412, 540, 668, 795].map((x) => hook(x, 600)),
  art('poultry-leg', 285, 676, 118, { turn: 205 }),
  art('meat-on-bone', 412, 690, 150, { turn: 45, colors: rawMeat }),
  art('cut-of-meat', 540, 680, 118),
  art('meat-on-bone', 668, 690, 150, { turn: 45, colors: rawMeat }),
  art('poultry-leg', 795, 676, 118, { turn: 155, flip: true }),
  art('cut-of-meat', 268, 822, 124),
  art('cut-of-meat', 372, 820, 124, { flip: true }),
  art('cut-of-meat', 320, 790, 124),
  '<path fill="#EAF6F7" d="M450 880V842Q470 806 500 820Q530 786 560 816Q600 800 632 846V880Z"/>',
  art('fish', 500, 812, 124, { turn: -18, filter: 'silver' }),
  art('shrimp', 592, 816, 118),
  art('poultry-leg', 715, 812, 124, { turn: -20 }),
  art('poultry-leg', 800, 812, 124, { flip: true, turn: 20 }),
  art('egg', 757, 836, 70),
  [222, 439, 656].map((x) => crate(x, 852, 202, 84)),
  '<rect x="184" y="500" width="26" height="560" rx="8" fill="url(#timber)"/>',
  '<rect x="870" y="500" width="26" height="560" rx="8" fill="url(#timber)"/>',
  '<rect x="172" y="930" width="736" height="134" rx="12" fill="url(#timber)"/>',
  Array.from(
    { length: 8 },
    (_, i) =>
      `<path d="M${264 + i * 92} 950V1060" stroke="#5A3216" stroke-width="4" opacity=".5"/>`,
  ),
  '<rect x="158" y="920" width="764" height="32" rx="12" fill="url(#board)"/>',
  awning(120, 410, 840, 140, 9),
  `<rect x="408" y="318" width="264" height="140" rx="36" fill="${gold}"/>`,
  `<rect x="414" y="324" width="252" height="128" rx="31" fill="${green}"/>`,
  sign(483, 332, 114, { hornColor: gold, faceColor: cream }),
];
