import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import type { WireMarket, WireProposal } from '@test/fixtures/feed';
import { feed, market, openStore, select } from '@test/fixtures/store';

test.each<[string, Partial<WireProposal>, Partial<WireMarket>, boolean]>([
  ['new odds', { coeff: 150, prev_coeff: -120 }, {}, true],
  ['a suspension', { status: 748 }, { status: 748 }, true],
  ['a new proposal', { proposal_fkey: 'Am9' }, {}, false],
  ['a line that moves under the same key', { t_151_cell_text_1: 'Over 9.5' }, {}, false],
  ['a new name', { t_141_selection_name: 'Away' }, {}, false],
  ['a new column', { type: 2 }, {}, false],
  ['a new note', {}, { note: 'Includes overtime' }, false],
  ['another tab', {}, { market_class_codes: [2] }, false],
])('an event’s map of markets after %s', (_, cell, changes, isKept) => {
  openStore();
  feed([market('Am', 1, {})]);
  const selectMap = SportsBookSelectors.makeMarketsMapByClassCode('A');
  const before = select(selectMap);

  feed([{ ...market('Am', 2, cell), ...changes }]);
  expect(select(selectMap) === before).toBe(isKept);
});
