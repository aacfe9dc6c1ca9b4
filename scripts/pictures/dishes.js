// Boards, bowls and trays with what lies in them. x, y is the middle of the opening.
import { art, fade, heap, placed, round, scatter, shadow } from './drawing.js';

/**
 * Takes full width and height and halves them for the radii, so the sizes compare directly with
 * those of the dish around it.
 */
const oval = (x, y, width, height, fill) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="${fill}"/>`;

/** A round wooden board, seen from the front and a little from above. */
export const board = (x, y, width) => [
  fade('boardTop', '#F0C68E', '#D79A5C'),
  fade('boardEdge', '#B8763D', '#7E4A22'),
  oval(x, y + width * 0.05, width, width * 0.3, 'url(#boardEdge)'),
  oval(x, y, width, width * 0.3, 'url(#boardTop)'),
  [0.86, 0.64, 0.4].map(
    (share) =>
      `<ellipse cx="${x}" cy="${y}" rx="${(width / 2) * share}" ry="${width * 0.15 * share}"` +
      ` fill="none" stroke="#B8763D" stroke-width="2" opacity=".3"/>`,
  ),
];

/**
 * The first oval, a little lower, shows below the top as the plate's thickness. The last two make
 * the hollow: the lighter one sits 3 lower and leaves a darker crescent at the back. Those offsets
 * are fixed and do not grow with `width`.
 */
export const plate = (x, y, width) => [
  fade('plateTop', '#FFFFFF', '#E9E4D8'),
  oval(x, y + width * 0.035, width, width * 0.3, '#BDB4A0'),
  oval(x, y, width, width * 0.3, 'url(#plateTop)'),
  oval(x, y + 2, width * 0.78, width * 0.215, '#E4DDCD'),
  oval(x, y + 5, width * 0.76, width * 0.2, '#F8F5EC'),
];

/**
 * Each row runs from light to dark. The key doubles as the id of the gradient on the bowl's wall,
 * so it must be fit for an id.
 */
const bowlColors = {
  clay: ['#DE8E5C', '#A3502B', '#6E2F17'],
  brass: ['#FFE39A', '#DFA33A', '#99611A'],
  blue: ['#7FC0D4', '#2F7F9C', '#1B536B'],
  white: ['#FFFFFF', '#EFE8DA', '#C9BDA5'],
  green: ['#7CC08A', '#2E7F4A', '#164E2B'],
};

/** A bowl of a colour; its content may rise over the rim. */
export const bowl = (x, y, width, color, content = []) => {
  // An unknown colour throws here. The order of the parts below matters: opening first, then
  // content, then the front wall, which hides the foot of the content while its top rises freely.
  // Content is drawn in units of which the bowl is 100 wide, with 0, 0 in the middle of the
  // opening.
  const [light, middle, dark] = bowlColors[color];
  return [
    round(color, light, middle, dark),
    shadow(x, y + width * 0.43, width * 1.1, width * 0.17, 0.5),
    placed(x, y, width, [oval(0, 0, 100, 26, light), oval(0, 1, 92, 21, dark), content]),
    placed(
      x,
      y,
      width,
      `<path fill="url(#${color})" d="M-50 0A50 13 0 0 0 50 0C49 24 32 40 16 44H-16C-32 40 -49 24` +
        ` -50 0Z"/><path d="M-50 0A50 13 0 0 0 50 0" fill="none" stroke="${light}"` +
        ` stroke-width="2.6"/>`,
    ),
  ];
};

/** A heap of ground spice, for a bowl. */
export const powder = (light, dark) => {
  // The id comes from the light colour without its #, so '#7FA65A' gives powder7FA65A. Two heaps
  // in one picture that share the light colour but not the dark one would clash.
  const id = `powder${light.slice(1)}`;
  return [
    fade(id, light, dark),
    `<path fill="url(#${id})" d="M-46 2C-32 -6 -16 -32 0 -34S32 -6 46 2A46 12 0 0 1 -46 2Z"/>`,
    scatter(46, (u, v, i) => {
      // `v` runs from the top of the heap at 0 to its foot at 1, so the height falls from 32 to 0.
      const height = 32 * (1 - v);
      // Narrows the spread towards the top to keep the grains on the mound: up to 42 either side
      // at the foot, but 6.3 at the peak.
      const x = (u - 0.5) * 84 * (0.15 + 0.85 * v);
      return `<circle cx="${x}" cy="${4 - height}" r="1.1" fill="${i % 2 ? '#fff' : dark}" opacity=".4"/>`;
    }),
  ];
};

