import { StyleSheet, View } from 'react-native';

import { DateFormatters } from '@/common/time/DateFormatters';
import type { PopularParlay as Parlay } from '@/model/social/eventStats';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { SGPIcon } from '@/screens/social/shared/pick_card/SGPIcon';
import { CopyProposalsButton } from '@/screens/social/shared/stats/CopyProposalsButton';
import { PickTotals } from '@/screens/social/shared/stats/PickTotals';
import { statsCardStyles } from '@/screens/social/shared/stats/statsCardStyles';
import { PickUtils } from '@/store/rules/PickUtils';
import { CardContainer } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

import { CardMultiSelection } from './CardMultiSelection';
import { hasEventHeader, parlayLayout, POPULAR_PARLAY_HEADER_HEIGHT, POPULAR_SGP_HEADER_HEIGHT } from './parlayLayout';

interface Props {
  readonly popularParlay: Parlay;
}

export function PopularParlay({ popularParlay }: Props) {
  const { pick_type, proposals } = popularParlay;
  return (
    <CardContainer testID="PopularParlay" {...parlayLayout(pick_type, proposals.length)}>
      <PopularParlayHeader popularParlay={popularParlay} />
      {hasEventHeader(pick_type) && <EventHeader popularParlay={popularParlay} />}
      {proposals.map((leg, index) => (
        <CardMultiSelection
          key={leg.proposal_fkey}
          type={pick_type}
          popularParlayProposal={leg}
          isLast={index === proposals.length - 1}
        />
      ))}
    </CardContainer>
  );
}

const PopularParlayHeader = ({ popularParlay }: Props) => (
  <View style={styles.header}>
    <View style={statsCardStyles.main}>
      <View style={statsCardStyles.names}>
        <Text weight="bold">Payout Odds:</Text>
        <Text weight="bold">{PickUtils.parseCoeff(popularParlay.us_coeff)}</Text>
      </View>
      <PickTotals totals={popularParlay} />
      <CopyProposalsButton proposals={popularParlay.proposals} pickType={popularParlay.pick_type} name="parlay" />
    </View>
  </View>
);

function EventHeader({ popularParlay }: Props) {
  const [leg] = popularParlay.proposals;
  if (!leg) return null;
  const start = leg.event_start_timestamp_utc;
  return (
    <View style={styles.event}>
      <View style={styles.eventTexts}>
        <CardLine weight="bold" color="white">
          {leg.event_info}
        </CardLine>
        <Text size={12} opacity={0.3}>
          {DateFormatters.formatDateTime(start)}
        </Text>
      </View>
      <SGPIcon type="white" size="small" style={styles.sgp} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: POPULAR_PARLAY_HEADER_HEIGHT, paddingBottom: 5 },
  event: {
    height: POPULAR_SGP_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    paddingBottom: 5,
  },
  eventTexts: { flex: 1 },
  // Centred under the copy button.
  sgp: { marginHorizontal: 8 },
});
