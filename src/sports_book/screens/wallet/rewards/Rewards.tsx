import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { BalanceContainer } from './BalanceContainer';
import { EarnDescription } from './EarnDescription';
import { SpendDescription } from './SpendDescription';

/** The Rewards page of the Account tab. */
export const Rewards = () => (
  <TabScrollView testID="Rewards" scrollEnabled={false}>
    <CollapsibleTabs variant="standard" header={<BalanceContainer />} allowHeaderOverscroll>
      <Tab name="Earn">
        <EarnDescription />
      </Tab>
      <Tab name="Spend">
        <SpendDescription />
      </Tab>
    </CollapsibleTabs>
  </TabScrollView>
);
