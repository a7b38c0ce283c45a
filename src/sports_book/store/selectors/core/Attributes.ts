import type { AppState } from '@/store/rootReducer';
import { getCustomerProfile } from '@/store/selectors/inputs';

const PRIMARY_PHONE = 9121;
const PRIMARY_EMAIL = 9122;

const attributeOf = (code: number) => (state: AppState) =>
  getCustomerProfile(state).attributes.find((attribute) => attribute.code === code);

const phone = attributeOf(PRIMARY_PHONE);
const email = attributeOf(PRIMARY_EMAIL);

/** The phone number and the e-mail address, and how far the user has proved to own them. */
export const Attributes = {
  emailValue: (state: AppState) => email(state)?.value ?? '',
  emailMinClaimStamp: (state: AppState) => email(state)?.min_claim_stamp_seconds_utc ?? 0,
  emailState: (state: AppState) => email(state)?.state ?? -1,
  phoneState: (state: AppState) => phone(state)?.state ?? -1,
  phoneValue: (state: AppState) => phone(state)?.value ?? '',
  phoneNextStamp: (state: AppState) => phone(state)?.min_claim_stamp_seconds_utc ?? 0,
};
