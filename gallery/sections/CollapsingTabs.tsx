/*
 * Nests one set of collapsible tabs inside the first tab of another, to exercise scrolling across
 * both levels. The outer Profile tab has its own scrolling switched off, which leaves vertical
 * movement to the inner lists. The outermost view takes the window's height because the page
 * around it is a ScrollView, which sets no height limit for its content.
 */
import { useWindowDimensions, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { RegularHeaderNoBack } from '@/ui/screen/RegularHeaderNoBack';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { TabFlashList } from '@/ui/tabs/TabFlashList';
import { TabScrollView } from '@/ui/tabs/TabScrollView';
import type { TabExtra } from '@/ui/tabs/TopTabs';
import { Text } from '@/ui/text/Text';

import { renderRow, Rows, rowsOf } from '../Rows';

/**
 * Creates one component per text, in the order of the outer tabs: the name for Profile, the amount
 * for Wallet, the XP for Rewards. Doing this at module load keeps each component's identity
 * stable; new functions on each render would make React remount the labels.
 */
const subLabels = ['casey_rivers', '1,250.00', '840 XP'].map(
  (text): TabExtra =>
    function SubLabel({ isSelected }) {
      return <Text color={isSelected ? 'white' : 'secondaryParagraph'}>{text}</Text>;
    },
);

/**
 * At 200 high against a minHeaderHeight of 48, it leaves 152 to collapse. With pointerEvents off,
 * the header is not a touch target itself.
 */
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

/**
 * Built once, so the list receives the same array on each render. At 50 per row it stands for
 * 50,000 of scroll height.
 */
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
