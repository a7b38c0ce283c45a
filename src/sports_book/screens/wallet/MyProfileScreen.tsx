import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';
import { Screen } from '@/ui/screen/Screen';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';
import { CollapsibleTabs, type CollapsibleTabsHandle, Tab } from '@/ui/tabs/CollapsibleTabs';

import { Profile } from './profile/Profile';
import { Rewards } from './rewards/Rewards';
import { tabLabels } from './tabLabels';
import { Wallet } from './Wallet';

type Routes = Pick<ReactNavigation.RootParamList, 'PROFILE'>;

/** The Account tab. Signing out unmounts its pages, so the next user finds none of their state. */
export function MyProfileScreen() {
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  const tabs = useRef<CollapsibleTabsHandle>(null);
  const navigation = useNavigation<NavigationProp<Routes>>();
  const shouldOpenWallet = useRoute<RouteProp<Routes>>().params?.shouldOpenWallet;
  useEffect(() => {
    if (!shouldOpenWallet) return;
    tabs.current?.jumpToTab('Wallet');
    navigation.setParams({ shouldOpenWallet: false });
  }, [shouldOpenWallet, navigation]);

  if (!isAuthenticated) return <NonAuthedScreen />;

  return (
    <>
      <HeaderContainer backButtonType="none" contentPosition="between">
        <HeaderTitle title="My Account" noMargin />
        <HeaderButton iconName="burger" onPress={() => RootNavigation.navigate('DrawerMenuScreen')} />
      </HeaderContainer>
      <Screen testID="MyProfileScreen">
        <CollapsibleTabs ref={tabs} variant="wallet" extraComponents={tabLabels}>
          <Tab name="Profile">
            <Profile />
          </Tab>
          <Tab name="Wallet">
            <Wallet />
          </Tab>
          <Tab name="Rewards">
            <Rewards />
          </Tab>
        </CollapsibleTabs>
      </Screen>
    </>
  );
}

function NonAuthedScreen() {
  const { top } = useSafeAreaInsets();
  const bottom = useNonAuthedPlaqueHeight();
  return (
    <View testID="NonAuthedScreen" style={[styles.filling, { paddingTop: top, paddingBottom: bottom }]}>
      <Image source={require('@/assets/pictures/profile/unauthorized.webp')} style={StyleSheet.absoluteFill} />
      <Image
        source={require('@/assets/pictures/profile/visitor.webp')}
        accessibilityLabel="Your picks. Your rewards."
        contentFit="contain"
        style={styles.filling}
      />
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
