import { useWindowDimensions, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { CollapsibleTabs, Tab } from '@/ui/CollapsibleTabs';
import { RegularHeaderNoBack } from '@/ui/RegularHeaderNoBack';
import { TabFlashList } from '@/ui/TabFlashList';
import { TabScrollView } from '@/ui/TabScrollView';
import { Text } from '@/ui/Text';
import type { TabExtra } from '@/ui/TopTabs';

import { renderRow, Rows, rowsOf } from '../Rows';

const subLabels = ['casey_rivers', '1,250.00', '840 XP'].map(
  (text): TabExtra =>
    function SubLabel({ isSelected }) {
      return <Text color={isSelected ? 'white' : 'secondaryParagraph'}>{text}</Text>;
    },
);

const header = (
  <View
    pointerEvents="none"
    style={{
      height: 200,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: AppTheme.colors.gameCardBackground,
    }}
  >
    <Text size={22} weight="bold">
      Collapsing header
    </Text>
  </View>
);

const picks = rowsOf('Pick', 1000);

/** Two levels, as on the Account tab. */
export const CollapsingTabs = () => (
  <View style={{ height: useWindowDimensions().height }}>
    <RegularHeaderNoBack title="My Account" />
    <CollapsibleTabs variant="wallet" extraComponents={subLabels}>
      <Tab name="Profile">
        <TabScrollView scrollEnabled={false}>
          <CollapsibleTabs header={header} minHeaderHeight={48} allowHeaderOverscroll>
            <Tab name="Picks">
              <TabFlashList data={picks} renderItem={renderRow} />
            </Tab>
            <Tab name="Stats">
              <TabScrollView>
                <Rows name="Figure" count={3} />
              </TabScrollView>
            </Tab>
            <Tab name="Badges">
              <TabFlashList data={rowsOf('Badge', 4)} renderItem={renderRow} />
            </Tab>
          </CollapsibleTabs>
        </TabScrollView>
      </Tab>
      <Tab name="Wallet">
        <TabScrollView>
          <Rows name="Transaction" count={30} />
        </TabScrollView>
      </Tab>
      <Tab name="Rewards">
        <TabScrollView>
          <Rows name="Reward" count={3} />
        </TabScrollView>
      </Tab>
    </CollapsibleTabs>
  </View>
);
