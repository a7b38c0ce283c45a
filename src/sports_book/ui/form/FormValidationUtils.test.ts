import { createStore } from 'redux';

import type { ContactUsSubjectLine } from '@/model/account/AdaptersQCMGetContactUsSubjectLineResponse';
import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { FormValidationUtils as form } from './FormValidationUtils';
import { invalid, untouched, valid, type ValidationState } from './ValidationState';

const PASSES = '';
const REQUIRED = 'This field is required.';
const NUMBERS = 'Field can contain numbers only';
const LETTERS = 'This field can contain letters only.';
const USERNAME = "This field can contain '_', '-', numbers and letters only.";
const EMAIL = 'Invalid email address.';
const DATE = 'Invalid date format';
const AGE = 'You must be at least 18 years of age in order to proceed.';
const RANGE = 'Minimum $12.5, Maximum $1000';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 0, 0, 1) });
  AppStore.connect(createStore(rootReducer));
  const limits = CoreSelectors.Withdrawal.withdrawalLimitsConfig(AppStore.staticGetState());
  jest
    .spyOn(CoreSelectors.Withdrawal, 'withdrawalLimitsConfig')
    .mockReturnValue({ ...limits, skrill: { min: 12.5, max: 1000 } });
});

/** The input text, the expected message, and the returned value if it differs from the input. */
type Case = readonly [text: string, message: string, value?: string];
const field = (name: string, validate: (text: string) => ValidationState, ...cases: Case[]) =>
  cases.map(([text, message, value = text]) => ({ name, validate, text, message, value }));

test.each([
  ...field('method', form.validateWithdrawMethod, ['', 'Select a prize redemption method first.'], ['skrill', PASSES]),
  ...field(
    'amount',
    (text) => form.validateAmount(text, 200_000, 'skrill'),
    [' ', REQUIRED, ''],
    ['02001', "You don't have enough cash to withdraw", '2001'],
    ['2000', RANGE],
    ['12', RANGE],
    [' 12.5', PASSES, '12.5'],
    ['1000', PASSES],
  ),
  ...field('amount without a method', (text) => form.validateAmount(text, 1000, ''), ['1', PASSES]),
  ...field(
    'zip code',
    form.validateZipcode,
    ['  ', REQUIRED, ''],
    ['12a4', 'This field must be 5 digits.'],
    ['12a45', NUMBERS],
    [' 12345 ', PASSES, '12345'],
  ),
  ...field('optional address', form.validateAddress, [' ', PASSES, '']),
  ...field('address', (text) => form.validateAddress(text, true), [' ', REQUIRED, '']),
  ...field('second address', form.validateExtendedAddress, [' ', PASSES], ['a'.repeat(256), 'Address is invalid']),
  ...field('routing number', form.validateRoutingNumber, ['', REQUIRED], ['12345678', 'This field must be 9 digits.']),
  ...field('Bitcoin address', form.validateBitcoinAddress, [' ', REQUIRED, ''], [' bc1q\n', PASSES, 'bc1q']),
  ...field(
    'e-mail',
    form.validateEmail,
    ['', REQUIRED],
    ['jo hn@x.com', EMAIL],
    ['john@x', EMAIL],
    ['john.@x.com', EMAIL],
    ['john@x-.com', EMAIL],
    [' JOHN@X.COM ', PASSES, 'JOHN@X.COM'],
    ["<o'neil+1@a.b.co>", PASSES],
  ),
  ...field(
    'taken e-mail',
    (text) => form.validateEmail(text, false),
    ['a@b', EMAIL],
    ['a@b.c', 'Email already exists'],
  ),
  ...field(
    'old password',
    form.validateOldPassword,
    ['1234567', 'Your password needs to be 8-256 characters long.'],
    [' 123456 ', PASSES],
  ),
  ...field(
    'new password',
    (text) => form.validateNewPassword(text, 'before12'),
    ['! !', 'Your password needs to be 8-256 characters long.'],
    ['!!!! !!!!', 'Your password needs to contain at least one letter.'],
    ['aaaa aaaa', 'Your password needs to contain at least one number.'],
    ['aaaa1111 ', 'Your password can not have spaces.'],
    ['before12', 'New password must be different than the old one.'],
    ['AFTER123', PASSES],
  ),
  ...field(
    'repeated password',
    (text) => form.validateRepeatPassword('secret12', text),
    ['', 'Password confirmation is required.'],
    ['Secret12', 'Passwords do not match. Please ensure both password fields contain the same value.'],
    ['secret12', PASSES],
  ),
  ...field('message', form.validateEmailMessage, [
    'Too short ',
    'This field needs to be 10-1500 characters long.',
    'Too short',
  ]),
  ...field(
    'name',
    form.validateName,
    ['A', 'This field needs to be 2-256 characters long.'],
    ['Anne-Marie', LETTERS],
    [' Anne Marie ', PASSES, 'Anne Marie'],
  ),
  ...field(
    'joined name',
    (text) => form.validateName(text, true),
    ['O’Neil', PASSES],
    ['A-b-c', LETTERS],
    ['Ab-', LETTERS],
  ),
  ...field(
    'username',
    form.validateUsername,
    ['a_', 'This field needs to be 4-32 characters long.'],
    ['ab__cd', USERNAME],
    ['–abcd', USERNAME],
    ['abcd-', USERNAME],
    ['a  b', USERNAME],
    ['a_b–c d', PASSES],
  ),
  ...field(
    'taken username',
    (text) => form.validateUsername(text, false),
    ['ab.c', USERNAME],
    ['abcd', 'Username already exists'],
  ),
  ...field('picked birthday', form.validateDateTime, ['', REQUIRED], ['2008-03-06', AGE], ['2008-03-05', PASSES]),
  ...field(
    'typed birthday',
    form.validateDateOfBirth,
    ['', REQUIRED],
    ['13/01/2000', DATE],
    ['02/30/2000', DATE],
    ['02/3/2000', DATE],
    ['02/03/99', DATE],
    ['03/06/2008', AGE],
    ['01/01/2090', AGE],
    ['03/05/2008', PASSES],
    ['02/29/2000', PASSES],
  ),
  ...field(
    'bio',
    form.validateProfileBio,
    [' ', PASSES, ''],
    ['Hey!', 'This field needs to be 5-160 characters long.'],
  ),
  ...field('network delay', form.validateNetworkDelay, ['', PASSES], ['1.5', NUMBERS]),
])('$name: "$text" returns "$message"', ({ validate, text, message, value }) => {
  const isValid = message === PASSES;
  expect(validate(text)).toEqual({ value, isValid, validationError: message, state: isValid ? 1 : 0 });
});

