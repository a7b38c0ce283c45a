/*
 * Decodes the outcome of placing picks, with the status, the conditions for sending the request
 * again, and the picks side by side in one flat record.
 */
import { PlacePicksOperationStatus } from '@/common/codes/AppEnumerations';
import { codeOf, listOf, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterSBPick } from './AdapterSBPick';

/** The answer to sports-book operation 21; the core protocol has its own in `AdapterQCMPlacePickResponse`. */
export class Adapter__SB_v2_Place_Picks_Operation_Status {
  /**
   * The three `required_` fields are checked whatever the status is, so their presence alone does
   * not ask for a resubmit; `status` decides that.
   */
  static readonly decode = record({
    status: codeOf(PlacePicksOperationStatus),
    required_resubmit_delay_millis: Check.assertPositiveIntegerOrZero,
    required_resubmit_after_timestamp_millis: Check.assertPositiveIntegerOrZero,
    required_confirmed_server_quote_coeff: Check.assertAnyInteger,
    picks: listOf(AdapterSBPick.decode),
  });
}

export interface Data__SB_v2_Place_Picks_Operation_Status extends ReturnType<
  typeof Adapter__SB_v2_Place_Picks_Operation_Status.decode
> {}
