import { defineRoutes } from '@/common/navigation/routes';

export const communityRoutes = defineRoutes({
  FollowersListScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./people/FollowersListScreen') as typeof import('./people/FollowersListScreen'),
  },
  FollowingListScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./people/FollowingListScreen') as typeof import('./people/FollowingListScreen'),
  },
  PlayerLevelsScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./levels/PlayerLevelsScreen') as typeof import('./levels/PlayerLevelsScreen'),
  },
  PickCopyUsersScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./people/PickCopyUsersScreen') as typeof import('./people/PickCopyUsersScreen'),
  },
  PrivacySettingsScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./privacy/PrivacySettingsScreen') as typeof import('./privacy/PrivacySettingsScreen'),
  },
  ReactionsSettingsScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./privacy/ReactionsSettingsScreen') as typeof import('./privacy/ReactionsSettingsScreen'),
  },
  InviteFriendsScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./invite/InviteFriendsScreen') as typeof import('./invite/InviteFriendsScreen'),
  },
  SearchUsersScreen: {
    group: 'signedIn',
    animation: 'fade',
    load: () => require('./people/search/SearchUsersScreen') as typeof import('./people/search/SearchUsersScreen'),
  },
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
