import type { ApiResponse, Reply } from './ApiClient';
import { errorText, request, type Failure } from './request';

jest.spyOn(console, 'warn').mockImplementation();

const answer = (status: number, data: unknown) => ({ status, data }) as Reply<{ id: number }>;
const body = (status?: number) => ({ status, data: { id: 1 }, msg: 'Sorry' });

test.each<[string, Reply<{ id: number }>, number[] | undefined, boolean]>([
  ['a success', answer(200, body(200)), undefined, true],
  ['a body without a status of its own', answer(200, body()), undefined, true],
  ['a refusal in the body', answer(200, body(422)), undefined, false],
  ['another success than the one asked for', answer(201, body(200)), undefined, false],
  ['an accepted other success', answer(201, body(201)), [200, 201], true],
  ['nonsense', answer(200, '<html>'), undefined, false],
  ['an empty answer', answer(204, ''), [204], false],
  ['no answer', { error: { message: 'timeout' } }, undefined, false],
])('%s', async (_, reply, accepted, succeeds) => {
  const succeeded = jest.fn();
  const failed = jest.fn();
  const result = await request(Promise.resolve(reply), succeeded, failed, accepted);
  expect(succeeded).toHaveBeenCalledTimes(succeeds ? 1 : 0);
  expect(failed).toHaveBeenCalledTimes(succeeds ? 0 : 1);
  expect(Boolean(result)).toBe(succeeds);
});

test('an answer that its caller can’t read is a failure', async () => {
  const failed = jest.fn();
  const useName = ({ data }: ApiResponse<{ name?: string }>) => void data.name!.length;
  await request(Promise.resolve({ status: 200, data: { data: {} } }), useName, failed);
  expect(failed).toHaveBeenCalledTimes(1);
});

test.each<[Failure, string]>([
  [{ body: { msg: 'Sold out', message: 'other' } }, 'Sold out'],
  [{ body: { msg: '', message: 'Too late' } }, 'Too late'],
  [{ error: { message: 'timeout of 160000 ms' } }, 'network error'],
])('a failure is told in the server’s words, else in our own', (failure, text) => {
  expect(errorText(failure)).toBe(text);
});
