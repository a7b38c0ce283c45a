import { sumBy } from 'es-toolkit';

import {
  PickSelectionState as State,
  type PickType,
  type CurrencyMode,
  UIConstants,
} from '@/common/codes/AppEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';
import type { WirePick } from '@test/fixtures/picks';

import type { Account } from '../accounts/Account';
import type { PodShare } from '../ledger/Pod';
import { Game } from '../sport/Game';
import { isOpen, type Proposal } from '../sport/Market';
import { combined } from '../sport/odds';
import type { SportsDay } from '../sport/SportsDay';

/** A pick that has passed every check. */
export interface Wager {
  readonly type: PickType;
  readonly currency: CurrencyMode;
  readonly stake: number;
  readonly coeff: number;
  /** What it pays if it wins; once it is settled, what it paid. */
  payout: number;
  /** The legs, with the odds at which they were accepted. */
  readonly legs: readonly Proposal[];
  /** The key of the feed pick that it was copied from. */
  readonly copiedFrom?: string;
}

export interface Pick extends Wager {
  readonly id: number;
  readonly account: Account;
  readonly cartId: string;
  readonly placedAt: number;
  /** The pods that paid for a cash pick. The rest of its stake was redeemable. */
  readonly shares: readonly PodShare[];
  state: State;
  settledAt: number;
}

export const isCash = ({ currency }: Wager) => currency === UIConstants.CONST__331__CASH;

export const isPaidFrom = ({ shares }: Pick, podKey: string) => shares.some(({ pod }) => pod.key === podKey);

export function stateOf({ market, claim }: Proposal): State {
  switch (market.event.outcome) {
    case 'ended':
      if (claim.isPush) return State.CONST_513_SETTLED_AS_PUSH;
      return claim.isMet() ? State.CONST_511_SETTLED_AS_WIN : State.CONST_512_SETTLED_AS_LOSS;
    case 'cancelled':
      return State.CONST_514_SETTLED_AS_NO_ACTION;
    default:
      return State.CONST_501_PENDING;
  }
}

/** Returns the pick's result, or null while it is undecided. Pushed and cancelled legs are ignored. */
export function resultOf({ legs, stake, payout }: Wager): { state: State; payout: number } | null {
  const legsIn = (state: State) => legs.filter((leg) => stateOf(leg) === state);
  if (legsIn(State.CONST_512_SETTLED_AS_LOSS).length) return { state: State.CONST_512_SETTLED_AS_LOSS, payout: 0 };
  if (legsIn(State.CONST_501_PENDING).length) return null;
  const won = legsIn(State.CONST_511_SETTLED_AS_WIN);
  if (!won.length) return { state: stateOf(legs[0]!), payout: stake };
  const shrunk = combined(won.map(({ wire }) => wire.coeff));
  return {
    state: State.CONST_511_SETTLED_AS_WIN,
    payout: won.length === legs.length ? payout : Math.min(payout, Math.floor(stake * shrunk)),
  };
}

/** Of its owner, a pick's record needs only the name and the id, which simulated players have too. */
type OwnedPick = Omit<Pick, 'account' | 'cartId'> & { readonly account: { id: number; username: string } };

const podDate = new Intl.DateTimeFormat('en-US', { dateStyle: 'medium' });

/** The app formats a number in braces as cash. */
function sourcesOf({ account, shares, stake }: OwnedPick) {
  const pods = shares.map(({ pod, amount }) => ({
    risk_amount: amount,
    pod_fkey: pod.key,
    v_info: `${podDate.format(pod.createdAt)} • Pod ID: ${pod.id}`,
    v_sub_info: `Play progress: {${pod.progress}} out of {${pod.target}}`,
  }));
  const redeemable = {
    risk_amount: stake - sumBy(shares, ({ amount }) => amount),
    pod_fkey: `system__redeemable_qc_pod_for__${SocialUtils.toValidUserFkey(account.id)}`,
    v_info: 'Redeemable Quarn Cash',
    v_sub_info: '',
  };
  return redeemable.risk_amount ? [...pods, redeemable] : pods;
}

export const pickToWire = (pick: OwnedPick, day: SportsDay): WirePick => ({
  id: pick.id,
  created_timestamp_utc: pick.placedAt,
  settled_timestamp_utc: pick.settledAt,
  state: pick.state,
  type: pick.type,
  currency: pick.currency,
  risk_amount: pick.stake,
  payout_amount: pick.payout,
  coeff: pick.coeff,
  user_id: pick.account.id,
  username: pick.account.username,
  stake_category: 1,
  copy_count: 0,
  play_through_data: { pods: isCash(pick) ? sourcesOf(pick) : [] },
  selections: pick.legs.map((leg, index) => {
    const { wire, market } = leg;
    const { event } = market;
    const state = stateOf(leg);
    const isLive = event.phase === 'inplay';
    const onOffer = day.findProposal(wire.proposal_fkey);
    return {
      id: 100 * pick.id + index,
      is_conflict_in_play: isLive,
      in_play_state_desc: isLive && event instanceof Game ? event.scoreboard.wire.live_state_desc : '',
      settled_timestamp_utc: state === State.CONST_501_PENDING ? 0 : pick.settledAt,
      state,
      channel_id: event.listing.channel,
      event_start_timestamp_utc: event.listing.startsAt,
      coeff: wire.coeff,
      t_121_event_info: wire.t_121_event_info,
      t_131_market_name: wire.t_131_market_name,
      t_132_market_note: wire.t_132_market_note,
      t_141_selection_name: wire.t_141_selection_name,
      t_142_selection_param_1: wire.t_142_selection_param_1,
      conflict_fkey: event.key,
      market_fkey: wire.market_fkey,
      proposal_fkey: wire.proposal_fkey,
      is_copy_available: !!onOffer && isOpen(onOffer),
    };
  }),
});
