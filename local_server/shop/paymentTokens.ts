/*
 * Builds the saved payment instruments of the local accounts. `bankAccount` makes the base record,
 * and the other builders copy it and override what differs, above all the instrument type. That
 * type alone decides what a token counts as.
 */
import { WithdrawalPaymentInstrumentStatus, WithdrawalPaymentInstrumentType } from '@/common/codes/ServerEnumerations';
import { type WirePaymentToken, wirePaymentToken } from '@test/fixtures/wallet';

/** A bank account for instant transfers, the only kind of token that can pay for a bundle. */
export const bankAccount = (id: number, bank = 'First Bank'): WirePaymentToken =>
  wirePaymentToken({
    payment_token: `token_${id}`,
    visual_name_1: bank,
    visual_name_2: `**** ${String(id).padStart(4, '0').slice(-4)}`,
    instrument_type: WithdrawalPaymentInstrumentType.CONST_8101_MAZOOMA_DEFAULT,
  });

/** A bank account at the other payout vendor. */
export const payoutAccount = (id: number): WirePaymentToken => ({
  ...bankAccount(id, 'Lakeside Savings'),
  instrument_type: WithdrawalPaymentInstrumentType.CONST_8201_FISERV_VIA_BANK_DEFAULT,
});

/**
 * `changes` is spread last, so it wins over the Visa defaults, including the name and the
 * instrument type.
 */
export const debitCard = (id: number, changes: Partial<WirePaymentToken> = {}): WirePaymentToken => ({
  ...bankAccount(id, 'Visa'),
  visual_name_3: 'Expires 08/35',
  instrument_type: WithdrawalPaymentInstrumentType.CONST_8252_FISERV_VIA_CARD_VISA,
  ...changes,
});

/**
 * Each id also supplies the digits on display, so 4821 gives token_4821 and **** 4821. Shorter ids
 * are padded with zeros and longer ones keep their last four digits. The ids must differ, or two
 * tokens would be the same to the app.
 */
export const tokensOfEveryKind: readonly WirePaymentToken[] = [
  bankAccount(4821),
  bankAccount(7305, 'Harbor Credit Union'),
  payoutAccount(6610),
  debitCard(4242),
  debitCard(5100, {
    visual_name_1: 'Mastercard',
    visual_name_3: 'Expired 01/24',
    instrument_type: WithdrawalPaymentInstrumentType.CONST_8253_FISERV_VIA_CARD_MASTERCARD,
    instrument_status: WithdrawalPaymentInstrumentStatus.CONST_8902_EXPIRED,
  }),
  debitCard(9034, {
    visual_name_1: 'Debit',
    visual_name_3: '',
    instrument_type: WithdrawalPaymentInstrumentType.CONST_8251_FISERV_VIA_CARD_DEFAULT,
  }),
];

/**
 * A payout account fails this check although it is built from `bankAccount`, because its type was
 * replaced.
 */
export const isBankAccount = ({ instrument_type }: WirePaymentToken) =>
  instrument_type === WithdrawalPaymentInstrumentType.CONST_8101_MAZOOMA_DEFAULT;
