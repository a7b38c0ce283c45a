import type { PopularProposalGroup } from '@/model/social/eventStats';
import { PopularProposalEmpty } from '@/screens/social/shared/stats/PopularProposalEmpty';
import { StatsProposal } from '@/screens/social/shared/stats/StatsProposal';

import { SummarySection } from './SummarySection';

export const PopularProposalsGroup = ({ group }: { readonly group: PopularProposalGroup }) => (
  <SummarySection subject={group.group_header}>
    {group.proposals.length === 0 && <PopularProposalEmpty groupName={group.group_header} />}
    {group.proposals.map((proposal) => (
      <StatsProposal key={proposal.proposal_fkey} proposal={proposal} isFooterVisible />
    ))}
  </SummarySection>
);
