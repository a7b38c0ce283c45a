import { chunk } from 'es-toolkit/array';

import { CARD_COUNT } from '@/screens/community/leaderboards/geometry';

export type StandingsItem<Row> =
  { readonly type: 'first' | 'row'; readonly row: Row } | { readonly type: 'pair'; readonly rows: readonly Row[] };

/** Goes by position, not by rank: the leader, four pairs of cards, then one row per item. */
export const listItemsOf = <Row>(rows: readonly Row[]): StandingsItem<Row>[] => [
  ...rows.slice(0, 1).map((row) => ({ type: 'first' as const, row })),
  ...chunk(rows.slice(1, CARD_COUNT), 2).map((pair) => ({ type: 'pair' as const, rows: pair })),
  ...rows.slice(CARD_COUNT).map((row) => ({ type: 'row' as const, row })),
];
