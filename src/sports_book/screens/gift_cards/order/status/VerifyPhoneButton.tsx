import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { Checkmark } from '@/ui/icons/Checkmark';
import { Text } from '@/ui/text/Text';

function verifyPhone() {
  RootNavigation.popToTop();
  RootNavigation.navigate('VerifyPhoneNumberScreen', { mode: PhoneVerificationMode.CONST_0_VERIFY_SIGNED_IN_USER });
}

/** Turns into a confirmation once the phone number is verified. */
export function VerifyPhoneButton() {
  const phoneState = useSelector(CoreSelectors.Attributes.phoneState);
  if (!ProfileVerificationUtils.checkIsProfileAttributeVerified(phoneState))
    return <Button label="Verify Phone Number" onPress={verifyPhone} />;

  return (
    <View style={styles.row}>
      <Checkmark />
      <Text size={16} color="secondaryParagraph" style={styles.text}>
        Your Phone number is now verified
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  text: { flexShrink: 1 },
});
