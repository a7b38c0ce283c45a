import { defineRoutes } from '@/common/navigation/routes';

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
