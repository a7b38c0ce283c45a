import type { ComponentType } from 'react';

import type { HomeTab } from '@/common/navigation/RootNavigation';
import type { Route, RouteName } from '@/common/navigation/routes';
import { accountAccessRoutes } from '@/screens/account_access/routes';
import { communityRoutes } from '@/screens/community/routes';
import { eventRoutes } from '@/screens/event/routes';
import { giftCardsRoutes } from '@/screens/gift_cards/routes';
import { settingsRoutes } from '@/screens/settings/routes';
import { shopRoutes } from '@/screens/shop/routes';
import { socialRoutes } from '@/screens/social/routes';
import { sportsRoutes } from '@/screens/sports/routes';
import { ticketRoutes } from '@/screens/ticket/routes';
import { walletRoutes } from '@/screens/wallet/routes';

import { homeRoutes } from './home/routes';

/** A route from any feature's table. The merged list no longer types each route's params separately. */
interface RootRoute extends Omit<Route, 'load'> {
  readonly load: () => Readonly<Record<string, ComponentType<any>>>;
}

export const rootRoutes: readonly (readonly [name: string, route: RootRoute])[] = Object.entries({
  ...accountAccessRoutes,
  ...communityRoutes,
  ...eventRoutes,
  ...giftCardsRoutes,
  ...settingsRoutes,
  ...shopRoutes,
  ...socialRoutes,
  ...homeRoutes,
  ...sportsRoutes,
  ...ticketRoutes,
  ...walletRoutes,
} satisfies Record<Exclude<RouteName, HomeTab>, RootRoute>);
