import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { AdapterQCMTransaction } from '@/model/wallet/AdapterQCMTransaction';
import { AdapterSBPlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { AdapterSBUnfinishedOrder } from '@/model/wallet/AdapterSBUnfinishedOrder';
import { wireArena, wireBundle, wireBundleBonus, type WireBundle } from '@test/fixtures/config';
import { wireEvent, type WireEvent } from '@test/fixtures/feed';
import { wireTransaction, wireUnfinishedOrder, type WireTransaction } from '@test/fixtures/wallet';

import { AppUtils } from './AppUtils';

describe('transactions', () => {
  const transaction = (changes: Partial<WireTransaction>) =>
    AdapterQCMTransaction.decode(wireTransaction(changes), 't');
  const [PURCHASE, PENDING, APPROVED] = [4005, 4023, 4131];

  test('an open order is sorted in by time, and a redemption with the same id keeps its cancel button', () => {
    const rows = AppUtils.mapTransactionsDataToVisualList({
      transactions: [
        transaction({ id: 1, type: PENDING, created_timestamp_utc: 4000 }),
        transaction({ id: 2, created_timestamp_utc: 6000 }),
      ],
      unfinished_orders: [
        AdapterSBUnfinishedOrder.decode(wireUnfinishedOrder({ id: 1, created_stamp_sec_utc: 5 }), 'o'),
      ],
    });

    expect(rows.map(({ type }) => type)).toEqual([PURCHASE, 4070, PENDING]);
    expect(rows.map((row) => AppUtils.isCancelButtonVisibleFactory(row, rows))).toEqual([false, false, true]);
  });

  test.each([
    [
      [PENDING, APPROVED, PENDING],
      [true, false, false],
    ],
    [
      [PURCHASE, PENDING, PENDING],
      [false, true, false],
    ],
    [
      [APPROVED, PENDING],
      [false, false],
    ],
  ])('of %j, newest first, %j can be cancelled', (types, cancelable) => {
    const rows = types.map((type, index) => transaction({ id: index + 1, type }));
    expect(rows.map((row) => AppUtils.isCancelButtonVisibleFactory(row, rows))).toEqual(cancelable);
  });
});

describe('events', () => {
  const event = (conflict_fkey: string, changes?: Partial<WireEvent>) =>
    AdapterEvent.decode(wireEvent({ conflict_fkey, ...changes }), 'e');

  test('are ordered by weight, start, then team names in any case', () => {
    const events = [
      event('4', { away_team_name: 'Bolts' }),
      event('3', { away_team_name: 'arrows' }),
      event('2', { away_team_name: 'Comets', event_start_timestamp_utc: 1 }),
      event('1', { weight: 1, event_start_timestamp_utc: 2e12 }),
    ];
    expect(AppUtils.sortEvents(events).map(({ conflict_fkey }) => conflict_fkey)).toEqual(['1', '2', '3', '4']);
  });

  test('are found by key or prefix; the first match wins', () => {
    const events = [event('17_prematch'), event('17_inplay'), event('18')];

    expect(AppUtils.getEventByConflictKey(events, '17_inplay')).toBe(events[1]);
    expect(AppUtils.getEventByConflictKey(events, '17')).toBeNull();
    expect(AppUtils.getEventByConflictKeyPrefix(events, '17_inplay')).toBe(events[0]);
    expect(AppUtils.getEventByConflictKeyPrefix(events, '18_inplay')).toBe(events[2]);
    expect(AppUtils.getEventByConflictKey(events.slice(2), '17_inplay')).toBeNull();
  });

  test('group the legs of a same-game parlay only', () => {
    const legs = [{ conflict_fkey: 'a' }, { event: { conflict_fkey: 'B' } }];

    expect(AppUtils.sortProposalEntriesByConflictFkey(84, legs)).toEqual([legs[1], legs[0]]);
    expect(AppUtils.sortProposalEntriesByConflictFkey(82, legs)).toBe(legs);
  });
});

test.each<[Partial<WireBundle>, boolean[]]>([
  [{ amount_quarn_cash: 500, level_1_skin: 901 }, [false, false, false]],
  [{ amount_quarn_cash: 500, level_2_data: [], level_1_skin: 926 }, [true, false, true]],
  [{ level_2_data: [wireBundleBonus()], level_1_skin: 821 }, [false, false, true]],
  [{ amount_quarn_cash: 500, level_2_data: [wireBundleBonus(), wireBundleBonus()] }, [true, true, false]],
])('a bundle is a cash bundle, offers a choice, is doubled (%#)', (changes, answers) => {
  const bundle = AdapterSBPlayThroughBundle.decode(wireBundle(changes), 'b');
  const questions = [AppUtils.isQuarnCashBundle, AppUtils.isBundleBonusSelectAvailable, AppUtils.isBundlePriceDoubled];
  expect(questions.map((ask) => ask(bundle))).toEqual(answers);
});

test('all won badges are listed, of the locked ones the first of each arena', () => {
  const badge = (weight: number, arena_code: string, created_timestamp_utc: number | null) => ({
    weight,
    arena_code,
    created_timestamp_utc,
  });
  const badges = [
    badge(6, 'a', 1),
    badge(5, 'a', null),
    badge(4, 'a', null),
    badge(3, 'b', null),
    badge(2, 'a', 1),
    badge(1, 'c', 0),
  ];

  expect(AppUtils.toWonBadges(badges).map(({ weight }) => weight)).toEqual([2, 6]);
  expect(AppUtils.toLockedBadges(badges).map(({ weight }) => weight)).toEqual([3, 5]);
});

test('an arena tab prefers the newer icon', () => {
  const tabs = AppUtils.mapArenasToTabFilter([
    wireArena({ arena_icon_url: 'old' }),
    wireArena({ arena_icon_v2_url: 'base64png://AAAA' }),
  ]);
  expect(tabs.map(({ iconConfig }) => iconConfig.iconURL)).toEqual(['old', 'data:image/png;base64,AAAA']);
});

test.each([
  [['Other', 'left over'], ['Other']],
  [
    ['Picks', 'Wrong result', '900'],
    ['Picks', 'Wrong result', 'PickID: 900'],
  ],
])('the choices %j make the subject %j', (chosen, subject) => {
  const lines = [
    { type: 'option', name: 'Other' },
    { type: 'select', name: 'Picks', subject_lines: [{ type: 'pickId', name: 'Wrong result' }] },
  ] as const;
  expect(AppUtils.getSubjectsValues(lines, chosen, 0)).toEqual(subject);
});
