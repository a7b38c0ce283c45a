/*
 * Turns account states into the texts of the diagnostics panels. The sign-in check sits in
 * `toValue`, so the same wording appears wherever an account value cannot be shown.
 */
import { IdentityVerificationStatus as Identity } from '@/common/codes/AppEnumerations';
import { DevConstants } from '@/common/config/DevConstants';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';

/**
 * Partial on purpose of its type: a status without an entry falls through to "Unverified" in
 * `identityStatusToString`.
 */
const IDENTITY_TEXTS: Partial<Record<Identity, string>> = {
  [Identity.CONST_7001_LEVEL_1]: 'Verified L1',
  [Identity.CONST_7002_LEVEL_2]: 'Verified L2',
  [Identity.CONST_7011_BANNED]: 'Banned',
  [Identity.CONST_7012_REJECTED_BY_PERSONA]: 'Rejected',
  [Identity.CONST_7013_UNDER_REVIEW]: 'Under Review',
};

export const toValue = <Value>(isAuthenticated: boolean, value: Value) =>
  isAuthenticated ? value : 'Non-Authenticated';

/**
 * Verified is tested before claimed, so a state that satisfies both checks reads "Verified".
 */
export function attributeStateToString(state: number) {
  if (ProfileVerificationUtils.checkIsProfileAttributeVerified(state)) return 'Verified';
  return ProfileVerificationUtils.checkIsProfileAttributeClaimed(state) ? 'Claimed' : 'Unverified';
}

/**
 * Being signed out outranks the disabled check, and that in turn outranks the stored status.
 */
export const identityStatusToString = (isAuthenticated: boolean, status: Identity) =>
  toValue(
    isAuthenticated,
    DevConstants.isVerifyIdentityDisabled ? 'Force-Disabled' : (IDENTITY_TEXTS[status] ?? 'Unverified'),
  );
