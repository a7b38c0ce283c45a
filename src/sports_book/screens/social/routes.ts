import { defineRoutes } from '@/common/navigation/routes';

export const socialRoutes = defineRoutes({
  ActivityFeedProfileScreen: {
    group: 'always',
    swipeBack: true,
    load: () => require('./profile/ActivityFeedProfileScreen') as typeof import('./profile/ActivityFeedProfileScreen'),
  },
  EditBioScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./profile/EditBioScreen') as typeof import('./profile/EditBioScreen'),
  },
});

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ActivityFeedProfileScreen: { readonly userFKey: string };
      EditBioScreen: undefined;
    }
  }
}
