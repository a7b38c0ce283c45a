import { useSelector } from 'react-redux';

import { SocialUtils } from '@/model/social/SocialUtils';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

const selectUser = SocialSelectors.makeSelectUser();

/** What is stored about a player, if anything. After a follow it may be no more than `profile`. */
export const useSocialUser = (userKey: string) => useSelector((state: AppState) => selectUser(state, userKey));

/** Always false while signed out, when the user's id is -1. */
export const useIsOwnProfile = (userKey: string) =>
  SocialUtils.toValidUserFkey(useSelector(CoreSelectors.userId)) === userKey;
