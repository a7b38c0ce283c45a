import { isUrlValid } from '@/common/navigation/isUrlValid';
import { TimeUtils } from '@/common/time/TimeUtils';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { valid, validIf } from './ValidationState';

const ANY_FIELD = 'This field';
const ADULT_AGE = 18;
const LETTERS_ONLY_MESSAGE = 'This field can contain letters only.';

const NAME = /^[a-z]+['‘’-]?[a-z]+$/i;
const LETTERS_ONLY = /^[a-z]+$/i;
const USERNAME = /^(?=.{4,32}$)[a-z\d]+(?:[_–-][a-z\d]+)*$/i;
const EMAIL_RUN = "[a-z\\d!#$%&'*+/=?^_{|}~‘-]+";
const DOMAIN_LABEL = '[a-z\\d](?:[a-z\\d-]*[a-z\\d])?';
/** Not anchored, so text around an email address passes. The server does the final validation. */
const EMAIL = new RegExp(`${EMAIL_RUN}(?:\\.${EMAIL_RUN})*@(?:${DOMAIN_LABEL}\\.)+${DOMAIN_LABEL}`, 'i');

export type WithdrawMethodKey = keyof ReturnType<typeof CoreSelectors.Withdrawal.withdrawalLimitsConfig>;

/** Spaces between words are allowed with any pattern; leading and trailing spaces never are. */
const validateStringPattern = (text: string, pattern: RegExp, message: string) =>
  validIf(text, !/^ | $/.test(text) && pattern.test(text.replaceAll(' ', '')), message);

/** Single-rule checks. The validators for whole fields are in `FormValidationUtils`. */
export const FormValidators = {
  isRequired: (text: string | null | undefined, fieldName = ANY_FIELD) =>
    validIf(text ?? '', !!text?.trim(), `${fieldName} is required.`),

  isLengthRequired: (text: string, length: number, fieldName = ANY_FIELD) =>
    validIf(text, text.trim().length === length, `${fieldName} must be ${length} digits.`),

  isBetweenLength: (text: string, min: number, max: number, fieldName = ANY_FIELD) =>
    validIf(text, min <= text.length && text.length <= max, `${fieldName} needs to be ${min}-${max} characters long.`),

  isAdult: <Birth extends string | number | Date>(date: Birth) =>
    validIf(
      date,
      TimeUtils.now().diff(TimeUtils.now(date), 'year') >= ADULT_AGE,
      `You must be at least ${ADULT_AGE} years of age in order to proceed.`,
    ),

  containsLettersAndSpecSymbolsOnly: (text: string, message = LETTERS_ONLY_MESSAGE) =>
    validateStringPattern(text, NAME, message),

  containsLettersOnly: (text: string, message = LETTERS_ONLY_MESSAGE) =>
    validateStringPattern(text, LETTERS_ONLY, message),

  isValidUsernamePattern: (text: string) =>
    validateStringPattern(text, USERNAME, "This field can contain '_', '-', numbers and letters only."),

  containsLetter: (text: string, fieldName = ANY_FIELD) =>
    validIf(text, /[a-z]/i.test(text), `${fieldName} needs to contain at least one letter.`),

  containsNumber: (text: string, fieldName = ANY_FIELD) =>
    validIf(text, /\d/.test(text), `${fieldName} needs to contain at least one number.`),

  /** Valid when the text contains no space. */
  containsSpace: (text: string, fieldName = ANY_FIELD) =>
    validIf(text, !text.includes(' '), `${fieldName} can not have spaces.`),

  isValidEmail: (text: string) => validIf(text, !text.includes(' ') && EMAIL.test(text), 'Invalid email address.'),

  compareNewPassword: (oldPassword: string, newPassword: string) =>
    validIf(newPassword, oldPassword !== newPassword, 'New password must be different than the old one.'),

  compareRepeatPassword: (password: string, repetition: string) =>
    validIf(
      repetition,
      password === repetition,
      'Passwords do not match. Please ensure both password fields contain the same value.',
    ),

  /** Both in dollars. */
  withdrawAmountBiggerBalance: (amount: number, balance: number) =>
    validIf(String(amount), balance >= amount, "You don't have enough cash to withdraw"),

  isWithdrawAmountInProviderRange: (amount: number, method?: WithdrawMethodKey | '') => {
    if (!method) return valid(String(amount));
    const { min, max } = CoreSelectors.Withdrawal.withdrawalLimitsConfig(AppStore.staticGetState())[method];
    return validIf(String(amount), min <= amount && amount <= max, `Minimum $${min}, Maximum $${max}`);
  },

  isStringNumerical: (text: string) => validIf(text.trim(), !/\D/.test(text.trim()), 'Field can contain numbers only'),

  isUrlValid,

  /** True when the text contains anything *other than* letters and digits. */
  isStringAlphaNumerical: (text: string) => /[^a-z\d]/i.test(text),

  alphaNumericReplacement: (text: string) => text.replace(/[^a-z\d]/gi, ''),

  numericalReplacement: (value: unknown) => (typeof value === 'string' ? value.replace(/\D/g, '') : ''),

  usernameSearchPattern: /^[\w–-]{0,32}$/,
} as const;
