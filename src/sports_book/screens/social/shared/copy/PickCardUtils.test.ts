import { SessionNumber } from '@/common/async/SessionNumber';
import { PickType } from '@/common/codes/AppEnumerations';
import { QuarnException } from '@/common/errors/QuarnException';
import { AdapterSBPick } from '@/model/picks/AdapterSBPick';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import { AdapterQSMQSMobileDataActivityFeedItem } from '@/model/social/feed';
import { readSharedPick, toSharedPickText } from '@/model/social/sharedPicks';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppStore } from '@/store/AppStore';
import { wireEvent } from '@test/fixtures/feed';
import { wirePick, type WirePick, wireSelection, type WireSelection } from '@test/fixtures/picks';
import { wireFeedPick, wireFeedSelection } from '@test/fixtures/social';
import { feed, market, openStore, press, receive, sportsBook } from '@test/fixtures/store';

import { PickCardUtils, type ProposalToCopy } from './PickCardUtils';

// The events are A, B and C. A proposal's key begins with its event and its market: "Am1" is of market "Am".

const { CONST_81_STRAIGHT: STRAIGHT, CONST_82_PARLAY: PARLAY, CONST_84_SAME_GAME_PARLAY_PLUS: SGP } = PickType;
const USER = 'qobj__sb_user_profile__1';
const SUSPENDED = { status: 748 };
const UNAVAILABLE = 'Pick Unavailable: The pick you are trying to copy is no longer available.';
const SYNC_FAILED = 'Error [1234]: Sorry, you cannot copy this pick at the moment.';

const leg = (proposal_fkey: string, index: number): WireSelection =>
  wireSelection({ id: index + 1, proposal_fkey, conflict_fkey: proposal_fkey[0], is_conflict_in_play: false });
const ownPick = (keys: string, changes: Partial<WirePick> = {}) =>
  AdapterSBPick.decode(wirePick({ currency: 331, selections: keys.split(' ').map(leg), ...changes }), 'pick');
const proposal = (proposal_fkey: string) =>
  ({
    proposal_fkey,
    event_fkey: `${proposal_fkey[0]}_prematch`,
    market_fkey: proposal_fkey.slice(0, 2),
    group_fkey: '',
    proposal_type: 7701,
    selection_name: 'Home',
    market_name: 'Moneyline',
  }) as ProposalToCopy;

/** What happens while the feed is being synchronised. */
type Sync = 'fails' | (() => void);
const bringsCn1 = () => feed([market('Cn', 2, {})]);

/** Copies in cash mode into a ticket that holds Cm1. */
async function copy(start: () => Promise<unknown>, sync?: Sync) {
  openStore();
  feed([market('Am', 1, {}, {})]);
  feed([market('Bm', 1, {}), market('Bs', 1, { ...SUSPENDED, market_proposal_type: 7701 }, { leadership_flag: 1 })]);
  feed([market('Cm', 1, {}), market('Cs', 1, SUSPENDED)]);
  press('Cm1');
  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(331);

  const dispatch = jest.spyOn(AppStore.store, 'dispatch');
  const synced = jest.spyOn(SportsBookBIF, 'blocking_sync_feed_for_proposals').mockImplementation(async () => {
    if (sync === 'fails') return DataBIFResponse.create_for_exception(new QuarnException(1234, ''));
    sync?.();
    return DataBIFResponse.create_for_data('nothing_interesting');
  });
  await start();

  const dialogs = dispatch.mock.calls.flatMap(([{ type, payload }]) =>
    type === AppUIShowModalDialogAction.type ? [payload as { title: string; message: string }] : [],
  );
  const items = Object.entries(sportsBook().shopping_cart.items);
  expect(items.map(([key]) => key)).toEqual(items.map(([, { group_id }]) => group_id));
  return {
    ticket: items.map(([, { proposal_fkey }]) => proposal_fkey).join(' '),
    currency: sportsBook().shopping_cart_ui.ui_currency_mode,
    dialog: dialogs.map(({ title, message }) => `${title}: ${message}`).join(),
    syncs: synced.mock.calls.length,
  };
}

