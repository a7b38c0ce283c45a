import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';

/** The screen only shows the stored report, so it opens once that has loaded. */
export async function openXpHistory() {
  const result = await SportsBookBIF.blocking_load_points_transactions_report('recent_transactions', -1, -1);
  if (!result.is_error) RootNavigation.navigate('RewardsPointsHistoryScreen');
}
