import { useEffect, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';

import { MarketChangesTimestamps } from '@/common/codes/AppEnumerations';
import { ServerClock } from '@/common/time/ServerClock';
import type { AppState } from '@/store/rootReducer';
import { ProposalUtils } from '@/store/rules/ProposalUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

const { CONST_DISPLAY_MARKET_ICONS_TIME, CONST_UPDATE_MARKETS_DIFF } = MarketChangesTimestamps;

function lastChangeOf(state: AppState, proposalFkey: string, conflictFkey: string) {
  const proposal = SportsBookSelectors.makeMainBetProposal(proposalFkey, conflictFkey)(state);
  return { proposalFkey, type: proposal?.change_type, stamp: proposal?.coeff_updated_utc ?? 0 };
}

type Change = ReturnType<typeof lastChangeOf>;

const NO_GLOW = { isMarketUp: false, isMarketDown: false };

function glowFor({ type, stamp }: Change) {
  const isMarketUp = ProposalUtils.isMarketUp(type, stamp);
  const isMarketDown = ProposalUtils.isMarketDown(type, stamp);
  return isMarketUp || isMarketDown ? { isMarketUp, isMarketDown } : NO_GLOW;
}

const isStale = ({ stamp }: Change) => ServerClock.server_stamp_millis(false) - stamp >= CONST_UPDATE_MARKETS_DIFF;

/** Which way the odds just moved. Set for one second after a change, or after a recent change is first shown. */
export function useProposalMarketState(proposalFkey: string, conflictFkey: string) {
  const change = useSelector((state: AppState) => lastChangeOf(state, proposalFkey, conflictFkey), shallowEqual);
  const [seen, setSeen] = useState(change);
  const [glow, setGlow] = useState(() => glowFor(change));

  if (change !== seen) {
    // State is updated during render, so a recycled cell never shows the glow of its previous proposal.
    setSeen(change);
    if (change.proposalFkey !== seen.proposalFkey || !isStale(change)) setGlow(glowFor(change));
  }

  useEffect(() => {
    if (glow === NO_GLOW) return;
    const timer = setTimeout(() => setGlow(NO_GLOW), CONST_DISPLAY_MARKET_ICONS_TIME);
    return () => clearTimeout(timer);
  }, [glow]);

  return glow;
}
