/*
 * Counts how members have backed events, lines and parlays, for one event's page and for the
 * summary of the day. Both entry points start from the open coin picks that the viewer may see,
 * and flatten them into backings, one per leg. They then filter, group and total these backings,
 * and rank the groups by number of picks. The figures are computed from the community's posts on
 * each call, so a settled pick or a new copy shows up in the next reply.
 */
import { groupBy, partition, sumBy, uniqBy } from 'es-toolkit';

import { PickType } from '@/common/codes/AppEnumerations';

import { channelNameOf } from './feed';
import type { Post } from './Post';
import type { View } from './View';
import { Game } from '../sport/Game';
import { isOpen, type Proposal } from '../sport/Market';
import type { SportEvent } from '../sport/SportEvent';

/** One leg of somebody's pick. */
interface Backing {
  /**
   * The whole post stays with each leg, so a three-leg parlay yields three backings, each with the
   * full stake and all copiers.
   */
  readonly post: Post;
  readonly leg: Proposal;
}

const TOP = 5;
const NO_PICKS = { option_value_1: 0, option_value_2: 0 };

const openPosts = ({ community, me }: View) =>
  community.postsSeenBy(me).filter((post) => post.isOpen && post.isInCoins);
const backingsOf = (view: View) => openPosts(view).flatMap((post) => post.pick.legs.map((leg) => ({ post, leg })));
/**
 * A pick keeps the proposal it was placed on, while the event's markets may have moved on. The
 * market must therefore still be listed, and the proposal with the same key must be open now.
 */
const isOnOffer = ({ wire, market }: Proposal) =>
  market.event.markets.includes(market) &&
  market.proposals.some((now) => now.wire.proposal_fkey === wire.proposal_fkey && isOpen(now));

/** A copy counts as one more pick of the same stake. */
const totalsOf = (backings: readonly { readonly post: Post }[]) => ({
  total_social_picks: sumBy(backings, ({ post }) => 1 + post.copiers.size),
  total_social_coins_risk_amount: sumBy(backings, ({ post }) => (1 + post.copiers.size) * post.pick.stake),
});

/**
 * Sorts the given array in place, so pass a fresh one, as the callers here do. The sort is stable:
 * items with equal counts keep their order.
 */
const mostPicked = <Item extends { total_social_picks: number }>(items: Item[], count = TOP) =>
  items.sort((a, b) => b.total_social_picks - a.total_social_picks).slice(0, count);

const infoOf = (event: SportEvent) => ({
  event_fkey: event.key,
  event_info: event.title,
  event_start_timestamp_utc: event.listing.startsAt,
  channel_id: event.listing.channel,
  channel_name: channelNameOf(event.listing.channel),
  home_team: event.listing.home.name,
  away_team: event.listing.away.name,
  is_home_visually_first: event.title.startsWith(event.listing.home.name),
});

/**
 * The parameter may be empty, and `trim` then removes the space that is left after the name.
 */
const proposalOf = ({ wire, market }: Proposal) => ({
  ...infoOf(market.event),
  market_fkey: wire.market_fkey,
  market_name: wire.t_131_market_name,
  group_fkey: wire.group_fkey,
  proposal_fkey: wire.proposal_fkey,
  proposal_type: wire.type,
  selection_name: `${wire.t_141_selection_name} ${wire.t_142_selection_param_1}`.trim(),
});

function popularProposals(backings: readonly Backing[]) {
  const onOffer = backings.filter(({ leg }) => isOnOffer(leg));
  return ['Game Picks', 'Player Props'].map((group_header, group_category) => {
    // The index of the header doubles as the filter: legs without a player key give 0, Game Picks,
    // and legs with one give 1, Player Props.
    const ofKind = onOffer.filter(({ leg }) => Number(!!leg.wire.player_fkey) === group_category);
    const byProposal = Object.values(groupBy(ofKind, ({ leg }) => leg.wire.proposal_fkey));
    // `groupBy` makes no empty groups, so the first backing exists. It can describe them all,
    // because they share one proposal key.
    const proposals = byProposal.map((same) => ({ ...proposalOf(same[0]!.leg), ...totalsOf(same) }));
    return { group_category, group_header, proposals: mostPicked(proposals) };
  });
}

