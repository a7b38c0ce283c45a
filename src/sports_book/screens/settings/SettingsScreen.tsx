import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import { IdentityVerificationMode, PhoneVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { LinkifiedText } from '@/ui/text/LinkifiedText';

import { DeleteAccountModal } from './account/DeleteAccountModal';
import { UserCard } from './account/UserCard';
import { MenuItem } from './menu/MenuItem';
import { MenuSection } from './menu/MenuSection';

const DELETION_NOTE =
  'If you no longer wish to use Quarn, you can delete your account.\n<link>Tap here</link> to close your account yourself.';

export function SettingsScreen() {
  const identityStatus = useSelector(SportsBookSelectors.getIdentityVerificationStatus);
  const detailsStatus = useSelector(SportsBookSelectors.getPersonalDetailsVerificationStatus);
  const hasDetails = ProfileVerificationUtils.isPersonalDetailsVerified(detailsStatus);
  const verifyDetails = useOneAtATime(ProfileVerificationUtils.handlePersonalDetailsVerification);
  const deleteModal = useRef<ModalHandle>(null);

  function verifyId() {
    if (ProfileVerificationUtils.checkIsIdentityVerificationPending(identityStatus)) {
      RootNavigation.navigate('VerifyIdentityPendingScreen', {
        verificationMode: IdentityVerificationMode.CONST_1_IDENTITY_DOCUMENT,
      });
    } else {
      RootNavigation.navigate('VerifyIdHomeScreen');
    }
  }

  return (
    <>
      <RegularHeader title="Settings" />
      <Screen testID="SettingsScreen" preset="scroll" withAppInfo style={styles.page}>
        <UserCard testID="SettingsScreen.UserCard" />
        <MenuSection>
          <MenuItem
            label="Change Avatar"
            iconName="avatar"
            onPress={() => RootNavigation.navigate('ChangeAvatarScreen')}
          />
          <MenuItem
            label="Change Password"
            iconName="lock"
            onPress={() => RootNavigation.navigate('ChangePasswordScreen')}
          />
          <MenuItem
            label="Verify / Change Email"
            iconName="envelope"
            onPress={() => RootNavigation.navigate('VerifyChangeEmailScreen')}
          />
          <MenuItem
            label="Verify / Change Phone Number"
            iconName="phone"
            onPress={() =>
              RootNavigation.navigate('VerifyPhoneNumberScreen', {
                mode: PhoneVerificationMode.CONST_0_VERIFY_SIGNED_IN_USER,
              })
            }
          />
          <MenuItem
            label={hasDetails ? 'View My Account Details' : 'Verify My Account Details'}
            iconName="user-outline"
            onPress={hasDetails ? () => RootNavigation.navigate('PersonalDetailsScreen') : verifyDetails}
          />
          <MenuItem label="Verify My ID" iconName="verify-id" onPress={verifyId} />
          <MenuItem
            label="Privacy Settings"
            iconName="shield"
            onPress={() => RootNavigation.navigate('PrivacySettingsScreen')}
          />
          <MenuItem
            label="Reactions Settings"
            iconName="reactions-settings"
            onPress={() => RootNavigation.navigate('ReactionsSettingsScreen')}
          />
        </MenuSection>
        <LinkifiedText
          text={DELETION_NOTE}
          handlers={[() => deleteModal.current?.show()]}
          size={12}
          color="secondaryParagraph"
          linkColor="goldGradient"
          style={styles.note}
        />
      </Screen>
      <DeleteAccountModal ref={deleteModal} onModalClose={() => deleteModal.current?.hide()} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 10, paddingBottom: 20, gap: 12 },
  note: { marginHorizontal: 15, lineHeight: 17 },
});
