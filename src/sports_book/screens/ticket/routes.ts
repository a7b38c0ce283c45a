import { defineRoutes } from '@/common/routes';

export const ticketRoutes = defineRoutes({
  MyPicksScreen: { group: 'signedIn', swipeBack: true },
});

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyPicksScreen: undefined;
    }
  }
}
