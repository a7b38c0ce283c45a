/*
 * Turns posts into the items of the activity feed and serves them page by page. `postsOfArena`
 * picks the posts that the viewer may see in an arena, `feedPage` cuts a page out of them, and
 * `feedItemOf` converts each post to its wire form, with the reactions counted from the viewer's
 * side. The single-pick, profile and engagement replies in socialMessages.ts use the same
 * functions, so they stay in step with the feed.
 */
import { PickSelectionState } from '@/common/codes/AppEnumerations';
import { StakeCategory } from '@/common/codes/SocialEnumerations';
import type { WireOf } from '@/model/decoding/record';
import type { AdapterQSMQSMobileDataActivityFeedItem } from '@/model/social/feed';

import { HIGH_STAKES, isInArena } from './arenas';
import type { Post } from './Post';
import type { View } from './View';
import { MergeCode, NEXT_PAGE, PAGE_SIZE } from '../paging';
import { stateOf } from '../picks/Pick';
import { leagues } from '../sport/channels';

export const channelNameOf = (channel: number) => leagues.find(({ id }) => id === channel)?.shortName ?? 'Offers';

/**
 * Each member has one entry in the map, so `reactions.size` equals the sum of the counts: two
 * members with one emoji and a third with another give 2, 1 and a total of 3. Signed out, `me` is
 * undefined and nothing is marked as mine.
 */
export function reactionsOf({ reactions }: Post, { me }: View) {
  const emoji_mapping: Record<string, { count: number; is_mine: boolean }> = {};
  for (const [member, emoji] of reactions) {
    const entry = (emoji_mapping[emoji] ??= { count: 0, is_mine: false });
    entry.count++;
    entry.is_mine ||= member === me;
  }
  return { emoji_mapping, count: reactions.size };
}

export function feedItemOf(post: Post, view: View): WireOf<typeof AdapterQSMQSMobileDataActivityFeedItem.decode> {
  const { pick } = post;
  const { emoji_mapping, count } = reactionsOf(post, view);
  return {
    ...view.portrait(post.owner),
    pick_fkey: post.key,
    created_timestamp_utc: pick.placedAt,
    settled_timestamp_utc: pick.settledAt,
    state: pick.state,
    type: pick.type,
    currency: pick.currency,
    risk_amount: pick.stake,
    payout_amount: pick.payout,
    us_coeff: pick.coeff,
    stake_category: post.isHighStake ? StakeCategory.CONST__2909__HIGH_STAKE : StakeCategory.CONST__2901__DEFAULT,
    copy_count: post.copiers.size,
    reactions_count: count,
    emoji_mapping,
    selections: pick.legs.map((leg, index) => {
      const { wire } = leg;
      const { listing } = leg.market.event;
      // A leg has no settlement time of its own here. It reports the pick's time, or 0 while the
      // leg is pending, even if other legs are decided.
      const state = stateOf(leg);
      // The leg id is built from the pick's id: the third leg of pick 7 is 702. Ids stay distinct
      // as long as a pick has at most 100 legs.
      return {
        id: 100 * pick.id + index,
        settled_timestamp_utc: state === PickSelectionState.CONST_501_PENDING ? 0 : pick.settledAt,
        state,
        channel_id: listing.channel,
        channel_name: channelNameOf(listing.channel),
        event_start_timestamp_utc: listing.startsAt,
        coeff: wire.coeff,
        conflict_fkey: leg.market.event.key,
        market_fkey: wire.market_fkey,
        proposal_fkey: wire.proposal_fkey,
        event_info: wire.t_121_event_info,
        market_name: wire.t_131_market_name,
        market_note: wire.t_132_market_note,
        selection_name: wire.t_141_selection_name,
        selection_param_1: wire.t_142_selection_param_1,
      };
    }),
  };
}

/** Newest first. */
export const postsOfArena = (code: string, { community, me }: Pick<View, 'community' | 'me'>) =>
  community
    .postsSeenBy(me)
    .filter((post) => isInArena(code, post.owner, me) && (code !== HIGH_STAKES || post.isHighStake));

export function feedPage(
  query: { arena_code: string; action_code?: number; oldest_known_feed_key?: string },
  view: View,
) {
  const posts = postsOfArena(query.arena_code, view);
  // Pages continue from a key and not from a number, so new picks at the top do not shift them. If
  // the known key is at index 19, the next page starts at 20. Any other action code reloads from
  // the top and tells the app to replace its list.
  const isNextPage = query.action_code === NEXT_PAGE;
  // If the app's oldest pick has been evicted, so has everything older: return an empty page.
  const start = isNextPage ? posts.findIndex(({ key }) => key === query.oldest_known_feed_key) + 1 || posts.length : 0;
  return {
    data: posts.slice(start, start + PAGE_SIZE).map((post) => feedItemOf(post, view)),
    merge_code: isNextPage ? MergeCode.append : MergeCode.replace,
  };
}
