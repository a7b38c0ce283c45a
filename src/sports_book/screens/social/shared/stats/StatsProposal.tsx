import { StyleSheet, View } from 'react-native';

import { ChannelSkins } from '@/common/codes/AppEnumerations';
import type { PopularProposal } from '@/model/social/eventStats';
import { useChannel } from '@/screens/sports/shared/useChannel';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { CardContainer } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

import { CopyProposalsButton } from './CopyProposalsButton';
import { PickTotals } from './PickTotals';
import { FOOTER_DIVIDER, POPULAR_PROPOSAL_HEIGHT, statsCardStyles } from './statsCardStyles';

const HEIGHT_WITHOUT_FOOTER = POPULAR_PROPOSAL_HEIGHT - 20;

interface Props {
  readonly proposal: PopularProposal;
  /** The footer names the event. */
  readonly isFooterVisible?: boolean;
}

/** A popular proposal, with a button that copies it into the ticket. */
export const StatsProposal = ({ proposal, isFooterVisible = false }: Props) => (
  <CardContainer
    testID="StatsProposal"
    height={isFooterVisible ? POPULAR_PROPOSAL_HEIGHT : HEIGHT_WITHOUT_FOOTER}
    dividersOffsets={isFooterVisible ? FOOTER_DIVIDER : undefined}
  >
    <View style={statsCardStyles.main}>
      <View style={statsCardStyles.names}>
        <Text weight="bold" numberOfLines={2}>
          {proposal.selection_name}
        </Text>
        <Text size={10} color="secondaryParagraph" numberOfLines={2}>
          {proposal.market_name.toUpperCase()}
        </Text>
      </View>
      <PickTotals totals={proposal} />
      <CopyProposalsButton proposals={[proposal]} name={proposal.selection_name} />
    </View>
    {isFooterVisible && <Footer proposal={proposal} />}
  </CardContainer>
);

function Footer({ proposal }: Pick<Props, 'proposal'>) {
  const channel = useChannel(proposal.channel_id);
  return (
    <View style={[statsCardStyles.footer, styles.footer]}>
      <ChannelIcon skinId={channel?.skin_id || ChannelSkins.SB_CHANNEL_ICON_7300_HOME} />
      <Text size={10} numberOfLines={1} style={styles.event}>
        {proposal.event_info}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: 5, paddingHorizontal: 15 },
  event: { flexShrink: 1 },
});
