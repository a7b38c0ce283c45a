import { Constants } from '@/common/config/Constants';
import type {
  Data__SB_ConflictClassDef,
  Data__SB_ConflictMarketClassDef,
} from '@/model/config/AdapterSBConflictClassDef';
import { AppUtils } from '@/store/AppUtils';
import type { MarketsByClassCode } from '@/store/selectors/sportsBook/marketSelectors';
import type { TabFilterItem } from '@/ui/tabs/TabFilter';

export type EventTab = TabFilterItem<number>;

const NO_TAB: EventTab = { value: -1, label: '' };

export interface TabFacts {
  readonly hasFavorites: boolean;
  readonly hasChat: boolean;
  readonly hasSummary: boolean;
  readonly hasBoosted: boolean;
  readonly conflictClass: Data__SB_ConflictClassDef | null;
  readonly marketsMap: MarketsByClassCode;
  /** The position of the tab to open with, not counting Chat. */
  readonly initialTabIndex?: number;
}

/** The values of the tabs that the user chose. Either may name a tab that no longer exists. */
export interface TabChoice {
  readonly main?: number;
  readonly sub?: number;
}

const builtInTabs = [
  { fact: 'hasFavorites', tab: { value: Constants.favoriteTabCode, label: 'Favorites' } },
  { fact: 'hasChat', tab: { value: Constants.chatTabCode, label: 'Chat' } },
  { fact: 'hasSummary', tab: { value: Constants.summaryTabCode, label: 'Summary' } },
  { fact: 'hasBoosted', tab: { value: Constants.boostedTabCode, label: 'Boosted' } },
] as const;

const toTab = ({ code, tab_name }: Data__SB_ConflictMarketClassDef): EventTab => ({ value: code, label: tab_name });

function defaultTabOf(tabs: readonly EventTab[], builtInCount: number, facts: TabFacts) {
  const { initialTabIndex = -1, hasChat, conflictClass } = facts;
  const requested = initialTabIndex === -1 ? undefined : tabs[initialTabIndex + (hasChat ? 1 : 0)];
  const usual = conflictClass && (tabs[builtInCount] ?? tabs[1] ?? tabs[0]);
  return requested ?? usual ?? NO_TAB;
}

/** Both rows of tabs, and the tab in effect in each. */
export function eventTabsOf(facts: TabFacts, choice: TabChoice) {
  const classes = facts.conflictClass?.market_classes.filter(({ code }) => code in facts.marketsMap) ?? [];
  const builtIn = builtInTabs.filter(({ fact }) => facts[fact]).map(({ tab }) => tab);
  const mainClasses = classes.filter(({ tab_pos }) => tab_pos > 0);
  const mainTabs = [...builtIn, ...AppUtils.sortMarketTabs(mainClasses, 'asc').map(toTab)];
  const mainTab = mainTabs.find(({ value }) => value === choice.main) ?? defaultTabOf(mainTabs, builtIn.length, facts);

  const subCodes = mainClasses.find(({ code }) => code === mainTab.value)?.market_class_codes ?? [];
  const subClasses = subCodes.flatMap((sub) => classes.find(({ code, tab_pos }) => code === sub && tab_pos < -1) ?? []);
  const subTabs = AppUtils.sortMarketTabs(subClasses, 'desc').map(toTab);
  const subTab = subTabs.find(({ value }) => value === choice.sub) ?? subTabs.at(0);

  return { mainTabs, mainTab, subTabs, subTab };
}
