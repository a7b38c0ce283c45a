/*
 * Collects an email address, a path through the tree of subjects and a message, and sends them as
 * one feedback email. The email and the message each have a validated input state, while the path
 * is an array of validation states that SubjectsInput shows and edits level by level. Submitting
 * checks all three, shows the errors if one fails, and otherwise sends the email and confirms it
 * in a dialog that leads back.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';

import { texts_QuarnApp } from '@/common/errors/texts_QuarnApp';
import { backFromHere } from '@/common/navigation/backFromHere';
import type { ContactUsSubjectLine } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';
import { ScrollingForm } from '@/screens/settings/ScrollingForm';
import { SportsBookCommonBIF } from '@/server/api/SportsBookCommonBIF';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import type { FormHandle } from '@/ui/form/FormScrollView';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import type { ValidationState } from '@/ui/form/ValidationState';
import { areAllValid } from '@/ui/form/ValidationState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

import { SubjectsInput } from './SubjectsInput';

interface Props {
  readonly subjectLines: readonly ContactUsSubjectLine[];
  readonly initialMessage: string;
}

export function ContactUsForm({ subjectLines, initialMessage }: Props) {
  const primaryEmail = useSelector(CoreSelectors.Attributes.emailValue);
  const [email, setEmail, validateEmail] = useValidatedInputState(primaryEmail, FormValidationUtils.validateEmail);
  const [message, setMessage, validateMessage] = useValidatedInputState(
    initialMessage,
    FormValidationUtils.validateEmailMessage,
  );
  // Entry n belongs to level n of the tree, and a pick ID takes the place after the subject that
  // asks for it. The array starts empty, and SubjectsInput shows an untouched field for an entry
  // that is not there.
  const [path, setPath] = useState<readonly ValidationState[]>([]);
  const messageRef = useInputRef();
  const form = useRef<FormHandle>(null);

  // A change drops everything that was chosen or typed below it.
  const changePath = (index: number, value: string) =>
    setPath((old) => [...old.slice(0, index), FormValidationUtils.validateSubject(value)]);

  const submit = useOneAtATime(async () => {
    Keyboard.dismiss();
    // Taken before the first await, while the form is still where the user is, and handed to the
    // dialog for later.
    const goBack = backFromHere();
    // Both validators run before anything is decided, so one press marks each faulty field and not
    // just the first. Their results are used because the email and message of this render do not
    // yet include the check.
    const [address, text] = [validateEmail(), validateMessage()];
    const checkedPath = FormValidationUtils.validateSubjectLines(subjectLines, path);
    setPath(checkedPath);
    if (!areAllValid([address, text, ...checkedPath])) return form.current?.showErrors();

    // With the names A and B returned for the chosen path, the email's subject reads "A / B".
    const chosen = checkedPath.map(({ value }) => value);
    const { is_error } = await SportsBookCommonBIF.blockingSendPersonalizedEmailFeedback({
      email: address.value,
      subject: AppUtils.getSubjectsValues(subjectLines, chosen, 0).join(' / '),
      body: text.value,
    });
    // Nothing clears the fields, so after a failed request the user can submit the same input
    // again.
    if (is_error) return;
    AppUIShowModalDialogAction.dispatchShowInfoDialog(
      texts_QuarnApp.SCREEN_CONTACT_US__SUCCESS__TITLE__MESSAGE,
      texts_QuarnApp.SCREEN_CONTACT_US__SUCCESS__BODY__MESSAGE,
      goBack,
    );
  });

  return (
    <ScrollingForm form={form} gap={25}>
      <Input.Email autoComplete="email" validationState={email} onChangeText={setEmail} onBlur={validateEmail} />
      <SubjectsInput
        testID="SubjectsInput"
        subjectLines={subjectLines}
        validationStates={path}
        index={0}
        nextInputRef={messageRef}
        onValueChange={changePath}
      />
      <Input.TextArea
        ref={messageRef}
        label="Message"
        placeholder="How can we help you"
        returnKeyType="go"
        // Without this, the return key of a multi-line field types a line break.
        submitBehavior="blurAndSubmit"
        validationState={message}
        onChangeText={setMessage}
        onBlur={validateMessage}
        onSubmitEditing={submit}
      />
      <Button label="Submit" onPress={submit} />
    </ScrollingForm>
  );
}
