/*
 * Pins down what the two counters and the choice list report to their callers and what they show.
 * The tests press by accessible name or tap by text, then compare the full list of calls, so a
 * surplus or missing report fails as well as a wrong one.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';

import { ChooseItemList } from './ChooseItemList';
import { Counter } from './Counter';
import { CounterDarvo } from './CounterDarvo';

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

// The first row guards against floating-point remainders: plain addition of 0.2 and 0.1 gives
// 0.30000000000000004, which `toEqual` would refuse. The other two end with a press that must
// report nothing, as the counter has reached its lower end at 0.5 and at 0.
test.each([
  [{ startCounter: 0.1, counterSteps: 0.1 }, '++-', [0.2, 0.3, 0.2]],
  [{ startCounter: 0.5, counterSteps: 0.5 }, '+--', [1, 0.5]],
  [{ startCounter: 1, countValue: 2, counterSteps: 2 }, '--', [0]],
])('a counter with %j counts %s as %j', (props, presses, reported) => {
  const counts: number[] = [];
  render(<Counter {...props} onChangeCount={(count) => counts.push(count)} />);
  for (const sign of presses) press(sign === '+' ? 'Increase' : 'Decrease');
  expect(counts).toEqual(reported);
  // What is shown must agree with the last report.
  screen.getByText(String(reported.at(-1)));
});

test('a counter shows the number that its caller keeps', () => {
  const onChangeCount = jest.fn();
  const { rerender } = render(<Counter count={3} onChangeCount={onChangeCount} />);
  press('Increase');
  // The caller still passes 3, so 3 stays on the screen although 4 was reported.
  screen.getByText('3');
  rerender(<Counter count={7} onChangeCount={onChangeCount} />);
  press('Decrease');
  // The second report is 6, counted from the new 7 and not from the 4 reported before.
  expect(onChangeCount.mock.calls).toEqual([[4], [6]]);
});

test('a phone’s screen reader says the new number', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  render(<Counter startCounter={1} />);
  press('Increase');
  press('Decrease');
  press('Decrease');
  // Three presses but two announcements: the last press doesn't change the number, so nothing is
  // said.
  expect(say.mock.calls).toEqual([['2'], ['1']]);
  say.mockRestore();
});

test('the counter of the market shows a step at once, until its caller has another number', () => {
  const onChangeCount = jest.fn();
  const counter = (count: number) => (
    <CounterDarvo countValue={count} onChangeCount={onChangeCount} />
  );
  const { rerender } = render(counter(1));
  press('Decrease');
  press('Increase');
  // Decreasing from 1 reports nothing, so the increase is the sole call.
  expect(onChangeCount.mock.calls).toEqual([[2]]);
  // Passing the same 1 again must not undo the shown 2; a different number, 5, replaces it.
  rerender(counter(1));
  screen.getByText('2');
  rerender(counter(5));
  screen.getByText('5');
});

describe('a choice', () => {
  const [a, b, c] = ['A', 'B', 'C'].map((name, index) => ({ id: index + 1, name }));
  const data = [a!, b!, c!];
  const tap = (name: string) => fireEvent.click(screen.getByText(name));
  // Looks for both roles so that it serves single and multiple choice; `queryAllByRole` gives an
  // empty list for the absent one, where `getAllByRole` would throw. The state is read as a
  // property or as an attribute, whichever is there.
  const marked = () =>
    [...screen.queryAllByRole('radio'), ...screen.queryAllByRole('checkbox')]
      .filter((row) => row.ariaChecked === 'true' || row.getAttribute('aria-checked') === 'true')
      .map((row) => row.textContent);

  test('of one reports the entry, and that it was cleared', () => {
    const onChooseCard = jest.fn();
    render(<ChooseItemList singleChoice data={data} onChooseCard={onChooseCard} />);
    tap('A');
    tap('B');
    expect(marked()).toEqual(['B']);
    tap('B');
    expect(marked()).toEqual([]);
    // Tapping the marked entry again clears it, which is reported as `undefined`.
    expect(onChooseCard.mock.calls).toEqual([[a], [b], [undefined]]);
  });

  test('of several starts from what it is given and reports every change', () => {
    const onChooseCard = jest.fn();
    render(<ChooseItemList data={data} choosenCards={undefined} onChooseCard={onChooseCard} />);
    tap('A');
    tap('B');
    tap('A');
    tap('B');
    // Entries stand in the order they were chosen, and clearing the last one reports an empty
    // list, not `undefined`.
    expect(onChooseCard.mock.calls).toEqual([[[a]], [[a, b]], [[b]], [[]]]);
  });

  test('that its caller keeps keeps its mark', () => {
    const onChooseCard = jest.fn();
    render(
      <ChooseItemList singleChoice data={data} choosenCards={a} onChooseCard={onChooseCard} />,
    );
    tap('A');
    // The tap clears the choice, but the props still hold `a`, so the mark must stay.
    expect(marked()).toEqual(['A']);
    expect(onChooseCard.mock.calls).toEqual([[a], [undefined]]);
  });

  test('can start closed and close again', () => {
    render(<ChooseItemList singleChoice autoClosed title="Payment" data={data} />);
    expect(screen.queryByText('A')).toBeNull();
    press('Payment');
    tap('A');
    expect(screen.queryByText('A')).toBeNull();
    // The tapped row is gone once the list closes, so the focus must be back on the header that
    // opens it.
    expect(document.activeElement).toBe(screen.getByRole('button', { name: 'Payment' }));
  });
});
