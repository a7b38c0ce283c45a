/*
 * Lays out the market tabs in the wire format, with the codes in `Tab` tying the entries together.
 */
import type { WireConflictClass } from '@test/fixtures/config';

/** All events share one set of tabs: the app leaves out those without markets. */
export const CONFLICT_CLASS = 1;

/**
 * `mainLines` and `alternateLines` are nested under `lines` through `market_class_codes`, and only
 * these two have a negative `tab_pos`.
 */
export const Tab = { popular: 1, lines: 2, players: 3, teams: 4, mainLines: 5, alternateLines: 6 } as const;

export const conflictClass: WireConflictClass = {
  code: CONFLICT_CLASS,
  market_classes: [
    { code: Tab.popular, tab_pos: 1, tab_name: 'Popular' },
    { code: Tab.lines, tab_pos: 2, tab_name: 'Game Lines', market_class_codes: [Tab.mainLines, Tab.alternateLines] },
    { code: Tab.players, tab_pos: 3, tab_name: 'Player Props' },
    { code: Tab.teams, tab_pos: 4, tab_name: 'Game Props' },
    { code: Tab.mainLines, tab_pos: -2, tab_name: 'Full Game' },
    { code: Tab.alternateLines, tab_pos: -3, tab_name: 'Alternate Lines' },
  ],
};
