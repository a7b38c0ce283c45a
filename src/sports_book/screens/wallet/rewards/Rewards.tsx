import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { BalanceContainer } from './BalanceContainer';
import { EarnDescription } from './EarnDescription';
import { refreshChallenges } from './refreshChallenges';
import { SpendDescription } from './SpendDescription';

/** The Rewards page of the Account tab. */
export function Rewards() {
  useFocusEffect(useCallback(() => void refreshChallenges(), []));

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