afterEach(() => jest.restoreAllMocks());

test.each<[string, Partial<WirePick>, boolean]>([
  ['an open parlay before its games', { type: 82 }, true],
  ['an SGP+', { type: 84 }, false],
  ['a settled pick', { state: 511 }, false],
  [
    'a pick with a leg marked live',
    { selections: [leg('Am1', 0), { ...leg('Bm1', 1), is_conflict_in_play: true }] },
    false,
  ],
  ['a pick whose game is live by now', { selections: [{ ...leg('Lm1', 0), conflict_fkey: 'L_inplay' }] }, false],
  ['a pick whose event has another key now', { selections: [{ ...leg('Am1', 0), conflict_fkey: 'A_old' }] }, false],
])('whether %s can be copied', (_, changes, expected) => {
  openStore();
  receive({ active_inplay_conflicts: [wireEvent({ conflict_fkey: 'L_inplay' })] });
  expect(PickCardUtils.isCopyPickAvailable(ownPick('Am1 Bm1', changes), sportsBook().events)).toBe(expected);
});

describe('copying a pick', () => {
  test.each([
    ['legs on offer', 'Bm1 Am1'],
    ['a suspended leg', 'Am1 Bs1'],
    ['legs that the store lacks', 'Ax1 Ax2 Bx1'],
    ['legs that share a placeholder key', 'A? A? A?'],
  ])('replaces the ticket in coins and keeps %s', async (_, keys) => {
    const outcome = await copy(() => PickCardUtils.handleCopyPressImpl(ownPick(keys)));
    expect(outcome).toEqual({ ticket: keys, currency: 333, dialog: '', syncs: 1 });
  });

  test.each<[string, string, Sync | undefined, string]>([
    ['the sync fails', 'Am1', 'fails', SYNC_FAILED],
    ['an event is missing', 'Am1 Zm1', undefined, 'Error: - Cannot copy selection №2, event is missing\n'],
    ['two legs exclude each other', 'Am1 Am2', undefined, UNAVAILABLE],
    ['the user logs out meanwhile', 'Am1', () => SessionNumber.increment(), ''],
  ])('changes neither ticket nor currency when %s', async (_, keys, sync, dialog) => {
    const outcome = await copy(() => PickCardUtils.handleCopyPressImpl(ownPick(keys)), sync);
    expect(outcome).toEqual({ ticket: 'Cm1', currency: 331, dialog, syncs: 1 });
  });

  const feedPick = () =>
    AdapterQSMQSMobileDataActivityFeedItem.decode(
      wireFeedPick({ selections: [wireFeedSelection({ proposal_fkey: 'Cn1', conflict_fkey: 'C', coeff: 500 })] }),
      'pick',
    );

  test.each([
    ['a feed pick', feedPick, 'qobj__sb_user_pick__77'],
    [
      'an own pick',
      () => ownPick('Cn1', { selections: [{ ...leg('Cn1', 0), coeff: 500 }] }),
      'qobj__sb_user_pick__900',
    ],
  ])('names %s by its full key, and takes the odds that the sync brought', async (_, pick, pickFKey) => {
    await copy(() => PickCardUtils.handleCopyPressImpl(pick()), bringsCn1);
    const { sourcePick, items } = sportsBook().shopping_cart;
    expect(sourcePick).toEqual({ pickFKey, proposalFKeys: ['Cn1'] });
    expect(Object.values(items)).toMatchObject([{ coeff: -110 }]);
  });
});

