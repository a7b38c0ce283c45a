import { isUrlValid } from '@/common/navigation/isUrlValid';
import { TimeUtils } from '@/common/time/TimeUtils';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { judge, valid } from './ValidationState';

const ANY_FIELD = 'This field';
const ADULT_AGE = 18;
const LETTERS_ONLY_MESSAGE = 'This field can contain letters only.';

const NAME = /^[a-z]+['‘’-]?[a-z]+$/i;
const LETTERS_ONLY = /^[a-z]+$/i;
const USERNAME = /^(?=.{4,32}$)[a-z\d]+(?:[_–-][a-z\d]+)*$/i;
const EMAIL_RUN = "[a-z\\d!#$%&'*+/=?^_{|}~‘-]+";
const DOMAIN_LABEL = '[a-z\\d](?:[a-z\\d-]*[a-z\\d])?';
/** Text around an address passes: the server has the last word. */
const EMAIL = new RegExp(`${EMAIL_RUN}(?:\\.${EMAIL_RUN})*@(?:${DOMAIN_LABEL}\\.)+${DOMAIN_LABEL}`, 'i');

export type WithdrawMethodKey = keyof ReturnType<typeof CoreSelectors.Withdrawal.withdrawalLimitsConfig>;

/** Spaces between words pass every pattern; spaces at the ends pass none. */
const validateStringPattern = (text: string, pattern: RegExp, message: string) =>
  judge(text, !/^ | $/.test(text) && pattern.test(text.replaceAll(' ', '')), message);

/** Checks of one rule each. The validators of whole fields are in `FormValidationUtils`. */
export const FormValidators = {
  isRequired: (text: string | null | undefined, fieldName = ANY_FIELD) =>
    judge(text ?? '', !!text?.trim(), `${fieldName} is required.`),

  isLengthRequired: (text: string, length: number, fieldName = ANY_FIELD) =>
    judge(text, text.trim().length === length, `${fieldName} must be ${length} digits.`),

  isBetweenLength: (text: string, min: number, max: number, fieldName = ANY_FIELD) =>
    judge(text, min <= text.length && text.length <= max, `${fieldName} needs to be ${min}-${max} characters long.`),

  isAdult: <Birth extends string | number | Date>(date: Birth) =>
    judge(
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
    judge(text, /[a-z]/i.test(text), `${fieldName} needs to contain at least one letter.`),

  containsNumber: (text: string, fieldName = ANY_FIELD) =>
    judge(text, /\d/.test(text), `${fieldName} needs to contain at least one number.`),

  /** Passes when there is none. */
  containsSpace: (text: string, fieldName = ANY_FIELD) =>
    judge(text, !text.includes(' '), `${fieldName} can not have spaces.`),

  isValidEmail: (text: string) => judge(text, !text.includes(' ') && EMAIL.test(text), 'Invalid email address.'),

  compareNewPassword: (oldPassword: string, newPassword: string) =>
    judge(newPassword, oldPassword !== newPassword, 'New password must be different than the old one.'),

  compareRepeatPassword: (password: string, repetition: string) =>
    judge(
      repetition,
      password === repetition,
      'Passwords do not match. Please ensure both password fields contain the same value.',
    ),

  /** Both in dollars. */
  withdrawAmountBiggerBalance: (amount: number, balance: number) =>
    judge(String(amount), balance >= amount, "You don't have enough cash to withdraw"),

  isWithdrawAmountInProviderRange: (amount: number, method?: WithdrawMethodKey | '') => {
    if (!method) return valid(String(amount));
    const { min, max } = CoreSelectors.Withdrawal.withdrawalLimitsConfig(AppStore.staticGetState())[method];
    return judge(String(amount), min <= amount && amount <= max, `Minimum $${min}, Maximum $${max}`);
  },

  isStringNumerical: (text: string) => judge(text.trim(), !/\D/.test(text.trim()), 'Field can contain numbers only'),

  isUrlValid,

  /** True when the text holds anything *but* letters and digits. */
  isStringAlphaNumerical: (text: string) => /[^a-z\d]/i.test(text),

  alphaNumericReplacement: (text: string) => text.replace(/[^a-z\d]/gi, ''),

  numericalReplacement: (value: unknown) => (typeof value === 'string' ? value.replace(/\D/g, '') : ''),

  usernameSearchPattern: /^[\w–-]{0,32}$/,
} as const;
