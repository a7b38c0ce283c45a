/*
 * Checks which tabs a player gets, and in what order, for different pressed names. The markets are
 * decoded from wire fixtures and pass through both functions, grouping first and then tab
 * selection.
 */
import { AdapterSBFeedDiffItemBetMarketAvailable as AdapterMarket } from '@/model/feed/AdapterSBFeedDiffItem';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { wireBetGroup, wireMarket } from '@test/fixtures/feed';

import { playerMarketsOf, playerTabsOf } from './playerMarkets';

function market(visual_name: string, lines: number, player_fkey = 'vale', subfeed_code = 2_000_001) {
  const groups = Array.from({ length: lines }, () => wireBetGroup());
  const wire = wireMarket({ visual_name, player_fkey, subfeed_code, groups });
  return ProposalUtils.toBetLocalMarket(AdapterMarket.decode(wire, 'market'));
}

/**
 * The first Steals market has one line, so the name gets a tab only when pressed, although the
 * second has two. Assists belongs to another player, and Blocks differs in its subfeed code.
 */
const markets = [
  market('Points', 3),
  market('Steals', 1),
  market('Steals', 2),
  market('Rebounds', 2),
  market('Assists', 2, 'quill'),
  market('Blocks', 2, 'vale', 1_000_001),
];

test.each([
  ['Rebounds', ['Rebounds', 'Points']],
  ['Steals', ['Steals', 'Points', 'Rebounds']],
  ['Assists', ['Points', 'Rebounds']],
  ['Blocks', ['Points', 'Rebounds']],
])('a press in the market %s gives the tabs %j', (pressed, expected) => {
  expect(playerTabsOf(playerMarketsOf(markets, 'vale'), pressed).map(({ label }) => label)).toEqual(expected);
});
