import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { IdentityVerificationMode, PhoneVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

import { StepProgress } from './StepProgress';
import { useIsAttained } from './useIsAttained';
import { useStartIdentityCheck } from './useStartIdentityCheck';
import { VerifyAttributeRow } from './VerifyAttributeRow';

const verifyPhone = () =>
  RootNavigation.navigate('VerifyPhoneNumberScreen', { mode: PhoneVerificationMode.CONST_0_VERIFY_SIGNED_IN_USER });

/** The checklist before a first prize redemption. The ID check comes last. */
export function VerifyIdentityStatusScreen() {
  const { Attributes } = CoreSelectors;
  const email = useSelector(Attributes.emailValue);
  const phone = useSelector(Attributes.phoneValue);
  const isEmailVerified = ProfileVerificationUtils.checkIsProfileAttributeVerified(useSelector(Attributes.emailState));
  const isPhoneVerified = ProfileVerificationUtils.checkIsProfileAttributeVerified(useSelector(Attributes.phoneState));
  const isIdentityVerified = useIsAttained(IdentityVerificationMode.CONST_0_ANY_LEVEL);
  const startIdCheck = useStartIdentityCheck(IdentityVerificationMode.CONST_1_IDENTITY_DOCUMENT);

  return (
    <>
      <RegularHeader title="Verify Identity" />
      <Screen testID="VerifyIdentityStatusScreen" withTopShadow>
        <View style={styles.list}>
          <Text accessibilityRole="header" size={22} weight="bold">
            Account Details
          </Text>
          <VerifyAttributeRow
            label="Email Address:"
            value={email}
            subtitle={email ? 'Verify Your Email' : 'Add Email'}
            successLabel="Your email is verified"
            isVerified={isEmailVerified}
            onPress={() => RootNavigation.navigate('VerifyChangeEmailScreen')}
          />
          <VerifyAttributeRow
            label="Phone Number:"
            value={phone}
            subtitle={phone ? 'Verify Your Phone Number' : 'Add Phone Number'}
            successLabel="Your phone number is verified"
            isVerified={isPhoneVerified}
            onPress={verifyPhone}
          />
          {isEmailVerified && isPhoneVerified && (
            <VerifyAttributeRow
              label="Identity Verification:"
              value=""
              subtitle="Verify Your ID"
              successLabel="Your identification document is verified"
              isVerified={isIdentityVerified}
              onPress={startIdCheck}
            />
          )}
        </View>
        <StepProgress steps={[isEmailVerified, isPhoneVerified, isIdentityVerified]} />
      </Screen>
    </>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 25, paddingHorizontal: 15, gap: 28 } });
