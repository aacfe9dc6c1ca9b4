/*
 * Checks the order in which an iPhone's windows show, with fake timers and animation ends fired by
 * hand. The tests open and close named windows by rendering again, then compare the names on
 * screen. A closed window gives up its turn when its fade ends or, if it was unmounted, when the
 * queue's 700 ms are over.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useEffect, type ReactNode } from 'react';
import { Text } from 'react-native';

import { show } from '../showInTest';
import { WindowInTurn } from './WindowInTurn.ios';

const Windows = ({ names, open }: { names: string[]; open: string[] }) =>
  names.map((name) => <Window key={name} name={name} isOpen={open.includes(name)} />);

interface WindowProps {
  name: string;
  isOpen?: boolean;
  children?: ReactNode;
}

const Window = ({ name, isOpen = true, children }: WindowProps) => (
  <WindowInTurn animationType="fade" visible={isOpen}>
    <Text>{name}</Text>
    {children}
  </WindowInTurn>
);

const shown = () => screen.queryAllByText(/./).map(({ textContent }) => textContent);

/** Ends the animation with which a window opens or closes. */
function fade(name: string) {
  // The animated element is somewhere above the text, so the event is fired on the text and on
  // each of its ancestors.
  let part: HTMLElement | null = screen.getByText(name);
  for (; part; part = part.parentElement) fireEvent.animationEnd(part);
}

beforeEach(() => void jest.useFakeTimers());
// Windows that stand in no other window share one queue across the tests, so turns that are still
// ending must run out before the next test.
afterEach(() => void jest.runAllTimers());

test('windows show one after the other, each once the last has faded out', () => {
  const names = ['first', 'second', 'third', 'fourth'];
  const { rerender } = show(<Windows names={names} open={['third']} />);
  const open = (...open: string[]) => rerender(<Windows names={names} open={open} />);
  // The order of opening counts, not the place in the list: the queue becomes third, first, fourth
  // and, after the next call, second.
  open('first', 'third', 'fourth');
  open('first', 'second', 'third', 'fourth');
  expect(shown()).toEqual(['third']);

  // One closes, and so does one that waits.
  open('second', 'fourth');
  expect(shown()).toEqual(['third']);
  fade('third');
  expect(shown()).toEqual(['fourth']);

  // One that opens again while it fades out goes behind those that wait.
  open('second');
  // The queue is now fourth, second, fourth: the closing one keeps its place until it has gone,
  // and opening again joins at the end.
  open('second', 'fourth');
  fade('fourth');
  expect(shown()).toEqual(['second']);
  open('fourth');
  fade('second');
  expect(shown()).toEqual(['fourth']);
});

test('a window that was taken away with its page makes room too', () => {
  const { rerender } = show(<Windows names={['first', 'second']} open={['first', 'second']} />);
  rerender(<Windows names={['second']} open={['second']} />);
  expect(shown()).toEqual([]);
  // An unmounted window reports no end of its fade, so only the timer, as long as `FADING`, lets
  // the second one show.
  act(() => jest.advanceTimersByTime(700));
  expect(shown()).toEqual(['second']);
});

test('a window in front of another waits only for those beside it, and is closed before it', () => {
  const panel = (isOpen: boolean, open: string[]) => (
    <Window name="panel" isOpen={isOpen}>
      <Windows names={['question', 'notice']} open={open} />
    </Window>
  );
  const { rerender } = show(panel(true, ['question', 'notice']));
  expect(shown()).toEqual(['panel', 'question']);

  rerender(panel(false, []));
  // This changes nothing yet: the panel stays open while its own queue holds the question. Once
  // that has faded, the panel closes and can fade itself.
  fade('panel');
  expect(shown()).toEqual(['panel', 'question']);
  fade('question');
  fade('panel');
  expect(shown()).toEqual([]);
});

test('a window of a page behind waits for its page, and the others not for it', () => {
  const back = show(null);
  back.navigation.isFocused.mockReturnValue(false);
  back.rerender(<Window name="behind" />);
  const front = show(<Window name="in front" />);
  expect(shown()).toEqual(['in front']);

  front.unmount();
  act(() => jest.advanceTimersByTime(700));
  expect(shown()).toEqual([]);
  back.navigation.isFocused.mockReturnValue(true);
  // No focus event is fired here; rendering again makes the window read `isFocused` anew.
  back.rerender(<Window name="behind" />);
  expect(shown()).toEqual(['behind']);
});

test('a window that the phone refuses is asked for again, until it shows', () => {
  const opened = jest.fn();
  const Opened = () => void useEffect(() => opened(), []);
  show(
    <Window name="refused">
      <Opened />
    </Window>,
  );
  // After 2000 ms without being shown the window is mounted anew, so its content mounts a second
  // time. Showing it stops the interval, and 10 more seconds add nothing.
  act(() => jest.advanceTimersByTime(2000));
  expect(opened).toHaveBeenCalledTimes(2);
  fade('refused');
  act(() => jest.advanceTimersByTime(10_000));
  expect(opened).toHaveBeenCalledTimes(2);
});
