/*
 * Draws the top bar of My Picks: a back chevron, the title, and a group with a settings button and
 * the currency switch. The button opens the reactions settings screen. The switch takes no
 * callback here, so this header learns nothing of the choice.
 */
import { StyleSheet, View } from 'react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { CurrencySwitch } from '@/screens/shop/shared/CurrencySwitch';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';

export const MyPicksHeader = () => (
  <HeaderContainer backButtonType="chevron-left" contentPosition="between">
    <HeaderTitle title="My Picks" />
    <View style={styles.controls}>
      <HeaderButton
        iconName="cog"
        iconSize={18}
        variant="semi-transparent"
        accessibilityLabel="Reaction settings"
        onPress={() => RootNavigation.navigate('ReactionsSettingsScreen')}
      />
      <CurrencySwitch testID="MyPicksHeader.CurrencySwitch" />
    </View>
  </HeaderContainer>
);

const styles = StyleSheet.create({ controls: { flexDirection: 'row', alignItems: 'center', gap: 15 } });
