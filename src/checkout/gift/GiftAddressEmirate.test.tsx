/*
 * Runs the emirate chooser through its real request path, with ApiClient.get spied on so that a
 * test decides the answer. Chooser plays the parent that owns the selection, and the helpers tap
 * radios and read back which are checked. An answer has to be queued before the render or the tap
 * that asks for it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { ApiClient } from '../../core/requests/ApiClient';
import { GiftAddressEmirate } from './GiftAddressEmirate';

/**
 * Abu Dhabi and Dubai both have a branch 7, so a branch id that outlived a change of emirate would
 * show up as a checked Al Quoz. Ajman has no branches, and Nowhere has no id.
 */
const emirates = [
  { id: 1, name: 'Abu Dhabi', branches: [{ id: 7, name: 'Musaffah' }, { name: 'Nowhere' }] },
  { id: 2, name: 'Dubai', branches: [{ id: 7, name: 'Al Quoz' }] },
  { id: 3, name: 'Ajman' },
];
const get = jest.spyOn(ApiClient, 'get');
const answerWith = (data: unknown) =>
  get.mockResolvedValueOnce({ status: 200, data: { status: 200, data } });

function Chooser({ emirate }: { emirate?: number }) {
  // Both ids are replaced together. A tap on an emirate passes one argument, so the branch becomes
  // undefined: [1, 7] turns into [2].
  const [[emirateId, branchId], setPlace] = useState<(number | undefined)[]>([emirate]);
  return (
    <GiftAddressEmirate
      selectedEmirate={emirateId}
      selectedBranch={branchId}
      onSelect={(...place) => setPlace(place)}
    />
  );
}

const tap = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
const chosen = () =>
  screen.getAllByRole('radio', { checked: true }).map(({ textContent }) => textContent);

test('a gift goes to an emirate, and to one of its branches until another emirate is chosen', async () => {
  // Compared at the end, to prove that choosing where a gift goes leaves the customer's own branch
  // at 5.
  ApiClient.setBranchId(5);
  answerWith(emirates);
  render(<Chooser emirate={1} />);

  await screen.findByText('Choose Branch');
  expect(screen.queryByText('Nowhere')).toBeNull();
  tap('Musaffah');
  expect(chosen()).toEqual(['Abu Dhabi', 'Musaffah']);
  tap('Dubai');
  expect(chosen()).toEqual(['Dubai']);
  tap('Ajman');
  expect(screen.queryByText('Choose Branch')).toBeNull();
  expect(ApiClient.getBranchId()).toBe(5);
});

test('emirates that could not be loaded are asked for again', async () => {
  // This answer carries an error and no data. It is used up by the first request, so the retry
  // gets the one queued after the alert.
  get.mockResolvedValueOnce({ error: { message: 'Network Error' } });
  render(<Chooser />);
  await screen.findByRole('alert');
  answerWith(emirates);
  fireEvent.click(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByRole('radio', { name: 'Dubai' });
});
