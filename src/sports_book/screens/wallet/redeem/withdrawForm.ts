import type { WithdrawalBankAccountType } from '@/common/codes/AppEnumerations';
import { WithdrawalPaymentInstrumentType as Instrument } from '@/common/codes/ServerEnumerations';
import type { WithdrawalProvider } from '@/common/config/Constants';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';
import { type BankSelection, toggleSelection } from '@/screens/shop/shared/banks/bankSelection';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { FormValidationUtils as Check } from '@/ui/form/FormValidationUtils';
import { FormValidators } from '@/ui/form/FormValidators';
import { TLocalWithdrawalBankAccountType } from '@/ui/form/TLocalWithdrawalBankAccountType';
import { untouched, valid, type ValidationState } from '@/ui/form/ValidationState';

export type TextField = 'amount' | 'cashTag' | 'bitcoinAddress' | 'skrillEmail' | 'routingNumber' | 'accountNumber';

/** The methods that pay out to a saved account or card. The others pay out to details that the user types. */
export type TokenMethod = Extract<WithdrawalProvider, 'mazooma' | 'fiservBank' | 'fiservCard'>;

/**
 * Holds the fields of all methods, so that a change of method loses nothing typed. A checked `amount` is in whole
 * dollars.
 */
export interface WithdrawForm extends Readonly<Record<TextField, ValidationState>> {
  /** Empty until the user has chosen one. */
  readonly method: WithdrawalProvider | '';
  readonly accountType: ValidationState<WithdrawalBankAccountType | TLocalWithdrawalBankAccountType>;
  readonly selection: BankSelection;
}

const DIGITS_ONLY: readonly TextField[] = ['routingNumber', 'accountNumber'];

/** Drops the cents and the thousands separators: "1250" for "1,250.00" and for "1.250,00". */
const wholeDollarsOf = (amount: string) =>
  /^(\d{1,3}(,\d{3})+|\d{1,3}(\.\d{3})+(?=,)|\d+)(?!\d)/.exec(amount)?.[0].replace(/\D/g, '') ?? '';

const checks: Record<TextField, (text: string, form: WithdrawForm) => ValidationState> = {
  amount: (text, { method }) =>
    Check.validateAmount(
      wholeDollarsOf(text),
      CoreSelectors.Balances.redeemableQuarnCash(AppStore.staticGetState()),
      method,
    ),
  cashTag: Check.validateCashAppTag,
  bitcoinAddress: Check.validateBitcoinAddress,
  skrillEmail: (text) => Check.validateEmail(text),
  routingNumber: Check.validateRoutingNumber,
  accountNumber: Check.validateAccountNumber,
};

const detailsByMethod: Partial<Record<WithdrawalProvider, readonly TextField[]>> = {
  cashApp: ['cashTag'],
  skrill: ['skrillEmail'],
  bitcoin: ['bitcoinAddress'],
  bankWire: ['routingNumber', 'accountNumber'],
};

const missingTokenTexts: Record<TokenMethod, { readonly subject: string; readonly option: string }> = {
  mazooma: { subject: 'Bank account', option: 'Register a new bank account' },
  fiservBank: { subject: 'Bank Transfer', option: 'New Bank Transfer' },
  fiservCard: { subject: 'Debit Card', option: 'New Debit Card' },
};

export const isTokenMethod = (method: WithdrawForm['method']): method is TokenMethod => method in missingTokenTexts;

function methodOf({ instrument_type }: PaymentMethodToken): TokenMethod {
  if (instrument_type === Instrument.CONST_8101_MAZOOMA_DEFAULT) return 'mazooma';
  return instrument_type === Instrument.CONST_8201_FISERV_VIA_BANK_DEFAULT ? 'fiservBank' : 'fiservCard';
}

export const tokensOf = (method: WithdrawForm['method'], tokens: readonly PaymentMethodToken[]) =>
  tokens.filter((token) => methodOf(token) === method);

export function initialForm(): WithdrawForm {
  const lastSkrillEmail = PersistentStorage.getWithdrawInfo()?.skrillEmail;
  const accountEmail = CoreSelectors.Attributes.emailValue(AppStore.staticGetState());
  return {
    method: '',
    amount: untouched(''),
    cashTag: untouched(''),
    bitcoinAddress: untouched(''),
    skrillEmail: lastSkrillEmail ? valid(lastSkrillEmail) : untouched(accountEmail),
    routingNumber: untouched(''),
    accountNumber: untouched(''),
    accountType: untouched(TLocalWithdrawalBankAccountType.CONST_0_NONE),
    selection: null,
  };
}

function typedValueOf(field: TextField, text: string) {
  // The check cuts the amount at its decimal sign. If that vanished here, "50.00" would be typed as 5000.
  if (field === 'amount') return text.replace(/[^\d.,]/g, '');
  return DIGITS_ONLY.includes(field) ? FormValidators.numericalReplacement(text) : text;
}

/** The field keeps its last verdict until it is checked again. */
export const typeText = (form: WithdrawForm, field: TextField, text: string): WithdrawForm => ({
  ...form,
  [field]: { ...form[field], value: typedValueOf(field, text) },
});

export const checkText = (form: WithdrawForm, field: TextField): WithdrawForm => ({
  ...form,
  [field]: checks[field](form[field].value, form),
});

/** Clears the selection: the new method does not list that token, so the money would go where the user cannot see. */
export function chooseMethod(form: WithdrawForm, method: WithdrawalProvider): WithdrawForm {
  if (method === form.method) return form;
  const changed = { ...form, method, selection: null };
  return form.amount.value ? checkText(changed, 'amount') : changed;
}

export const chooseAccountType = (form: WithdrawForm, type: WithdrawalBankAccountType): WithdrawForm => ({
  ...form,
  accountType: valid(type),
});

export const toggleToken = (form: WithdrawForm, token: NonNullable<BankSelection>): WithdrawForm => ({
  ...form,
  selection: toggleSelection(form.selection, token),
});

/**
 * Checks the amount and all fields of the method at once, and returns the form with their verdicts. A missing account
 * or card has no field to mark, so it is reported in the error dialog.
 */
export function reviewForm(unchecked: WithdrawForm): { readonly form: WithdrawForm; readonly isReady: boolean } {
  const { method } = unchecked;
  if (!method) return { form: unchecked, isReady: false };

  const fields: readonly TextField[] = ['amount', ...(detailsByMethod[method] ?? [])];
  const form = fields.reduce(checkText, unchecked);
  const areTextsValid = fields.every((field) => form[field].isValid);

  if (method === 'bankWire') {
    const accountType = Check.validateAccountType(form.accountType.value);
    return { form: { ...form, accountType }, isReady: areTextsValid && accountType.isValid };
  }
  if (areTextsValid && isTokenMethod(method) && !form.selection) {
    const { subject, option } = missingTokenTexts[method];
    AppUIShowModalDialogAction.dispatchShowErrorDialog(
      `${subject} is required`,
      `Please, select '${option}' or an existing one to continue.`,
    );
    return { form, isReady: false };
  }
  return { form, isReady: areTextsValid };
}
