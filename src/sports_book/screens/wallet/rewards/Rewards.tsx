import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { BalanceContainer } from './BalanceContainer';
import { EarnDescription } from './EarnDescription';
import { SpendDescription } from './SpendDescription';

/** The Rewards page of the Account tab. */
export function Rewards() {
  // A pick or midnight may have changed how many challenges are open.
  useFocusEffect(useCallback(() => void SportsBookBIF.blocking_load_public_challenges_report(), []));

  return (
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
}
