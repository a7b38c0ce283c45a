/*
 * Shows one league with its number of events and selects that league when pressed. The count comes
 * from the parent, while the selection goes through the shared channels hook.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { Data__SB_Channel } from '@/model/config/AdapterSBChannel';
import { useSportsChannels } from '@/screens/sports/shared/useSportsChannels';
import { Text } from '@/ui/text/Text';

import { menuStyles, PADDING_HORIZONTAL, ROW_HEIGHT } from './menuStyles';

interface Props {
  readonly league: Data__SB_Channel;
  readonly eventsCount: number;
}

export function LeagueItem({ league, eventsCount }: Props) {
  const { handleChannelSelect } = useSportsChannels();
  // A league without events stays in the menu, faded and disabled, so the number of rows does not
  // depend on the counts.
  const isEmpty = eventsCount === 0;
  return (
    <TouchableOpacity
      testID={`league.${league.id}`}
      accessibilityRole="button"
      disabled={isEmpty}
      onPress={() => handleChannelSelect(league.id, true)}
    >
      <View style={[styles.row, isEmpty && styles.empty]}>
        <Text size={15} numberOfLines={1} adjustsFontSizeToFit style={menuStyles.name}>
          {league.long_name}
        </Text>
        <Text size={15} color="secondaryParagraph" style={menuStyles.count}>
          {eventsCount}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The height must stay `ROW_HEIGHT`: `FoldingRows` multiplies it by the number of rows, and would
 * clip taller ones.
 */
const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: PADDING_HORIZONTAL },
  empty: { opacity: 0.35 },
});