const saffronReds = ['#B3131F', '#D9301F', '#8E0F1E', '#F0742A'];

/** Threads of saffron heaped for a bowl. */
export const saffron = [
  '<path fill="#8E0F1E" d="M-44 2C-30 -8 -14 -26 0 -28S30 -8 44 2A46 12 0 0 1 -44 2Z"/>',
  '<g fill="none" stroke-width="2.2" stroke-linecap="round">',
  scatter(150, (u, v, i) => {
    // The same narrowing as in `powder`, from 44 either side at the foot to 8.8 at the top.
    const x = (u - 0.5) * 88 * (0.2 + 0.8 * v);
    const y = 4 - 32 * (1 - v);
    // In radians, about 137.5 degrees from one thread to the next, so neighbours point in clearly
    // different directions.
    const angle = i * 2.4;
    // Half as far up and down as sideways, as the heap is seen at a slant.
    const [reachX, reachY] = [Math.cos(angle) * 10, Math.sin(angle) * 5];
    return (
      `<path d="M${x} ${y}q${reachX / 2 + 2} ${reachY / 2 - 3} ${reachX} ${reachY}"` +
      ` stroke="${saffronReds[i % 4]}"/>`
    );
  }),
  '</g>',
];

/**
 * The turn depends on the number alone, so a heap looks the same on every run: 0 gives -35
 * degrees, 1 gives 18 and 2 gives 1. The fill needs the gradient that `dates` puts before the
 * heap.
 */
const date = (x, y, i) =>
  placed(
    x,
    y,
    20,
    '<ellipse rx="52" ry="33" fill="url(#date)"/>' +
      '<path d="M-34 -8Q-8 -24 24 -16M-30 8Q0 -2 34 4M-14 20Q8 14 26 16" fill="none"' +
      ' stroke="#F0A868" stroke-width="4" stroke-linecap="round" opacity=".45"/>',
    { turn: ((i * 53) % 70) - 35 },
  );

/** Dates heaped for a bowl. */
export const dates = [
  round('date', '#D07A3C', '#7C3817', '#3F1709'),
  heap(0, -27, [2, 4, 5, 5], [17, 8.5], date),
];

/** A round grill on its legs, full of embers. */
export const grill = (x, y, width, content = []) => [
  fade('kettle', '#5B6064', '#23272A', '#101214'),
  round('embers', '#FFE07A', '#FF8A2A', '#B32A12'),
  placed(x, y, width, [
    '<path d="M-26 30L-38 72M26 30L38 72M0 38V70" stroke="#2B2F32" stroke-width="4.5"' +
      ' stroke-linecap="round"/>',
    oval(0, 0, 104, 28, '#7B8287'),
    oval(0, 0.5, 95, 23, 'url(#embers)'),
    scatter(70, (u, v, i) => {
      // Here the two shares serve as direction and distance, since the embers fill a disc and not
      // a rectangle.
      const angle = u * 2 * Math.PI;
      // The root keeps the embers evenly dense: a quarter of them fall within half the radius,
      // which is a quarter of the area. Without it they would crowd in the middle.
      const reach = Math.sqrt(v);
      const color = ['#4A1710', '#FFC94A', '#7A2413', '#FF6A1F'][i % 4];
      const [left, top] = [Math.cos(angle) * reach * 44, Math.sin(angle) * reach * 10];
      return `<ellipse cx="${left}" cy="${top}" rx="4" ry="2" fill="${color}" opacity=".8"/>`;
    }),
    [-36, -27, -18, -9, 0, 9, 18, 27, 36].map((bar) => {
      // Half the length of a bar, following the ellipse of the opening: 11.5 in the middle and
      // about 7.4 at 36. A bar beyond 47 would make the root NaN.
      const reach = 11.5 * Math.sqrt(1 - (bar / 47) ** 2);
      return `<path d="M${bar} ${-reach}V${reach}" stroke="#C4CACD" stroke-width="1.3"/>`;
    }),
    '<path fill="url(#kettle)" d="M-52 0A52 14 0 0 0 52 0C50 26 28 42 0 42S-50 26 -52 0Z"/>',
    '<path d="M-52 0A52 14 0 0 0 52 0" fill="none" stroke="#A3AAAE" stroke-width="2.4"/>',
    '<path d="M-40 18Q-32 32 -14 36" fill="none" stroke="#fff" stroke-width="3"' +
      ' stroke-linecap="round" opacity=".25"/>',
    content,
  ]),
];

