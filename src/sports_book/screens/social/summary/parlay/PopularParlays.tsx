import type { PopularParlay as Parlay } from '@/model/social/eventStats';
import { SummarySection } from '@/screens/social/summary/SummarySection';

import { PopularParlay } from './PopularParlay';

export const PopularParlays = ({ popularParlays }: { readonly popularParlays: readonly Parlay[] }) =>
  popularParlays.length > 0 && (
    <SummarySection subject="parlays">
      {popularParlays.map((popularParlay, index) => (
        <PopularParlay key={index} popularParlay={popularParlay} />
      ))}
    </SummarySection>
  );