/** How picks and coins split between the sides of each line on the game's card. */
function splitsOf(game: Game, backings: readonly Backing[]) {
  const sides = [game.home.name, game.away.name] as const;
  const choices = [
    ['Moneyline', 'winner', sides],
    ['Spread', 'spread', sides],
    ['Total', 'total', ['Over', 'Under']],
  ] as const;
  // A sport without a `unit` gets the moneyline alone; `undefined` as the end of the slice keeps
  // all three choices.
  return choices.slice(0, game.sport.unit ? undefined : 1).map(([group_header, choice, names], group_category) => {
    const totalsFor = (name: string) =>
      totalsOf(
        backings.filter(
          ({ leg: { wire } }) => wire.grouping_tag.endsWith(`.m0.${choice}`) && wire.t_141_selection_name === name,
        ),
      );
    const [first, second] = [totalsFor(names[0]), totalsFor(names[1])];
    const line = (line_header: string, field: keyof typeof first, line_category: number) => {
      // A line that nobody has picked is 0 to 0.
      const sum = first[field] + second[field];
      // The second side gets the remainder instead of its own rounding, so the two add up to 100:
      // with 1 pick against 2, the values are 33 and 67. The check on `sum` also prevents a
      // division by zero.
      const share = sum && Math.round((100 * first[field]) / sum);
      const options = {
        option_name_1: names[0],
        option_name_2: names[1],
        option_value_1: share,
        option_value_2: sum && 100 - share,
      };
      return { line_category, line_header, ...options, skin: 0 };
    };
    const lines = [line('Picks', 'total_social_picks', 0), line('Coins', 'total_social_coins_risk_amount', 1)];
    // Nobody can have picked this line before the start.
    const live = { ...line('Live Picks', 'total_social_picks', 2), ...(game.phase === 'prematch' && NO_PICKS) };
    return { group_category, group_header, lines: choice === 'winner' ? [...lines, live] : lines };
  });
}

export function eventStatsOf(event: SportEvent, view: View) {
  const backings = backingsOf(view).filter(({ leg }) => leg.market.event === event);
  // Unlike the totals, this list leaves out legs that can no longer be picked. `uniqBy` below
  // keeps the first leg per owner, and as posts come newest first, that is one from the owner's
  // latest matching post.
  const ofFollowed = backings.filter(({ post, leg }) => view.me?.following.has(post.owner) && isOnOffer(leg));
  return {
    stats_event: {
      ...totalsOf(backings),
      groups: event instanceof Game ? splitsOf(event, backings) : [],
      info: infoOf(event),
    },
    proposals_groups: popularProposals(backings),
    friends_and_follows_proposals: uniqBy(ofFollowed, ({ post }) => post.owner).map(({ post, leg }) => ({
      ...view.portrait(post.owner),
      ...proposalOf(leg),
      submission_stamp_millis_utc: post.pick.placedAt,
    })),
  };
}

/** One place is reserved for a same-game parlay. */
function popularParlays(posts: readonly Post[]) {
  const parlays = posts.map((post) => ({
    ...totalsOf([{ post }]),
    pick_type: post.pick.type,
    us_coeff: post.pick.coeff,
    proposals: post.pick.legs.map((leg) => ({
      ...proposalOf(leg),
      market_note: '',
      sport_id: leg.market.event.listing.channel,
    })),
  }));
  // The caller passes picks with at least two legs, so whatever is not a plain parlay is treated
  // as a same-game one.
  const [plain, sameGame] = partition(parlays, ({ pick_type }) => pick_type === PickType.CONST_82_PARLAY);
  // The Summary shows a same-game parlay under the heading of its first leg's game.
  const ofOneGame = sameGame.filter(({ proposals }) => uniqBy(proposals, (leg) => leg.event_fkey).length === 1);
  // Up to four plain parlays and one same-game parlay are chosen separately, then sorted together,
  // so the reserved entry can land at any position. Without a same-game parlay the list stops at
  // four.
  return mostPicked([...mostPicked(plain, TOP - 1), ...mostPicked(ofOneGame, 1)]);
}

export function topEventStats(view: View) {
  const onOffer = new Set(view.world.day.events);
  const backings = backingsOf(view).filter(({ leg }) => onOffer.has(leg.market.event));
  // Just the ranking of events is limited to games that have not started. The popular proposals
  // below also take legs of games under way.
  const upcoming = backings.filter(({ leg }) => leg.market.event.phase === 'prematch');
  const byEvent = Object.values(groupBy(upcoming, ({ leg }) => leg.market.event.key));
  // One closed leg is enough to drop a parlay, since it could no longer be copied as a whole.
  const parlays = openPosts(view).filter(
    ({ pick: { legs } }) => legs.length > 1 && legs.every((leg) => onOffer.has(leg.market.event) && isOnOffer(leg)),
  );
  return {
    stats_events: mostPicked(byEvent.map((same) => ({ ...totalsOf(same), info: infoOf(same[0]!.leg.market.event) }))),
    proposals_groups: popularProposals(backings),
    popular_parlays: popularParlays(parlays),
  };
}
