/*
 * Turns line icons, artwork and hand-drawn shapes into the small pictures of the interface, as SVG
 * text with an output width. `drawing` recolours an icon's markup, `line` wraps it in an SVG, and
 * `filled` alters that result; `shown` does the wrapping for shapes drawn here. Everything is
 * built while the module loads, so an unknown icon name stops the import. The last step turns the
 * keys of the table into file paths.
 */
import { createRequire } from 'node:module';
import { art, gold, gradient, green, sign, svg } from './drawing.js';

/**
 * The icon set is JSON, which `require` reads and parses at once, without the import attribute an
 * `import` of JSON needs.
 */
const lines = createRequire(import.meta.url)('@iconify-json/lucide/icons.json');

const grey = '#737373';
const red = '#F03D43';
/**
 * Shared by the icons made with `filled` and the banknote of `Cash`.
 */
const paleGreen = '#CDE6D3';

/** The drawing of a line icon, 24 by 24, in one colour. */
function drawing(name, color, { stroke = 2, fill = 'none' } = {}) {
  const icon = lines.icons[name];
  // Without this check a misspelt name would fail on `icon.body` with an error that does not say
  // which icon is meant.
  if (!icon) throw new Error(`There is no line icon "${name}"`);
  // These are plain text replacements, so they reach just the exact spellings given here; a width
  // other than 2 in the icon's markup stays as it is. With the default look the last two put back
  // what was there.
  return icon.body
    .replaceAll('currentColor', color)
    .replaceAll('stroke-width="2"', `stroke-width="${stroke}"`)
    .replaceAll('fill="none"', `fill="${fill}"`);
}

/** A line icon shown `width` wide; `view` cuts the room around it off. */
export const line = (name, width, color = green, { view = '0 0 24 24', ...look } = {}) => ({
  width: Math.round(width * 3),
  svg:
    `<svg xmlns="http://www.w3.org/2000/svg"` +
    ` viewBox="${view}">${drawing(name, color, look)}</svg>`,
});

/** The same icon filled with a pale green, its openings left white. */
const filled = (name, width, openings) => {
  // The fill is inherited by the shapes of the icon, openings included, which is why the next step
  // is needed.
  const picture = line(name, width, green, { fill: paleGreen });
  // A fill on the element itself wins over the inherited one. Just the first element of that name
  // is changed: the circle of the pin, the first path of the padlock. The phone names no opening,
  // so nothing matches and it stays pale green throughout.
  return { ...picture, svg: picture.svg.replace(`<${openings}`, `<${openings} fill="#fff"`) };
};

/**
 * Cuts 3.5 units off every side of the 24-unit box. At a width of 16 one unit then measures 16 /
 * 17, about 0.94, instead of 0.67, so arrows and signs come out larger and bolder.
 */
const tight = '3.5 3.5 17 17';

/**
 * `width` and `height` are the drawing's units; the output width is three times as much, rounded,
 * as 39.48 gives 118. The height is not handed on separately and stands just in the SVG.
 */
const shown = (width, height, ...content) => ({
  width: Math.round(width * 3),
  svg: svg(width, height, ...content),
});

/**
 * Lies in a 24-unit box and is symmetrical about x = 12, so cutting there gives two equal halves.
 * `from` and `to` of a star count in these units whatever its width, because the clip applies
 * inside the scaled group: `star(32, 12, 24)` gilds the right half, and 0 to 0 leaves no gold at
 * all.
 */
const starShape = 'M12 1.8L15.1 8.1L22.1 9.1L17 14L18.2 21L12 17.7L5.8 21L7 14L1.9 9.1L8.9 8.1Z';

