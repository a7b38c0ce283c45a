import { defineRoutes } from '@/common/navigation/routes';

export const socialRoutes = defineRoutes({
  ActivityFeedProfileScreen: { group: 'always', swipeBack: true },
});

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ActivityFeedProfileScreen: { readonly userFKey: string };
    }
  }
}
