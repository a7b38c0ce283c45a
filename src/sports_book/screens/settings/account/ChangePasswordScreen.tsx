import { useRef } from 'react';
import { Keyboard } from 'react-native';

import { backFromHere } from '@/common/navigation/backFromHere';
import { ScrollingForm } from '@/screens/settings/ScrollingForm';
import { SportsBookCommonBIF } from '@/server/api/SportsBookCommonBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { Button } from '@/ui/controls/Button';
import type { FormHandle } from '@/ui/form/FormScrollView';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { areAllValid } from '@/ui/form/ValidationState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

const newPasswordAutofill = { autoComplete: 'new-password', textContentType: 'newPassword' } as const;

/** The passwords are sent exactly as typed, without trimming. */
export function ChangePasswordScreen() {
  const [current, setCurrent, validateCurrent] = useValidatedInputState('', FormValidationUtils.validateOldPassword);
  const [next, setNext, validateNext] = useValidatedInputState('', (text: string) =>
    FormValidationUtils.validateNewPassword(text, current.value),
  );
  const [repeated, setRepeated, validateRepeated] = useValidatedInputState('', (text: string) =>
    FormValidationUtils.validateRepeatPassword(next.value, text),
  );
  const nextRef = useInputRef();
  const repeatedRef = useInputRef();
  const form = useRef<FormHandle>(null);

  const submit = useOneAtATime(async () => {
    Keyboard.dismiss();
    const goBack = backFromHere();
    const [old, chosen, again] = [validateCurrent(), validateNext(), validateRepeated()];
    if (!areAllValid([old, chosen, again])) return form.current?.showErrors();
    const { is_error } = await SportsBookCommonBIF.blockingChangePassword(old.value, chosen.value, again.value);
    if (is_error) return;
    AppUIShowModalDialogAction.dispatchShowInfoDialog(
      'Change Password Success',
      'Your password has been successfully changed.',
      goBack,
    );
  });

  return (
    <>
      <RegularHeader title="Change Password" />
      <Screen testID="ChangePasswordScreen" applyBottomInset>
        <ScrollingForm form={form} gap={20}>
          <Input.Password
            label="Current Password"
            autoComplete="current-password"
            validationState={current}
            nextInputRef={nextRef}
            onChangeText={setCurrent}
            onBlur={validateCurrent}
          />
          <Input.Password
            {...newPasswordAutofill}
            ref={nextRef}
            label="New Password"
            isHintIconShown
            validationState={next}
            nextInputRef={repeatedRef}
            onChangeText={setNext}
            onBlur={validateNext}
          />
          <Input.Password
            {...newPasswordAutofill}
            ref={repeatedRef}
            label="Confirm New Password"
            returnKeyType="go"
            validationState={repeated}
            onChangeText={setRepeated}
            onBlur={validateRepeated}
            onSubmitEditing={submit}
          />
          <Button label="Submit" onPress={submit} />
        </ScrollingForm>
      </Screen>
    </>
  );
}
