import { AppUtils } from '@/store/AppUtils';

import { type TabExtra, type TopTab, TopTabs } from './TopTabs';

export interface TabBarLook {
  readonly variant?: TopTab['variant'];
  /** One for each tab, under its label; only the variant "wallet" has room for them. */
  readonly extraComponents?: readonly TabExtra[];
  readonly testID?: string;
}

interface Props extends TabBarLook {
  readonly tabNames: readonly string[];
  readonly focusedTab: string;
  readonly onTabPress: (name: string) => void;
}

/** The bar of `CollapsibleTabs`: tabs of equal width, labelled with their names. */
export function CollapsibleTabBar({ tabNames, focusedTab, onTabPress, variant, extraComponents, testID }: Props) {
  const tabs = tabNames.map((name, index) => ({
    value: name,
    label: name,
    width: AppUtils.deviceWidth / tabNames.length,
    variant,
    ExtraComponent: variant === 'wallet' ? extraComponents?.[index] : undefined,
  }));
  return (
    <TopTabs
      testID={testID && `${testID}.TopTabs`}
      tabs={tabs}
      selectedTab={focusedTab}
      size={16}
      onTabPress={(tab) => onTabPress(tab.value)}
    />
  );
}
