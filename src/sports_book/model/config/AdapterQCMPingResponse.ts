import { listOf, message, record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterUSAStateRestrictions {
  static readonly decode = record({
    /** The app's access mode in that US state. */
    restriction_code: Check.assertPositiveInteger,
    restriction_message: Check.assertNonEmptyString,
    usa_state_code: Check.assertNonEmptyString,
  });
}

export interface Data__QCM_USAStateRestriction extends ReturnType<typeof AdapterUSAStateRestrictions.decode> {}

class AdapterQCMPingResponseData {
  static readonly decode = record({
    min_app_build: Check.assertPositiveInteger,
    server_build: Check.assertPositiveInteger,
    server_timestamp: Check.assertPositiveInteger,
    server_instance_info: Check.assertNonEmptyString,
    usa_state_restrictions: listOf(AdapterUSAStateRestrictions.decode),
    core_sever_public_endpoint: Check.assertOptionalString,
    core_sever_private_endpoint: Check.assertOptionalString,
    proposals_feed_endpoint: Check.assertOptionalString,
    /** "radar" or "internal". */
    device_location_vendor: Check.assertNonEmptyString,
    is_alt_prop_button_enabled: Check.assertBoolean,
  });
}

export interface Data__QCM_Ping extends ReturnType<typeof AdapterQCMPingResponseData.decode> {}

export class AdapterQCMPingResponse {
  static readonly decode = message('QCM__Ping__Response', { data: AdapterQCMPingResponseData.decode });
}
