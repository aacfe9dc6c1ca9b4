/*
 * Checks how typed amounts become tips, and that a chosen tip survives a failed load. Requests are
 * answered through a spy on ApiClient.post, and a small parent holds the tip, because DriverTip
 * only reports choices and shows what it is given.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { ApiClient } from '../core/requests/ApiClient';
import { DriverTip } from './DriverTip';
import type { DriverTipOption } from './records';

const post = jest.spyOn(ApiClient, 'post');
/**
 * Answers one request only, so it has to be queued before the render or the press that sends it.
 * The inner status is the server's own, inside that of the transport.
 */
const answerWith = (data: unknown) =>
  post.mockResolvedValueOnce({ status: 200, data: { status: 200, data } });

const reported = jest.fn();
/**
 * Feeds each choice back as the next tip; without this the custom field would never appear.
 */
function Tip({ first }: { first?: DriverTipOption }) {
  const [tip, setTip] = useState(first);
  const choose = (next?: DriverTipOption) => {
    reported(next);
    setTip(next);
  };
  return <DriverTip tip={tip} onChoose={choose} />;
}

const marked = () =>
  screen.queryAllByRole('radio', { checked: true }).map(({ textContent }) => textContent);

test.each([
  ['12.5', '12.5'],
  ['١٢٫٥', '12.5'],
  ['-5', '5'],
  ['.5', '0.5'],
  ['1.2.3', '1.2'],
  ['five', 0],
  ['', 0],
])('the custom amount "%s" is a tip of %s', async (typed, amount) => {
  answerWith([]);
  render(<Tip />);
  fireEvent.click(await screen.findByRole('radio', { name: 'Custom' }));
  const field = screen.getByPlaceholderText('Custom Amount');
  // The field starts empty, and a change to the same value fires nothing. Typing 7 first makes the
  // row with an empty text a real change.
  fireEvent.change(field, { target: { value: '7' } });
  fireEvent.change(field, { target: { value: typed } });
  expect(reported).toHaveBeenLastCalledWith({ id: 0, amount });
});

test('a chosen tip can be taken back though the tips could not be loaded', async () => {
  post.mockResolvedValueOnce({ error: { message: 'Network Error' } });
  render(<Tip first={{ id: 2, name: 'Thank you', amount: 10 }} />);
  await screen.findByRole('radio', { name: /Thank you/ });
  // The text of a pill is its name and its amount run together.
  expect(marked()).toEqual(['Thank you+10']);
  fireEvent.click(screen.getByRole('button', { name: 'Remove the tip' }));
  expect(reported).toHaveBeenLastCalledWith(undefined);

  // Queued before the press on "Try again", which sends the second request.
  answerWith([{ id: 1, name: 'Coffee', amount: 5 }]);
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  fireEvent.click(await screen.findByRole('radio', { name: /Coffee/ }));
  expect(marked()).toEqual(['Coffee+5']);
});
