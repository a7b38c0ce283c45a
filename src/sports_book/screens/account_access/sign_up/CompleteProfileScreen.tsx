import { useRef } from 'react';
import { useSelector } from 'react-redux';

import { PhoneVerificationMode } from '@/common/codes/verificationModes';
import type { ScreenProps } from '@/common/navigation/routes';
import { followSignIn } from '@/screens/account_access/followSignIn';
import { FormPage } from '@/screens/account_access/FormPage';
import { enterApp } from '@/server/session/enterApp';
import { SignInResult } from '@/server/session/SignInResult';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import type { FormHandle } from '@/ui/form/FormScrollView';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { areAllValid } from '@/ui/form/ValidationState';
import { useHardwareBackHandling } from '@/ui/hooks/useHardwareBackHandling';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { TransparentRegularHeader } from '@/ui/screen/TransparentRegularHeader';

import { SignUpPromoInfo } from './SignUpPromoInfo';
import { TermsCheckBox } from './TermsCheckBox';
import { useSignUpFields } from './useSignUpFields';

/** The required sign-in step for an account that has no username yet. */
export function CompleteProfileScreen({ route }: ScreenProps<'CompleteProfileScreen'>) {
  const isLaunchedOnAppInit = route.params?.isLaunchedOnAppInit ?? false;
  const fields = useSignUpFields(useSelector(CoreSelectors.Miscellaneous.tempUserAccount)?.username);
  const [bonusCode, setBonusCode, validateCode] = useValidatedInputState('', FormValidationUtils.validateCouponCode);
  const form = useRef<FormHandle>(null);
  useHardwareBackHandling(undefined, isLaunchedOnAppInit);

  const submit = useOneAtATime(async () => {
    const verdicts = fields.validate();
    const code = validateCode();
    if (!areAllValid([...verdicts, code])) return form.current?.showErrors();
    // A check that ran after completion would report the user's own name as taken and block a retry.
    fields.availability.askSoon.cancel();
    const profile = { username: verdicts[0].value, referrer_hash: fields.referrer_hash, bonus_code: code.value };
    const answer = await SportsBookSignInBIF.blocking_v2_complete_profile_data(profile);
    // The form has no more fields to offer, even if the server still considers the profile incomplete.
    if (answer.resultCode === SignInResult.CONST_1903_PROFILE_NOT_COMPLETED) await enterApp();
    else await followSignIn(answer, PhoneVerificationMode.CONST_1_REQUIRED_AFTER_SIGN_UP);
  });

  return (
    <>
      <TransparentRegularHeader title="Complete Profile" isBackButtonHidden={isLaunchedOnAppInit} />
      <FormPage
        testID="CompleteProfileScreen"
        form={form}
        top={<SignUpPromoInfo isSmallImage />}
        buttons={
          <>
            <Button label="Continue" onPress={submit} />
            {isLaunchedOnAppInit && <Button label="Log Out" type="secondary" onPress={SportsBookSignInBIF.logout} />}
          </>
        }
      >
        <Input.RegularText {...fields.usernameInput} />
        <Input.DateOfBirth {...fields.birthdayInput} />
        <TermsCheckBox {...fields.termsInput} />
        <Input.CouponCode value={bonusCode.value} onChangeText={setBonusCode} onSubmitEditing={submit} />
      </FormPage>
    </>
  );
}
