import { BARE_KEYS } from '@/model/decoding/Path';
import { from, record, type WireOf } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

const account = record({
  id: Check.assertPositiveInteger,
  is_completed: Check.assertBoolean,
  is_primary_phone_number_required: Check.assertBoolean,
  firstName: from('first_name', Check.assertOptionalString),
  lastName: from('last_name', Check.assertOptionalString),
  username: Check.assertOptionalString,
  is_accept_terms_of_use_required: Check.assertBoolean,
});

/** A signed-in account whose profile may be incomplete. Its flags decide the next sign-in step. */
export type ServerObj_Temp_Data_For_Complete_Profile = ReturnType<typeof account>;
export type WireTempAccount = WireOf<typeof account>;

export const ServerObj_Temp_Data_For_Complete_Profile = {
  create: (data: unknown): ServerObj_Temp_Data_For_Complete_Profile =>
    account(Check.assertNonNullData(data, 'jsondata'), BARE_KEYS),
};
