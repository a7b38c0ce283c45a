import type { ComponentType } from 'react';

import type { HomeTab } from '@/common/navigation/RootNavigation';

export interface HomeTabConfig {
  readonly name: HomeTab;
  readonly label: string;
  /** Called when the tab is first opened, so that start-up loads only the first tab. */
  readonly getScreen: () => ComponentType;
  /** The RGB components of the glow on the focused tab. */
  readonly light: string;
  readonly picture: number;
  readonly pictureUnfocused: number;
}

/** The bottom tabs, from left to right. */
export const homeTabs: readonly HomeTabConfig[] = [
  {
    name: 'HOME',
    label: 'Sports',
    getScreen: () => (require('@/app/home/HomeTopTabs') as typeof import('@/app/home/HomeTopTabs')).HomeTopTabs,
    light: '100,239,253',
    picture: require('@/assets/pictures/tabs/sports.webp'),
    pictureUnfocused: require('@/assets/pictures/tabs/sportsUnfocused.webp'),
  },
  {
    name: 'ACTIVITY',
    label: 'Activity',
    getScreen: () =>
      (
        require('@/screens/social/activity/ActivityFeedScreen') as typeof import('@/screens/social/activity/ActivityFeedScreen')
      ).ActivityFeedScreen,
    light: '74,92,255',
    picture: require('@/assets/pictures/tabs/activity.webp'),
    pictureUnfocused: require('@/assets/pictures/tabs/activityUnfocused.webp'),
  },
  {
    name: 'PROFILE',
    label: 'Account',
    getScreen: () =>
      (require('@/screens/wallet/MyProfileScreen') as typeof import('@/screens/wallet/MyProfileScreen'))
        .MyProfileScreen,
    light: '202,120,249',
    picture: require('@/assets/pictures/defaultPortrait.webp'),
    pictureUnfocused: require('@/assets/pictures/defaultPortraitUnfocused.webp'),
  },
  {
    name: 'CASINO',
    label: 'Casino',
    getScreen: () =>
      (require('@/screens/sports/CasinoLandingScreen') as typeof import('@/screens/sports/CasinoLandingScreen'))
        .CasinoLandingScreen,
    light: '255,61,0',
    picture: require('@/assets/pictures/tabs/casino.webp'),
    pictureUnfocused: require('@/assets/pictures/tabs/casinoUnfocused.webp'),
  },
  {
    name: 'COINS',
    label: 'Shop',
    getScreen: () =>
      (require('@/screens/shop/CashierScreen') as typeof import('@/screens/shop/CashierScreen')).CashierScreen,
    light: '255,205,61',
    picture: require('@/assets/pictures/tabs/shop.webp'),
    pictureUnfocused: require('@/assets/pictures/tabs/shopUnfocused.webp'),
  },
];