test.each<[string, () => Promise<void>, PickType]>([
  ['a straight pick over a parlay', () => PickCardUtils.handleCopyPressImpl(ownPick('Am1', { type: 81 })), STRAIGHT],
  ['a parlay over straight picks', () => PickCardUtils.handleCopyPressImpl(ownPick('Am1 Bm1', { type: 82 })), PARLAY],
  ['a popular parlay over straight picks', () => PickCardUtils.copyProposals(['Am1', 'Bm1'].map(proposal)), PARLAY],
  ['a popular SGP+', () => PickCardUtils.copyProposals(['Am1', 'Bm1'].map(proposal), SGP), SGP],
])('%s keeps its type in the ticket', async (_, start, expected) => {
  await copy(() => {
    AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
    CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(expected === STRAIGHT ? PARLAY : STRAIGHT);
    return start();
  });
  expect(sportsBook().shopping_cart.pickType).toBe(expected);
});

describe('copying a pick that only a chat message describes', () => {
  test.each<[string, Partial<WireSelection>, boolean]>([
    ['is on offer', {}, true],
    ['reads as another selection', { t_141_selection_name: 'Away' }, false],
    ['reads as another line', { t_142_selection_param_1: '+9.5' }, false],
    ['reads as another market', { t_131_market_name: 'Spread' }, false],
    ["reads as another event's", { t_121_event_info: 'Bolts at Stars' }, false],
    ['is not on offer', { proposal_fkey: 'Ax1' }, false],
    ['does not show on the card', { channel_id: 999 }, false],
  ])('whose second leg %s', async (_, changes, isCopied) => {
    const pick = ownPick('', { selections: [leg('Bm1', 0), { ...leg('Am1', 1), ...changes }] });
    const carried = JSON.parse(toSharedPickText(pick));
    const outcome = await copy(() => PickCardUtils.handleCopyPressImpl(readSharedPick(carried, USER)!));
    expect([outcome.ticket, outcome.dialog]).toEqual(isCopied ? ['Bm1 Am1', ''] : ['Cm1', UNAVAILABLE]);
  });
});

test.each<[string, string[], { ticket: string; syncs: number; dialog?: string; sync?: Sync }]>([
  ['one on offer is added at once', ['Am1'], { ticket: 'Cm1 Am1', syncs: 0 }],
  ['one that is in the ticket is removed', ['Cm1'], { ticket: '', syncs: 0 }],
  ['one that the store lacks is loaded first', ['Cn1'], { ticket: 'Cm1 Cn1', syncs: 1, sync: bringsCn1 }],
  ['a suspended one is added after the sync', ['Cs1'], { ticket: 'Cm1 Cs1', syncs: 1 }],
  ['two unknown ones, one after the other, both stay', ['Ax1', 'Bx1'], { ticket: 'Cm1 Ax1 Bx1', syncs: 2 }],
  ['a parlay replaces the ticket at once', ['Am1 Cs1'], { ticket: 'Am1 Cs1', syncs: 0 }],
  ['a parlay with a leg that the store lacks', ['Am1 Cn1'], { ticket: 'Am1 Cn1', syncs: 1, sync: bringsCn1 }],
  ['a parlay with a leg that is gone', ['Am1 Ax1 Cs1'], { ticket: 'Am1 Ax1 Cs1', syncs: 1 }],
  ['a suspended leg moves to the line on offer', ['Am1 Bs1'], { ticket: 'Am1 Bs2', syncs: 0 }],
  ['a failed sync', ['Ax1'], { ticket: 'Cm1', syncs: 1, dialog: SYNC_FAILED, sync: 'fails' }],
  ['a missing event', ['Am1 Zm1'], { ticket: 'Cm1', syncs: 1, dialog: UNAVAILABLE }],
  ['two of one radio group', ['Am1 Am2'], { ticket: 'Cm1', syncs: 1, dialog: UNAVAILABLE }],
])('copying proposals: %s', async (_, copies, { sync, ...expected }) => {
  const outcome = await copy(async () => {
    for (const keys of copies) await PickCardUtils.copyProposals(keys.split(' ').map(proposal));
  }, sync);
  expect(outcome).toEqual({ currency: 331, dialog: '', ...expected });
});
