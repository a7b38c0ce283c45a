/*
 * Draws a card for one pick of a followed player, with the user, the selection, the market and the
 * time of submission. It offers two actions, opening the profile and copying the proposal, and
 * passes both on to the optional `onPress`, through which a surrounding sheet can close itself. It
 * holds no state, and what it shows is derived from the proposal.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { DateFormatters } from '@/common/time/DateFormatters';
import type { FriendProposal } from '@/model/social/eventStats';
import { avatarPropsOf } from '@/screens/social/shared/players/avatarPropsOf';
import { ProfileAvatar } from '@/screens/social/shared/players/ProfileAvatar';
import { UserRelationStatus } from '@/screens/social/shared/players/UserRelationStatus';
import { CopyProposalsButton } from '@/screens/social/shared/stats/CopyProposalsButton';
import { CardContainer } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly proposal: FriendProposal;
  /** Called after the user has opened the profile or copied the proposal. */
  readonly onPress?: () => void;
}

export function FriendsAndFollowsProposal({ proposal, onPress }: Props) {
  const { user_fkey, username, selection_name, submission_stamp_millis_utc: submittedAt } = proposal;
  // The one timestamp appears in two places: its date here, after the word Submitted, and its time
  // beside the selection.
  const submittedOn = DateFormatters.formatDateAtPrefixOnly(submittedAt);

  // Navigation comes first and the callback second. The callback is optional because a card
  // outside a sheet has nothing more to do.
  function openProfile() {
    RootNavigation.navigate('ActivityFeedProfileScreen', { userFKey: user_fkey });
    onPress?.();
  }

  // The inner view ignores touches, so a press on the avatar or the relation status also reaches
  // the link around them. The copy button stands outside that link, so copying does not open the
  // profile as well. It takes a list, hence the array around the single proposal.
  return (
    <CardContainer
      testID="FriendsAndFollowsProposal"
      height={105}
      backgroundColor="gameCardBackground"
      contentContainerStyle={styles.content}
    >
      <View style={[styles.row, styles.top]}>
        <TouchableOpacity accessibilityRole="link" aria-label={username} onPress={openProfile} style={styles.shrinking}>
          <View pointerEvents="none" style={styles.user}>
            <ProfileAvatar size={32} {...avatarPropsOf(proposal)} />
            <Text weight="bold" numberOfLines={1} style={styles.shrinking}>
              {username}
            </Text>
            <UserRelationStatus size="small" relationStatus={proposal.relation} />
          </View>
        </TouchableOpacity>
        <CopyProposalsButton proposals={[proposal]} name={selection_name} onPress={onPress} />
      </View>
      <View style={styles.row}>
        <Text weight="bold" numberOfLines={1} style={styles.shrinking}>
          {selection_name}
        </Text>
        <Text weight="bold">{DateFormatters.formatTimeAtSuffixOnly(submittedAt)}</Text>
      </View>
      <View style={styles.row}>
        <Text size={12} color="secondaryParagraph" numberOfLines={1} style={styles.shrinking}>
          {proposal.market_name}
        </Text>
        <Text size={12} color="secondaryParagraph">
          {`Submitted ${submittedOn}`}
        </Text>
      </View>
    </CardContainer>
  );
}

/**
 * `shrinking` lets a long name or selection give way and be cut to one line, while the time and
 * date beside it keep their width. Without it the text could push them out, as React Native does
 * not shrink items by default.
 */
const styles = StyleSheet.create({
  content: { justifyContent: 'center', gap: 3, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  // Lines the copy icon up with the right edge of the texts.
  top: { marginRight: -10, marginBottom: 7 },
  user: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
});
