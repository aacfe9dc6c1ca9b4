/*
 * Plays a whole visit to the rating panel through an owner that opens and closes it: choose,
 * close, reopen, send, close. It shows that the choice outlasts closing, and is reported only
 * after sending.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import { show } from '../showInTest';
import { DriverRateModal } from './DriverRateModal';

const rateData = [
  { id: 1, title: 'Quick' },
  { id: 2, title: 'Friendly' },
];
const onPressRate = jest.fn();

/**
 * Keeps the panel mounted while it is hidden, as its state would otherwise be lost between two
 * openings.
 */
function Owner({ singleChoice }: { singleChoice: boolean }) {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <>
      <button onClick={() => setIsVisible(true)}>Open</button>
      <DriverRateModal
        isVisible={isVisible}
        rateData={rateData}
        singleChoice={singleChoice}
        onPressRate={onPressRate}
        onClose={() => setIsVisible(false)}
      />
    </>
  );
}

const press = (...names: string[]) =>
  names.forEach((name) => fireEvent.click(screen.getByLabelText(name)));
const chooseReasons = (...titles: string[]) =>
  titles.forEach((title) => fireEvent.click(screen.getByText(title)));

// With several, the second tap on Quick removes it and leaves Friendly. With one at a time, a
// second tap on Friendly keeps it.
test.each([
  ['several', false, ['Quick', 'Friendly', 'Quick'], [rateData[1]]],
  ['none', false, [], []],
  ['one at a time', true, ['Quick', 'Friendly', 'Friendly'], [rateData[1]]],
])('%s: the choice is handed over after the thanks, and kept', (_, single, titles, reasons) => {
  // The mock is shared, so calls of the former case have to go.
  onPressRate.mockClear();
  show(<Owner singleChoice={single} />);
  press('Sad');
  chooseReasons(...titles);
  press('Close');
  expect(onPressRate).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText('Open'));
  press('Send Rate');
  expect(screen.getByText('Thank you')).toBeTruthy();
  press('Close');
  expect(onPressRate.mock.calls).toEqual([[1, reasons]]);

  // Reopening shows the form again instead of the thanks, with the face as it was.
  fireEvent.click(screen.getByText('Open'));
  expect(screen.getByLabelText('Sad').getAttribute('aria-checked')).toBe('true');
});
