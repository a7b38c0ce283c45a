import type { Data__SB_BetMarket } from '@/model/feed/AdapterSBFeedDiffItem';
import type { ImmutableMap, MapDraft } from '@/store/records/ImmutableMap';
import type { CartItems } from '@/store/records/ShoppingCart';
import type { LayoutMarket, MainProposal, ProposalsMap, Shelves } from '@/store/records/SuperMarket';

import { ProposalUtils } from './ProposalUtils';

interface HeldBackProposal {
  readonly proposal: MainProposal;
  readonly conflict_fkey: string;
  /** The market revision that the proposal arrived with. */
  readonly market: LayoutMarket;
}

export interface ProposalsState {
  readonly proposals: ProposalsMap;
  /** Keyed by the proposal's own market key; a showcase market may list proposals of other markets. */
  readonly proposalKeysByMarket: ImmutableMap<readonly string[]>;
  /** Odds that are not applied until the current submit ends. */
  readonly heldBackProposals: readonly HeldBackProposal[];
}

/** A mutable draft of the proposals map, used while one action's updates are applied. */
export class ProposalsDraft {
  private readonly proposals: MapDraft<MainProposal>;
  private readonly keysByMarket: MapDraft<readonly string[]>;
  private heldBack: readonly HeldBackProposal[];

  constructor(
    state: ProposalsState,
    private readonly submittedItems: CartItems | null,
  ) {
    this.proposals = state.proposals.draft();
    this.keysByMarket = state.proposalKeysByMarket.draft();
    this.heldBack = state.heldBackProposals;
  }

  /** Stores the odds of a market that was just added to the event's shelf as `market`. */
  take(offered: Data__SB_BetMarket, conflict_fkey: string, market: LayoutMarket) {
    const { submittedItems } = this;
    for (const group of offered.groups) {
      for (const full of group.proposals) {
        const proposal = ProposalUtils.toMainLocalProposal(full);
        if (this.heldBack.length > 0) {
          this.heldBack = this.heldBack.filter((held) => held.proposal.proposal_fkey !== full.proposal_fkey);
        }
        if (submittedItems && ProposalUtils.isHeldBackDuringSubmit(proposal, submittedItems)) {
          this.heldBack = [...this.heldBack, { proposal, conflict_fkey, market }];
        } else {
          this.put(proposal);
        }
      }
    }
  }

  /** For a market that was resent unchanged: restores the odds that a withdrawal of another market has deleted. */
  restore(resent: Data__SB_BetMarket) {
    for (const group of resent.groups) {
      for (const full of group.proposals) {
        if (!this.proposals.get(full.proposal_fkey)) this.put(ProposalUtils.toMainLocalProposal(full));
      }
    }
  }

  withdraw(marketKey: string, revision: number) {
    const keys = this.keysByMarket.get(marketKey);
    if (!keys) return;
    const remaining = keys.filter((key) => {
      const proposal = this.proposals.get(key);
      if (proposal?.market_fkey !== marketKey) return false;
      if (proposal.revision_id < revision) this.proposals.delete(key);
      return proposal.revision_id >= revision;
    });
    if (remaining.length === 0) this.keysByMarket.delete(marketKey);
    else if (remaining.length < keys.length) this.keysByMarket.set(marketKey, remaining);
  }

  /** Applies the held-back odds whose market is still on its shelf, unchanged. */
  release(shelves: Shelves) {
    for (const { proposal, conflict_fkey, market } of this.heldBack) {
      if (shelves.get(conflict_fkey)?.markets.includes(market)) this.put(proposal);
    }
    this.heldBack = [];
  }

  finish(): ProposalsState {
    return {
      proposals: this.proposals.finish(),
      proposalKeysByMarket: this.keysByMarket.finish(),
      heldBackProposals: this.heldBack,
    };
  }

  private put(proposal: MainProposal) {
    const { proposal_fkey, market_fkey } = proposal;
    if (this.proposals.get(proposal_fkey)?.market_fkey !== market_fkey) {
      const keys = this.keysByMarket.get(market_fkey) ?? [];
      if (!keys.includes(proposal_fkey)) this.keysByMarket.set(market_fkey, [...keys, proposal_fkey]);
    }
    this.proposals.set(proposal_fkey, proposal);
  }
}
