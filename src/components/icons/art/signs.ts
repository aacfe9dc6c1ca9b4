/*
 * Turns path strings into icons through the helpers of lineArt, which decide how a path is
 * painted: lines in the main colour, one fill, two tones, or colours fixed here. Coordinates are
 * units of the drawing's own box, 24 by 24 where none is given, and scale with the icon.
 */
import { lineArt, paintedArt, solidArt, twoToneArt } from './lineArt';

export const ram = lineArt(
  'M9.5 7C8 3.5 3.5 3.3 2.3 7c-.9 2.9.8 5.7 3 5.5 1.6-.1 2.2-1.7 1.3-2.9',
  'M14.5 7c1.5-3.5 6-3.7 7.2 0 .9 2.9-.8 5.7-3 5.5-1.6-.1-2.2-1.7-1.3-2.9',
  'M9.5 7h5',
  'm9 13.5 1.2 5.8a1.8 1.8 0 0 0 3.6 0l1.2-5.8',
);

/**
 * The path for the eye is only 0.01 long: its round ends turn it into a dot as wide as the line.
 * The cow's nostrils work the same way.
 */
export const sheep = lineArt(
  'M9 7.2a3.2 3.2 0 0 1 5.6-1.4 3.2 3.2 0 0 1 4.7 2.8 3.2 3.2 0 0 1 .2 5.9A3 3 0 0 1 16 17h-5.5A3.5 3.5 0 0 1 7 13.5',
  'M9 7.2C7.5 6 5 6 4 7.5L2 11c-.5 1.2.3 2.2 1.5 2.2H7c1.5 0 2.5-1 2.5-2.5',
  'M5.7 9.6h.01',
  'M10.5 17v4',
  'M16.5 17v4',
);

export const cow = lineArt(
  'M6 3c-.5 2.7 1 4.5 3.5 4.5h5C17 7.5 18.5 5.7 18 3',
  'M8.5 7.5 8 13.5',
  'm15.5 7.5.5 6',
  'M8.5 13.5h7a3.75 3.75 0 0 1 0 7.5h-7a3.75 3.75 0 0 1 0-7.5z',
  'M8 10.5c-2 1-4 .8-5.5-.5',
  'M16 10.5c2 1 4 .8 5.5-.5',
  'M10 17.25h.01',
  'M14 17.25h.01',
);

/** The house of lucide, filled but for its door. */
export const solidHouse = lineArt(
  'M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zM9 21v-8h6v8z',
);

export const avatar = twoToneArt(
  'M12 0a12 12 0 1 0 0 24 12 12 0 0 0 0-24z',
  'M12 5a4.5 4.5 0 1 0 0 9 4.5 4.5 0 0 0 0-9zM4.2 21.1C5 17.5 8 15.8 12 15.8s7 1.7 7.8 5.3a12 12 0 0 1-15.6 0z',
);

export const letterAin = lineArt(
  'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20z',
  'M15 7.3c-1.5-1-4-.6-4 1.2 0 1.3 1.5 1.7 3.5 1.5-3.800.3-6.3 2-6.3 4.4 0 2.9 4 3.7 7.8 1.800',
);

export const thirtyMinutes = lineArt(
  'M10 1.5h4',
  'M12 4a9 9 0 1 0 0 18 9 9 0 0 0 0-18z',
  'M7.8 10.9c.4-.7 1-1.1 1.8-1.1 1 0 1.7.7 1.7 1.5s-.7 1.6-1.8 1.6c1.2 0 2 .7 2 1.7s-.8 1.7-1.9 1.7c-.9 0-1.6-.4-2-1.2',
  'M15.2 9.8c1 0 1.6.9 1.6 2.2v2.1c0 1.3-.6 2.2-1.6 2.2s-1.6-.9-1.6-2.2V12c0-1.3.6-2.2 1.6-2.2z',
);

/**
 * Order matters: the red bar comes last and covers the left 6 units of all three stripes, whose
 * heights 5.4 + 5.2 + 5.4 fill the box of 16.
 */
export const emirateFlag = paintedArt('0 0 24 16', [
  ['#009639', 'M0 0h24v5.4H0z'],
  ['#FFFFFF', 'M0 5.4h24v5.2H0z'],
  ['#000000', 'M0 10.6h24V16H0z'],
  ['#EF3340', 'M0 0h6v16H0z'],
]);

/**
 * The hole in the pin exists only because its circle runs against the direction of the outer edge,
 * as twoToneArt keeps the default nonzero fill rule. The ground, of radius 5, is wider than the
 * hole of 3.5, so the second colour fills it without a gap.
 */
export const marker = twoToneArt(
  'M12 5a5 5 0 1 0 0 10 5 5 0 0 0 0-10z',
  'M21 10c0 5.5-5.8 10.9-7.8 12.6a1.9 1.9 0 0 1-2.4 0C8.8 20.9 3 15.5 3 10a9 9 0 0 1 18 0zM12 6.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7z',
);

/** A strip with a notch at its end, under the time that an offer still has. */
export const offerRibbon = solidArt('M0 0h112l-9 14 9 14H0z', '0 0 112 28');
export const offerRibbonAR = solidArt('M112 0H0l9 14-9 14h112z', '0 0 112 28');

/**
 * The body is 48 high; the last 8 units belong to the tail, so words laid over it should stay
 * above that.
 */
export const speechBubble = solidArt(
  'M16 0h168a16 16 0 0 1 16 16v16a16 16 0 0 1-16 16H44l-14 8v-8H16A16 16 0 0 1 0 32V16A16 16 0 0 1 16 0z',
  '0 0 200 56',
);

export const slantedBox = solidArt(
  'M17 0h73a6 6 0 0 1 5.8 7.5l-5 20A6 6 0 0 1 85 32H6a6 6 0 0 1-5.8-7.5l5-20A6 6 0 0 1 11 0z',
  '0 0 96 32',
);