test('validates non-text fields', () => {
  expect(form.validateAccountType(0)).toEqual(invalid(0, REQUIRED));
  expect(form.validateAccountType(7)).toEqual(valid(7));
  expect(form.validateTermsAccepted(false)).toEqual(invalid(false, 'All terms need to be accepted.'));
});

test.each([
  ['', true],
  ['Ab12', true],
  ['Ab1', false],
  ['Ab-12', false],
])('referrer code "%s" is valid: %s; an invalid code opens the error dialog', (code, isValid) => {
  expect(form.validateCouponCode(code)).toMatchObject({ isValid, validationError: '' });
  const ui = JSON.stringify(AppSelectors.coreAppUI(AppStore.staticGetState()));
  expect(ui.includes('Entered Promo Code is invalid')).toBe(!isValid);
});

const subjects: ContactUsSubjectLine[] = [
  { type: 'option', name: 'Other' },
  { type: 'select', name: 'Picks', subject_lines: [{ type: 'pickId', name: 'Grading' }] },
];

test.each([
  [[], [REQUIRED]],
  [['Other'], [PASSES]],
  [['Picks'], [PASSES, REQUIRED]],
  [
    ['Picks', ''],
    [PASSES, REQUIRED],
  ],
  [
    ['Picks', 'Grading'],
    [PASSES, PASSES, REQUIRED],
  ],
  [
    ['Picks', 'Grading', ' '],
    [PASSES, PASSES, REQUIRED],
  ],
  [
    ['Picks', 'Grading', '42'],
    [PASSES, PASSES, PASSES],
  ],
])('the subjects %j get the messages %j', (values, messages) => {
  const records = form.validateSubjectLines(subjects, values.map(untouched));
  expect(records.map((record) => record.validationError)).toEqual(messages);
});
