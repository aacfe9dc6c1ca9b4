import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

const artwork = createRequire(import.meta.url)('@iconify-json/fluent-emoji/icons.json');

export const green = '#0B4C24';
export const deepGreen = '#0A4C26';
export const nightGreen = '#062E17';
export const gold = '#F2C14E';
export const cream = '#FFF4DC';

const logo = readFileSync(new URL('../../src/assets/logo.svg', import.meta.url), 'utf8');
const [horns, face] = [...logo.matchAll(/ d="([^"]+)"/g)].map((match) => match[1]);

/** The renderer stops at some sizes of the artwork's inner shadows; in this form it never does. */
const steadyShadows = (body) =>
  body.replace(
    /(<feGaussianBlur stdDeviation="[\d.]+")\/><feComposite in2="hardAlpha"[^>]*>/g,
    '$1 result="soft"/><feComposite in="hardAlpha" in2="soft" operator="out"/>',
  );

/** The artwork's violet shadows and grey bones as cream and brown: food looks fresher so. */
const warmer = (body) =>
  body.replace(/#([\dA-F]{2})([\dA-F]{2})([\dA-F]{2})/gi, (color, ...channels) => {
    const [red, green, blue] = channels.map((channel) => parseInt(channel, 16));
    if (red - blue >= 40 || green > Math.max(red, blue)) return color;
    const spread = Math.max(red, blue) - Math.min(red, green, blue);
    const high = Math.min(255, Math.round(Math.max(red, blue) * 1.14));
    const low = Math.max(0, high - Math.max(spread, 32));
    return `rgb(${high},${Math.round((high + low) / 2)},${low})`;
  });

let copies = 0;

/** The same artwork may stand in one picture several times: every copy gets ids of its own. */
function withOwnIds(body) {
  const copy = `a${(copies += 1)}-`;
  return body
    .replace(/ id="/g, ` id="${copy}`)
    .replace(/url\(#/g, `url(#${copy}`)
    .replace(/href="#/g, `href="#${copy}`);
}

/** An object of the open artwork, `size` wide and high, with its middle at x, y. */
export function art(
  name,
  x,
  y,
  size,
  { flip = false, turn = 0, opacity = 1, filter, colors = {}, warm = false } = {},
) {
  const icon = artwork.icons[name];
  if (!icon) throw new Error(`The artwork has no "${name}"`);
  const transform = [
    `translate(${x} ${y})`,
    turn ? `rotate(${turn})` : '',
    `scale(${(flip ? -size : size) / 32} ${size / 32}) translate(-16 -16)`,
  ].join(' ');
  let body = withOwnIds(steadyShadows(icon.body));
  for (const [from, to] of Object.entries(colors)) body = body.replaceAll(from, to);
  if (warm) body = warmer(body);
  const look =
    (opacity < 1 ? ` opacity="${opacity}"` : '') + (filter ? ` filter="url(#${filter})"` : '');
  return `<g${look}><g transform="${transform}">${body}</g></g>`;
}

/** The sign of the app in a square of `size` whose top left corner is x, y. */
export function sign(x, y, size, { hornColor, faceColor = hornColor }) {
  return (
    `<g transform="translate(${x} ${y}) scale(${size / 96})">` +
    `<path fill="${hornColor}" d="${horns}"/><path fill="${faceColor}" d="${face}"/></g>`
  );
}

export function shadow(x, y, width, height, opacity = 0.35) {
  const id = `a${(copies += 1)}`;
  return (
    `<radialGradient id="${id}"><stop offset="0.2" stop-opacity="${opacity}"/>` +
    `<stop offset="1" stop-opacity="0"/></radialGradient>` +
    `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="url(#${id})"/>`
  );
}

/** A gradient for `fill`, downwards by default; a stop is [offset, colour, opacity]. */
export function gradient(id, stops, direction = 'x1="0" y1="0" x2="0" y2="1"') {
  const list = stops.map(
    ([offset, color, opacity = 1]) =>
      `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`,
  );
  return `<linearGradient id="${id}" ${direction}>${list.join('')}</linearGradient>`;
}

const evenly = (colors) =>
  colors.map((color, i) => `<stop offset="${i / (colors.length - 1)}" stop-color="${color}"/>`);

/** A gradient downwards through evenly spaced colours. */
export const fade = (id, ...colors) =>
  `<linearGradient id="${id}" x2="0" y2="1">${evenly(colors).join('')}</linearGradient>`;

/** Colours for something round that is lit from above on the left. */
export const round = (id, ...colors) =>
  `<radialGradient id="${id}" cx=".36" cy=".28" r=".8">${evenly(colors).join('')}</radialGradient>`;

/** Content drawn around 0, 0 in a square of 100, brought to x, y at `size`. */
export const placed = (x, y, size, content, { turn = 0, flip = false } = {}) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${(flip ? -size : size) / 100}` +
  ` ${size / 100})">${[content].flat(9).join('')}</g>`;

/** Many things spread evenly but without a visible order: `draw` gets two shares from 0 to 1. */
export const scatter = (count, draw) =>
  Array.from({ length: count }, (_, i) => draw((i * 0.754878) % 1, (i * 0.56984) % 1, i));

/** Things heaped in rows from the back to the front: `rows` says how many lie in each. */
export const heap = (x, y, rows, [step, drop], draw) =>
  rows.flatMap((count, row) =>
    Array.from({ length: count }, (_, i) =>
      draw(x + (i - (count - 1) / 2) * step, y + row * drop, row * 5 + i),
    ),
  );

export function svg(width, height, ...content) {
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
    `width="${width}" height="${height}" viewBox="0 0 ${width}` +
    ` ${height}">${content.flat(9).join('')}</svg>`
  );
}
