// What the open artwork lacks, drawn in its manner. x, y is the middle, `size` the height.
import { art, fade, gradient, placed } from './drawing.js';

/**
 * Shapes are laid out around (0, 0) on a grid of about 100 units, and size / 100 scales them.
 * Since y is the middle, the feet stand 0.48 of the size lower: at y = 300 and size 200 they are
 * at 396. Legs and neck come before the plumage, which hides where they join the body. The bird
 * faces left.
 */
export const ostrich = (x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})">` +
  gradient('plumes', [
    [0, '#5A4A52'],
    [1, '#2B2129'],
  ]) +
  gradient('ostrichSkin', [
    [0, '#F6B7A4'],
    [1, '#D98A7E'],
  ]) +
  '<path d="M-4 22L-8 48M12 22L10 48" stroke="#D98A7E" stroke-width="5" stroke-linecap="round"/>' +
  '<path d="M-8 48h-8M10 48h-8" stroke="#B76C62" stroke-width="5" stroke-linecap="round"/>' +
  '<path d="M-20 6C-34 -10 -28 -22 -25 -34" fill="none" stroke="url(#ostrichSkin)"' +
  ' stroke-width="7.5" stroke-linecap="round"/>' +
  '<path fill="#F7F1EA" d="M24 -8C38 -18 46 -6 40 4C46 12 36 20 26 14Z"/>' +
  '<path fill="url(#plumes)" d="M-24 8C-22 -12 4 -20 22 -12C38 -4 36 18 20 24C2 32 -26 26 -24' +
  ' 8Z"/>' +
  '<path fill="#6E5C65" d="M-6 4C4 -8 22 -6 26 4C18 16 0 16 -6 4Z" opacity=".7"/>' +
  '<path fill="url(#ostrichSkin)" d="M-17 -38A9 8 0 0 0 -34 -40L-45 -35L-33 -31A9 8 0 0 0 -17' +
  ' -38Z"/>' +
  '<path fill="#E9903F" d="M-34 -40L-46 -35L-33 -32Z"/><circle cx="-27" cy="-39" r="2.4"' +
  ' fill="#2B2129"/>' +
  '</g>';

/**
 * The gradient runs from left to right, with its light stop at 0.35, so the flat shapes look like
 * round, polished metal. Handle and spout are painted before the body, which covers their inner
 * ends, and the narrow band comes after body and lid to hide the seam between them. The foot lies
 * 0.45 of the size below y, which matters when the pot is set on a surface.
 */
export const coffeePot = (x, y, size) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})">` +
  gradient(
    'brass',
    [
      [0, '#C98A26'],
      [0.35, '#FFDF86'],
      [0.6, '#EDB545'],
      [1, '#A86A1C'],
    ],
    'x1="0" y1="0" x2="1" y2="0"',
  ) +
  '<path d="M15 -12C44 -18 46 16 25 26" fill="none" stroke="#B9781F" stroke-width="6"' +
  ' stroke-linecap="round"/>' +
  '<path fill="#D99B32" d="M-8 10C-22 8 -34 -4 -47 -20C-36 -19 -22 -18 -10 -12Z"/>' +
  '<path fill="url(#brass)" d="M-11 -10C-12 4 -32 14 -27 34Q-25 44 -16 45H16Q25 44 27 34C32 14' +
  ' 12 4 11 -10Z"/>' +
  '<path fill="url(#brass)" d="M-15 -14C-14 -28 -6 -32 -3 -36H3C6 -32 14 -28 15 -14Z"/>' +
  '<circle cy="-40" r="5" fill="url(#brass)"/>' +
  '<rect x="-17" y="-16" width="34" height="6" rx="3" fill="#A86A1C"/>' +
  '<path d="M-24 24Q0 32 24 24" fill="none" stroke="#A86A1C" stroke-width="2.5" opacity=".7"/></g>';

