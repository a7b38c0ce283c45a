import { OwnershipAttributeCode } from '@/common/codes/AppEnumerations';
import type { AppState } from '@/store/rootReducer';
import { getCustomerProfile } from '@/store/selectors/inputs';

const attributeOf = (code: OwnershipAttributeCode) => (state: AppState) =>
  getCustomerProfile(state).attributes.find((attribute) => attribute.code === code);

const phone = attributeOf(OwnershipAttributeCode.CONST_9121_PRIMARY_PHONE_NUMBER);
const email = attributeOf(OwnershipAttributeCode.CONST_9122_PRIMARY_EMAIL);

/** The phone number and the e-mail address, and their verification status. */
export const Attributes = {
  emailValue: (state: AppState) => email(state)?.value ?? '',
  emailMinClaimStamp: (state: AppState) => email(state)?.min_claim_stamp_seconds_utc ?? 0,
  emailState: (state: AppState) => email(state)?.state ?? -1,
  phoneState: (state: AppState) => phone(state)?.state ?? -1,
  phoneValue: (state: AppState) => phone(state)?.value ?? '',
  phoneNextStamp: (state: AppState) => phone(state)?.min_claim_stamp_seconds_utc ?? 0,
};
