/*
 * Renders the three icon components in a DOM and looks at the markup they leave. The tables are
 * checked as a whole, and single icons stand for the rules of the registry on unknown names, sizes
 * and screen readers.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { readFileSync } from 'fs';
import { join } from 'path';

import { writtenOut } from './drawings/writtenOut';
import { HeaderSVG, HeaderSVGNames } from './HeaderSVG';
import { KalvoraSVG, KalvoraSVGNames } from './KalvoraSVG';
import { SVG, SVGNames } from './SVG';

/**
 * An unknown name renders null, which leaves an empty string here.
 */
const drawn = (Icon: typeof SVG | typeof KalvoraSVG | typeof HeaderSVG, source: string) =>
  render(<Icon source={source} />).container.innerHTML;

const named = Object.keys(SVGNames);

test.each([
  ['SVG', SVG, [...named, ...Object.keys(writtenOut)], 224],
  ['KalvoraSVG', KalvoraSVG, Object.keys(KalvoraSVGNames), 19],
  ['HeaderSVG', HeaderSVG, Object.keys(HeaderSVGNames), 3],
] as const)('%s draws each of its names', (_, Icon, names, count) => {
  // The set drops duplicates, so a name in both tables lowers the count: 198 constants and 26
  // written-out names make 224.
  expect(new Set(names).size).toBe(count);
  expect(names.filter((name) => !drawn(Icon, name))).toEqual([]);
});

test('198 icons have a constant', () => {
  expect(named).toHaveLength(198);
});

// `toString` is inherited by every plain object, so a lookup without the own-key check would find
// it.
test.each(['arrowleft', 'ArrowRight', 'MotorBike', 'toString', ''])('SVG knows no "%s"', (name) => {
  expect(drawn(SVG, name)).toBe('');
});

test('two names share the drawing of another', () => {
  expect(drawn(SVG, 'StoreRegister')).toBe(drawn(SVG, 'Market'));
  expect(drawn(SVG, 'Fawalah')).toBe(drawn(SVG, '30 min'));
});

test('a width of 0 keeps the natural width', () => {
  // The height is given alone in effect: 0 falls back to 24, and 30 stays.
  const svg = render(<SVG source="Home" width={0} height={30} />).container.querySelector('svg');
  expect([svg?.getAttribute('width'), svg?.getAttribute('height')]).toEqual(['24', '30']);
});

test('a screen reader finds an icon only when it can be pressed', () => {
  const onPress = jest.fn();
  render(<SVG source="Google" onPress={onPress} />);
  fireEvent.click(screen.getByRole('button', { name: 'Google' }));
  expect(onPress).toHaveBeenCalledTimes(1);

  // Without `onPress` the outer view itself is hidden.
  const { container } = render(<SVG source="Google" />);
  expect(container.firstElementChild?.getAttribute('aria-hidden')).toBe('true');
});

test('the logo is the one of the asset folder', () => {
  const asset = readFileSync(join(__dirname, '../../assets/logo.svg'), 'utf8');
  const paths = [...asset.matchAll(/ d="([^"]+)"/g)].map(([, path]) => path).join('');
  expect(drawn(SVG, 'Logo')).toContain(paths);
});
