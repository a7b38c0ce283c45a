import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_Public_Challenges_Report_Item as Challenge } from '@/model/picks/Adapter__SB_Public_Challenges_Report';
import { ChevronLink } from '@/screens/social/shared/pick_card/ChevronLink';
import { FeedFocusUtils } from '@/screens/sports/shared/FeedFocusUtils';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { Text } from '@/ui/text/Text';

import { ChallengesUtils } from './ChallengesUtils';

const { colors } = AppTheme;
const faint = colors.whiteOpacity(0.05);

const looks = {
  open: { row: faint, text: 'white', box: faint, circle: faint, icon: 'flag', iconColor: 'secondaryParagraph' },
  completed: {
    row: colors.white,
    text: 'purple',
    box: colors.purpleOpacity(0.1),
    circle: colors.neutralBlue,
    icon: 'check',
    iconColor: 'white',
  },
} as const;

interface Props {
  readonly challenge: Challenge;
  readonly XPPerSingleChallenge: number;
}

/** Only what opens the game, so that a new score does not re-render the row. */
function linkOf(challenge: Challenge, state: AppState) {
  const event = ChallengesUtils.getChallengeEventByRelatedConflictKeys(
    challenge,
    CoreSelectors.Events.rawEvents(state),
  );
  return event && { conflictFkey: event.conflict_fkey, channelId: event.channelId };
}

export const ChallengeItem = memo(function ChallengeItem({ challenge, XPPerSingleChallenge }: Props) {
  const link = useSelector((state: AppState) => linkOf(challenge, state), shallowEqual);
  const subtitle = useSelector((state: AppState) =>
    ChallengesUtils.getChallengeSubtitle(challenge, CoreSelectors.Channels.allChannels(state)),
  );
  const title = ChallengesUtils.getChallengeTitle(challenge);
  const status = challenge.is_completed ? 'completed' : 'open';
  const look = looks[status];

  return (
    <TouchableOpacity
      accessibilityRole={link ? 'link' : 'text'}
      accessibilityLabel={`${`${title} ${subtitle}`.trim()}, ${XPPerSingleChallenge} XP, ${status}`}
      disabled={!link}
      style={[styles.row, { backgroundColor: look.row }]}
      onPress={() => link && FeedFocusUtils.handleMoreMarketsPress(link.conflictFkey, link.channelId)}
    >
      <View style={[styles.reward, { backgroundColor: look.box }]}>
        <Text size={18} weight="bold" color={look.text}>
          {XPPerSingleChallenge}
        </Text>
        <ImageIcons.xpIcon width={20} height={20} />
      </View>
      <View style={[styles.titles, !!subtitle && styles.withSubtitle]}>
        <Text size={16} color={look.text}>
          {title}
        </Text>
        {!!subtitle && (
          <Text size={16} weight="bold" color={look.text}>
            {subtitle} {link && <ChevronLink style={styles.chevron} />}
          </Text>
        )}
      </View>
      <View style={[styles.circle, { backgroundColor: look.circle }]}>
        <Icon iconName={look.icon} size={15} color={look.iconColor} />
      </View>
    </TouchableOpacity>
  );
});

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 15,
    paddingHorizontal: 10,
    borderRadius: 6,
  },
  reward: { ...centred, flexDirection: 'row', gap: 5, minWidth: 63, height: 32, borderRadius: 5 },
  titles: { flex: 1, justifyContent: 'center', gap: 2, minHeight: 57, paddingVertical: 8 },
  withSubtitle: { minHeight: 80 },
  chevron: { top: -2 },
  circle: { ...centred, width: 32, height: 32, borderRadius: 16 },
});
