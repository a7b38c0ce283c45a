/**
 * Turns a request's operation code into a short label such as `39/cancel_withdraw`. Some names
 * appear under two codes, for example 9 and 59, so the label starts with the number to keep them
 * apart. A code that the table lacks still gives a usable label: 99 becomes `99/unknown`.
 */
const OPERATION_NAMES: Readonly<Record<number, string>> = {
  6: 'load_logros_report',
  7: 'load_gold_coins_leaderboard_report',
  9: 'load_public_challenges_report',
  10: 'load_points_leaderboard_report',
  11: 'load_points_transactions',
  13: 'load_activity_feed',
  21: 'place_pick',
  32: 'claim_primary_email_address',
  33: 'claim_primary_phone_number',
  34: 'confirm_primary_phone_number',
  36: 'request_withdraw',
  37: 'execute_xpoints_offer',
  38: 'initiate_persona_verify',
  39: 'cancel_withdraw',
  40: 'initiate_mazooma_pay_in',
  42: 'save_personal_info',
  43: 'rate_us_data',
  46: 'create_order_for_slide_gift_card',
  48: 'v2_complete_user_profile',
  49: 'upload_private_iap_feed',
  50: 'sync_on_login',
  52: 'upload_public_iap_feed',
  57: 'load_gold_coins_leaderboard_report',
  58: 'universal_feed',
  59: 'load_public_challenges_report',
  60: 'load_points_leaderboard_report',
  61: 'validate_registration_data',
  70: 'load_slide_card_brands',
  80: 'load_activity_feed',
  81: 'sync_feed_for_proposals',
};

export class SportsBookOperationFactory {
  /** Returns the request's label for an error's debug source. */
  static debug_info({ operation }: { readonly operation?: { readonly code: number } }): string {
    // Without this check, reading `code` from a missing operation would throw while another error
    // is being described.
    if (!operation) return 'uknown - (!request.operation)';
    return `${operation.code}/${OPERATION_NAMES[operation.code] ?? 'unknown'}`;
  }
}
