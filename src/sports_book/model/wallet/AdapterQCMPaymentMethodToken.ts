/*
 * Decodes the user's withdrawal instruments and the two replies that list them. Both replies carry
 * their list under the same field, so a caller can replace the list it holds with either one and
 * need not remove a disabled token itself.
 */
import { WithdrawalPaymentInstrumentStatus, WithdrawalPaymentInstrumentType } from '@/common/codes/ServerEnumerations';
import { codeOf, listOf, message, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterQCMPaymentMethodToken {
  /**
   * The first two visual names are required and the third is optional, so a view has to manage
   * without it. `codeOf` ties type and status to their enumerations, which have to learn a new
   * code before it can be handled.
   */
  static readonly decode = record({
    payment_token: Check.assertNonEmptyString,
    visual_name_1: Check.assertNonEmptyString,
    visual_name_2: Check.assertNonEmptyString,
    visual_name_3: Check.assertOptionalString,
    instrument_type: codeOf(WithdrawalPaymentInstrumentType),
    instrument_status: codeOf(WithdrawalPaymentInstrumentStatus),
  });
}

export interface PaymentMethodToken extends ReturnType<typeof AdapterQCMPaymentMethodToken.decode> {}

export class AdaptersQCMGetPaymentTokensResponse {
  static readonly decode = message('QCM__Get_All_Payment_Tokens__Response', {
    payment_tokens: listOf(AdapterQCMPaymentMethodToken.decode),
  });
}

/** Lists the tokens that remain after one was disabled. */
export class AdaptersQCMDisablePaymentTokenResponse {
  static readonly decode = message('QCM__Disable_Payment_Token__Response', {
    payment_tokens: listOf(AdapterQCMPaymentMethodToken.decode),
  });
}
