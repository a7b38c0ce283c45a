/*
 * Decodes the reply that starts a bundle purchase: where the user pays, the goods as they were
 * priced, and the references of the invoice. The two classes that are not exported are steps of
 * this one decoder, which goes from the reply to the goods and from there to their context.
 */
import { AdapterHelper } from '@/model/decoding/AdapterHelper';
import { message, record, withDefault } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

/** The user's situation when the goods were priced. */
class AdapterBundleContext {
  /**
   * The cash total may be negative, as `assertAnyInteger` allows, while the amount spent may not.
   */
  static readonly decode = record({
    usa_state_code: Check.assertOptionalString,
    last_claim_stamp_sec: Check.assertAnyInteger,
    tags: AdapterHelper.decodeArrayOfStrings,
    user_total_quarn_cash: Check.assertAnyInteger,
    user_total_usd_spent: Check.assertPositiveIntegerOrZero,
  });
}

class AdapterBundleGoods {
  /**
   * The multiplier is in percent, so 150 stands for 1.5 times. Price and amounts may be 0.
   */
  static readonly decode = record({
    bundle_context: AdapterBundleContext.decode,
    amount_quarn_cash: Check.assertPositiveIntegerOrZero,
    bundle_code: Check.assertNonEmptyString,
    price_in_cents: Check.assertPositiveIntegerOrZero,
    amount_social_coins: Check.assertPositiveIntegerOrZero,
    applied_tags: AdapterHelper.decodeArrayOfStrings,
    multiplier_in_percents: Check.assertAnyInteger,
  });
}

export class AdapterInitiateBundleResponse {
  /**
   * Callers have to test `initiate_url` for the prefix before they open it: "vendor_sku:abc" is
   * not an address but names the product "abc". The two reference codes have defaults and so may
   * be missing.
   */
  static readonly decode = message('QCM__Initiate_Bundle_Purchase__Response', {
    /** The vendor's payment page, or "vendor_sku:" followed by an in-app purchase product id. */
    initiate_url: Check.assertNonEmptyString,
    v9_bundle_goods_2_initiated: AdapterBundleGoods.decode,
    own_invoice_ref_code: withDefault(Check.assertOptionalString, ''),
    own_account_ref_code: withDefault(Check.assertOptionalString, ''),
    own_invoice_id: Check.assertAnyInteger,
  });
}
