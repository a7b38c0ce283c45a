import { responseOf } from '@/model/protocol/ApiResult';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppForgetUserAction } from '@/store/actions/account';
import { AppStore } from '@/store/AppStore';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { enterAs, enterAsVisitor } from '@test/enterAs';
import { type NetworkCall, replaceNetwork } from '@test/replaceNetwork';

import { SocialApiUrlManager } from './SocialApiUrlManager';
import { SocialFeedAPI as API } from './SocialFeedAPI';
import { phones } from '../../../../local_server/accounts/people';
import { MINUTE } from '../../../../local_server/Clock';
import { LocalServer } from '../../../../local_server/LocalServer';

const NOW = Date.UTC(2026, 11, 23, 20);
const NOVA = 'qobj__sb_user_profile__1';
const THIS_WEEK = { period_type: 41102, anchor_stamp_seconds_utc: -1, offset: 0 };

let server: LocalServer;
let calls: NetworkCall[];
let me: ReturnType<typeof enterAs>;

const state = AppStore.staticGetState;
const entryOf = (key: string) => state().social.users[key];
const pathOf = ({ url }: NetworkCall) => new URL(url).pathname;
const firstPage = async (arena = 'global') =>
  responseOf(await API.safeBackgroundRequestActivityFeed(2050, '', '', arena)).data;

function begin(seed = 1) {
  server = new LocalServer({ seed, now: NOW, events: 4, clock: 'manual' });
  calls = [];
  SocialApiUrlManager.nextChatEndpoint = '';
  replaceNetwork((call) => {
    calls.push(call);
    return server.handle(call);
  });
  me = enterAs(server, phones.player);
}

/** Books a pick of the signed-in user on a game that has not begun. */
function placePick(currency_code: 331 | 333, copied_from_pick_fkey?: string) {
  const game = server.day.games.find(({ phase }) => phase === 'prematch')!;
  const selections = [game.showcase.proposals[0]!.wire];
  const pick = { type: 81, currency_code, risk_amount: 500, selections, copied_from_pick_fkey };
  const picks = [
    { ...pick, confirmed_server_quote_coeff: 0, expected_payout_amount: 0, is_same_game_parlay_mode: false },
  ];
  return server.book.place(me.account, {
    verify_mode: 0,
    unique_shopping_cart_id: `cart${server.book.picks.length}`,
    picks,
  }).picks[0]!.id;
}

beforeEach(() => begin());

describe('the envelope', () => {
  test('names the user, sends the stored config version, and carries the token in its HTTP header only', async () => {
    await API.safeBackgroundSearchUsers('no', 1);
    await API.safeBackgroundSearchUsers('no', 2);
    const [first, second] = calls.map(({ body }) => JSON.parse(body));
    expect(first).toEqual({
      header: expect.objectContaining({ auth_token: me.userKey }),
      invocation: {
        request: { __object_class_name: 'QSM__Search_User__Request', user_name_prefix: 'no', since: 1, limit: 20 },
      },
      x_invocations: null,
      x_meta: { config_obj_version: -1, logged_user_profie_obj_version: -1 },
    });
    expect(second.x_meta.config_obj_version).toBe(1);

    const { accessToken } = AppTokensManager.apiExecutorTokensHelper.tokens;
    expect(calls[0]!.headers.Authorization).toBe(`Bearer ${accessToken}`);
    expect(calls[0]!.url + calls[0]!.body).not.toContain(accessToken);
  });

  test('of a visitor is unsigned, and never reports a config version', async () => {
    enterAsVisitor();
    await firstPage();
    expect(await firstPage()).toHaveLength(20);
    expect(calls[1]!.headers).not.toHaveProperty('Authorization');
    expect(JSON.parse(calls[1]!.body)).toMatchObject({
      header: { auth_token: '' },
      x_meta: { config_obj_version: -1 },
    });
  });

  test('for the chat token goes to its endpoint once that is announced, but a resend does not', async () => {
    await API.backgroundGetChatToken();
    server.faults.add({ kind: 'error', code: 40791 });
    await API.backgroundGetChatToken();
    expect(calls.map(pathOf)).toEqual(['/mobile_api', '/chat_token', '/mobile_api']);
    expect(calls[1]!.body).not.toContain('localMeta');
  });
});

