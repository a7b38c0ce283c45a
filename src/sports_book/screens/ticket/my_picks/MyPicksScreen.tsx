/*
 * Shows the user's picks in two tabs, active and settled, under a shared header. The currency
 * comes from the store and goes to both lists, as a prop and as the key. The header is outside the
 * keyed lists, so it stays mounted through a switch.
 */
import { useSelector } from 'react-redux';

import { PicksReportMode } from '@/server/api/PrivateCoreApi';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Screen } from '@/ui/screen/Screen';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';

import { MyPicksHeader } from './MyPicksHeader';
import { MyPicksList } from './MyPicksList';

export function MyPicksScreen() {
  const currency = useSelector(SportsBookSelectors.getCurrencyMode);

  // A switch remounts both lists, so neither a card nor a late page of the other currency can show.
  return (
    <>
      <MyPicksHeader />
      <Screen testID="MyPicksScreen">
        <CollapsibleTabs variant="standard">
          <Tab name="Active">
            <MyPicksList key={currency} mode={PicksReportMode.ACTIVE} currency={currency} />
          </Tab>
          <Tab name="Settled">
            <MyPicksList key={currency} mode={PicksReportMode.SETTLED} currency={currency} />
          </Tab>
        </CollapsibleTabs>
      </Screen>
    </>
  );
}
