import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { PopularEvent } from '@/model/social/eventStats';
import { PickTotals } from '@/screens/social/shared/stats/PickTotals';
import {
  FOOTER_DIVIDER,
  POPULAR_PROPOSAL_HEIGHT,
  statsCardStyles,
} from '@/screens/social/shared/stats/statsCardStyles';
import { EventChannel } from '@/screens/sports/shared/EventChannel';
import { EventStartTime } from '@/screens/sports/shared/EventStartTime';
import { FeedFocusUtils } from '@/screens/sports/shared/FeedFocusUtils';
import { AppStore } from '@/store/AppStore';
import { AppUtils } from '@/store/AppUtils';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { getEvents } from '@/store/selectors/inputs';
import { Icon } from '@/ui/icons/Icon';
import { CardContainer } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

const MARGIN = 16;

interface Props {
  readonly eventStats: PopularEvent;
}

/** Reads the events on press, so that the card does not re-render with every score. */
function openEvent(eventKey: string) {
  const state = AppStore.staticGetState();
  const event = AppUtils.getEventByConflictKeyPrefix(getEvents(state), eventKey);
  const initialTabIndex = AppSelectors.isAuthenticated(state) ? 1 : 0;
  if (event) FeedFocusUtils.handleMoreMarketsPress(event.conflict_fkey, event.channelId, initialTabIndex);
}

export function PopularUpcomingGame({ eventStats }: Props) {
  const { event_fkey, away_team, home_team } = eventStats.info;
  return (
    <TouchableOpacity testID="PopularUpcomingGame" accessibilityRole="button" onPress={() => openEvent(event_fkey)}>
      <CardContainer
        width={AppUtils.deviceWidth - 2 * MARGIN}
        height={POPULAR_PROPOSAL_HEIGHT}
        dividersOffsets={FOOTER_DIVIDER}
        containerStyle={styles.card}
      >
        <View style={statsCardStyles.main}>
          <View style={statsCardStyles.names}>
            <Text weight="bold" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.8}>
              {away_team}
            </Text>
            <Text weight="bold" numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.8}>
              {home_team}
            </Text>
          </View>
          <PickTotals totals={eventStats} />
          <View style={statsCardStyles.copyColumn} />
        </View>
        <UpcomingGameFooter eventStats={eventStats} />
      </CardContainer>
    </TouchableOpacity>
  );
}

const UpcomingGameFooter = ({ eventStats: { info } }: Props) => (
  <View style={statsCardStyles.footer}>
    <EventChannel channelId={info.channel_id} />
    <EventStartTime startDateStamp={info.event_start_timestamp_utc} />
    <View style={styles.details}>
      <Text size={12} color="secondaryParagraph">
        Details
      </Text>
      <Icon iconName="chevron-right" size={10} color="secondaryParagraph" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: MARGIN },
  details: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 3,
    paddingRight: 15,
  },
});
