import { useSelector } from 'react-redux';

import type { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { isSignInMode } from './phoneRequests';

const { Attributes, Miscellaneous } = CoreSelectors;

/** A user who claims a number and then abandons the sign-in leaves a stale profile in the store, as no log-out runs. */
const isProfileCurrent = (state: AppState) =>
  AppSelectors.isAuthenticated(state) || CoreSelectors.userId(state) === Miscellaneous.tempUserAccount(state)?.id;

/** The stored phone details of the account that is claiming a number. They are empty in the sign-in modes. */
export function useStoredPhone(mode: PhoneVerificationMode) {
  const isOwn = useSelector(isProfileCurrent) && !isSignInMode(mode);
  const isVerified = ProfileVerificationUtils.checkIsProfileAttributeVerified(useSelector(Attributes.phoneState));
  const number = useSelector(Attributes.phoneValue);
  const nextStamp = useSelector(Attributes.phoneNextStamp);
  return { verifiedNumber: isOwn && isVerified ? number : '', nextClaimMillis: isOwn ? nextStamp * 1000 : 0 };
}
