/*
 * Runs `useEndPoint`, and `usePages` beneath it, against an `ApiClient` whose replies the tests
 * hold back. Each request puts its resolver into a shared array, and a test settles it by its
 * index, counted in the order of asking. So replies can arrive late or out of order, which is how
 * dropped answers and repeated calls are checked.
 */
import { act, renderHook } from '@testing-library/react';

import { ApiClient, type Reply } from '../../core/requests/ApiClient';
import { useEndPoint } from './useEndPoint';

type Answer = Reply;

const answers: ((answer: Answer) => void)[] = [];
const ask = () => new Promise<Answer>((answer) => answers.push(answer));
const get = jest.spyOn(ApiClient, 'get').mockImplementation(ask as never);
const post = jest.spyOn(ApiClient, 'post').mockImplementation(ask as never);
jest.spyOn(console, 'warn').mockImplementation();

beforeEach(() => {
  // Emptied in place because `ask` pushes to this very array; `mockClear` forgets the calls but
  // keeps the mocked replies.
  answers.length = 0;
  get.mockClear();
  post.mockClear();
});

const page = (data: unknown, last_page?: number | string): Answer => ({
  status: 200,
  data: { status: 200, data, meta: { last_page } },
});
/**
 * The transport succeeds with 200 while the body's own status refuses.
 */
const refusal: Answer = { status: 200, data: { status: 422, data: null } };

/**
 * The async `act` lets the awaits inside the hook finish before a test looks at the result.
 */
const answer = (index: number, reply: Answer) => act(async () => answers[index]!(reply));

function list(source: Parameters<typeof useEndPoint>[0]) {
  const onRefreshFinish = jest.fn();
  const onRefreshEnd = jest.fn();
  // A rerender replaces the earlier props, so a change that should last must be passed again.
  const view = renderHook(
    ({ refreshing = false, ...changed }: { refreshing?: boolean } & Partial<typeof source>) =>
      useEndPoint({ ...source, ...changed }, { refreshing, onRefreshFinish, onRefreshEnd }),
    { initialProps: {} },
  );
  return { ...view, onRefreshFinish, onRefreshEnd };
}

test('each page is asked for once; a refused one leaves the rows and is asked for again', async () => {
  const { result } = list({ EndPoint: 'ads', pages: true, getParamters: '&status=active' });
  await answer(0, page([1, 2], '2'));
  act(() => result.current.loadMore());
  // The first call is still waiting for page 2, so this one asks nothing.
  act(() => result.current.loadMore());
  expect(get.mock.calls).toEqual([['ads?page=1&status=active'], ['ads?page=2&status=active']]);

  await answer(1, refusal);
  expect(result.current).toMatchObject({ items: [1, 2], hasMore: true, failure: {} });
  // The refusal left the last page at 1, so page 2 is asked for again; 2 < 2 then ends the list.
  act(() => result.current.loadMore());
  await answer(2, page([3], '2'));
  expect(result.current).toMatchObject({ items: [1, 2, 3], hasMore: false, failure: undefined });
  act(() => result.current.loadMore());
  expect(get).toHaveBeenCalledTimes(3);
});

test('answers to an older question never show', async () => {
  const { result, rerender } = list({ EndPoint: 'products', APIMethoud: 'POST', pages: true });
  await answer(0, page(['first'], 9));
  act(() => result.current.loadMore());
  rerender({ APIBody: { name: 'lamb' } });
  rerender({ APIBody: { name: 'calf' } });
  // By order of asking, 1 is the second page of the old list, 2 is lamb and 3 is calf.
  await answer(3, page(['calf'], 9));
  await answer(2, page(['lamb'], 9));
  await answer(1, page(['second'], 9));
  expect(result.current).toMatchObject({ items: ['calf'], loading: false });
  expect(post).toHaveBeenLastCalledWith('products?page=1', { name: 'calf' });
});

test('new items join in front, and none of them shows twice', async () => {
  const keyOf = String;
  const { result } = renderHook(() =>
    useEndPoint<number>({ EndPoint: 'orders', pages: true }, { keyOf }),
  );
  await answer(0, page([4, 3], 2));
  // `void` keeps the promise from `act`, which would otherwise wait for a reply not yet given.
  act(() => void result.current.refresh());
  await answer(1, page([5, 4], 2));
  expect(result.current).toMatchObject({ items: [5, 4, 3], hasMore: true, loading: false });
  act(() => result.current.loadMore());
  // Page 2 repeats the 3 that the new item pushed back, and `keyOf` drops it.
  await answer(2, page([3, 2], 2));
  expect(result.current.items).toEqual([5, 4, 3, 2]);
});

test('one change asks once, and every load reports its end', async () => {
  const { rerender, onRefreshEnd, onRefreshFinish } = list({ EndPoint: 'chat' });
  await answer(0, page([]));
  // The changed question loads by itself, so raising `refreshing` with it must not add a third
  // request.
  rerender({ refreshing: true, getParamters: '&new=1' });
  expect(get).toHaveBeenCalledTimes(2);
  await answer(1, { error: { message: 'no answer' } });
  expect(onRefreshEnd).toHaveBeenCalledTimes(2);
  expect(onRefreshFinish).toHaveBeenCalledTimes(1);
  rerender({ refreshing: false, getParamters: '&new=1' });
  expect(get).toHaveBeenCalledTimes(2);
});

test.each([
  [undefined, page(null), []],
  [undefined, page([], 9), []],
  ['data', page({ data: [7] }), [7]],
  ['data', page({}), []],
])('with the field %s the items of %j are %j', async (listDataParamter, reply, items) => {
  const { result } = list({ EndPoint: 'x', pages: true, listDataParamter });
  await answer(0, reply);
  expect(result.current).toMatchObject({ items, hasMore: false, loading: false });
});
