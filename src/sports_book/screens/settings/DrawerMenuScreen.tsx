import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { Constants } from '@/common/config/Constants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { HowToPlayModalService } from '@/screens/sports/shared/HowToPlayModalService';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { DrawerDescription } from './menu/DrawerDescription';
import { DrawerSocialButtons } from './menu/DrawerSocialButtons';
import { LogOutModal } from './menu/LogOutModal';
import { MenuItem } from './menu/MenuItem';
import { MenuSection } from './menu/MenuSection';

function showHowToPlay() {
  RootNavigation.goBack();
  HowToPlayModalService.show();
}

function redeem() {
  RootNavigation.goBack();
  ProfileVerificationUtils.handleVerificationPress('VerifyIdentityHomeScreen', true);
}

/** A row's screen takes the menu's place in the stack, so that Back returns to the Account tab. */
export function DrawerMenuScreen() {
  const isLightMode = useSelector(CoreSelectors.ServerAppUIModes.isLightEnabled);
  const logOutModal = useRef<ModalHandle>(null);

  return (
    <>
      <RegularHeader title="Menu" />
      <Screen testID="DrawerMenuScreen" preset="scroll" withAppInfo style={styles.page}>
        <MenuSection caption="GENERAL">
          <MenuItem label="How to Play" iconName="play" onPress={showHowToPlay} />
          <MenuItem
            label="Invite Friends"
            iconName="invite-friend"
            onPress={() => RootNavigation.replace('InviteFriendsScreen')}
          />
          {!isLightMode && <MenuItem label="Redeem Quarn Cash" iconName="withdraw" onPress={redeem} />}
          <MenuItem label="Settings" iconName="cog" onPress={() => RootNavigation.replace('SettingsScreen')} />
          <MenuItem label="Contact Us" iconName="envelope" onPress={() => RootNavigation.replace('ContactUsScreen')} />
          <MenuItem label="Log Out" iconName="logout" onPress={() => logOutModal.current?.show()} />
        </MenuSection>
        <MenuSection caption="LEGAL">
          <MenuItem
            label="Sports Prediction Rules"
            iconName="sport-balls"
            onPress={() => AppUtils.openUrlPreview(Constants.remoteUrls.sportPredictionRules)}
          />
          <MenuItem
            label="Policies, Rules and Agreements"
            iconName="doc"
            onPress={() => RootNavigation.replace('PrivacyPolicyScreen')}
          />
        </MenuSection>
        <DrawerSocialButtons />
        <DrawerDescription />
      </Screen>
      <LogOutModal ref={logOutModal} onModalClose={() => logOutModal.current?.hide()} />
    </>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 20, gap: 20 } });
