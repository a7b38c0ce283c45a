import { defineRoutes } from '@/common/navigation/routes';

export const walletRoutes = defineRoutes({
  TransactionsHistoryScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () =>
      require('./transactions/TransactionsHistoryScreen') as typeof import('./transactions/TransactionsHistoryScreen'),
  },
  MakeWithdrawScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./redeem/MakeWithdrawScreen') as typeof import('./redeem/MakeWithdrawScreen'),
  },
  ChangeAvatarScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./avatar/ChangeAvatarScreen') as typeof import('./avatar/ChangeAvatarScreen'),
  },
  ChangeRPMAvatarScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./avatar/ChangeRPMAvatarScreen') as typeof import('./avatar/ChangeRPMAvatarScreen'),
  },
  UnavailableWithdrawScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () =>
      require('./redeem/unavailable/UnavailableWithdrawScreen') as typeof import('./redeem/unavailable/UnavailableWithdrawScreen'),
  },
  RewardsPointsHistoryScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () =>
      require('./rewards/RewardsPointsHistoryScreen') as typeof import('./rewards/RewardsPointsHistoryScreen'),
  },
  FiservPaymentScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () => require('./redeem/FiservPaymentScreen') as typeof import('./redeem/FiservPaymentScreen'),
  },
  PlayThroughHistoryScreen: {
    group: 'signedIn',
    swipeBack: true,
    load: () =>
      require('./play_through/PlayThroughHistoryScreen') as typeof import('./play_through/PlayThroughHistoryScreen'),
  },
});

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      TransactionsHistoryScreen: undefined;
      MakeWithdrawScreen: undefined;
      ChangeAvatarScreen: { readonly isAvatarUpdated?: boolean } | undefined;
      ChangeRPMAvatarScreen: undefined;
      UnavailableWithdrawScreen: undefined;
      RewardsPointsHistoryScreen: undefined;
      FiservPaymentScreen: { readonly redirectUri: string; readonly provider: 'fiservBank' | 'fiservCard' };
      PlayThroughHistoryScreen: undefined;
    }
  }
}
