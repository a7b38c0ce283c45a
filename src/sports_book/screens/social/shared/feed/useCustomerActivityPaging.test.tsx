import { act, renderHook } from '@testing-library/react-native';

import { AdapterQSMQSMobileDataActivityFeedItem } from '@/model/social/feed';
import { unansweredReactions } from '@/screens/social/shared/reactions/reactToPick';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSetReactionAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { wireFeedPick } from '@test/fixtures/social';
import { connectStore } from '@test/fixtures/store';

import { FeedActionCode, useCustomerActivityPaging } from './useCustomerActivityPaging';

type Result = Awaited<ReturnType<typeof SocialFeedAPI.safeBlockingRequestActivityFeed>>;

const { FIRST_PAGE, REFRESH } = FeedActionCode;
const [REPLACE, APPEND, PREPEND] = [3050, 3051, 3052];
const FAILURE: Result = { error: { errorCode: 1, errorMessage: '', errorSource: 'test' }, response: null };

// Decoding a pick reads the store.
connectStore();

/** Each letter is the key of a pick. */
const page = (keys: string, merge_code: number): Result => ({
  error: null,
  response: {
    __object_class_name: 'QSM__Get_Activity_Feed_Data__Response',
    data: [...keys].map((pick_fkey) =>
      AdapterQSMQSMobileDataActivityFeedItem.decode(wireFeedPick({ pick_fkey }), 'pick'),
    ),
    merge_code,
  },
});

/** A feed that shows the picks A, B and C. */
async function openFeed() {
  connectStore();
  const sent: string[] = [];
  const resolvers: ((result: Result) => void)[] = [];
  for (const mode of ['Blocking', 'Background'] as const) {
    jest.spyOn(SocialFeedAPI, `safe${mode}RequestActivityFeed`).mockImplementation((code, newest, oldest, arena) => {
      sent.push(`${mode} ${code} ${arena} ${newest}-${oldest}`);
      return new Promise((resolve) => resolvers.push(resolve));
    });
  }
  const { result } = renderHook(() => useCustomerActivityPaging());
  /** Returns a function that answers the request which `call` sent. */
  const send = (call: () => unknown) => {
    act(() => void call());
    const resolve = resolvers.pop();
    return (answer: Result) => act(async () => resolve?.(answer));
  };
  const feed = {
    sent,
    result,
    shown: () => result.current.cardsData.map((pick) => pick.pick_fkey).join(''),
    loadMore: () => send(result.current.handleLoadMoreFeed),
    init: (actionCode: FeedActionCode, arenaCode = 'global') =>
      send(() =>
        result.current.handleInitFeedWithNewConfig({
          arenaCode,
          highestPickKey: '',
          lowestPickKey: '',
          hasNextPage: true,
          actionCode,
        }),
      ),
  };
  await feed.init(FIRST_PAGE)(page('ABC', REPLACE));
  return feed;
}

test.each<[string, Result, string, string | undefined]>([
  ['appended', page('DE', APPEND), 'ABCDE', 'A-E'],
  ['appended, overlapping', page('CD', APPEND), 'ABCD', 'A-D'],
  ['appended, empty', page('', APPEND), 'ABC', undefined],
  ['prepended, overlapping', page('ZA', PREPEND), 'ZABC', 'Z-C'],
  ['prepended, empty', page('', PREPEND), 'ABC', 'A-C'],
  ['with any other code', page('XY', 7), 'XY', 'X-Y'],
  ['replacing, empty', page('', REPLACE), '', '-'],
  ['failed', FAILURE, 'ABC', 'A-C'],
])('a next page, %s', async (_, answer, shown, nextKeys) => {
  const feed = await openFeed();
  await feed.loadMore()(answer);
  expect(feed.shown()).toBe(shown);
  expect(feed.result.current.isLoading).toBe(false);

  feed.loadMore();
  expect(feed.sent[2]).toBe(nextKeys && `Background 2051 global ${nextKeys}`);
});

test('no next page is requested during a refresh, and paging goes on from the same pick if it fails', async () => {
  const feed = await openFeed();
  const answerRefresh = feed.init(REFRESH);
  feed.loadMore();
  await answerRefresh(FAILURE);
  feed.loadMore();
  feed.loadMore();
  expect(feed.sent).toEqual(['Blocking 2050 global -', 'Background 2050 global -', 'Background 2051 global A-C']);
});

test.each([
  ['is dropped after a refresh', REFRESH, 'global', page('YZ', REPLACE), 'YZ'],
  ['still counts after a failed refresh', REFRESH, 'global', FAILURE, 'ABCD'],
  ['is dropped after a change of arena, even if that failed', FIRST_PAGE, 'friends', FAILURE, ''],
])('a late next page %s', async (_, actionCode, arena, answer, shown) => {
  const feed = await openFeed();
  const answerNextPage = feed.loadMore();
  await feed.init(actionCode, arena)(answer);
  await answerNextPage(page('D', APPEND));
  expect(feed.shown()).toBe(shown);
  expect(feed.result.current.isLoading).toBe(false);
});

test("a page stores the reactions of its picks, except where it is older than the user's own", async () => {
  const feed = await openFeed();
  const [mine, ofOthers] = [{ '🎯': { count: 1, is_mine: true } }, wireFeedPick().emoji_mapping];
  const reactTo = (pickFKey: string) => SocialSetReactionAction.dispatchSetReaction({ pickFKey, mapping: mine });
  reactTo('C');
  await feed.loadMore()(page('CD', APPEND));
  expect(AppStore.staticGetState().social.reactions).toMatchObject({ C: mine, D: ofOthers });

  reactTo('E');
  unansweredReactions.set('E', Promise.resolve());
  const answerRefresh = feed.init(REFRESH);
  reactTo('D');
  unansweredReactions.clear();
  await answerRefresh(page('CDEF', REPLACE));
  expect(AppStore.staticGetState().social.reactions).toMatchObject({ C: ofOthers, D: mine, E: mine, F: ofOthers });
});
