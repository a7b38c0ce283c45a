import { act, renderHook } from '@testing-library/react-native';

import type { ApiResult } from '@/model/protocol/ApiResult';

import { usePagedReport } from './usePagedReport';

type Result = ApiResult<{ merge_code: number; keys: string[] }>;

const page = (keys: string, merge_code = 3051): Result => ({ error: null, response: { merge_code, keys: [...keys] } });
const failure: Result = { error: { errorCode: 1, errorMessage: '', errorSource: null }, response: null };

/** Starts with the first page "abc" loaded. The test answers each later request by its number, from 1. */
async function open() {
  const requests: string[] = [];
  const replies: ((result: Result) => void)[] = [];
  const { result } = renderHook(() =>
    usePagedReport({
      request(cursor, action) {
        requests.push(`${action}${cursor}`);
        return new Promise<Result>((resolve) => replies.push(resolve));
      },
      itemsOf: ({ keys }) => Promise.resolve(keys),
      keyOf: (key) => key,
    }),
  );
  const list = {
    restart: () => void result.current.loadFirstPage(),
    reachEnd: () => void result.current.loadNextPage(),
    answer: (request: number, reply: Result) => act(async () => replies[request]!(reply)),
    shown: () => result.current.items.join(''),
    laterRequests: () => requests.slice(1),
  };
  list.restart();
  await list.answer(0, page('abc', 3050));
  return list;
}

test.each([
  ['is appended and moves the cursor', page('de'), 'abcde', ['2051c', '2051e']],
  ['repeats no item', page('cd'), 'abcd', ['2051c', '2051d']],
  ['that is empty ends the paging', page(''), 'abc', ['2051c']],
  ['that is empty ends it under an unknown merge code too', page('', 3999), 'abc', ['2051c']],
  ['with the merge code 3050 is ignored', page('xy', 3050), 'abc', ['2051c', '2051c']],
  ['that failed is requested again', failure, 'abc', ['2051c', '2051c']],
])('a next page is requested once, and %s', async (_, reply, shown, requests) => {
  const list = await open();
  list.reachEnd();
  list.reachEnd();
  await list.answer(1, reply);
  list.reachEnd();
  expect([list.shown(), list.laterRequests()]).toEqual([shown, requests]);
});

test.each([
  ['page', page('de')],
  ['failure', failure],
])('a late %s from before a restart changes neither the list nor the cursor', async (_, late) => {
  const list = await open();
  list.reachEnd();
  list.restart();
  list.restart();
  list.reachEnd();
  await list.answer(3, page('xy'));
  await list.answer(2, page('abc'));
  await list.answer(1, late);
  list.reachEnd();
  expect([list.shown(), list.laterRequests()]).toEqual(['xy', ['2051c', '2050', '2050', '2051y']]);
});
