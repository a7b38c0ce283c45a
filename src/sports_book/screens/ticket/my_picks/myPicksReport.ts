/*
 * Describes to the paged-report hook how to fetch the user's picks, turn a reply into items and
 * identify each item. A reply's picks pass through withEngagement, which asks the social server
 * about their ids, merges the counts into copies of the picks and dispatches the emoji mappings to
 * the store.
 */
import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import type { AdapterGetPicksReportResponse, Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { SocialUtils } from '@/model/social/SocialUtils';
import { pickKeyOf } from '@/screens/social/shared/pick_card/CardPick';
import { type PicksReportMode, PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SessionGuard } from '@/server/api/SessionGuard';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialPopulateReactionsAction } from '@/store/actions/social';
import type { PagedReport } from '@/ui/hooks/usePagedReport';

type Reply = ReturnType<typeof AdapterGetPicksReportResponse.decode>;

/** Adds the social server's reactions and copy counts. If that server fails, the picks are shown without them. */
async function withEngagement(picks: readonly Data__SB_Pick[]) {
  if (picks.length === 0) return picks;
  const session = new SessionGuard();
  const ids = picks.map(({ id }) => id);
  const { error, response } = await SocialFeedAPI.safeBackgroundGetPickEngagement(ids, 0, 0);
  // The guard is made before the request, so a reply that arrives once the session is no longer
  // current does not reach the store.
  if (error || !session.isCurrent) return picks;

  // A pick missing from the reply gets 0 for both counts and null for the mapping, so the three
  // fields are set on each copy.
  const engaged = picks.map((pick) => ({
    ...pick,
    reactions_count: response.reactions[pick.id]?.count ?? 0,
    copy_count: response.copy_counters[pick.id] ?? 0,
    emoji_mapping: response.reactions[pick.id]?.emoji_mapping ?? null,
  }));
  // These entries are keyed by pickKeyOf, not by the bare id that the reply uses.
  SocialPopulateReactionsAction.dispatchPopulateReactions(
    Object.fromEntries(engaged.map((pick) => [pickKeyOf(pick), pick.emoji_mapping])),
  );
  return engaged;
}

/** The user's active or settled picks in one currency. */
export const myPicksReport = (mode: PicksReportMode, currency: CurrencyMode): PagedReport<Reply, Data__SB_Pick> => ({
  request: (cursor, action) => PrivateCoreApi.safeBackgroundGetMyPicksReport(cursor, action, mode, currency),
  itemsOf: ({ picks }) => withEngagement(picks),
  keyOf: (pick) => SocialUtils.toValidPickFkey(pickKeyOf(pick)),
});
