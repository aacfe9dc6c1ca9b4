/*
 * Puts toasts and an AlertText through the same check: each has to be announced to a phone's
 * screen reader exactly once.
 */
import { act, render } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';

import { showError, showSuccess } from '../core/messages';
import { showWarning } from '../core/showWarning';
import { AlertText } from './AlertText';
import { ToastHost } from './ToastHost';

test.each([
  ['what failed', showError],
  ['what went well', showSuccess],
  ['what an order lacks', showWarning],
  ['a refusal in a panel', (text: string) => render(<AlertText>{text}</AlertText>)],
])('a phone’s screen reader says %s', (_, tell) => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(<ToastHost />);
  // The void keeps what render returns away from act.
  act(() => void tell('Not now'));
  // Comparing the whole list of calls also fails if the text is said twice.
  expect(say.mock.calls).toEqual([['Not now']]);
  say.mockRestore();
});
