/*
 * Draws one row of a pick with several legs: a piece of the guide line, a status mark, then the
 * name with its odds, the market and, in a parlay, the event and its start. The colours follow the
 * state of the whole pick, while the status mark follows the leg's own state, so a lost leg can be
 * told apart from a won one inside the same card.
 */
import { StyleSheet, View } from 'react-native';

import { PickType } from '@/common/codes/AppEnumerations';
import { DateFormatters } from '@/common/time/DateFormatters';
import { Icon } from '@/ui/icons/Icon';
import { LiveIndicator } from '@/ui/icons/LiveIndicator';
import { multiSelectionStyles } from '@/ui/picks/pickSelectionStyles';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

import { CardLine } from './CardLine';
import { CardMarketLine } from './CardMarketLine';
import { LegGuideLine } from './LegGuideLine';
import { LineSeparator } from './LineSeparator';
import type { PickLeg, PickLegProps } from './PickLeg';

interface Props extends PickLegProps {
  /**
   * The last row gets a shorter guide line and no separator under it.
   */
  readonly isLast: boolean;
}

/** One of several legs. In a same-game parlay it has a line but no odds of its own, and the header names its event. */
export function CardMultiSelection({ selection, type, currency, state, isLast }: Props) {
  // The row and its LegGuideLine must get the same height. The line is drawn in pieces, one per
  // row, and a difference would leave gaps or overlaps between them.
  const height = UIPickUtils.getSelectionHeightByPickType(type);
  const backgroundColor = UIPickUtils.getPickBackgroundColor(state, currency);
  const labelColor = UIPickUtils.getPickLabelColor(state);
  const isWon = UIPickUtils.isWon(state);
  // Legs of a parlay can belong to different events under one shared header, so each row names its
  // own event and start time and sets the market in capitals.
  const isParlay = type === PickType.CONST_82_PARLAY;
  const market = selection.t_131_market_name;
  // For a same-game parlay this gives just the line: a parameter of "24.5" shows as 24.5, and a
  // leg without a parameter gives an empty value, so the odds text is left out. In a parlay, a leg
  // without a parameter shows its odds, such as -110.
  const odds = UIPickUtils.getPickCoefficient(selection.coeff, selection.t_142_selection_param_1, type);

  return (
    <View style={[multiSelectionStyles.row, styles.row, { height, backgroundColor }]}>
      <LegGuideLine rowHeight={height} isLast={isLast} isWon={isWon} />
      <View style={styles.body}>
        <StatusMark selection={selection} />
        <View style={styles.wide}>
          <View style={styles.firstLine}>
            <CardLine weight="bold" style={[multiSelectionStyles.boldText, styles.wide]}>
              {selection.t_141_selection_name}
            </CardLine>
            {!!odds && (
              <CardLine weight="bold" style={multiSelectionStyles.boldText}>
                {odds}
              </CardLine>
            )}
          </View>
          <CardMarketLine
            name={isParlay ? market.toUpperCase() : market}
            note={selection.t_132_market_note}
            color={labelColor}
          />
          {isParlay && (
            <>
              <CardLine size={12} color={labelColor} style={styles.detail}>
                {selection.t_121_event_info}
              </CardLine>
              <CardLine size={12} color={labelColor} style={styles.detail}>
                {DateFormatters.formatDateTime(selection.event_start_timestamp_utc)}
              </CardLine>
            </>
          )}
        </View>
        {!isLast && <LineSeparator light={isWon} />}
      </View>
    </View>
  );
}

/**
 * Being in play takes precedence over the leg's state, so a live leg shows the live indicator
 * whatever that state is.
 */
function StatusMark({ selection }: { readonly selection: PickLeg }) {
  if (selection.is_conflict_in_play) return <LiveIndicator style={multiSelectionStyles.statusIcon} />;
  const iconName = UIPickUtils.getMultiSelectionStatusIconName(selection.state);
  // A state without an icon name renders no mark. The label sits on the wrapping view, which makes
  // the icon a single image for a screen reader.
  return (
    iconName && (
      <View accessible role="img" aria-label={UIPickUtils.getPickState(selection.state)}>
        <Icon iconName={iconName} size={14} color="purple" style={multiSelectionStyles.statusIcon} />
      </View>
    )
  );
}

/**
 * The side margin of 10 equals the one in CardSection and in the header, which keeps the coloured
 * blocks flush.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: 10 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: 10, paddingTop: 10, marginRight: 10 },
  firstLine: { flexDirection: 'row', justifyContent: 'space-between', gap: 5 },
  wide: { flex: 1 },
  detail: { lineHeight: 15 },
});
