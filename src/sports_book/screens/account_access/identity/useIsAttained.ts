import { useSelector } from 'react-redux';

import type { IdentityVerificationMode } from '@/common/codes/verificationModes';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

/** Whether the profile in the store has the level that this mode checks. */
export function useIsAttained(mode: IdentityVerificationMode) {
  const details = useSelector(SportsBookSelectors.getPersonalDetailsVerificationStatus);
  const identity = useSelector(SportsBookSelectors.getIdentityVerificationStatus);
  return ProfileVerificationUtils.getIdentityVerificationStatusByMode(mode, details, identity);
}
