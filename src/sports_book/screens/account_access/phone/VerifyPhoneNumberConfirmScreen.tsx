import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { Constants } from '@/common/config/Constants';
import { DevConstants } from '@/common/config/DevConstants';
import { showTextMessage } from '@/common/device/textMessage';
import type { ScreenProps } from '@/common/navigation/routes';
import { KeyboardBar } from '@/screens/account_access/KeyboardBar';
import { ResendCountdown } from '@/screens/account_access/ResendCountdown';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { SuccessOverlay } from '@/screens/account_access/SuccessOverlay';
import { AppTokensManager } from '@/server/api/AppTokensManager';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';
import { Text } from '@/ui/text/Text';

import { CodeInput } from './CodeInput';
import { isSignInMode, requestCode, signInWithCode } from './phoneRequests';
import { useResendCodeCountdown } from './useResendCodeCountdown';

const CODE_LENGTH = Constants.phoneVerificationCodeLength;

/** Asks for the SMS code, which is the password for a sign-in or the proof for a phone number claim. */
export function VerifyPhoneNumberConfirmScreen({ route }: ScreenProps<'VerifyPhoneNumberConfirmScreen'>) {
  const { phoneNumber, mode, secondsToResend } = route.params;
  const [code, setCode] = useState('');
  // A code can be used only once, so a step that fails after it was accepted is retried without it.
  const [isCodeAccepted, setCodeAccepted] = useState(false);
  const [resends, setResends] = useState(0);
  const countdown = useResendCodeCountdown(mode, secondsToResend);

  const goOn = () =>
    ProfileVerificationUtils.handlePhoneNumberSuccessVerificationSubmit(
      mode,
      CoreSelectors.userId(AppStore.staticGetState()),
    );
  const leaveSuccessPage = useOneAtATime(goOn);

  const submit = useOneAtATime(async () => {
    Keyboard.dismiss();
    if (isCodeAccepted) return goOn();
    if (isSignInMode(mode)) {
      const { is_error } = await signInWithCode(phoneNumber, code);
      setCodeAccepted(AppTokensManager.hasSavedCredentials);
      if (!is_error) await goOn();
    } else {
      const data = { verification_code: code };
      const { is_error } = await SportsBookBIF.blocking_confirm_primary_phone_number(data, phoneNumber);
      setCodeAccepted(!is_error);
    }
  });

  const sendNewCode = useOneAtATime(async () => {
    const sent = await requestCode(phoneNumber, mode);
    if (!sent) return;
    countdown.waitFor(sent.secondsToResend);
    setResends(resends + 1);
  });

  if (isCodeAccepted && !isSignInMode(mode)) {
    return <SuccessOverlay subtitle={'Phone Number\nVerified'} onPress={leaveSuccessPage} />;
  }
  return (
    <>
      <RegularHeader title="Verify Your Phone Number" />
      <Screen testID="VerifyPhoneNumberConfirmScreen">
        {DevConstants.isDevMode && <LocalServersText key={resends} phoneNumber={phoneNumber} />}
        <View style={styles.content}>
          <Text size={12} style={styles.instruction}>
            {`Enter the ${CODE_LENGTH}-digit code we just texted to your phone number: `}
            <Text size={12} weight="bold">
              {phoneNumber}
            </Text>
          </Text>
          <CodeInput value={code} onChange={setCode} />
          <WarningSubtitle
            color="white"
            subtitle="Do not share the code you receive with anyone. Quarn will never call to ask for this code."
          />
        </View>
        <KeyboardBar>
          {!isCodeAccepted &&
            (countdown.isRunning ? (
              <ResendCountdown timeLeft={countdown.timeLeft} />
            ) : (
              <Button label="Send New Code" type="secondary" onPress={sendNewCode} />
            ))}
          <Button label="Continue" disabled={!isCodeAccepted && code.length !== CODE_LENGTH} onPress={submit} />
        </KeyboardBar>
      </Screen>
    </>
  );
}

/** The local server sends no real SMS, so the browser shows its codes. */
function LocalServersText({ phoneNumber }: { readonly phoneNumber: string }) {
  useEffect(() => showTextMessage(`${ServerSettings.localOrigin}/texts/${phoneNumber}`), [phoneNumber]);
  return null;
}

const styles = StyleSheet.create({
  content: { flex: 1, padding: 15, gap: 15 },
  instruction: { lineHeight: 17 },
});
