import type { PopularEvent } from '@/model/social/eventStats';
import { PopularProposalEmpty } from '@/screens/social/shared/stats/PopularProposalEmpty';

import { PopularUpcomingGame } from './PopularUpcomingGame';
import { SummarySection } from './SummarySection';

const SUBJECT = 'upcoming games';

export const PopularUpcomingGames = ({ stats_events }: { readonly stats_events: readonly PopularEvent[] }) => (
  <SummarySection subject={SUBJECT}>
    {stats_events.length === 0 && <PopularProposalEmpty groupName={SUBJECT} />}
    {stats_events.map((eventStats) => (
      <PopularUpcomingGame key={eventStats.info.event_fkey} eventStats={eventStats} />
    ))}
  </SummarySection>
);
