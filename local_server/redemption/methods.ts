/*
 * Holds the constant facts about each way to redeem cash: the profile field with its maximum, the
 * order fields that name the destination, the saved tokens it accepts and the transaction types of
 * its stages. Three shared tables turn a decision into a type, and each method refers to one of
 * them. A second map leads from a registration code to the method that pays with the new token.
 * Nothing here keeps state.
 */
import { WithdrawalMethod as Code } from '@/common/codes/AppEnumerations';
import { TransactionType as Type, WithdrawalPaymentInstrumentType as Kind } from '@/common/codes/ServerEnumerations';
import type { DataReq__SB_WithdrawRequest as Order } from '@/model/protocol/requestData';
import type { WireProfile } from '@test/fixtures/profile';

/** What the operator or the vendor can decide. An approved redemption keeps its cash locked until one of the others. */
export type Decision = 'approve' | 'pay' | 'decline' | 'fail' | 'bounce';

/**
 * Shared by all three tables. In the manual one it also stands for a failure and a bounce, so
 * there the type alone cannot tell these three outcomes apart.
 */
const decline = Type.CONST_4132_ADMIN_OPERATION_WITHDRAWAL_REQUEST_DECLINED;

/** Transfers that staff make by hand have no transaction type for a failure. */
const byHand = {
  approve: Type.CONST_9131_ADMIN_OPERATION_WITHDRAWAL_REQUEST_PENDING,
  pay: Type.CONST_4131_ADMIN_OPERATION_WITHDRAWAL_REQUEST_APPROVED,
  decline,
  fail: decline,
  bounce: decline,
};

/**
 * Each decision has its own type here: a failure gives 4142 and a bounce 4143, while a decline
 * stays 4132.
 */
const byMazooma = {
  approve: Type.CONST_9141_MAZOOMA_TRANSFER_CONFIRMED_PENDING,
  pay: Type.CONST_4141_MAZOOMA_TRANSFER_CONFIRMED_SUCCESS,
  decline,
  fail: Type.CONST_4142_MAZOOMA_TRANSFER_FAILED,
  bounce: Type.CONST_4143_MAZOOMA_TRANSFER_BOUNCED,
};

const byFiserv = {
  approve: Type.CONST_9171_FISERV_TRANSFER_CONFIRMED_PENDING,
  pay: Type.CONST_4171_FISERV_TRANSFER_CONFIRMED_SUCCESS,
  decline,
  fail: Type.CONST_4172_FISERV_TRANSFER_FAILED,
  bounce: Type.CONST_4173_FISERV_TRANSFER_BOUNCED,
};

export interface Method {
  /**
   * The name of the profile field, not the amount. The type admits only existing keys of this
   * form, so a misspelt one fails the type check.
   */
  readonly maximum: Extract<keyof WireProfile, `withdraw_${string}_max_amount`>;
  /** The fields that say where the money goes. */
  readonly fields: readonly (keyof Order)[];
  /** The kinds of saved token that it pays to. */
  readonly tokenKinds?: readonly Kind[];
  readonly pendingType: Type;
  /**
   * The record needs all five decisions, so a new one must be added to every table before this
   * compiles.
   */
  readonly decisionTypes: Record<Decision, Type>;
}

/**
 * Partial, because the registration codes 7321 and 7322 have no entry: a lookup can give
 * undefined. Methods 7306 and 7308 both read payment_token, and only their token kinds tell them
 * apart.
 */
export const methods: Partial<Record<Code, Method>> = {
  [Code.CONST_7303_CASH_APP]: {
    maximum: 'withdraw_7303__CASH_APP__max_amount',
    fields: ['cash_app__cashtag'],
    pendingType: Type.CONST_4018_V5_WITHDRAW_LOCK_AMOUNT_CASH_APP,
    decisionTypes: byHand,
  },
  [Code.CONST_7304_SKRILL]: {
    maximum: 'withdraw_7304__SKRILL__max_amount',
    fields: ['skrill__email_address'],
    pendingType: Type.CONST_4019_V5_WITHDRAW_LOCK_AMOUNT_SKRILL,
    decisionTypes: byHand,
  },
  [Code.CONST_7305_BITCOIN]: {
    maximum: 'withdraw_7305__BITCOIN__max_amount',
    fields: ['bitcoin__btcaddress'],
    pendingType: Type.CONST_4020_V5_WITHDRAW_LOCK_AMOUNT_BITCOIN,
    decisionTypes: byHand,
  },
  [Code.CONST_7306_PAYMENT_TOKEN]: {
    maximum: 'withdraw_7306__MAZOOMA_VERIFIED__max_amount',
    fields: ['payment_token'],
    tokenKinds: [Kind.CONST_8101_MAZOOMA_DEFAULT],
    pendingType: Type.CONST_4023_V6_WITHDRAW_LOCK_AMOUNT_PAYMENT_TOKEN,
    decisionTypes: byMazooma,
  },
  [Code.CONST_7307_MAZOOMA_DIRECT]: {
    maximum: 'withdraw_7307__MAZOOMA_INSTANT__max_amount',
    fields: ['bank_wire__account_number', 'bank_wire__account_type', 'bank_wire__routing_number'],
    pendingType: Type.CONST_4024_V6_WITHDRAW_LOCK_AMOUNT_MAZOOMA_DIRECT,
    decisionTypes: byMazooma,
  },
  [Code.CONST_7308_FISERV_PAYMENT_TOKEN]: {
    maximum: 'withdraw_7308__FISERV_VERIFIED__max_amount',
    fields: ['payment_token'],
    tokenKinds: [
      Kind.CONST_8201_FISERV_VIA_BANK_DEFAULT,
      Kind.CONST_8251_FISERV_VIA_CARD_DEFAULT,
      Kind.CONST_8252_FISERV_VIA_CARD_VISA,
      Kind.CONST_8253_FISERV_VIA_CARD_MASTERCARD,
    ],
    pendingType: Type.CONST_4161_V6_FISERV_WITHDRAW_LOCK_AMOUNT_PAYMENT_TOKEN,
    decisionTypes: byFiserv,
  },
};

/** The method that pays once a registration has saved its token. */
export const methodAfterRegistration: Partial<Record<Code, Code>> = {
  [Code.CONST_7321_INITIATE_MAZOOMA_TOKEN_OBV]: Code.CONST_7306_PAYMENT_TOKEN,
  [Code.CONST_7322_INITIATE_FISERV_TOKEN_OBV]: Code.CONST_7308_FISERV_PAYMENT_TOKEN,
};
