import { cream, gold, gradient, green, nightGreen, sign, svg } from './drawing.js';
import { palmLeaf, rings } from './scenery.js';

const ticketGreen = gradient(
  'ticket',
  [
    [0, '#1D7A45'],
    [1, green],
  ],
  'x1="0" y1="0" x2="1" y2="1"',
);

/** The coupon ticket: white type in its middle. */
const ticket = svg(
  229,
  97,
  ticketGreen,
  '<clipPath id="edge"><path d="M10 0H219A10 10 0 0 1 229 10V37A11.5 11.5 0 0 0 229 60V87A10 10' +
    ' 0 0 1 219 97H10A10 10 0 0 1 0 87V60A11.5 11.5 0 0 0 0 37V10A10 10 0 0 1 10 0Z"/></clipPath>',
  '<g clip-path="url(#edge)"><rect width="229" height="97" fill="url(#ticket)"/>',
  sign(68.5, 2, 92, { hornColor: '#ffffff12' }),
  `<path d="M27 4V93M202 4V93" stroke="${gold}" stroke-width="1.5" stroke-dasharray="4 4"` +
    ` opacity=".8"/></g>`,
);

/** The face of a gift card: two lines of white type across it. */
const giftCard = svg(
  329,
  80,
  ticketGreen,
  '<rect width="329" height="80" fill="url(#ticket)"/>',
  palmLeaf(-6, 88, 92, -52, '#ffffff14'),
  palmLeaf(-8, 90, 70, -14, '#ffffff14'),
  palmLeaf(335, -8, 92, 128, '#ffffff14'),
  palmLeaf(337, -10, 70, 166, '#ffffff14'),
  `<path d="M0 1.25H329M0 78.75H329" stroke="${gold}" stroke-width="2.5"/>`,
);

/** Behind the head of the profile page, whose type is dark. */
const profile = svg(
  375,
  240,
  gradient('light', [
    [0, '#F1F8EF'],
    [1, '#CBE5D1'],
  ]),
  '<rect width="375" height="240" fill="url(#light)"/>',
  rings(300, 40, [190, 140, 92], '#fff', 0.35),
  palmLeaf(392, 250, 170, -126, '#A9D3B4'),
  palmLeaf(390, 254, 130, -162, '#B7DBC0'),
);

/** A dark band for the head of a page, curved at its lower edge. */
const band = svg(
  375,
  187,
  gradient('band', [
    [0, '#14602F'],
    [1, green],
  ]),
  '<clipPath id="curve"><path d="M0 0H375V110Q187.5 264 0 110Z"/></clipPath>',
  '<g clip-path="url(#curve)"><rect width="375" height="187" fill="url(#band)"/>',
  rings(187, 60, [170, 120, 74], '#fff', 0.04),
  palmLeaf(-10, 130, 120, -40, '#ffffff10'),
  palmLeaf(385, 130, 120, -140, '#ffffff10'),
  '</g>',
);

/** A whole page, dark below and calm enough for anything on it. */
const page = svg(
  375,
  812,
  gradient('page', [
    [0, '#17693A'],
    [0.6, green],
    [1, nightGreen],
  ]),
  '<rect width="375" height="812" fill="url(#page)"/>',
  rings(187, 250, [250, 190, 130], cream, 0.04),
  palmLeaf(-20, 825, 200, -62, '#0E5029'),
  palmLeaf(-16, 828, 150, -24, '#115A2F'),
  palmLeaf(395, 825, 200, -118, '#0E5029'),
  palmLeaf(391, 828, 150, -156, '#115A2F'),
);

export const pictures = [
  { file: 'PNG/coponBG.png', width: 687, svg: ticket },
  { file: 'PNG/packageBG.png', width: 987, svg: giftCard, opaque: true },
  { file: 'PNG/profile-bg.png', width: 1125, svg: profile, opaque: true },
  { file: 'PNG/header.png', width: 1125, svg: band },
  { file: 'PNG/bg.png', width: 1125, svg: page, opaque: true },
].map((picture) => ({ ...picture, dither: 1 }));
