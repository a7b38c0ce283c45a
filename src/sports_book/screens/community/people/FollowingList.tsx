import { pick } from 'es-toolkit/object';
import { type Ref, useImperativeHandle } from 'react';

import { SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import type { UserProfileReply } from '@/model/social/AdapterQSMGetUserProfileResponse';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { ShortUser } from '@/model/social/users';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppStore } from '@/store/AppStore';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { NetworkErrorLayout } from '@/ui/status/NetworkErrorLayout';

import { FindPeopleBar } from './FindPeopleBar';
import { UserRowType } from './list/rowActions';
import { UsersList } from './list/UsersList';
import { useUsersPaging } from './list/useUsersPaging';

export interface Refreshable {
  refresh(): void;
}

interface Props {
  readonly ref?: Ref<Refreshable>;
  readonly following?: UserProfileReply['following'];
  /** Called instead of opening the search screen. */
  readonly onSearchPress?: () => void;
  /** A hidden list loads no pages, although its end may be within reach. */
  readonly isHidden?: boolean;
}

const requestPage = (page: number) =>
  SocialFeedAPI.safeBackgroundGetUsersForRelation(SocialUserRelationStatus.CONST__4232__FOLLOWING, page);

function isUnfollowed({ user_fkey }: ShortUser) {
  const stored = SocialSelectors.users(AppStore.staticGetState())[user_fkey];
  return !!stored && !SocialUtils.checkIsFriendshipRelated(stored.profile.relation);
}

/** The players whom the signed-in user follows. */
export function FollowingList({ ref, following, onSearchPress, isHidden }: Props) {
  const { error, handleRefresh, ...paging } = useUsersPaging(requestPage, following?.users, isUnfollowed);
  const refresh = () => void handleRefresh({ isSilent: true });
  useImperativeHandle(ref, () => ({ refresh }));

  return (
    <>
      <FindPeopleBar onPress={onSearchPress} />
      {error ? (
        <NetworkErrorLayout errorParams={pick(error, ['title', 'description'])} onRefresh={refresh} />
      ) : (
        <UsersList
          testID="FollowingList"
          type={UserRowType.FOLLOW}
          data={paging.users}
          onLoadMore={isHidden ? undefined : paging.handleLoadMoreUsers}
          isMoreUsersLoading={paging.isMoreLoading}
          onFeedRefresh={() => handleRefresh()}
          isRefreshing={paging.isRefreshing}
        />
      )}
    </>
  );
}
