import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { pressTab } from '@/app/home/pressTab';
import { AppTheme } from '@/common/AppTheme';
import { Balance } from '@/screens/shop/shared/Balance';
import { CurrencySwitch } from '@/screens/shop/shared/CurrencySwitch';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { TopTabs } from '@/ui/tabs/TopTabs';

import { MyPicksButton } from './MyPicksButton';

/** Tab widths, by position in the row. */
const WIDTHS = [130, 118, 102];
/** Wider, because this label would otherwise fill its tab from edge to edge. */
const PLAY_THROUGH_WIDTH = 150;

export function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const tabs = state.routes.map(({ key, name }, index) => ({
    value: index,
    label: descriptors[key]?.options.title ?? name,
    width: name === 'PlayThrough' ? PLAY_THROUGH_WIDTH : (WIDTHS[index] ?? 0),
  }));

  return (
    <View style={[styles.bar, { paddingTop: insets.top }]}>
      <View style={styles.header}>
        {isAuthenticated && <MyPicksButton />}
        <Balance testID="HomeTopTabs.Balance" />
        <CurrencySwitch testID="HomeTopTabs.CurrencySwitch" />
      </View>
      <TopTabs
        testID="HomeTopTabs."
        tabs={tabs}
        selectedTab={state.index}
        onTabPress={({ value }) =>
          pressTab({ state, navigation }, value, (name) => MixPanelGeneral.trackHomeTopTabItemPress(name))
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: AppTheme.colors.purple },
  header: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 10 },
});