/** A star of which the part from `from` to `to` is golden. */
const star = (width, from, to) =>
  shown(
    width,
    width,
    gradient('gold', [
      [0, '#FFCF4A'],
      [1, '#F5A81C'],
    ]),
    `<clipPath id="part"><rect x="${from}" width="${to - from}" height="24"/></clipPath>`,
    `<g transform="scale(${width / 24})" stroke-width="2" stroke-linejoin="round">`,
    `<path d="${starShape}" fill="#DDE2DD" stroke="#DDE2DD"/>`,
    `<path d="${starShape}" fill="url(#gold)" stroke="url(#gold)" clip-path="url(#part)"/></g>`,
  );

/**
 * The knob's middle keeps 12 from the end it rests at, 39.48 - 12 = 27.48 when on. The circle
 * before it has no fill, so it is black, and at low opacity and 0.6 lower it shows as a soft
 * shadow.
 */
const toggle = (on, ground = '#C8CFCB') =>
  shown(
    39.48,
    24,
    `<rect width="39.48" height="24" rx="12" fill="${ground}"/>`,
    `<circle cx="${on ? 27.48 : 12}" cy="12.6" r="9.4" opacity=".18"/>`,
    `<circle cx="${on ? 27.48 : 12}" cy="12" r="9.2" fill="#fff"/>`,
  );

/**
 * Drawn in about 29.7 by 24.4 units, which `CartGreen` halves to its 14.87 by 12.21; changing the
 * outline means checking that it still fits there.
 */
const cart =
  '<path d="M1.6 1.6H5.2L8.8 16.2H23.4L27.6 5.6H6.3" fill="none" stroke-width="2.8"' +
  ' stroke-linecap="round" stroke-linejoin="round"' +
  ` stroke="${green}"/><circle cx="11" cy="21.6" r="2.3" fill="${green}"/>` +
  `<circle cx="21.4" cy="21.6" r="2.3" fill="${green}"/>`;

/** The time ribbon at a card's leading edge, white type on it. */
const ribbon = (mirrored) =>
  shown(
    64,
    24,
    gradient('ribbon', [
      [0, '#EE5A4F'],
      [1, '#C53A3F'],
    ]),
    `<path fill="url(#ribbon)" d="M0 0H52A12 12 0 0 1 52` +
      ` 24H0Z"${mirrored ? ' transform="matrix(-1 0 0 1 64 0)"' : ''}/>`,
  );

/**
 * A slash in a key puts the picture into a subfolder. Right-to-left variants are drawn separately:
 * the half star is golden on its other side and the ribbon is mirrored. Later shapes cover earlier
 * ones, so the coin of `Cash` lies on the note and carries the sign, whose corner at 16.9 plus
 * half its size of 11.2 meets the coin's middle at 22.5.
 */
