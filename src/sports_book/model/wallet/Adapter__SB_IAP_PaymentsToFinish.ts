/*
 * Decodes the list of in-app purchases that wait to be finished. Each entry joins the server's ids
 * with those of the store, which lets the app find the store's purchase that belongs to it.
 */
import { BundleOfferSkin } from '@/common/codes/ServerEnumerations';
import { codeOf, listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class Adapter__SB_IAP_OwnTransaction {
  /**
   * `iap_transactionId` is a text and `own_transaction_id` a number, and they name the purchase in
   * different systems, so one cannot stand in for the other. The Android token is optional, and
   * code has to allow for its absence.
   */
  static readonly decode = record({
    own_transaction_id: Check.assertPositiveIntegerOrZero,
    own_invoice_id: Check.assertPositiveIntegerOrZero,
    iap_productId: Check.assertNonEmptyString,
    iap_transactionDate: Check.assertPositiveIntegerOrZero,
    iap_transactionId: Check.assertNonEmptyString,
    iap_android_purchaseToken: Check.assertOptionalString,
    level_1_skin: codeOf(BundleOfferSkin),
    amount_social_coins: Check.assertPositiveIntegerOrZero,
    price_in_cents: Check.assertPositiveIntegerOrZero,
  });
}

export interface Data__SB_IAP_OwnTransaction extends ReturnType<typeof Adapter__SB_IAP_OwnTransaction.decode> {}

/** Purchases that the server has credited and that the app must now finish with the platform's app store. */
export class Adapter__SB_IAP_PaymentsToFinish {
  /**
   * An empty `data` means that nothing is waiting.
   */
  static readonly decode = record({ data: listOf(Adapter__SB_IAP_OwnTransaction.decode) });
}

export interface Data__SB_IAP_PaymentsToFinish extends ReturnType<typeof Adapter__SB_IAP_PaymentsToFinish.decode> {}