/** A stew with vegetables, for a bowl. */
export const stew = [
  oval(0, 0, 90, 20, '#D9622B'),
  oval(-4, -1.5, 74, 13, '#EE8440'),
  scatter(26, (u, v, i) => {
    const color = ['#F8C33A', '#4E9A3B', '#B8451F', '#FFE3B0', '#7A3A1C'][i % 5];
    // Up to 37 either side, the half width of the lighter oval beneath.
    const left = (u - 0.5) * 74;
    return `<ellipse cx="${left}" cy="${(v - 0.5) * 12}" rx="4.6" ry="2.8" fill="${color}"/>`;
  }),
];

/** Eggs heaped on straw, for a bowl. */
export const eggs = [
  scatter(60, (u, v, i) => {
    // The straw starts in a band 12 high and rises 14, leaning by the remainders of `i`. It is
    // drawn before the eggs so that they lie on it.
    const [left, top] = [(u - 0.5) * 84, -6 + v * 12];
    return (
      `<path d="M${left} ${top}q${(i % 7) - 3} -9 ${(i % 11) - 5} -14" fill="none"` +
      ` stroke="${i % 2 ? '#F0CE82' : '#CF9E4A'}" stroke-width="1.6" stroke-linecap="round"/>`
    );
  }),
  heap(0, -26, [2, 3, 4], [23, 12], (left, top, i) =>
    art('egg', left, top, 33, { turn: ((i * 37) % 40) - 20, warm: true }),
  ),
];

/**
 * `mound` feeds the gradient and may have any number of colours from two; `grains` must have
 * three, as they are picked by `i % 3`.
 */
const rices = {
  white: { mound: ['#FFFDF2', '#F2DFA8'], grains: ['#FFFFFF', '#F5C95A', '#FFF6DC'] },
  red: { mound: ['#FFD08A', '#DC8434'], grains: ['#FFE3B0', '#F0A14A', '#C9601F'] },
};

/** A large tray of rice, `white` with saffron or `red` with tomato; the roast goes on top. */
export const rice = (x, y, width, color) => {
  const { mound, grains } = rices[color];
  return placed(x, y, width, [
    fade('tray', '#FFF0C4', '#D9A445', '#A8721F'),
    fade(`rice-${color}`, ...mound),
    oval(0, 5, 100, 30, '#8A5A18'),
    oval(0, 2, 100, 30, 'url(#tray)'),
    oval(0, 1, 90, 25, '#B98A35'),
    `<path fill="url(#rice-${color})" d="M-43 2C-38 -12 -20 -21 0 -21S38 -12 43 2C34 14 -34 14 -43` +
      ` 2Z"/>`,
    scatter(150, (u, v, i) => {
      // Grains at the back, where `v` is 0, reach 20.5 either side and those in front 41, which
      // follows the outline of the mound.
      const left = (u - 0.5) * 82 * (0.5 + 0.5 * Math.sqrt(v));
      // The last term lowers grains further out, by up to 3.3 at 41, so that they follow the dome
      // instead of lying in flat rows.
      const top = -17 + v * 25 + Math.abs(left) * 0.08;
      return (
        `<ellipse rx="2.3" ry=".85" transform="translate(${left} ${top}) rotate(${(i * 67) % 180})"` +
        ` fill="${grains[i % 3]}"/>`
      );
    }),
    scatter(16, (u, v, i) => {
      const left = (u - 0.5) * 78;
      const top = -6 + v * 13;
      // Colour and half length are chosen together, so a kind of garnish keeps its size.
      const [color, length] = [
        ['#4E9A3B', 2.2],
        ['#C98446', 2.8],
        ['#5A2A1C', 2],
      ][i % 3];
      return (
        `<ellipse rx="${length}" ry="1.4" fill="${color}"` +
        ` transform="translate(${left} ${top}) rotate(${i * 50})"/>`
      );
    }),
  ]);
};
