/*
 * Hands ready-made replies to request, without a network, and checks which callback runs, what the
 * promise gives and whether a failure leaves the outcome unknown. Exactly one callback is expected
 * for each reply.
 */
import type { Reply } from './ApiClient';
import { anything, record } from './readers';
import { errorText, isInDoubt, request, type Failure } from './request';

jest.spyOn(console, 'warn').mockImplementation();

/**
 * The cast lets through bodies that the type forbids, such as a bare text.
 */
const answer = (status: number, data: unknown) => ({ status, data }) as Reply;
const httpError = (status: number): Reply => ({
  error: { message: '', response: { status, data: { msg: 'Server Error' } } },
});
const body = (status?: number) => ({ status, data: { id: 1 }, msg: 'Sorry' });

// A refusal is certain when a status below 500 came with it: HTTP 201 with 200 in the body is
// refused, as only 200 is accepted by default. Null data makes the reader throw, and that error
// carries no response, so the case is in doubt although the body says 200.
test.each<[string, Reply, number[] | undefined, 'done' | 'refused' | 'in doubt']>([
  ['a success', answer(200, body(200)), undefined, 'done'],
  ['a body without a status of its own', answer(200, body()), undefined, 'done'],
  ['a refusal in the body', answer(200, body(422)), undefined, 'refused'],
  ['another success than the one asked for', answer(201, body(200)), undefined, 'refused'],
  ['an accepted other success', answer(201, body(201)), [200, 201], 'done'],
  ['a success without its data', answer(200, { status: 200, data: null }), undefined, 'in doubt'],
  ['nonsense', answer(200, '<html>'), undefined, 'in doubt'],
  ['an empty answer', answer(204, ''), [204], 'in doubt'],
  ['no answer', { error: { message: 'timeout' } }, undefined, 'in doubt'],
  ['an HTTP error', httpError(422), undefined, 'refused'],
  ['a server that broke down', httpError(500), undefined, 'in doubt'],
])('%s', async (_, reply, accepted, outcome) => {
  const succeeds = outcome === 'done';
  const succeeded = jest.fn();
  const failed = jest.fn();
  const result = await request(Promise.resolve(reply), record({}), succeeded, failed, accepted);
  expect(succeeded).toHaveBeenCalledTimes(succeeds ? 1 : 0);
  expect(failed).toHaveBeenCalledTimes(succeeds ? 0 : 1);
  expect(Boolean(result)).toBe(succeeds);
  if (!succeeds) expect(isInDoubt(failed.mock.lastCall![0])).toBe(outcome === 'in doubt');
});

// The callback's error is caught and logged after the outcome is settled. Calling failed here
// would report a request as failed that the server has carried out.
test('a mistake in what follows a success does not make it a failure', async () => {
  const told = jest.spyOn(console, 'error').mockImplementation();
  const failed = jest.fn();
  const mistake = () => {
    throw new Error('ours');
  };
  const result = await request(Promise.resolve(answer(200, body(200))), anything, mistake, failed);
  expect(result).toMatchObject({ data: { id: 1 } });
  expect(failed).not.toHaveBeenCalled();
  expect(told).toHaveBeenCalledTimes(1);
});

// An empty msg is passed over for message. The technical text of an error is not shown to the
// customer.
test.each<[Failure, string]>([
  [{ body: { msg: 'Sold out', message: 'other' } }, 'Sold out'],
  [{ body: { msg: '', message: 'Too late' } }, 'Too late'],
  [{ error: { message: 'timeout of 160000 ms' } }, 'network error'],
])('a failure is told in the server’s words, else in our own', (failure, text) => {
  expect(errorText(failure)).toBe(text);
});
