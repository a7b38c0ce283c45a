/*
 * Draws the single leg of a pick as four lines: channel and start time, selection name with odds,
 * market with its note, and event. The pick's state and currency give the background, and its
 * state also gives the label and channel icon colours. CardSelectionsList resolves the channel
 * beforehand and passes in its name and skin.
 */
import { StyleSheet, View } from 'react-native';

import { DateFormatters } from '@/common/time/DateFormatters';
import { ChannelIcon } from '@/ui/icons/ChannelIcon';
import { LiveIndicator } from '@/ui/icons/LiveIndicator';
import { cardSelectionStyles } from '@/ui/picks/pickSelectionStyles';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

import { CardLine } from './CardLine';
import { CardMarketLine } from './CardMarketLine';
import { LineSeparator } from './LineSeparator';
import type { PickLegProps } from './PickLeg';

interface Props extends PickLegProps {
  /**
   * CardSelectionsList uses this row only when there is one leg, so it passes true and no
   * separator is drawn.
   */
  readonly isLast: boolean;
  /**
   * Undefined when the channel is missing from the config and the list was told to show such legs.
   */
  readonly channelSkinId?: number;
  /**
   * The list prefers the name that the leg brings and falls back to the stored channel's. If both
   * are missing or empty, the first line shows a placeholder in brackets before the start time.
   */
  readonly channelName?: string;
}

/** The leg of a pick that has only one. */
export function CardSelection({ selection, type, currency, state, isLast, channelSkinId, channelName }: Props) {
  const backgroundColor = UIPickUtils.getPickBackgroundColor(state, currency);
  const labelColor = UIPickUtils.getPickLabelColor(state);
  // Combines the line and the price: a straight pick with a coeff of 150 and a parameter of "4.5"
  // shows 4.5 (+ 150). An empty result leaves out the odds text, and the name takes the full
  // width.
  const odds = UIPickUtils.getPickCoefficient(selection.coeff, selection.t_142_selection_param_1, type);

  return (
    <View style={[cardSelectionStyles.box, styles.box, { backgroundColor }]}>
      <View style={styles.row}>
        <ChannelIcon skinId={channelSkinId} size={13} color={UIPickUtils.getPickChannelIconColor(state)} />
        <CardLine size={12} color={labelColor} style={[cardSelectionStyles.regularText, styles.wide]}>
          {channelName || '[Unknown name]'} | {DateFormatters.formatDateTime(selection.event_start_timestamp_utc)}
        </CardLine>
      </View>
      <View style={styles.row}>
        {selection.is_conflict_in_play && <LiveIndicator />}
        <CardLine weight="bold" style={[cardSelectionStyles.boldText, styles.wide]}>
          {selection.t_141_selection_name}
        </CardLine>
        {!!odds && (
          <CardLine weight="bold" style={[cardSelectionStyles.boldText, styles.odds]}>
            {odds}
          </CardLine>
        )}
      </View>
      <CardMarketLine
        name={selection.t_131_market_name.toUpperCase()}
        note={selection.t_132_market_note}
        color={labelColor}
      />
      <CardLine size={13} color={labelColor} style={cardSelectionStyles.regularText}>
        {selection.t_121_event_info}
      </CardLine>
      {!isLast && <LineSeparator light={UIPickUtils.isWon(state)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: 10, paddingTop: 10, paddingLeft: 15, paddingRight: 10, gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  wide: { flex: 1 },
  odds: { marginLeft: 'auto' },
});