/** A judge's hammer on its block, for a square of 112. */
export const gavel =
  gradient('wood', [
    [0, '#E0A468'],
    [1, '#9A5B2B'],
  ]) +
  gradient('band', [
    [0, '#FFE08A'],
    [1, '#D29A2E'],
  ]) +
  '<path fill="url(#wood)" d="M30 80H66Q70 80 70 84V88H26V84Q26 80 30 80Z"/>' +
  '<g transform="translate(54 48) rotate(38)">' +
  '<rect x="4" y="-3.5" width="46" height="8" rx="4" fill="url(#wood)"/>' +
  '<rect x="-13" y="-21" width="22" height="42" rx="5" fill="url(#wood)"/>' +
  '<rect x="-15" y="-14" width="26" height="5" rx="2" fill="url(#band)"/>' +
  '<rect x="-15" y="9" width="26" height="5" rx="2" fill="url(#band)"/></g>';

/**
 * Four rows of six stones, built once and shared by every well. The rows reach beyond the wall,
 * which spans -40 to 40, so they must stay inside the clipped group in well; the clip also cuts
 * the lowest row to the curve of the base.
 */
const stones = [0, 1, 2, 3].map((row) =>
  Array.from({ length: 6 }, (_, i) => {
    // Stones are 13 wide at steps of 14, which leaves a joint of 1. Odd rows move by 7, half a
    // step, as in brickwork: row 0 runs from -44 to 39 and row 1 from -37 to 46.
    const x = -41 + i * 14 + (row % 2) * 7 - 3;
    // The step of 9.6 against a height of 8.6 leaves a joint between rows, where the brown ground
    // of the wall shows. Neighbours in a row differ in colour, and as each row starts two colours
    // further on, rows 0 to 2 begin with the first, third and second colour.
    return (
      `<rect x="${x}" y="${9 + row * 9.6}" width="13" height="8.6" rx="3"` +
      ` fill="${['#D9CDB8', '#C4B59C', '#E6DCCB'][(i + row * 2) % 3]}"/>`
    );
  }),
);

/** A well of stone under a small roof, its bucket on the rope. */
export const well = (x, y, size) =>
  placed(x, y, size, [
    fade('wellWood', '#C98A4C', '#7E4A22'),
    fade('wellRoof', '#DB7A4C', '#9E4527'),
    fade('wellWater', '#1F6F8F', '#6CC3DC'),
    '<clipPath id="wellWall"><path d="M-40 6A40 10 0 0 0 40 6V40A40 10 0 0 1 -40 40Z"/></clipPath>',
    '<ellipse cy="6" rx="40" ry="10" fill="#A8977B"/>',
    '<ellipse cy="7" rx="33" ry="7" fill="url(#wellWater)"/>',
    '<rect x="-36" y="-34" width="6" height="41" fill="url(#wellWood)"/>',
    '<rect x="30" y="-34" width="6" height="41" fill="url(#wellWood)"/>',
    '<rect x="-38" y="-25" width="76" height="5" rx="2.5" fill="url(#wellWood)"/>',
    '<path d="M0 -22V-8" stroke="#F3E3BC" stroke-width="1.6"/>',
    art('bucket', 0, -2, 22),
    '<g clip-path="url(#wellWall)"><rect x="-40" y="0" width="80" height="52" fill="#8E7D63"/>',
    stones,
    '<rect x="14" y="0" width="30" height="52" opacity=".12"/></g>',
    '<path fill="none" stroke="#EFE6D6" stroke-width="4" d="M-40 6A40 10 0 0 0 40 6"/>',
    '<path fill="url(#wellRoof)" d="M-48 -30L-28 -52H28L48 -30Q0 -24 -48 -30Z"/>',
    '<path d="M-30 -50L-44 -31M-14 -51L-20 -29M14 -51L20 -29M30 -50L44 -31M0 -52V-28"' +
      ' stroke="#7E331B" stroke-width="1.2" opacity=".5"/>',
  ]);
