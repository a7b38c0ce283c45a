import { defineRoutes } from '@/common/navigation/routes';

export const communityRoutes = defineRoutes({
  FollowersListScreen: { group: 'signedIn', swipeBack: true },
  FollowingListScreen: { group: 'signedIn', swipeBack: true },
  PlayerLevelsScreen: { group: 'signedIn', swipeBack: true },
  PickCopyUsersScreen: { group: 'signedIn', swipeBack: true },
  PrivacySettingsScreen: { group: 'signedIn', swipeBack: true },
  ReactionsSettingsScreen: { group: 'signedIn', swipeBack: true },
  InviteFriendsScreen: { group: 'signedIn', swipeBack: true },
  SearchUsersScreen: { group: 'signedIn', animation: 'fade' },
});

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      FollowersListScreen: { readonly userFKey: string };
      FollowingListScreen: { readonly userFKey: string };
      PlayerLevelsScreen: undefined;
      PickCopyUsersScreen: { readonly pickFKey: string };
      PrivacySettingsScreen: undefined;
      ReactionsSettingsScreen: undefined;
      InviteFriendsScreen: undefined;
      SearchUsersScreen: undefined;
    }
  }
}
