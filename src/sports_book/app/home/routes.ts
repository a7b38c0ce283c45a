import { defineRoutes } from '@/common/navigation/routes';

export const homeRoutes = defineRoutes({
  HomeScreenTabs: {
    group: 'always',
    animation: 'fade',
    load: () => require('./HomeScreenTabs') as typeof import('./HomeScreenTabs'),
  },
});

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HomeScreenTabs: undefined;
      // The bottom tabs.
      HOME: { readonly screen: 'Sports' | 'Leaderboards' | 'Challenges' | 'PlayThrough' } | undefined;
      ACTIVITY: { readonly shouldOpenGlobalTab?: boolean } | undefined;
      PROFILE: { readonly shouldOpenWallet?: boolean } | undefined;
      CASINO: undefined;
      COINS: undefined;
    }
  }
}
