import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { DateFormatters } from '@/common/time/DateFormatters';
import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { LiveScore } from '@/screens/event/header/LiveScore';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Text } from '@/ui/text/Text';

import { EVENT_CONTAINER_HEIGHT_DEFAULT, EVENT_CONTAINER_HEIGHT_LIVE } from './gameEntries';

const { colors, liveIndicatorGradients } = AppTheme;

interface Props {
  readonly event: Data__SB_SportEvent;
  readonly isSelected: boolean;
  readonly onPress: (event: Data__SB_SportEvent) => void;
}

export const GameRow = memo(function GameRow({ event, isSelected, onPress }: Props) {
  const height = event.isLive ? EVENT_CONTAINER_HEIGHT_LIVE : EVENT_CONTAINER_HEIGHT_DEFAULT;
  return (
    <TouchableOpacity
      testID={`game.${event.conflict_fkey}`}
      accessibilityRole="button"
      aria-selected={isSelected}
      activeOpacity={0.8}
      onPress={() => onPress(event)}
      style={[styles.row, { height }, isSelected && styles.selected]}
    >
      {event.isLive ? <LiveScore event={event} /> : <PreMatchGame event={event} />}
      {isSelected && <GlowSelectedItem />}
    </TouchableOpacity>
  );
});

function PreMatchGame({ event }: Pick<Props, 'event'>) {
  const teams = GameCardUtils.getGameTeamsInfo(useSelector(CoreSelectors.Channels.allChannels), event);
  const start = event.event_start_timestamp_utc;
  return (
    <View style={styles.preMatch}>
      <View style={styles.teams}>
        <Text weight="bold" numberOfLines={1}>
          {teams.homeTeamName}
        </Text>
        <Text weight="bold" numberOfLines={1}>
          {teams.awayTeamName}
        </Text>
      </View>
      <Text size={12} color="secondaryParagraph">
        {DateFormatters.formatDateTime(start)}
      </Text>
    </View>
  );
}

function GlowSelectedItem() {
  const gradient = liveIndicatorGradients[useSelector(SportsBookSelectors.getCurrencyMode)];
  return (
    <LinearGradient
      colors={gradient.colors}
      locations={gradient.positions}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={[styles.glow, { boxShadow: `2px 0 6px ${gradient.colors[0]}` }]}
    />
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', paddingHorizontal: 15, borderTopWidth: 1, borderTopColor: colors.whiteOpacity(0.2) },
  selected: { backgroundColor: colors.whiteOpacity(0.1) },
  preMatch: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  teams: { flex: 1 },
  glow: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 2 },
});
