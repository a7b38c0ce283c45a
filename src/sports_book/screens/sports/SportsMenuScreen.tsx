import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { ScreenProps } from '@/common/navigation/routes';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';
import { Screen } from '@/ui/screen/Screen';
import { ScreenShadow } from '@/ui/screen/ScreenShadow';

import { MajorLeagueItem } from './menu/MajorLeagueItem';

/** The leagues by sport. The counts are a snapshot from when the menu opened. */
export function SportsMenuScreen({ route }: ScreenProps<'SportsMenuScreen'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <HeaderContainer backButtonType="cross" contentPosition="between">
        <HeaderTitle title="All Sports" />
        <HeaderButton iconName="magnify" onPress={() => RootNavigation.navigate('SearchEventScreen')} />
      </HeaderContainer>
      <Screen testID="SportsMenuScreen" withTopShadow>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: bottom }}>
          {route.params.preMatchLeagues.map((group) => (
            <MajorLeagueItem key={group.skinId} leagueConfig={group} />
          ))}
        </ScrollView>
        <ScreenShadow fillColor="purple" style={{ height: bottom }} />
      </Screen>
    </>
  );
}
