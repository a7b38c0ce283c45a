import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';

/** Selected in place of a saved token to register a new account or card. */
export const REGISTER_TOKEN = { payment_token: 'register', visual_name_1: '', visual_name_2: '' } as const;

export type BankSelection = PaymentMethodToken | typeof REGISTER_TOKEN | null;

export const isRegisterToken = (selection: BankSelection) => selection?.payment_token === REGISTER_TOKEN.payment_token;

/** Pressing the selected entry again clears the selection. */
export const toggleSelection = (selection: BankSelection, pressed: NonNullable<BankSelection>) =>
  selection?.payment_token === pressed.payment_token ? null : pressed;
