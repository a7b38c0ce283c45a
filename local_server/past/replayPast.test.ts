/*
 * Checks that the replayed past gives an account enough variety to fill the app's lists: picks,
 * pods, transactions, feeds and event stats. One server is built per seed and shared by its tests,
 * so they only read from it. Most checks call the report functions directly; a few go through
 * `core` with the account's token.
 */
import { TransactionType } from '@/common/codes/ServerEnumerations';

import { phones } from '../accounts/people';
import { podsReport } from '../ledger/podsReport';
import { transactionsReport } from '../ledger/transactions';
import { PAGE_SIZE } from '../paging';
import { picksReport } from '../picks/picksReport';
import { topEventStats } from '../social/eventStats';
import { feedPage } from '../social/feed';
import { View } from '../social/View';
import { testClient } from '../testClient';

/**
 * The default sort compares as text, which is also the numeric order for numbers with equally many
 * digits, like the codes and stamps here.
 */
const distinct = <Item>(items: readonly Item[]) => [...new Set(items)].sort();

describe.each([1, 2, 3, 4, 5])('with seed %i, the account with a past', (seed) => {
  const { server, core } = testClient({ seed, events: seed === 1 ? 40 : 8 });
  const account = server.accounts.ofPhone(phones.veteran);
  const token = server.tokensFor(phones.veteran).access_token;
  const view = new View(server, server.community.memberOf(account));

  test.each([6031, 6032])('pages through its coin picks of report %i, newest first', (report_mode) => {
    const pageAfter = (id?: number) => {
      // Without an id the action code is not `NEXT_PAGE`, the only one for which `pageOf` reads
      // the key, so the "undefined" at its end does not matter.
      const scrolling_load_action = { action_code: id ? 2051 : 2050, min_known_fkey: `qobj__sb_user_pick__${id}` };
      return picksReport({ report_mode, currency_code: 333, scrolling_load_action }, account, server).picks;
    };
    const first = pageAfter();
    const picks = [...first, ...pageAfter(first.at(-1)!.id)];
    const stamps = picks.map(({ created_timestamp_utc }) => created_timestamp_utc);
    expect(picks.length).toBeGreaterThan(PAGE_SIZE);
    // Strictly descending: two picks with the same stamp would fail too, because `distinct` drops
    // one of them.
    expect(stamps).toEqual(distinct(stamps).reverse());
    // Nothing follows the second page, so the two pages hold the whole list.
    expect(pageAfter(picks.at(-1)!.id)).toEqual([]);
  });

  test('has more than a page of pods, in all seven states, and a pick paid from two of them', async () => {
    const pageAfter = (min_known_fkey: string) =>
      podsReport({ scrolling_load_action: { action_code: 2051, min_known_fkey } }, account, server).playable_pods;
    // An empty key has no digits at its end, so `pageOf` falls back to `Infinity` and starts at
    // the newest pod.
    const first = pageAfter('');
    const pods = [...first, ...pageAfter(first.at(-1)!.pod_fkey)];
    const states = pods.map((pod) => {
      if (pod.credible_state === 42309) return 0;
      if (pod.progress_state !== 43009) return pod.playable_state === 42302 ? 5 : 6;
      // Adds 1 for playable cash and 2 for locked cash, so both give 3. A sum of 0, a pod with
      // neither, becomes 4, which keeps it apart from the 0 returned above.
      return (pod.r_5011_v5_playable_quarn_cash && 1) + (pod.r_5012_v5_locked_in_picks_quarn_cash && 2) || 4;
    });
    expect(pods.length).toBeGreaterThan(PAGE_SIZE);
    expect(distinct(states)).toEqual([0, 1, 2, 3, 4, 5, 6]);

    // Pods are newest first, so this is the newest one whose cash is all locked. Stakes drain the
    // oldest pods first, which is why its share comes second below.
    const { pod_fkey } = pods[states.indexOf(2)]!;
    const { result } = await core('Get_Picks_Report', { report_mode: 6033, pod_fkey }, token);
    // The arrays must match in length: exactly one pick, paid from exactly two pods. The first
    // pod's key is left open.
    const play_through_data = { pods: [{ risk_amount: 500 }, { risk_amount: 1000, pod_fkey }] };
    expect(result.response).toMatchObject({ picks: [{ state: 501, play_through_data }] });
  });

  test('has transactions of every kind, in order, that the app can decode', async () => {
    const query = { sb_last_transaction_id: -1 };
    const { transactions } = transactionsReport(query, account, server);
    const types = new Set(transactions.map(({ type }) => type));
    const stamps = transactions.map(({ created_timestamp_utc }) => created_timestamp_utc);
    // These share a row with a type that is there, are XP history, or are made by the app.
    const missing = Object.values(TransactionType).filter((type) => typeof type === 'number' && !types.has(type));
    expect(distinct(missing)).toEqual([4016, 4045, 4046, 4048, 4049, 4050, 4070, 4174]);
    // The report reverses the entries without sorting them, so this holds only if the past was
    // posted in order of time. Equal stamps are allowed here.
    expect(stamps).toEqual([...stamps].sort((a, b) => b - a));
    expect((await core('Get_Transactions_Report', query, token)).result.error).toBeFalsy();
  });

  test.each(['global', 'followings__', 'friends__'])(
    'sees every kind of pick on the first page of %s',
    (arena_code) => {
      const { data } = feedPage({ arena_code }, view);
      // An exact set: each state must occur on the first page, and no other may.
      expect(distinct(data.map(({ state }) => state))).toEqual([501, 511, 512, 513, 514]);
      expect(distinct(data.map(({ type }) => type))).toEqual([81, 82, 84]);
      expect(distinct(data.map(({ currency }) => currency))).toEqual([331, 333]);
    },
  );

  test('sees a popular same-game parlay, and only upcoming games as upcoming', () => {
    const { popular_parlays, stats_events } = topEventStats(view);
    expect(distinct(popular_parlays.map(({ pick_type }) => pick_type))).toEqual([82, 84]);
    // This also fails when there are no events at all, since the set would be empty.
    expect(distinct(stats_events.map(({ info }) => info.event_fkey.split('_')[1]))).toEqual(['prematch']);
  });
});
