import { WithdrawalPaymentInstrumentType } from '@/common/codes/ServerEnumerations';
import { type WirePaymentToken, wirePaymentToken } from '@test/fixtures/wallet';

/** A bank account for instant transfers, the only kind of token that can pay for a bundle. */
export const bankAccount = (id: number, bank = 'First Bank'): WirePaymentToken =>
  wirePaymentToken({
    payment_token: `token_${id}`,
    visual_name_1: bank,
    visual_name_2: `**** ${String(id).padStart(4, '0').slice(-4)}`,
    instrument_type: WithdrawalPaymentInstrumentType.CONST_8101_MAZOOMA_DEFAULT,
  });

export const isBankAccount = ({ instrument_type }: WirePaymentToken) =>
  instrument_type === WithdrawalPaymentInstrumentType.CONST_8101_MAZOOMA_DEFAULT;
