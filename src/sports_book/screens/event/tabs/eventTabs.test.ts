import { eventTabsOf, type TabChoice, type TabFacts } from './eventTabs';

const marketClass = (code: number, tab_pos: number, tab_name: string, market_class_codes: number[] | null = null) => ({
  code,
  tab_pos,
  tab_name,
  market_class_codes,
});

const visitor: TabFacts = {
  hasFavorites: false,
  hasChat: false,
  hasSummary: false,
  hasBoosted: false,
  conflictClass: {
    code: 1,
    market_classes: [
      marketClass(1, 2, 'Lines', [5, 4, 6, 7, 2]),
      marketClass(2, 1, 'Popular'),
      marketClass(3, 3, 'Empty'),
      marketClass(4, -2, 'Full'),
      marketClass(5, -3, 'Half'),
      marketClass(6, -1, 'Hidden'),
      marketClass(7, -4, 'Overtime'),
      marketClass(8, 0, 'Unlisted'),
    ],
  },
  marketsMap: { 1: [], 2: [], 4: [], 5: [], 6: [], 8: [] },
};
const player = { hasFavorites: true, hasChat: true };
const everything = { ...player, hasSummary: true, hasBoosted: true };
const BOOSTED = -1002;

// The tab in effect is in brackets; the sub tabs follow the slash.
test.each<[string, Partial<TabFacts>, TabChoice, string]>([
  ['a visitor', {}, {}, '[Popular] Lines'],
  ['every built-in tab', everything, {}, 'Favorites Chat Summary Boosted [Popular] Lines'],
  ['no markets', { ...player, marketsMap: {} }, {}, 'Favorites [Chat]'],
  ['no markets and no chat', { hasFavorites: true, marketsMap: {} }, {}, '[Favorites]'],
  ['an unknown conflict class', { ...player, conflictClass: null }, {}, 'Favorites Chat'],
  ['a visitor’s initial tab', { hasSummary: true, initialTabIndex: 0 }, {}, '[Summary] Popular Lines'],
  [
    'an initial tab after Chat',
    { ...everything, initialTabIndex: 1 },
    {},
    'Favorites Chat [Summary] Boosted Popular Lines',
  ],
  ['an initial tab that does not exist', { initialTabIndex: 2 }, {}, '[Popular] Lines'],
  ['a chosen tab', { hasBoosted: true }, { main: BOOSTED, sub: 5 }, '[Boosted] Popular Lines'],
  ['a chosen tab that is gone', {}, { main: BOOSTED }, '[Popular] Lines'],
  ['sub tabs', {}, { main: 1 }, 'Popular [Lines] / [Full] Half'],
  ['a chosen sub tab', {}, { main: 1, sub: 5 }, 'Popular [Lines] / Full [Half]'],
  ['a chosen sub tab without markets', { marketsMap: { 1: [], 5: [] } }, { main: 1, sub: 4 }, '[Lines] / [Half]'],
])('the tabs with %s', (_, facts, choice, expected) => {
  const { mainTabs, mainTab, subTabs, subTab } = eventTabsOf({ ...visitor, ...facts }, choice);
  const rows = [mainTabs, subTabs].map((tabs) =>
    tabs.map((tab) => (tab === mainTab || tab === subTab ? `[${tab.label}]` : tab.label)).join(' '),
  );
  expect(rows.filter(Boolean).join(' / ')).toBe(expected);
});
