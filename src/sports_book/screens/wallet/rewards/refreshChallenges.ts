import { NewestRequest } from '@/common/async/NewestRequest';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { CoreGetTodayChallengesAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { AppSelectors } from '@/store/selectors/AppSelectors';

const newest = new NewestRequest();

/** The reply to a pick that was placed over the message protocol lacks the challenges that it has completed. */
export async function refreshChallenges() {
  if (!AppSelectors.isAuthenticated(AppStore.staticGetState())) return;
  const accept = newest.beginLoad();
  const { resultObject } = await SportsBookBIF.blocking_load_public_challenges_report();
  if (resultObject && accept()) CoreGetTodayChallengesAction.dispatchGetTodayChallenges(resultObject);
}
