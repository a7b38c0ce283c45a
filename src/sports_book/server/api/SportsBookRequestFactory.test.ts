/*
 * Checks the requests that the factory builds and the feed meta that `CommonUtils` derives from
 * the store. The tests set the state that the builders read, such as the config version, the
 * cached ids and the received feed, then compare the finished objects without sending them. One
 * test walks through the factory's numbered builders, so a new one is covered as soon as its count
 * and public codes are updated.
 */
import { legacy_createStore } from 'redux';

import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { AdapterSBFeedDiffItemBetMarketAvailable } from '@/model/feed/AdapterSBFeedDiffItem';
import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { IncrementalProtocolVersions } from '@/model/protocol/IncrementalProtocolVersions';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { CoreInjectProtocolSlotsAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';
import { rootReducer } from '@/store/rootReducer';
import { wireConfig } from '@test/fixtures/config';
import { wireBetGroup, wireEvent, wireMarket, wirePackedUpdate, wireProposal } from '@test/fixtures/feed';
import type { WireSlots } from '@test/fixtures/replies';

import { CommonUtils } from './CommonUtils';
import { SportsBookOperationFactory } from './SportsBookOperationFactory';
import { SportsBookRequestFactory as Factory } from './SportsBookRequestFactory';

/**
 * Feeds the store through the same decoder and action for every slot, so the fixtures can stay in
 * wire format.
 */
const receive = (slots: WireSlots) =>
  CoreInjectProtocolSlotsAction.dispatchInjectProtocolSlots(AdapterQCMProtocolResponseSlots.decode(slots, 'slots'));

// The store, the memory cache and the config version are shared by the whole module, so they are
// set again before each test. Version 7 differs from the 0 that the sign-in sync must send, which
// keeps the two cases distinguishable.
beforeEach(() => {
  AppStore.connect(legacy_createStore(rootReducer));
  MemoryStorage.resetOnLogout();
  IncrementalProtocolVersions.config_version = 7;
});

test('a private operation carries its data, the stored config version and the last-seen ids', () => {
  // Only this id is set; `id_51206` keeps its value from the reset, which is why 0 is expected for
  // it below.
  MemoryStorage.mem_cache__id_51207 = 33;
  const request = Factory.create_for_OPERATION__39__CANCEL_WITHDRAW({ amount_in_cents: 500 });

  expect(request).toMatchObject({
    header: { api_version: 1, os: 'ios', lang: 'en' },
    message_name: 'SPORTS_BOOK_REQUEST',
    operation: {
      code: 39,
      config_version: 7,
      cancel_withdraw_data: { amount_in_cents: 500 },
      profile_meta: { id_51207: 33, id_51206: 0 },
    },
    load_data_requests: ['profile'],
    load_data_requests_on_error: ['profile'],
  });
  expect(SportsBookOperationFactory.debug_info(request)).toBe('39/cancel_withdraw');
});

test('every builder sends the code in its name, and only the public ones go without profile meta', () => {
  // The digit filter drops `createCommonHeader` and `buildProfileMeta`, which build parts of a
  // request. The `never` parameter lets builders with different payload types share one list.
  const builders: [string, (data: never) => object][] = Object.entries(Factory).filter(([name]) => /\d/.test(name));
  expect(builders).toHaveLength(20);

  for (const [name, build] of builders) {
    // The match is the first run of digits, so `OPERATION__48__V2_COMPLETE_USER_PROFILE` gives 48
    // and the 2 is ignored. `Number` converts the one-element match array through its string form.
    const code = Number(/\d+/.exec(name));
    // An empty payload is enough, because the builders store it under a field without reading it.
    const request = build({} as never);
    expect(request).toHaveProperty('operation.code', code);
    ([52, 59, 61, 70, 81].includes(code) ? expect(request).not : expect(request)).toHaveProperty(
      'operation.profile_meta',
    );
  }
});

test('the sync at sign-in always reports version 0, and sends the feed meta', () => {
  const nag = { account_id: 0, display_stamp: 0, action_stamp: 0, action_code: 0, nag_debug_reason: '' };
  const { operation } = Factory.createSportsBookRequest_for__OPERATION__50__PARTIALLY_VALID_USER__SYNC_ON_LOGIN(nag);

  // The order counts here too. `config_version` stays second although the builder overrides it,
  // because spreading an existing key changes its value and not its position.
  expect(Object.keys(operation)).toEqual(['code', 'config_version', 'feed_meta', 'rateus_data', 'profile_meta']);
  expect(operation).toMatchObject({
    config_version: 0,
    feed_meta: { packed_subfeed_revisions: [], focused_channel_id: -333 },
  });
});

test('the feed meta groups events by stored revision, and lists the legs of the ticket', () => {
  const event = (conflict_fkey: string) => wireEvent({ conflict_fkey });
  const row = (key: string) => wireBetGroup({ group_tag: key, proposals: [wireProposal({ proposal_fkey: key })] });
  // Both proposals belong to `c_inplay`, so the ticket has two legs but one event.
  const market = wireMarket({ conflict_fkey: 'c_inplay', revision_id: 5, groups: [row('p1'), row('p2')] });
  receive({
    sb_config: wireConfig(),
    active_inplay_conflicts: ['a_inplay', 'b_inplay', 'c_inplay'].map(event),
    inplay_subfeeds_updates: [
      wirePackedUpdate({
        conflict_fkeys: ['a_inplay', 'b_inplay'],
        revision_id: 4,
        market_updates: [wireMarket({ conflict_fkey: 'a_inplay', revision_id: 4 })],
      }),
      wirePackedUpdate({ conflict_fkeys: ['c_inplay'], revision_id: 5, market_updates: [market] }),
    ],
  });
  // The wire market is decoded once more to get proposals of the model type. Each is toggled once
  // on an empty ticket, which adds it.
  for (const proposal of AdapterSBFeedDiffItemBetMarketAvailable.decode(market, 'm').groups.flatMap(
    (group) => group.proposals,
  )) {
    CoreUpdateCartItemAction.dispatchToggleCartItem(
      new Data__SB_ShoppingCartProposalItem(AdapterEvent.decode(event('c_inplay'), 'e'), proposal),
    );
  }

  // `a_inplay` and `b_inplay` share revision 4 and form one entry, even though the update holds a
  // market for `a_inplay` alone. `c_inplay` has revision 5 and gets its own entry. The event key
  // of the ticket is listed once for its two legs.
  expect(CommonUtils.feedMeta).toMatchObject({
    packed_subfeed_revisions: [
      { subfeed_code: 1, revision_code: 'a', revision_id: 4, conflict_fkeys: ['a_inplay', 'b_inplay'] },
      { subfeed_code: 1, revision_code: 'a', revision_id: 5, conflict_fkeys: ['c_inplay'] },
    ],
    focused_ticket_conflict_fkeys: ['c_inplay'],
    focused_ticket_proposal_fkeys: ['p1', 'p2'],
    focused_ticket_data: [{ proposal_fkey: 'p1', conflict_fkey: 'c_inplay' }, { proposal_fkey: 'p2' }],
  });
});
