import { SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import type { ScreenProps } from '@/common/navigation/routes';
import type { UserProfileReply } from '@/model/social/AdapterQSMGetUserProfileResponse';
import { useSocialUser } from '@/screens/social/shared/profile/useSocialUser';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { FindPeopleBar } from './FindPeopleBar';
import { UserRowType } from './list/rowActions';
import { UsersList } from './list/UsersList';
import { useUsersPaging } from './list/useUsersPaging';

const requestPage = (page: number) =>
  SocialFeedAPI.safeBackgroundGetUsersForRelation(SocialUserRelationStatus.CONST__4231__FOLLOWER, page);

export function FollowersListScreen({ route }: ScreenProps<'FollowersListScreen'>) {
  const user = useSocialUser(route.params.userFKey);
  return (
    <>
      <RegularHeader title="Followers" />
      <Screen withTopShadow>{user && <FollowersList followers={user.followers} />}</Screen>
    </>
  );
}

/** A page that fails ends the paging without a message, until a pull-to-refresh succeeds. */
function FollowersList({ followers }: { readonly followers?: UserProfileReply['followers'] }) {
  const paging = useUsersPaging(requestPage, followers?.users);
  return (
    <>
      <FindPeopleBar />
      <UsersList
        testID="FollowersList"
        type={UserRowType.BLOCK}
        data={paging.users}
        onLoadMore={paging.handleLoadMoreUsers}
        isMoreUsersLoading={paging.isMoreLoading}
        onFeedRefresh={() => paging.handleRefresh()}
        isRefreshing={paging.isRefreshing}
      />
    </>
  );
}
