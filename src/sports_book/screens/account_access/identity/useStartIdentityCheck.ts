import type { IdentityVerificationMode } from '@/common/codes/verificationModes';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';

/** Returns the press handler that requests the vendor's page and opens it. */
export function useStartIdentityCheck(mode: IdentityVerificationMode) {
  return useOneAtATime(() => ProfileVerificationUtils.handleIdentityVerificationInit(mode));
}
