/** In milliseconds. */
export const DURATION = 4000;
const TURNS = 5;
/** How far the wheel turns on past the middle of the slice that it stops on. */
const BEYOND = 5;
/** Of the pointer, at the edge of a slice. */
const TILT = 35;

/** Degrees. */
export function sliceAngle(count: number) {
  'worklet';
  return 360 / count;
}

/** Where the wheel stops, for the slice at this place to lie under the pointer. */
export const stopAngle = (winner: number, count: number) =>
  360 * TURNS + BEYOND - winner * sliceAngle(count);

/** How the pointer leans while the wheel turns: the edges of the slices catch it. */
export function pointerTilt(angle: number, count: number) {
  'worklet';
  const slice = sliceAngle(count);
  const beyondEdge = ((angle + slice / 2) % slice) / slice;
  return -TILT * Math.max(0, 1 - 2 * beyondEdge);
}

/** The outline of the slice at 12 o'clock, around a centre at 0,0. */
export function sliceOutline(count: number, innerRadius: number, outerRadius: number) {
  const gap = 0.01;
  const half = Math.PI / count - gap / 2;
  const isLarge = half > Math.PI / 2 ? 1 : 0;
  const at = (radius: number, angle: number) =>
    `${radius * Math.sin(angle)} ${-radius * Math.cos(angle)}`;
  const arc = (radius: number, clockwise: 0 | 1) =>
    `A${radius} ${radius} 0 ${isLarge} ${clockwise} ${at(radius, clockwise ? half : -half)}`;

  return [
    `M${at(outerRadius, -half)}${arc(outerRadius, 1)}`,
    `L${at(innerRadius, half)}${arc(innerRadius, 0)}Z`,
  ].join('');
}

/** How wide a slice is at this distance from the centre. */
export const sliceWidth = (count: number, radius: number) =>
  count > 2 ? 2 * radius * Math.tan(Math.PI / count) : 2 * radius;
