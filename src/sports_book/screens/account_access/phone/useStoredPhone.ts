import { useSelector } from 'react-redux';

import type { PhoneVerificationMode } from '@/common/codes/verificationModes';
import { ProfileVerificationUtils } from '@/screens/account_access/shared/ProfileVerificationUtils';
import type { AppState } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { isSignInMode } from './phoneRequests';

const { Attributes, Miscellaneous } = CoreSelectors;

/** Someone who has claimed a number and then turned back at a gate leaves a profile behind, without any log-out. */
const isProfileCurrent = (state: AppState) =>
  AppSelectors.isAuthenticated(state) || CoreSelectors.userId(state) === Miscellaneous.tempUserAccount(state)?.id;

/** What the store knows of the phone of the account that claims one. Of whoever is signing in it knows nothing. */
export function useStoredPhone(mode: PhoneVerificationMode) {
  const isOwn = useSelector(isProfileCurrent) && !isSignInMode(mode);
  const isVerified = ProfileVerificationUtils.checkIsProfileAttributeVerified(useSelector(Attributes.phoneState));
  const number = useSelector(Attributes.phoneValue);
  const nextStamp = useSelector(Attributes.phoneNextStamp);
  return { verifiedNumber: isOwn && isVerified ? number : '', nextClaimMillis: isOwn ? nextStamp * 1000 : 0 };
}
