/*
 * Checks that a disabled Touchable without a role is not reported as a disabled button, and that
 * the briefest press changes the opacity, for SVG icons too.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { SVG } from './icons/SVG';
import { Touchable } from './Touchable';

test('what only shows something is no disabled button', () => {
  // The explicit undefined overrides the default role 'button' in the spread; merely leaving the
  // prop out would not.
  const { container, rerender } = render(<Touchable disabled role={undefined} />);
  const disabled = () => container.querySelector('[aria-disabled="true"]');
  expect(disabled()).toBeNull();
  rerender(<Touchable disabled />);
  expect(disabled()).not.toBeNull();
});

test.each([
  ['a button', <Touchable key="" label="Go" onPress={() => {}} />],
  ['an icon', <SVG key="" source="Close" accessibilityLabel="Go" onPress={() => {}} />],
])('the quickest tap on %s shows', (_, control) => {
  render(control);
  const button = screen.getByRole('button', { name: 'Go' });
  const opacity = () => Number(getComputedStyle(button).opacity || 1);
  // No time passes before mouseUp, so a delayed press would still have full opacity here.
  fireEvent.mouseDown(button, { buttons: 1 });
  expect(opacity()).toBeLessThan(1);
  fireEvent.mouseUp(button);
  expect(opacity()).toBe(1);
});
