// Fish as they lie on the market's ice, drawn in the manner of the open artwork.
import { art, fade, placed, round, scatter } from './drawing.js';

/**
 * Both fish are drawn around 0,0 with the snout at about x = -50 and the tail at about 57; `fish`
 * hands these shapes to `placed` with the position and size. The marks are made once, when the
 * module loads, so two fish of a kind bear the same ones. The king fish's stripes run from x = -18
 * to 32.6 and shorten from 12 to 7.6 towards the tail.
 */
const kinds = {
  hamour: {
    colors: ['#8F6440', '#C99B6B', '#F3DDB8'],
    fins: '#7C5233',
    body: 'M-49 5C-44 -9 -26 -23 0 -23C18 -23 28 -12 36 -7V8C28 12 16 23 -4 23C-24 23 -41 17 -49 5Z',
    tail: 'M31 -6C40 -15 48 -18 51 -14C55 -4 55 7 51 16C48 19 40 15 31 8Z',
    fin:
      'M-20 -18C-18 -25 -14 -30 -10 -32L-7 -28L-2 -34L2 -29L7 -33L11 -27C19 -28 26 -22 27 -13Z' +
      'M-14 20C-11 29 -5 33 2 31L3 20ZM11 18C14 27 22 27 27 21V9Z',
    gill: 'M-19 -15C-12 -6 -12 8 -19 16',
    eye: [-32, -6, 4.6],
    mouth: 'M-48 6C-42 9 -38 9 -34 7',
    marks: scatter(34, (u, v, i) => [
      `<circle cx="${-14 + u * 46}" cy="${-18 + v * 30}" r="${1.4 + (i % 3) * 0.7}"`,
      ' fill="#6B3F22" opacity=".6"/>',
    ]),
  },
  kingFish: {
    colors: ['#2F5F80', '#8FB6C8', '#F4FAFA'],
    fins: '#3B6A88',
    body: 'M-52 2C-43 -9 -24 -14 0 -13C20 -12 34 -5 43 -1.5V2.5C32 8 16 14 -4 14C-26 14 -43 10 -52 2Z',
    tail: 'M40 0C45 -8 50 -17 57 -21C54 -11 51 -5 50 .5C51 6 54 13 57 22C50 18 45 10 40 1Z',
    fin:
      'M-16 -12C-13 -20 -2 -19 10 -11ZM13 -10L20 -18L21 -8ZM10 12L18 20L20 9Z' +
      'M24 -8l4 -4l1 5ZM31 -6l4 -3l1 4ZM24 8l4 4l1 -5ZM31 6l4 3l1 -4Z',
    gill: 'M-27 -10C-22 -4 -22 5 -27 11',
    eye: [-39, -2.5, 3],
    mouth: 'M-51 3C-47 5 -44 5 -41 4',
    marks: Array.from(
      { length: 12 },
      (_, i) =>
        `<path d="M${-18 + i * 4.6} -9q2 5 0 ${12 - i * 0.4}" fill="none" stroke="#2F5F80"` +
        ` stroke-width="1.5" stroke-linecap="round" opacity=".4"/>`,
    ),
  },
};

/** A fish with its head to the left: `hamour` or `kingFish`. */
export const fish = (kind, x, y, size, look) => {
  // `kind` must be a key of `kinds`, or this line throws. It also names the body's gradient, so
  // two of a kind in one picture repeat the same definition.
  const { colors, fins, body, tail, fin, gill, eye, mouth, marks } = kinds[kind];
  const [eyeX, eyeY, eyeSize] = eye;
  const line = (path, color, width) =>
    `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}"` +
    ` stroke-linecap="round"/>`;
  // Fins and tail come first so that the body covers their roots, and the marks lie over the body.
  // The side fin is placed from the eye, 19 to 38 behind it: at -13 to 6 on the hamour. Moving an
  // eye moves that fin too.
  return placed(
    x,
    y,
    size,
    [
      fade(kind, ...colors),
      `<path fill="${fins}" d="${fin}"/><path fill="${fins}" d="${tail}"/>`,
      `<path fill="url(#${kind})" d="${body}"/>`,
      marks,
      line(gill, fins, 1.8),
      line(mouth, fins, 1.6),
      `<path fill="${fins}" opacity=".85" d="M${eyeX + 19} 3C${eyeX + 27} 0 ${eyeX + 35} 3` +
        ` ${eyeX + 38} 8C${eyeX + 31} 11 ${eyeX + 22} 11 ${eyeX + 19} 3Z"/>`,
      `<circle cx="${eyeX}" cy="${eyeY}" r="${eyeSize}" fill="#FFF7DE"/>`,
      `<circle cx="${eyeX}" cy="${eyeY}" r="${eyeSize * 0.62}" fill="#1F2A30"/>`,
      `<circle cx="${eyeX - 1}" cy="${eyeY - 1.2}" r="${eyeSize * 0.22}" fill="#fff"/>`,
    ],
    look,
  );
};

/** A bed of crushed ice, `width` by `height` around x, y. */
export const ice = (x, y, width, height) => [
  round('ice', '#FFFFFF', '#E3F4FA', '#A9D3E4'),
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="#BFE0EC"/>`,
  scatter(Math.round(width / 3.4), (u, v, i) => {
    // Angle and distance place a piece within the ellipse. The root spreads the pieces evenly over
    // the area: a `v` of 0.25 gives half the radius, which encloses a quarter of the ellipse. With
    // plain `v` they would crowd in the middle.
    const angle = u * 2 * Math.PI;
    const along = Math.sqrt(v);
    const size = 26 + (i % 4) * 7;
    const left = x + (Math.cos(angle) * along * width) / 2;
    const top = y + (Math.sin(angle) * along * height) / 2;
    // Drawn around 0,0 so that a piece turns in its own place. Size and turn follow from `i`, with
    // sizes 26, 33, 40 and 47 in rotation.
    return (
      `<rect x="${-size / 2}" y="${-size / 2}" width="${size}" height="${size * 0.8}" rx="7"` +
      ` transform="translate(${left} ${top}) rotate(${(i * 47) % 90})" fill="url(#ice)"` +
      ` stroke="#fff" stroke-width="1.5" stroke-opacity=".8" opacity=".85"/>`
    );
  }),
];

/**
 * Two mirrored shrimps behind and a slightly larger one in front, listed last so that it overlaps
 * them. Offsets are shares of `size`, so the group scales as one.
 */
export const shrimps = (x, y, size) => [
  art('shrimp', x - size * 0.42, y - size * 0.1, size, { turn: -14 }),
  art('shrimp', x + size * 0.42, y - size * 0.12, size, { flip: true, turn: 14 }),
  art('shrimp', x, y + size * 0.26, size * 1.05, { turn: 4 }),
];
