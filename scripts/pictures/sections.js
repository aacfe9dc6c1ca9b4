/*
 * Draws round badges on a square of 112 and lists them as PNG entries named after their keys.
 * Under the art lie a rim, a disc 3 units smaller in radius, a soft light and a shadow.
 */
import { art, gradient, svg } from './drawing.js';
import { gavel } from './objects.js';

/**
 * The circles in `badge` are written out for a middle of 56, so they do not follow a new size.
 */
const SIZE = 112;

/** A round badge in a section's colours, rimmed like the logo: it stands on dark green. */
const badge = ([top, bottom], ...content) =>
  svg(
    SIZE,
    SIZE,
    gradient('rim', [
      [0, '#FFE9AE'],
      [1, '#D29A2E'],
    ]),
    gradient('ground', [
      [0, top],
      [1, bottom],
    ]),
    '<circle cx="56" cy="56" r="55.5" fill="url(#rim)"/>',
    '<circle cx="56" cy="56" r="52.5" fill="url(#ground)"/>',
    '<circle cx="56" cy="52" r="40" fill="#fff" opacity=".14"/>',
    '<ellipse cx="56" cy="88" rx="32" ry="5" opacity=".25"/>',
    content,
  );

const sections = {
  kalvoraIcon: badge(
    ['#3B9A5D', '#0F5A2D'],
    art('ram', 52, 52, 68, { flip: true }),
    art('cut-of-meat', 78, 76, 32),
  ),
  darvoIcon: badge(
    ['#FFF685', '#F7D400'],
    art('camel', 60, 50, 66),
    art('ewe', 36, 70, 38, { flip: true }),
  ),
  auctionIcon: badge(['#7C9BDB', '#3C5C9C'], gavel),
  'minutes-logo': badge(
    ['#FFB36B', '#E5532D'],
    art('motor-scooter', 50, 58, 62, { flip: true }),
    art('stopwatch', 80, 38, 34),
  ),
};

/**
 * Rendered at 336 pixels. Without `opaque`, transparency around the disc is kept.
 */
export const pictures = Object.entries(sections).map(([name, picture]) => ({
  file: `PNG/appTypes/${name}.png`,
  width: SIZE * 3,
  svg: picture,
}));
