import { partition } from 'es-toolkit/array';

import type { LayoutMarket } from '@/store/records/SuperMarket';
import { ProposalUtils } from '@/store/rules/ProposalUtils';

/** The row whose name was pressed. */
export interface PlayerRequest {
  readonly playerFkey: string;
  readonly marketName: string;
  readonly playerName: string;
}

export type MarketsByName = ReadonlyMap<string, readonly LayoutMarket[]>;

/** A player's alternative markets, in the order in which their names first occur. */
export function playerMarketsOf(markets: readonly LayoutMarket[], playerFkey: string): MarketsByName {
  const byName = new Map<string, LayoutMarket[]>();
  for (const market of markets) {
    if (market.player_fkey !== playerFkey || !ProposalUtils.isMarketAltProps(market)) continue;
    byName.set(market.visual_name, [...(byName.get(market.visual_name) ?? []), market]);
  }
  return byName;
}

/** The pressed market comes first. Any other needs at least two lines to get a tab. */
export function playerTabsOf(byName: MarketsByName, marketName: string) {
  const [pressed, others] = partition([...byName], ([name]) => name === marketName);
  const ladders = others.filter(([, [first]]) => first && first.groups.length >= 2);
  return [...pressed, ...ladders].map(([name]) => ({ value: name, label: name }));
}
