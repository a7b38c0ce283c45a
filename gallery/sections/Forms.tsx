/*
 * Wires the form widgets to live local state so that they can be typed into and validated. For
 * most text fields the hook supplies a state, a setter and a check: typing calls the setter,
 * leaving the field calls the check, and the state goes back in as validationState. Phone, code
 * and search text are plain strings with no validator. Nothing is submitted, and the values are
 * gone once the component unmounts.
 */
import { useState } from 'react';

import { AppUtils } from '@/store/AppUtils';
import { SearchBar } from '@/ui/controls/SearchBar';
import { SelectDate } from '@/ui/form/calendar/SelectDate';
import { FormValidationUtils } from '@/ui/form/FormValidationUtils';
import { Input } from '@/ui/form/Input';
import { useInputRef } from '@/ui/form/useInputRef';
import { useValidatedInputState } from '@/ui/form/useValidatedInputState';

import { Specimen } from '../Specimen';

/**
 * Converted once at module load. The value of each resulting entry is what the select's lookup
 * compares with the stored subject.
 */
const subjects = AppUtils.convertStringArrayToSelectArray([
  'Account and profile',
  'Picks and grading',
  'Prize redemption',
  'Promotions and bonuses',
  'Technical problem',
  'Other',
]);

export function Forms() {
  // The whole state object is handed to the input, not just its text, so the field can show the
  // outcome of validation beside the value.
  const [username, setUsername, checkUsername] = useValidatedInputState('', FormValidationUtils.validateUsername);
  const [birthday, setBirthday, checkBirthday] = useValidatedInputState('', FormValidationUtils.validateDateOfBirth);
  const [email, setEmail, checkEmail] = useValidatedInputState('', FormValidationUtils.validateEmail);
  const [password, setPassword, checkPassword] = useValidatedInputState('', FormValidationUtils.validateNewPassword);
  // The check function is left out here, because the select reports a choice and has no blur
  // handler.
  const [subject, setSubject] = useValidatedInputState('', FormValidationUtils.validateSubject);
  const [message, setMessage, checkMessage] = useValidatedInputState('', FormValidationUtils.validateEmailMessage);
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  // Shared by both search bars: pressing the first writes "Coffee", which then appears in the
  // second, and closing the second resets it to an empty string.
  const [query, setQuery] = useState('');
  // Each ref is used twice, on its own field and as nextInputRef of the field before. The chain
  // runs username, birthday, email, password, and ends there; a new field in between needs both
  // links changed.
  const birthdayRef = useInputRef();
  const emailRef = useInputRef();
  const passwordRef = useInputRef();

  // The select's onSelect is in two stages: it takes a value and returns a function, and only
  // calling that function stores the value. The selected item is looked up on each render, and
  // find gives undefined when no entry matches the stored subject.
  return (
    <>
      <Specimen title="Input">
        <Input.RegularText
          label="Username"
          validationState={username}
          nextInputRef={birthdayRef}
          onChangeText={setUsername}
          onBlur={checkUsername}
        />
        <Input.DateOfBirth
          ref={birthdayRef}
          validationState={birthday}
          nextInputRef={emailRef}
          onChangeText={setBirthday}
          onBlur={checkBirthday}
        />
        <Input.Email
          ref={emailRef}
          validationState={email}
          nextInputRef={passwordRef}
          onChangeText={setEmail}
          onBlur={checkEmail}
        />
        <Input.Password
          ref={passwordRef}
          label="Password"
          isHintIconShown
          validationState={password}
          onChangeText={setPassword}
          onBlur={checkPassword}
        />
        <Input.PhoneNumber label="Phone Number" value={phone} onChangeText={setPhone} />
        <Input.CouponCode value={code} onChangeText={setCode} />
        <Input.Select
          label="Subject"
          data={subjects}
          selectedItem={subjects.find(({ value }) => value === subject.value)}
          validationState={subject}
          onSelect={(value) => () => setSubject(value)}
        />
        <Input.TextArea
          label="Message"
          placeholder="How can we help you"
          validationState={message}
          onChangeText={setMessage}
          onBlur={checkMessage}
        />
      </Specimen>
      <Specimen title="SearchBar: a button, and a field" edgeToEdge>
        <SearchBar onPress={() => setQuery('Coffee')} />
        <SearchBar placeholder="Search" value={query} onChangeText={setQuery} onClosePress={() => setQuery('')} />
      </Specimen>
      <Specimen title="SelectDate" edgeToEdge>
        <SelectDate shouldDisplayDate onDateChange={() => {}} />
      </Specimen>
    </>
  );
}
