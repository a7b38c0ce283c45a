/*
 * Registers the My Picks route, loads its screen module on demand and declares that it takes no
 * parameters.
 */
import { defineRoutes } from '@/common/navigation/routes';

export const ticketRoutes = defineRoutes({
  MyPicksScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./my_picks/MyPicksScreen') as typeof import('./my_picks/MyPicksScreen'),
  },
});

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyPicksScreen: undefined;
    }
  }
}
