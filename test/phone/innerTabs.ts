import type { RouteName } from '@/common/navigation/routes';

const profile = ['Stats', 'Week', 'Month', 'Season', 'Picks', 'Badges'];
const game = ['Summary', 'Boosted', 'Popular', 'Game Lines', 'Alternate Lines', 'Player Props', 'Game Props'];
const sports = ['Make Free Picks', 'Leaderboards', 'Global', 'Challenges'];

type InnerTabs = { readonly [Name in RouteName]?: readonly string[] };

/** The tabs that each route and bottom tab must show, in the order to open them: a nested tab follows its parent. */
export const innerTabs: Record<'newcomer' | 'visitor' | 'player', InnerTabs> = {
  newcomer: {},
  visitor: {
    HOME: sports,
    ACTIVITY: ['Summary', 'Global'],
    ActivityFeedProfileScreen: profile,
    MoreMarketsScreen: game,
  },
  player: {
    HOME: sports,
    ACTIVITY: ['Summary', 'Global', 'Following', 'Friends'],
    PROFILE: ['Profile', 'Stats', 'Week', 'Month', 'Season', 'Badges', 'Chat', 'Wallet', 'Rewards', 'Earn', 'Spend'],
    ActivityFeedProfileScreen: profile,
    MoreMarketsScreen: [...game, 'Chat', 'Favorites'],
    MyPicksScreen: ['Active', 'Settled'],
    OffersCategoriesScreen: ['All Brands', 'Grocery'],
    OffersHowToPayScreen: ['How to pay?', 'Brand Terms'],
    SearchUsersScreen: ['Discover', 'My Friends & Follows'],
  },
};
