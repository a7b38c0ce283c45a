import { PlacePicksOperationStatus } from '@/common/codes/ServerEnumerations';
import { codeOf, listOf, message, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

import { AdapterSBPick } from './AdapterSBPick';

class AdapterPlacePickOperationStatus {
  static readonly decode = record({
    /** With status 8302: the odds that the user has to accept. */
    required_confirmed_server_quote_coeff: Check.assertAnyInteger,
    status: codeOf(PlacePicksOperationStatus),
    required_resubmit_after_timestamp_millis: Check.assertPositiveIntegerOrZero,
    /** With status 8301: the delay before the same request is sent again. */
    required_resubmit_delay_millis: Check.assertPositiveIntegerOrZero,
  });
}

export class AdapterQCMPlacePickResponse {
  static readonly decode = message('QCM__Place_Pick__Response', {
    picks: listOf(AdapterSBPick.decode),
    place_picks_operation_status: AdapterPlacePickOperationStatus.decode,
  });
}
