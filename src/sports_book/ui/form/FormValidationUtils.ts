import { TimeUtils } from '@/common/time/TimeUtils';
import type { ContactUsSubjectLine } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppUtils } from '@/store/AppUtils';

import { FormValidators, type WithdrawMethodKey } from './FormValidators';
import { TLocalWithdrawalBankAccountType } from './TLocalWithdrawalBankAccountType';
import { invalid, valid, validIf, type ValidationState } from './ValidationState';

const { isRequired, isLengthRequired, isBetweenLength, isStringNumerical, isAdult } = FormValidators;

const REQUIRED = 'This field is required.';
const PASSWORD = 'Your password';

type Check = (text: string) => ValidationState;

/** Runs the checks in order and returns the first failure. */
function inOrder(text: string, ...checks: readonly Check[]): ValidationState {
  for (const check of checks) {
    const verdict = check(text);
    if (!verdict.isValid) return verdict;
  }
  return valid(text);
}

const exactly = (length: number) => (text: string) => isLengthRequired(text, length);
const between = (min: number, max: number, name?: string) => (text: string) => isBetweenLength(text, min, max, name);
const unlessEmpty = (check: Check) => (text: string) => (text ? check(text) : valid(text));
const isFree = (isAvailable: boolean, message: string) => (text: string) => validIf(text, isAvailable, message);

const required = (text: string) => isRequired(text);
const requiredTrimmed = (text: string) => isRequired(text.trim());
const chosen = <Value>(value: Value) => validIf(value, !!value, REQUIRED);

/**
 * `records` has one field per subject level, plus the typed pick id after a subject that is about a pick. Returns them
 * unchanged, or ending with an error at the first level that has no value.
 */
function validateSubjectLines(
  subjectLines: readonly ContactUsSubjectLine[],
  records: readonly ValidationState[],
  level = 0,
): readonly ValidationState[] {
  const checkedUpTo = (last: number) => {
    const verdict = isRequired(records[last]?.value);
    return verdict.isValid ? records : [...records.slice(0, last), verdict];
  };
  const values = records.map(({ value }) => value);
  if (!values[level]?.trim()) return checkedUpTo(level);

  const subject = AppUtils.getSubjectLineByIndex(subjectLines, values, level);
  if (subject?.type === 'select') return validateSubjectLines(subject.subject_lines, records, level + 1);
  return subject?.type === 'option' ? records : checkedUpTo(level + 1);
}

/** One validator for each kind of form field. */
export const FormValidationUtils = {
  validateWithdrawMethod: <Key extends string>(method: Key) =>
    validIf(method, isRequired(method).isValid, 'Select a prize redemption method first.'),

  /** The amount is typed in dollars. */
  validateAmount: (amount: string, balanceInCents: number, method: WithdrawMethodKey | '') =>
    inOrder(
      amount.trim(),
      isRequired,
      (text) => FormValidators.withdrawAmountBiggerBalance(Number(text), balanceInCents / 100),
      (text) => FormValidators.isWithdrawAmountInProviderRange(Number(text), method),
    ),

  validateZipcode: (text: string) => inOrder(text.trim(), isRequired, exactly(5), isStringNumerical),

  validateCity: requiredTrimmed,

  validateAddress: (text: string, isNeeded = false) => (isNeeded ? requiredTrimmed(text) : valid(text.trim())),

  validateEmail: (text: string, isAvailable = true) =>
    inOrder(text.trim(), isRequired, FormValidators.isValidEmail, isFree(isAvailable, 'Email already exists')),

  validateUSAState: chosen,

  validateUSAStateStringLiteral: required,

  validateExtendedAddress: (text: string) => validIf(text, text.length <= 255, 'Address is invalid'),

  validateCashAppTag: required,

  validateRoutingNumber: (text: string) => inOrder(text, isRequired, exactly(9)),

  validateAccountNumber: required,

  validateAccountType: <Code extends number | string>(code: Code) =>
    validIf(code, code !== TLocalWithdrawalBankAccountType.CONST_0_NONE, REQUIRED),

  validateBitcoinAddress: requiredTrimmed,

  validateOldPassword: between(8, 256, PASSWORD),

  validateNewPassword: (password: string, oldPassword?: string) =>
    inOrder(
      password,
      between(8, 256, PASSWORD),
      (text) => FormValidators.containsLetter(text, PASSWORD),
      (text) => FormValidators.containsNumber(text, PASSWORD),
      (text) => FormValidators.containsSpace(text, PASSWORD),
      (text) => (oldPassword ? FormValidators.compareNewPassword(oldPassword, text) : valid(text)),
    ),

  validateRepeatPassword: (password: string, repetition: string) =>
    inOrder(
      repetition,
      (text) => isRequired(text, 'Password confirmation'),
      (text) => FormValidators.compareRepeatPassword(password, text),
    ),

  validateEmailMessage: (text: string) => inOrder(text.trim(), isRequired, between(10, 1500)),

  validateSubject: chosen,

  /** The field has no room for a message, so an invalid code is reported in the error dialog. */
  validateCouponCode: (code: string) => {
    if (!code || (code.length >= 4 && !FormValidators.isStringAlphaNumerical(code))) return valid(code);
    AppUIShowModalDialogAction.dispatchShowErrorDialog('Error', 'Entered Promo Code is invalid');
    return invalid(code, '');
  },

  validateName: (text: string, mayHaveJoiner = false) =>
    inOrder(
      text.trim(),
      isRequired,
      between(2, 256),
      mayHaveJoiner ? FormValidators.containsLettersAndSpecSymbolsOnly : FormValidators.containsLettersOnly,
    ),

  validateUsername: (text: string, isAvailable = true) =>
    inOrder(
      text.trim(),
      isRequired,
      between(4, 32),
      FormValidators.isValidUsernamePattern,
      isFree(isAvailable, 'Username already exists'),
    ),

  /** A date of birth from the date picker. */
  validateDateTime: (date: string) => inOrder(date, isRequired, isAdult),

  /** A typed date of birth. */
  validateDateOfBirth: (typed: string) => {
    const date = TimeUtils.now(typed, 'MM/DD/YYYY', true);
    return inOrder(
      typed,
      isRequired,
      (text) => validIf(text, date.isValid(), 'Invalid date format'),
      (text) => ({ ...isAdult(date.toISOString()), value: text }),
    );
  },

  validateTermsAccepted: (isAccepted: boolean) => validIf(isAccepted, isAccepted, 'All terms need to be accepted.'),

  validateProfileBio: (text: string) => inOrder(text.trim(), unlessEmpty(between(5, 160))),

  validateNetworkDelay: isStringNumerical,

  validateBaseURL: requiredTrimmed,

  validateSubjectLines,
} as const;
