import { wireBetGroup, wireMarket, wirePackedUpdate, wireProposal, wireWithdrawnMarket } from '@test/fixtures/feed';

import { AdapterFeedDiffUpdate } from './AdapterFeedDiffUpdate';
import { AdapterSBFeedDiffItemBetMarketAvailable, isAvailableMarket } from './AdapterSBFeedDiffItem';

const marketWith = (proposal: object, group_tag = 'T') => ({
  ...wireMarket({ conflict_fkey: ' C ', market_fkey: ' M ', revision_id: 7 }),
  groups: [wireBetGroup(), { ...wireBetGroup({ group_tag }), proposals: [{ ...wireProposal(), ...proposal }] }],
});

const proposalOf = (market: object) =>
  AdapterSBFeedDiffItemBetMarketAvailable.decode(market, 'm').groups[1]?.proposals[0];

test.each([
  [' G ', 'T', 'C__G'],
  [' ', ' T ', 'C__M__T'],
  ['', '', 'C__M__'],
])('grouping tag %j in row %j belongs to radio set %s', (grouping_tag, rowTag, radioSet) => {
  expect(proposalOf(marketWith({ grouping_tag }, rowTag))).toMatchObject({
    global_radio_set_check__fkey: radioSet,
    global_parlay_set_check__fkey: 'C',
  });
});

test.each([
  [
    { revision_id: 99, revision_code: 'own' },
    { revision_id: 7, revision_code: 'default' },
  ],
  [{ sgp_mode: -1 }, { is_usable_for_sgp: false }],
  [{ sgp_mode: 2 }, { is_usable_for_sgp: true }],
  [
    { t_201_sponsor_name: 0, parlays_not_allowed: null },
    { t_201_sponsor_name: '', parlays_not_allowed: 0, t_303_related_conflict_id: 0 },
  ],
])('a proposal with %j reads %j', (wire, read) => {
  expect(proposalOf(marketWith(wire))).toMatchObject(read);
});

test('a pack becomes one update per event, and they share its markets', () => {
  const market_updates = [wireMarket(), wireWithdrawnMarket({ deactivate_reason: -1 })];
  const updates = AdapterFeedDiffUpdate.decode(
    [
      wirePackedUpdate({ conflict_fkeys: ['a', 'b'], market_updates }),
      wirePackedUpdate({ conflict_fkeys: [] }),
      wirePackedUpdate({ conflict_fkeys: ['a'], revision_id: 2 }),
    ],
    'u',
  );

  expect(updates.map((update) => `${update.conflict_fkey}${update.revision_id}`)).toEqual(['a1', 'b1', 'a2']);
  expect(updates[1]?.diff_data).toBe(updates[0]?.diff_data);
  expect(updates[0]?.diff_data.map(isAvailableMarket)).toEqual([true, false]);
});

test.each([
  [wireMarket({ item_type: 102 }), 'unexpected itemType [102]'],
  [marketWith({ status: 1 }), 'unexpected [1] [u[1].market_updates[0].groups[1].proposals[0].status]'],
])('one invalid market rejects all updates (%#)', (market, message) => {
  const packs = [wirePackedUpdate(), { ...wirePackedUpdate(), market_updates: [market] }];
  expect(() => AdapterFeedDiffUpdate.decode(packs, 'u')).toThrow(message);
});
