import { useState } from 'react';

import { Constants } from '@/common/config/Constants';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { Button } from '@/ui/controls/Button';
import type { IconName } from '@/ui/icons/IconName';
import { TabFilter, type TabFilterItem } from '@/ui/tabs/TabFilter';
import { TopTabs } from '@/ui/tabs/TopTabs';

import { Specimen } from '../Specimen';

const tabs = [
  { value: 'picks', label: 'Make Free Picks', width: 130 },
  { value: 'leaderboards', label: 'Leaderboards', width: 118 },
  { value: 'challenges', label: 'Challenges', width: 102 },
];

const marketGroups: TabFilterItem[] = [
  { value: Constants.favoriteTabCode, label: '' },
  ...['Popular', 'Game Lines', 'Player Props', 'Halves', 'Quarters', 'Specials'].map((label) => ({
    value: label,
    label,
  })),
];

const arenaIcons: Record<string, IconName> = {
  Summary: 'list',
  Friends: 'user-solid',
  Hoops: 'basketball',
  Soccer: 'soccer',
};
const arenas = Object.entries(arenaIcons).map(([label, iconName]): TabFilterItem => ({
  value: label,
  label,
  iconConfig: { type: 'local', iconName, size: 18 },
}));

export function TabBars() {
  const [tab, setTab] = useState('picks');
  const [group, setGroup] = useState(marketGroups[1]);
  const [arena, setArena] = useState(arenas[0]);
  return (
    <>
      <Specimen title="TopTabs" edgeToEdge>
        <TopTabs tabs={tabs} selectedTab={tab} onTabPress={({ value }) => setTab(value)} />
      </Specimen>
      <Specimen title="Currency mode" row>
        <Button
          label="Coins"
          size="small"
          color="gold"
          onPress={() => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(333)}
        />
        <Button
          label="Cash"
          size="small"
          color="tertiary"
          onPress={() => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(331)}
        />
      </Specimen>
      <Specimen title="TabFilter: plain, with icons, glowing" edgeToEdge>
        <TabFilter data={marketGroups} selectedValue={group} onPress={setGroup} />
        <TabFilter data={arenas} selectedValue={arena} onPress={setArena} borderColor="purpleLight" />
        <TabFilter data={arenas} selectedValue={arena} onPress={setArena} isGlowingTabBar />
      </Specimen>
    </>
  );
}