describe('a failure', () => {
  test.each([
    ['blocking', () => API.safeBlockingFollowUser(NOVA), true],
    ['transparent', () => API.safeBlockingGetTopEventStats(), false],
    ['background', () => API.safeBackgroundGetUserProfile(NOVA), false],
  ])('of a %s request stores nothing but the slots', async (_, request, showsDialog) => {
    server.faults.add({ kind: 'error', code: 30777, message: 'Not today.' });
    expect((await request()).error).toMatchObject({ errorCode: 30777 });
    expect(state().social.users).toEqual({});
    expect(SocialSelectors.pickReactions(state())).toContain('🔥');
    expect(JSON.stringify(state().coreAppUI).includes('Not today.')).toBe(showsDialog);
  });

  test('from a rejected access token leaves the token to the core server', async () => {
    server.tokens.expire();
    const { accessToken } = AppTokensManager.apiExecutorTokensHelper.tokens;
    const { error } = await API.safeBackgroundGetSuggestedFollowers();
    expect(error).toMatchObject({ errorSource: 'error in server_social/ApiBase' });
    await new Promise(setImmediate);
    expect(AppTokensManager.apiExecutorTokensHelper.tokens.accessToken).toBe(accessToken);
    expect(calls).toHaveLength(1);
  });

  test('from a revoked session brings the dialog that leads out, which no later one replaces', async () => {
    server.tokens.revoke();
    await PrivateCoreApi.safeBackgroundRefreshUserProfile();
    server.faults.add({ kind: 'error', code: 30777, message: 'Not today.' });
    await API.safeBlockingFollowUser(NOVA);
    expect(state().coreAppUI).toMatchObject({
      modalDialogTitle: 'Session expired [1902]',
      modalDialogAutoExitOnOk: true,
    });
  });
});

test('a reply that comes after the log-out is returned to its caller but not stored', async () => {
  replaceNetwork((call) => server.handle(call).finally(enterAsVisitor));
  expect((await API.safeBackgroundGetUserProfile(NOVA)).response?.profile.username).toBe('NovaLane');
  expect(state().social).toMatchObject({ users: {}, socialConfig: { config_version: -1 } });
  expect(entryOf(NOVA)).toBeUndefined();
});

test("the next player does not see whom the former one's friends have backed, but the rest of the Summary", async () => {
  const allStats = () => Object.values(state().sportsBook.eventStats);
  const friendsPicks = () => allStats().flatMap((stats) => stats.friends_and_follows_proposals);
  for (const { key } of server.day.events) await API.safeBackgroundGetEventStats(key);
  const before = allStats();
  expect(friendsPicks()).not.toEqual([]);
  AppForgetUserAction.dispatchForgetUser();
  expect(friendsPicks()).toEqual([]);
  expect(allStats().map(({ stats_event }) => stats_event)).toEqual(before.map(({ stats_event }) => stats_event));
});

test('following, blocking and editing change the stored profiles and keep the rest', async () => {
  await API.safeBlockingUnFollowUser(NOVA);
  await API.safeBackgroundGetUserProfile(NOVA);
  await API.safeBackgroundGetUserProfile(me.userKey);
  const [nova, own] = [entryOf(NOVA)!, entryOf(me.userKey)!];

  await API.safeBlockingFollowUser(NOVA);
  await API.safeBlockingBlockUser(NOVA);
  await API.safeBlockingUpdateProfileBio('Overs only.');
  const second = own.profile.rpm_avatars[1]!;
  await API.safeBlockingUpdateProfileAvatarCustomization(second.avatar_url, 'Ember', 'happy', '');

  expect(entryOf(NOVA)!.profile).toMatchObject({
    count_followers: nova.profile.count_followers + 1,
    access_level: 5079,
  });
  expect(SocialSelectors.socialMyProfile(state())).toMatchObject({
    count_following: own.profile.count_following + 1,
    bio: 'Overs only.',
    rpm_avatar_half_body: `${second.rpm_avatar_half_body}?expression=happy`,
    rpm_bg_gradient: { name: 'Ember' },
  });
  expect(entryOf(NOVA)!.badges).toBe(nova.badges);
  expect(entryOf(me.userKey)!.user_stats_response).toBe(own.user_stats_response);
  expect(await firstPage(nova.feed_response!.arena_code)).toEqual([]);
});

test.each([
  ['a follow', () => API.safeBlockingFollowUser(NOVA), () => NOVA, { relation: 4232 }],
  ['an own count', () => API.safeBlockingFollowUser(NOVA), () => me.userKey, { count_following: 1 }],
  ['an edit', () => API.safeBlockingUpdateProfileBio('Overs only.'), () => me.userKey, { bio: 'Overs only.' }],
])('%s outlasts the reply to an earlier profile request, but not to a later one', async (_, change, keyOf, changed) => {
  const self = server.community.memberOf(me.account);
  for (const other of [...self.following, ...self.followers]) {
    self.unfollow(other);
    other.unfollow(self);
  }
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  replaceNetwork(async (call) => {
    const reply = await server.handle(call);
    if (call.body.includes('Get_User_Profile')) await arrival;
    return reply;
  });
  const load = API.safeBackgroundGetUserProfile(keyOf());
  await change();
  arrive();
  await load;
  expect(entryOf(keyOf())).toMatchObject({ profile: changed, badges: expect.anything() });

  self.unfollow(server.community.players[0]!);
  self.bio = '';
  await API.safeBackgroundGetUserProfile(keyOf());
  expect(entryOf(keyOf())!.profile).not.toMatchObject(changed);
});

