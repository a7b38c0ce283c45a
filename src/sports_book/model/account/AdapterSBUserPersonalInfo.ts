import { record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';

export class AdapterSBUserPersonalInfo {
  static readonly decode = record({
    first_name: Check.assertOptionalString,
    last_name: Check.assertOptionalString,
    date_of_birth: Check.assertOptionalString,
    country_code: Check.assertOptionalString,
    country_state: Check.assertOptionalString,
    zip_code: Check.assertOptionalString,
    city: Check.assertOptionalString,
    address_1: Check.assertOptionalString,
    address_2: Check.assertOptionalString,
  });
}

export type Data__SB_User_Personal_Info = ReturnType<typeof AdapterSBUserPersonalInfo.decode>;

const EMPTY: Data__SB_User_Personal_Info = {
  first_name: '',
  last_name: '',
  date_of_birth: '',
  country_code: '',
  country_state: '',
  zip_code: '',
  city: '',
  address_1: '',
  address_2: '',
};

export const Data__SB_User_Personal_Info = { EMPTY } as const;