const controls = {
  halfStar_rtl: star(32, 12, 24),
  halfStar: star(32, 0, 12),
  fullStar: star(32, 0, 24),
  emptyStar: star(32, 0, 0),
  'halfstar-small': star(16, 0, 12),
  'fullstar-small': star(16, 0, 24),
  'emptystart-small': star(16, 0, 0),
  'toggle-on': toggle(true, green),
  'toggle-on-market': toggle(true, '#3866DE'),
  'toggle-off': toggle(false),
  'select-on': shown(
    24,
    24,
    `<circle cx="12" cy="12" r="10.75" fill="#fff" stroke="${green}" stroke-width="2"/>`,
    `<circle cx="12" cy="12" r="6" fill="${green}"/>`,
  ),
  'select-off': shown(
    24,
    24,
    '<circle cx="12" cy="12" r="10.75" fill="#fff" stroke="#B4BDB7" stroke-width="2"/>',
  ),
  change: line('pencil', 16, '#EA1C1C'),
  limited_time: ribbon(false),
  limited_time_ar: ribbon(true),
  clock: line('clock', 11.38, '#fff', { stroke: 2.8, view: '0.5 0.5 23 23' }),
  Cash: shown(
    32,
    32,
    `<rect x="1" y="6" width="27" height="17" rx="3.5" fill="${paleGreen}" stroke="#3F9A60"` +
      ` stroke-width="1.6"/>`,
    '<circle cx="12.5" cy="14.5" r="4" fill="none" stroke="#3F9A60" stroke-width="1.6"/>',
    `<circle cx="22.5" cy="21.5" r="8.6" fill="${gold}" stroke="#C98A26" stroke-width="1.4"/>`,
    sign(16.9, 16, 11.2, { hornColor: '#8A5A12' }),
  ),
  MapMarker: shown(
    20,
    20,
    gradient('pin', [
      [0, '#FF6B6B'],
      [1, '#D9303C'],
    ]),
    '<path fill="url(#pin)" d="M10 19.6C8 16 3.2 12.6 3.2 7.4A6.8 6.8 0 0 1 16.8 7.4C16.8 12.6' +
      ' 12 16 10 19.6Z"/>',
    '<circle cx="10" cy="7.4" r="2.7" fill="#fff"/>',
  ),
  CameraProfile: shown(
    32,
    32,
    `<circle cx="16" cy="16" r="16" fill="#fff"/><circle cx="16" cy="16" r="14" fill="${green}"/>`,
    `<g transform="translate(8 7.6)` +
      ` scale(.6667)">${drawing('camera', '#fff', { stroke: 2.2 })}</g>`,
  ),
  cameraAd: shown(56, 56, art('camera', 28, 28, 56)),
  Gallery: shown(56, 56, art('framed-picture', 28, 28, 56)),
  CompanyProfile: line('building', 16),
  CompanyActivity: line('briefcase', 16),
  Market: line('store', 16),

  'loginscreen/location': line('map-pin', 24),
  'loginscreen/arrow_drop_down': line('chevron-down', 16, grey, { view: tight }),
  'loginscreen/call': line('phone', 24),
  'loginscreen/eye': line('eye', 18, grey),
  'loginscreen/eye-slash': line('eye-off', 18, grey),
  'loginscreen/padlock': line('lock', 24),
  'loginscreen/closeIcon': line('x', 13.5, '#404040', { view: '5 5 14 14' }),
  'loginscreen/profile': line('user', 24),

  'NewIcons/location': filled('map-pin', 30, 'circle'),
  'NewIcons/telephone': filled('phone', 24),
  'NewIcons/padlock': filled('lock', 24, 'path'),
  'NewIcons/arrow-right': line('chevron-right', 16, green, { view: tight }),
  'NewIcons/arrow-left': line('chevron-left', 16, green, { view: tight }),
  'NewIcons/arrow-down': line('chevron-down', 16, green, { view: tight }),
  'NewIcons/arrow-up': line('chevron-up', 16, green, { view: tight }),
  'NewIcons/Plus': line('plus', 16, green, { view: tight }),
  'NewIcons/Minus': line('minus', 16, green, { view: tight }),
  'NewIcons/Share': line('share-2', 14.58, green, { view: '1.8 1 20.4 22.04', stroke: 2.2 }),
  'NewIcons/CartGreen': shown(14.87, 12.21, `<g transform="scale(.5)">${cart}</g>`),
  'NewIcons/checkbox': shown(
    24,
    24,
    `<rect x="1" y="1" width="22" height="22" rx="6" fill="${green}"/>`,
    '<path d="M6.6 12.4L10.4 16.2L17.6 8.4" fill="none" stroke="#fff" stroke-width="2.6"' +
      ' stroke-linecap="round" stroke-linejoin="round"/>',
  ),
  'NewIcons/checkbox-off': shown(
    24,
    24,
    '<rect x="2" y="2" width="20" height="20" rx="5" fill="#fff" stroke="#B4BDB7"' +
      ' stroke-width="2"/>',
  ),
  'NewIcons/delete-icon': shown(
    32,
    32,
    '<circle cx="16" cy="16" r="16" fill="#FFE3E3"/>',
    `<g transform="translate(7 7) scale(.75)">${drawing('trash', red, { stroke: 2.2 })}</g>`,
  ),
};

export const pictures = Object.entries(controls).map(([name, picture]) => ({
  file: `PNG/${name}.png`,
  ...picture,
}));
