import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { pressTab } from '@/app/home/pressTab';
import { AppTheme } from '@/common/AppTheme';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppSelectors } from '@/store/selectors/AppSelectors';

import { homeTabs } from './homeTabs';
import { NonAuthedPlaque } from './NonAuthedPlaque';
import { TabIndicator } from './TabIndicator';
import { TabItem } from './TabItem';

export function TabBar({ state, navigation }: BottomTabBarProps) {
  const height = AppTheme.BOTTOM_TAB_BAR_HEIGHT + useSafeAreaInsets().bottom;
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);

  const onLeave = (toRouteName: string) => {
    if (isAuthenticated) void PrivateCoreApi.safeBackgroundRefreshUserProfile();
    MixPanelGeneral.trackBottomTabItemPress(toRouteName);
  };

  return (
    <>
      {!isAuthenticated && <NonAuthedPlaque bottom={height} />}
      <View style={{ height }}>
        <TabIndicator index={state.index} />
        <View role="tablist" style={styles.items}>
          {homeTabs.map((tab, index) => (
            <TabItem
              key={tab.name}
              tab={tab}
              isFocused={index === state.index}
              onPress={() => pressTab({ state, navigation }, index, onLeave)}
            />
          ))}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ items: { flexDirection: 'row', height: AppTheme.BOTTOM_TAB_BAR_HEIGHT } });