test('the feed pages through every pick once, while new ones come in above', async () => {
  const keys: string[] = [];
  const expected = server.community.postsSeenBy(server.community.memberOf(me.account)).map(({ key }) => key);
  for (let page = await firstPage(); page.length;) {
    keys.push(...page.map(({ pick_fkey }) => pick_fkey));
    server.advance(10_000);
    page = responseOf(await API.safeBackgroundRequestActivityFeed(2051, keys[0]!, keys.at(-1)!, 'global')).data;
  }
  expect(keys).toEqual(expected);
  expect(keys).not.toContain(responseOf(await API.safeBackgroundGetActivityFeedMeta('global')).newest_feed_key);
});

test('reactions and copies reach the pick that they are meant for, by key or by id', async () => {
  const { pick_fkey, created_timestamp_utc } = (await firstPage())[0]!;
  const ownReactions = async () => {
    const { pick } = responseOf(await API.safeBlockingGetPickData(pick_fkey, created_timestamp_utc));
    return Object.keys(pick.emoji_mapping!).filter((emoji) => pick.emoji_mapping![emoji]!.is_mine);
  };
  await API.safeBackgroundReactToPick({ pick_fkey }, created_timestamp_utc, '🍀');
  expect(await ownReactions()).toEqual(['🍀']);
  await API.safeBackgroundReactToPick({ pick_fkey }, created_timestamp_utc);
  expect(await ownReactions()).toEqual([]);

  const id = placePick(333, pick_fkey);
  await API.safeBackgroundReactToPick({ pick_id: String(id) }, NOW, '🙏');
  expect(responseOf(await API.safeBackgroundGetPickEngagement([id], 0, 0))).toMatchObject({
    reactions: { [id]: { count: 1, emoji_mapping: { '🙏': { count: 1, is_mine: true } } } },
    copy_counters: { [id]: 0 },
  });
  const { users } = responseOf(await API.safeBackgroundGetPickCopyUsers(me.userKey, pick_fkey));
  expect(users.map(({ user_fkey }) => user_fkey)).toContain(me.userKey);
});

test('a cash pick is not shown to others', async () => {
  me = enterAs(server, phones.verified);
  const [coins, cash] = [placePick(333), placePick(331)].map((id) => `qobj__sb_user_pick__${id}`);
  const newest = async () => (await firstPage())[0]!.pick_fkey;
  expect(await newest()).toBe(cash);
  enterAs(server, phones.player);
  expect(await newest()).toBe(coins);
});

describe('the local community', () => {
  test.each([
    ['a visitor', enterAsVisitor],
    ['a newcomer', () => enterAs(server, phones.stranger)],
    ['a player', () => {}],
  ])('sends %s replies that decode, after games have ended', async (_, enter) => {
    Object.assign(server.accounts.ofPhone(phones.stranger), { username: 'newbie', isCompleted: true });
    server.advance(40 * MINUTE);
    enter();
    const results = await Promise.all([
      ...server.community.members.map(({ key }) => API.safeBackgroundGetUserProfile(key)),
      ...server.day.events.map(({ key }) => API.safeBackgroundGetEventStats(key)),
      ...['global', 'high_stakes', `friends__${me.userKey}`].map((arena) =>
        API.safeBackgroundGetLeaderboard(arena, THIS_WEEK),
      ),
      ...[1, 2, 3, 4].map((level) => API.safeGetPlayerLevelsLeaderboard(`player_level__${level}`, THIS_WEEK)),
      API.safeBlockingGetBadgeExtendedInfo(NOVA, 'sharp'),
      API.safeBackgroundGetTopEventStats(),
      API.safeBackgroundGetSuggestedFollowers(),
    ]);
    expect(results.filter(({ error }) => error)).toEqual([]);
    expect(Object.keys(state().sportsBook.eventStats)).toEqual(server.day.events.map(({ key }) => key));
  });

  test('settles its picks into the leaderboard, the same way for the same seed', async () => {
    const play = async (seed: number, minutes: number) => {
      begin(seed);
      server.advance(minutes * MINUTE);
      return responseOf(await API.safeBackgroundGetLeaderboard('global', THIS_WEEK));
    };
    const evening = await play(1, 45);
    expect(evening.period_meta).toMatchObject({ period_visual_start_date: '2026-12-20', has_next: false });
    expect(await play(1, 45)).toEqual(evening);
    expect((await play(1, 0)).data).not.toEqual(evening.data);
    expect((await play(2, 45)).data).not.toEqual(evening.data);
  });
});
