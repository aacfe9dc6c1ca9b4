import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { DriverRateModal } from './DriverRateModal';

const rateData = [
  { id: 1, title: 'Quick' },
  { id: 2, title: 'Friendly' },
];
const onPressRate = jest.fn();

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

function Owner({ singleChoice }: { singleChoice: boolean }) {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <SafeAreaProvider initialMetrics={{ frame, insets }}>
      <button onClick={() => setIsVisible(true)}>Open</button>
      <DriverRateModal
        isVisible={isVisible}
        rateData={rateData}
        singleChoice={singleChoice}
        onPressRate={onPressRate}
        onClose={() => setIsVisible(false)}
      />
    </SafeAreaProvider>
  );
}

const press = (...names: string[]) =>
  names.forEach((name) => fireEvent.click(screen.getByLabelText(name)));
const chooseReasons = (...titles: string[]) =>
  titles.forEach((title) => fireEvent.click(screen.getByText(title)));

test.each([
  ['several', false, ['Quick', 'Friendly', 'Quick'], [rateData[1]]],
  ['none', false, [], []],
  ['one at a time', true, ['Quick', 'Friendly', 'Friendly'], [rateData[1]]],
])('%s: the choice is handed over after the thanks, and kept', (_, single, titles, reasons) => {
  onPressRate.mockClear();
  render(<Owner singleChoice={single} />);
  press('Sad');
  chooseReasons(...titles);
  press('Close');
  expect(onPressRate).not.toHaveBeenCalled();

  fireEvent.click(screen.getByText('Open'));
  press('Send Rate');
  expect(screen.getByText('Thank you')).toBeTruthy();
  press('Close');
  expect(onPressRate.mock.calls).toEqual([[1, reasons]]);

  fireEvent.click(screen.getByText('Open'));
  expect(screen.getByLabelText('Sad').getAttribute('aria-checked')).toBe('true');
});
