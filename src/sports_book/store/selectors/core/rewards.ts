import { groupBy, partition, sortBy, uniq } from 'es-toolkit/array';

import type { AppState } from '@/store/rootReducer';
import { createSelector } from '@/store/selectors/createSelector';
import { fromConfig, fromPermissions, fromSlice } from '@/store/selectors/inputs';

/** The XP that the Rewards page advertises; the actual reward comes from the configuration. */
const XP_PER_OPEN_CHALLENGE = 2;

export const pointsTransactionsReport = createSelector([fromSlice('points_transaction_report')], (report) => ({
  ...report,
  data: [...report.data].sort((one, other) => other.id - one.id),
}));

const cardBrands = createSelector([fromSlice('slide_card_brands')], ({ brands }) => sortBy(brands, ['b_name']));

/** Gift cards. */
export const Slide = {
  cardBrands,
  popularBrands: createSelector([cardBrands], (brands) => brands.filter((brand) => brand.is_popular)),
  categories: createSelector([cardBrands], (brands) => uniq(brands.map((brand) => brand.v_category))),
  groupedBrandsByCategory: createSelector([cardBrands], (brands) => groupBy(brands, (brand) => brand.v_category)),
  giftCardsStatus: fromPermissions('gift_cards_status'),
};

const challengesReport = fromSlice('today_challenges_report');
const totalTodayChallenges = (state: AppState) => challengesReport(state).data.length;
const completedTodayChallenges = createSelector(
  [challengesReport],
  (report) => report.data.filter((challenge) => challenge.is_completed).length,
);

export const Challenges = {
  /** The completed ones come first. */
  todayChallengesReport: createSelector([challengesReport], (report) => ({
    ...report,
    data: partition(report.data, (challenge) => challenge.is_completed).flat(),
  })),
  completedTodayChallenges,
  totalTodayChallenges,
  availableTodayToEarnXP: (state: AppState) =>
    (totalTodayChallenges(state) - completedTodayChallenges(state)) * XP_PER_OPEN_CHALLENGE,
  XPPerChallengeConfig: createSelector(
    [
      fromConfig('v3_xpoints_for_complete_single_challenge'),
      fromConfig('v3_xpoints_for_complete_all_daily_challenges'),
    ],
    (perSingle, forAll) => ({ perSingle, forAll }),
  ),
};
