import { useFocusEffect } from '@react-navigation/native';

import { useReloadWhileOpen } from '@/ui/hooks/useReloadWhileOpen';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TabScrollView } from '@/ui/tabs/TabScrollView';

import { BalanceContainer } from './BalanceContainer';
import { EarnDescription } from './EarnDescription';
import { refreshChallenges } from './refreshChallenges';
import { SpendDescription } from './SpendDescription';

const refresh = () => void refreshChallenges();

/** The Rewards page of the Account tab. */
export function Rewards() {
  useFocusEffect(refresh);
  useReloadWhileOpen('rewards', refresh);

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
