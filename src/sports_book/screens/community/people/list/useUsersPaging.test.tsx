import { act, renderHook } from '@testing-library/react-native';
import { range } from 'es-toolkit/math';

import { SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import { responseOf } from '@/model/protocol/ApiResult';
import type { ShortUser } from '@/model/social/users';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { connectApp, finish } from '@test/connectApp';

import { useUsersPaging } from './useUsersPaging';
import { phones } from '../../../../../../local_server/accounts/people';

const FOLLOWING = SocialUserRelationStatus.CONST__4232__FOLLOWING;
const SIZE = 100;

/** Pages through 100 followings, of which the first 40 came with the profile. */
async function startPaging(startsEmpty = false) {
  const { server } = await connectApp({ phone: phones.player });
  const me = server.community.memberOf(server.accounts.ofPhone(phones.player));
  me.following.clear();
  const members = range(SIZE).map((place) => server.community.addFan(String(place)));
  for (const member of members) me.follow(member);

  const request = jest.fn((page: number) => SocialFeedAPI.safeBackgroundGetUsersForRelation(FOLLOWING, page));
  const initial = startsEmpty ? null : responseOf(await finish(request(1))).users;
  request.mockClear();
  const hasLeft = ({ username }: ShortUser) => !me.following.has(members[Number(username)]!);
  const { result } = renderHook(() => useUsersPaging(request, initial, hasLeft));

  const actions = {
    end: () => result.current.handleLoadMoreUsers(),
    pull: () => result.current.handleRefresh(),
    silent: () => result.current.handleRefresh({ isSilent: true }),
    fail: () => server.faults.add({ kind: 'error', code: 500, on: 'Users_For_Relationship' }),
    unfollow: () => me.unfollow([...me.following][0]!),
    insert: () => {
      const followed = [...me.following];
      me.following.clear();
      for (const member of [server.community.addFan('newcomer'), ...followed]) me.follow(member);
    },
  };
  /** Steps joined by "+" start together. */
  async function play(steps: string) {
    for (const step of steps.split(' ')) {
      const names = step.split('+') as (keyof typeof actions)[];
      await act(() => finish(Promise.all(names.map((name) => actions[name]()))));
    }
  }
  return { result, play, pagesAsked: () => request.mock.calls.flat() };
}

test.each([
  { rule: 'an empty page ends the paging', steps: 'end end end end', pages: [2, 3, 4], listed: SIZE },
  { rule: 'a list that starts empty asks for page 1', startsEmpty: true, steps: 'end end', pages: [1, 2], listed: 80 },
  { rule: 'a refresh starts over', steps: 'end end end pull end', pages: [2, 3, 4, 1, 2], listed: 80 },
  { rule: 'a page holds off other requests', steps: 'end+end+pull', pages: [2], listed: 80 },
  { rule: 'a silent refresh holds off paging', steps: 'silent+end', pages: [1], listed: 40 },
  { rule: 'a failed page ends the paging', steps: 'fail end end', pages: [2], listed: 40, hasError: true },
  { rule: 'a refresh clears the error', steps: 'fail end silent end', pages: [2, 1, 2], listed: 80 },
  { rule: 'a failed refresh keeps the rows', steps: 'end fail pull end', pages: [2, 1], listed: 80 },
  { rule: 'a player who moves down is not repeated', steps: 'insert end', pages: [2], listed: 79 },
  { rule: 'a player who moves up is not skipped', steps: 'unfollow end end end', pages: [1, 2, 3], listed: SIZE },
])('$rule', async ({ startsEmpty, steps, pages, listed, hasError = false }) => {
  const { result, play, pagesAsked } = await startPaging(startsEmpty);
  await play(steps);
  expect(pagesAsked()).toEqual(pages);
  expect(result.current.users.map(({ username }) => Number(username))).toEqual(range(listed));
  expect(!!result.current.error).toBe(hasError);
  expect(result.current).toMatchObject({ isMoreLoading: false, isRefreshing: false });
});
