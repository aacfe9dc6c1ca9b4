import { myColors } from '../../core/theme/palettes';

const threads: Record<string, string> = {
  g: myColors.primary,
  y: myColors.gold,
  r: myColors.discountRed,
  w: myColors.yellow,
};

/** One repeat of the band, thread by thread, after the weaving of the desert tents. */
const weave = [
  'yyyyyyyyyyyyyyyy',
  'gggggggggggggggg',
  'rrggggwwwwggggrr',
  'rggggwwrrwwggggr',
  'ggggwwrrrrwwgggg',
  'gggwwrryyrrwwggg',
  'ggwwrryggyrrwwgg',
  'gggwwrryyrrwwggg',
  'ggggwwrrrrwwgggg',
  'rggggwwrrwwggggr',
  'rrggggwwwwggggrr',
  'gggggggggggggggg',
  'yyyyyyyyyyyyyyyy',
];

const stitches = weave.flatMap((row, y) =>
  [...row].map((thread, x) => `<path fill="${threads[thread]}" d="M${x} ${y}h1v1h-1z"/>`),
);

/** A drawing as the address of a picture in a style sheet. */
export const svgUrl = (box: string, drawing: string) =>
  `url("data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${drawing}</svg>`,
  )}")`;

const lying = `<g shape-rendering="crispEdges">${stitches.join('')}</g>`;
export const sadu = {
  lying: svgUrl('0 0 16 13', lying),
  standing: svgUrl('0 0 13 16', `<g transform="matrix(0 1 1 0 0 0)">${lying}</g>`),
};
