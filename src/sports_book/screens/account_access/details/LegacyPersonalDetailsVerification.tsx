import { mapValues } from 'es-toolkit/object';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { UpdatePersonalDataMode } from '@/common/codes/AppEnumerations';
import { DataReq__SB_Update_Personal_Data } from '@/model/protocol/requestData';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { type FormHandle, FormScrollView } from '@/ui/form/FormScrollView';
import { FormValidationUtils as Check } from '@/ui/form/FormValidationUtils';
import { FormValidators } from '@/ui/form/FormValidators';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import { useInputRef } from '@/ui/form/useInputRef';
import { useInputSelectState } from '@/ui/form/useInputSelectState';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';
import { areAllValid, valid, type ValidationState } from '@/ui/form/ValidationState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';

/** Keeps the next field in view above the keyboard too. */
const KEYBOARD_GAP = 70;

const validateName = (text: string) => Check.validateName(text, true);

/** The props of a text field. `onBlur` validates it and returns the result. */
function useTextField(initialText: string, validator: (text: string) => ValidationState) {
  const [validationState, onChangeText, onBlur] = useValidatedInputState(initialText, validator);
  // An iPhone corrects a word as the user leaves its field, and a saved name cannot be changed.
  return { validationState, onChangeText, onBlur, autoCorrect: false };
}

/** The app's own form. The reply to a save carries the new status, which decides what the screen shows next. */
export function LegacyPersonalDetailsVerification() {
  const stored = useSelector(SportsBookSelectors.getProfilePersonalDetails);
  const firstName = useTextField(stored.first_name, validateName);
  const lastName = useTextField(stored.last_name, validateName);
  const [state, selectState, validateState] = useInputSelectState(stored.country_state, Check.validateUSAState);
  const [birthday, setBirthday, validateBirthday] = useValidatedInputState(
    stored.date_of_birth,
    Check.validateDateTime,
  );
  const address = useTextField(stored.address_1, (text) => Check.validateAddress(text, true));
  const extraAddress = useTextField(stored.address_2, Check.validateExtendedAddress);
  const city = useTextField(stored.city, Check.validateCity);
  const zipcode = useTextField(stored.zip_code, Check.validateZipcode);

  const lastNameRef = useInputRef();
  const extraAddressRef = useInputRef();
  const cityRef = useInputRef();
  const zipcodeRef = useInputRef();
  const form = useRef<FormHandle>(null);
  const { bottom } = useSafeAreaInsets();

  const save = useOneAtATime(async () => {
    const verdicts = {
      first_name: firstName.onBlur(),
      last_name: lastName.onBlur(),
      country_state: validateState(),
      country_code: valid('USA'),
      date_of_birth: validateBirthday(),
      address_2: extraAddress.onBlur(),
      address_1: address.onBlur(),
      city: city.onBlur(),
      zip_code: zipcode.onBlur(),
    };
    if (!areAllValid(Object.values(verdicts))) return form.current?.showErrors();
    await SportsBookBIF.blocking_update_personal_data({
      ...DataReq__SB_Update_Personal_Data.EMPTY,
      mode: UpdatePersonalDataMode.CONST_1072_UPDATE_ACCOUNT_DETAILS,
      info: mapValues(verdicts, ({ value }) => value),
    });
  });

  return (
    <FormScrollView
      form={form}
      bottomOffset={KEYBOARD_GAP}
      contentContainerStyle={[styles.content, { paddingBottom: 15 + bottom }]}
    >
      <LabelSeparator label="Enter Account Details" />
      <View style={styles.fields}>
        <LegacyInput.RegularText {...firstName} placeholder="First Name" nextInputRef={lastNameRef} />
        <LegacyInput.RegularText {...lastName} ref={lastNameRef} placeholder="Last Name" />
        <LegacyInput.StateSelect validationState={state} onSelect={selectState} />
        <LegacyInput.DateTime
          placeholder="Date of Birth"
          validationState={birthday}
          onChange={setBirthday}
          onBlur={validateBirthday}
        />
        <LegacyInput.RegularText {...address} placeholder="Address" nextInputRef={extraAddressRef} />
        <LegacyInput.RegularText
          {...extraAddress}
          ref={extraAddressRef}
          placeholder="Additional Address"
          nextInputRef={cityRef}
        />
        <LegacyInput.RegularText {...city} ref={cityRef} placeholder="City" nextInputRef={zipcodeRef} />
        <LegacyInput.RegularText
          {...zipcode}
          ref={zipcodeRef}
          placeholder="Zipcode"
          maxLength={5}
          keyboardType="number-pad"
          returnKeyType="done"
          onChangeText={(text) => zipcode.onChangeText(FormValidators.numericalReplacement(text))}
          onSubmitEditing={save}
        />
      </View>
      <Button label="Save" onPress={save} />
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 15, paddingHorizontal: 15 },
  fields: { gap: 10, marginBottom: 25 },
});
