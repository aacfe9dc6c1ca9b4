/*
 * Draws the sign in several settings and exports them as picture records. The golden horns are
 * painted through the gradient id 'horns', so every drawing that uses goldenSign must also contain
 * badgeColors, directly or by way of badge. The badge is a list of parts and not a finished
 * drawing, which lets the login logo and the splash icon share it.
 */
import { cream, gradient, green, sign, svg } from './drawing.js';

const badgeColors = [
  gradient('badge', [
    [0, '#1D7A45'],
    [0.55, '#0F5A2D'],
    [1, green],
  ]),
  gradient('horns', [
    [0, '#FFE08A'],
    [1, '#E3A52E'],
  ]),
  gradient('rim', [
    [0, '#FFE9AE'],
    [1, '#C98D22'],
  ]),
];

const goldenSign = (x, y, size) => sign(x, y, size, { hornColor: 'url(#horns)', faceColor: cream });

/** The sign in its own badge, which stands out on dark green as on light grey. */
const badge = [
  badgeColors,
  '<rect x="3" y="3" width="184" height="184" rx="52" fill="url(#rim)"/>',
  '<rect x="8" y="8" width="174" height="174" rx="47" fill="url(#badge)"/>',
  goldenSign(31, 33, 128),
];

/** The seal: sign and word mark on a light disc, for the green bands at the head of a page. */
const seal = svg(
  148,
  148,
  badgeColors,
  gradient('disc', [
    [0, '#FFFFFF'],
    [1, '#FBEFD2'],
  ]),
  '<circle cx="74" cy="74" r="73" fill="url(#rim)"/>',
  '<circle cx="74" cy="74" r="69.5" fill="url(#disc)"/>',
  sign(37, 15, 74, { hornColor: '#D2942A', faceColor: green }),
  '<text x="74" y="112" text-anchor="middle" font-family="Alexandria" font-weight="700"',
  ` font-size="21" letter-spacing="-0.3" fill="${green}">Kalvora</text>`,
);

const icon = svg(
  1024,
  1024,
  badgeColors,
  '<rect width="1024" height="1024" fill="url(#badge)"/>',
  goldenSign(172, 186, 680),
);
/**
 * No ground is drawn. The sign is smaller than on the app icon, with 257 free on the left and
 * right.
 */
const adaptiveIcon = svg(1024, 1024, badgeColors, goldenSign(257, 266, 510));
/**
 * The badge is laid out on 190 units; scaled by 2.947 it measures 560, and the shift of 232
 * centres it on 1024.
 */
const splashIcon = svg(
  1024,
  1024,
  '<g transform="translate(232 232) scale(2.947)">',
  badge,
  '</g>',
);
const favicon = svg(
  96,
  96,
  badgeColors,
  `<rect width="96" height="96" rx="24" fill="${green}"/>`,
  goldenSign(10, 11, 76),
);
const notificationIcon = svg(96, 96, sign(6, 6, 84, { hornColor: '#fff' }));

/**
 * Only the app icon is opaque, because its ground fills the canvas to the corners.
 */
export const pictures = [
  { file: 'PNG/loginscreen/Logo.png', width: 570, svg: svg(190, 190, badge) },
  { file: 'PNG/Logo/Logo.png', width: 444, svg: seal },
  { file: 'app/icon.png', width: 1024, svg: icon, opaque: true },
  { file: 'app/adaptive-icon.png', width: 1024, svg: adaptiveIcon },
  { file: 'app/splash-icon.png', width: 1024, svg: splashIcon },
  { file: 'app/favicon.png', width: 96, svg: favicon },
  { file: 'app/notification-icon.png', width: 96, svg: notificationIcon },
];
