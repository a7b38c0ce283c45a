import { UIConstants } from '@/common/codes/AppEnumerations';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { AppStore } from '@/store/AppStore';
import { ChannelUtils } from '@/store/rules/ChannelUtils';

import type { MainProposal } from './SuperMarket';

/** A leg of a copied pick may no longer be offered; then only these fields are guaranteed. */
export type PartiallyValidProposal = Partial<MainProposal> &
  Pick<MainProposal, 'coeff' | 'market_fkey' | 't_121_event_info' | 't_131_market_name' | 't_141_selection_name'>;

export function getStraightMinBetAmountInCurrencies() {
  const { config } = AppStore.staticGetState().sportsBook;
  return {
    [UIConstants.CONST__331__CASH]: 0,
    [UIConstants.CONST__333__QUARN_COINS]: config.credits_straight__min_pick_amount_in_cents,
  };
}

/** One leg of the ticket: a proposal as it was when the user chose it, and the stakes on it as a straight pick. */
export class Data__SB_ShoppingCartProposalItem {
  readonly placed_amount__quarn_cash: number;
  readonly placed_amount__gold_coins: number;
  /** A snapshot, for keys and names only. To check for suspension, read the event in the store. */
  readonly event: Data__SB_SportEvent;
  readonly createdStamp: number;
  /** Refers to one of the profile's `qc_limits`. */
  readonly max_risk_limit: number | undefined;
  /** The app substituted this leg for one that became unavailable, and the user has not accepted that yet. */
  readonly isReplaced: boolean;
  readonly revisionId: number;
  readonly proposal_fkey: string;
  readonly parlayCalibrate: number;
  readonly proposal_type: number;
  readonly coeff: number;
  /** Legs of one radio group exclude each other. */
  readonly group_id: string;
  readonly group_fkey: string;
  /** The same for all legs of one event. */
  readonly parlay_id: string;
  readonly parlays_not_allowed: number;
  readonly market_fkey: string;
  readonly player_fkey: string;
  readonly t_131_market_name: string;
  readonly t_121_event_info: string;
  readonly t_141_selection_name: string;
  readonly t_142_selection_param_1: string;
  readonly isSGPSupported: boolean;

  constructor(
    event: Data__SB_SportEvent,
    proposal: PartiallyValidProposal,
    isReplaced = false,
    createdStamp?: number,
    amounts?: { readonly cash: number; readonly coins: number },
  ) {
    const minimums = getStraightMinBetAmountInCurrencies();
    const { channels } = AppStore.staticGetState().sportsBook.config;

    this.placed_amount__quarn_cash = amounts?.cash || minimums[UIConstants.CONST__331__CASH];
    this.placed_amount__gold_coins = amounts?.coins || minimums[UIConstants.CONST__333__QUARN_COINS];
    this.event = event;
    this.createdStamp = createdStamp || Date.now();
    this.max_risk_limit = ChannelUtils.getChannelById(channels, event.channelId)?.qc_limit_code;
    this.isReplaced = isReplaced;
    this.revisionId = proposal.revision_id ?? 0;
    this.proposal_fkey = proposal.proposal_fkey ?? '';
    this.parlayCalibrate = proposal.parlay_calibrate ?? 0;
    this.proposal_type = proposal.market_proposal_type ?? 0;
    this.coeff = proposal.coeff;
    this.group_id = proposal.global_radio_set_check__fkey ?? '';
    this.group_fkey = proposal.group_fkey ?? '';
    this.parlay_id = proposal.global_parlay_set_check__fkey ?? event.conflict_fkey;
    this.parlays_not_allowed = proposal.parlays_not_allowed ?? 0;
    this.market_fkey = proposal.market_fkey;
    this.player_fkey = proposal.player_fkey ?? '';
    this.t_131_market_name = proposal.t_131_market_name;
    this.t_121_event_info = proposal.t_121_event_info;
    this.t_141_selection_name = proposal.t_141_selection_name;
    this.t_142_selection_param_1 = proposal.t_142_selection_param_1 ?? '';
    this.isSGPSupported = proposal.is_usable_for_sgp ?? false;
  }
}
