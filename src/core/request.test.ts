/*
 * Passes ready-made replies through `request` and checks which callback runs, and how often, and
 * what the promise gives back. Nothing is sent: each reply is an already resolved promise.
 */
import type { Reply } from './ApiClient';
import { anything, record } from './readers';
import { errorText, request, type Failure } from './request';

jest.spyOn(console, 'warn').mockImplementation();

const answer = (status: number, data: unknown) => ({ status, data }) as Reply;
const body = (status?: number) => ({ status, data: { id: 1 }, msg: 'Sorry' });

// Each row holds a name, the reply, the accepted statuses and whether it succeeds. Status 201
// fails where no list is given and passes with [200, 201]. An accepted status is not enough: 204
// with an empty body still fails.
test.each<[string, Reply, number[] | undefined, boolean]>([
  ['a success', answer(200, body(200)), undefined, true],
  ['a body without a status of its own', answer(200, body()), undefined, true],
  ['a refusal in the body', answer(200, body(422)), undefined, false],
  ['another success than the one asked for', answer(201, body(200)), undefined, false],
  ['an accepted other success', answer(201, body(201)), [200, 201], true],
  ['a success without its data', answer(200, { status: 200, data: null }), undefined, false],
  ['nonsense', answer(200, '<html>'), undefined, false],
  ['an empty answer', answer(204, ''), [204], false],
  ['no answer', { error: { message: 'timeout' } }, undefined, false],
])('%s', async (_, reply, accepted, succeeds) => {
  const succeeded = jest.fn();
  const failed = jest.fn();
  // A reader without fields still throws for anything but an object.
  const result = await request(Promise.resolve(reply), record({}), succeeded, failed, accepted);
  expect(succeeded).toHaveBeenCalledTimes(succeeds ? 1 : 0);
  expect(failed).toHaveBeenCalledTimes(succeeds ? 0 : 1);
  // A failure resolves to something falsy; a rejected promise would fail the test at the await.
  expect(Boolean(result)).toBe(succeeds);
});

test('a mistake in what follows a success does not make it a failure', async () => {
  // Keeps the expected error out of the output and counts it.
  const told = jest.spyOn(console, 'error').mockImplementation();
  const failed = jest.fn();
  const mistake = () => {
    throw new Error('ours');
  };
  const result = await request(Promise.resolve(answer(200, body(200))), anything, mistake, failed);
  // The caller still gets the answer although its own callback threw.
  expect(result).toMatchObject({ data: { id: 1 } });
  expect(failed).not.toHaveBeenCalled();
  expect(told).toHaveBeenCalledTimes(1);
});

// An empty `msg` gives way to `message`, and the technical text of an error is not shown.
test.each<[Failure, string]>([
  [{ body: { msg: 'Sold out', message: 'other' } }, 'Sold out'],
  [{ body: { msg: '', message: 'Too late' } }, 'Too late'],
  [{ error: { message: 'timeout of 160000 ms' } }, 'network error'],
])('a failure is told in the server’s words, else in our own', (failure, text) => {
  expect(errorText(failure)).toBe(text);
});
