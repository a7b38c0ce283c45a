import { OwnershipAttributeCode } from '@/common/codes/AppEnumerations';
import type { Data__SB_UserProfile } from '@/model/account/AdapterSBUserProfile';

/** The signed-in user's details, as sent to third-party services. */
export type UserRecord = ReturnType<typeof userRecordOf>;

export function userRecordOf(profile: Data__SB_UserProfile) {
  const attribute = (wanted: OwnershipAttributeCode) => profile.attributes.find(({ code }) => code === wanted)?.value;
  return {
    username: profile.username,
    referrerUsername: profile.referrer_username,
    referrerId: profile.referrer_id,
    userId: profile.user_id,
    primaryEmail: attribute(OwnershipAttributeCode.CONST_9122_PRIMARY_EMAIL) ?? '[unknown email]',
    fullName: `${profile.personal_info.first_name} ${profile.personal_info.last_name}`,
    primaryPhoneNumber: attribute(OwnershipAttributeCode.CONST_9121_PRIMARY_PHONE_NUMBER) ?? '[unknown phone number]',
  } as const;
}
