/*
 * Shows the community's statistics for one event as totals, two-sided splits, picks of followed
 * players and popular proposals. The container triggers the request, the result is read from the
 * store, and `EventStats` chooses between the content and an empty notice. `Content` therefore
 * starts from stats that exist and only lays them out.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import type { EventStatsDetail } from '@/model/social/eventStats';
import { PopularProposalEmpty } from '@/screens/social/shared/stats/PopularProposalEmpty';
import { StatsProposal } from '@/screens/social/shared/stats/StatsProposal';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { useSpaceForTicketChip } from '@/ui/screen/useSpaceForTicketChip';
import { ListEmpty } from '@/ui/status/ListEmpty';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { FriendsAndFollows } from './FriendsAndFollows';
import { StatsGroupLine } from './StatsGroupLine';
import { StatsSection } from './StatsSection';
import { TotalInfo } from './TotalInfo';

/**
 * A single selector at module level, shared by all mounted copies of the component; the event key
 * is passed on each call.
 */
const selectEventStats = CoreSelectors.makeSelectEventStats();

/** What the community has picked on one event. It loads once, so the caller keys it by the event. */
export function EventStats({ eventFKey }: { readonly eventFKey: string }) {
  // Stats that are already in the store stay visible, since the request is then marked as a
  // background one. Stats with a missing or empty channel name are treated like no stats and give
  // the empty notice.
  const stats = useSelector((state: AppState) => selectEventStats(state, eventFKey));
  return (
    <RegularLoadingContainer
      isRequestBackground={!!stats}
      onRequest={() => SocialFeedAPI.safeBackgroundGetEventStats(eventFKey)}
    >
      {stats?.stats_event.info.channel_name ? (
        <Content stats={stats} />
      ) : (
        <ListEmpty type="summary" containerStyle={styles.empty} />
      )}
    </RegularLoadingContainer>
  );
}

function Content({ stats }: { readonly stats: EventStatsDetail }) {
  // `info` applies to the whole event, so each line puts the same side on the left.
  const { total_social_picks, total_social_coins_risk_amount, groups, info } = stats.stats_event;
  // The bottom inset goes into the hook, and the result lets the last section scroll clear of the
  // ticket chip.
  const paddingBottom = useSpaceForTicketChip(useSafeAreaInsets().bottom);
  // Groups and lines are keyed by position, whereas proposals use their own key, which must be
  // unique within a group. A popular group without proposals keeps its title and shows a
  // placeholder.
  return (
    <ScrollView testID="EventStats" showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom }}>
      <TotalInfo totalPicks={total_social_picks} totalCoinsStaked={total_social_coins_risk_amount} />
      {groups.map(({ group_header, lines }, groupIndex) => (
        <StatsSection key={groupIndex} title={group_header}>
          {lines.map((line, index) => (
            <StatsGroupLine key={index} line={line} isHomeFirst={info.is_home_visually_first} />
          ))}
        </StatsSection>
      ))}
      <FriendsAndFollows proposals={stats.friends_and_follows_proposals} />
      {stats.proposals_groups.map(({ group_header, proposals }, index) => (
        <StatsSection key={index} title={`Popular ${group_header}`}>
          {proposals.length === 0 && <PopularProposalEmpty groupName={group_header} />}
          {proposals.map((proposal) => (
            <StatsProposal key={proposal.proposal_fkey} proposal={proposal} />
          ))}
        </StatsSection>
      ))}
    </ScrollView>
  );
}

/**
 * Vertical padding in percent is measured against the parent's width: at a width of 400 it is 100
 * above and 100 below.
 */
const styles = StyleSheet.create({ empty: { paddingVertical: '25%' } });
