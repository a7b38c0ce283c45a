/*
 * Renders one row of odds cells, with the row's name in front unless the row belongs to a grid.
 * The row's type picks the share of the screen that the cells get, and the number of cells divides
 * that share. The name turns into a button when the row is about a player and the parent passes a
 * handler; pressing it hands over the player, the market and the shown name.
 */
import { isEqual } from 'es-toolkit/predicate';
import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { PlayerRequest } from '@/screens/event/player/playerMarkets';
import { OddsCell } from '@/screens/sports/shared/odds_cell/OddsCell';
import { AppUtils } from '@/store/AppUtils';
import type { Data__CellParamsHolder } from '@/store/records/SuperMarket';
import { HeaderButton } from '@/ui/screen/HeaderButton';
import { Text } from '@/ui/text/Text';

import type { ProposalsRow } from './MoreMarketUtils';

/**
 * Shared with the title bands and the notes of the list, so that their lines match.
 */
export const DIVIDER_COLOR = AppTheme.colors.whiteOpacity(0.1);
/**
 * A row is this plus `GAP` high, 85 in all: the gap is padding below the cells, so the list needs
 * no separators.
 */
const CELL_HEIGHT = 70;
const GAP = 15;
/**
 * Computed once, when the module loads. A device width of 390 gives 360.
 */
const ROW_WIDTH = AppUtils.deviceWidth - 2 * GAP;

/** The width that the cells of a row share. Its name, if it has one, takes the rest. */
const cellsWidths: Readonly<Record<ProposalsRow['type'], number>> = {
  titleSingleProposal: (ROW_WIDTH - 5) / 2.5,
  titleMultipleProposals: (ROW_WIDTH * 2) / 3,
  marketGroupProposal: ROW_WIDTH,
};

/**
 * `memo` compares these with `isEqual`: rows by content, but functions by identity, so a new
 * `onPlayerPress` redraws the row.
 */
interface Props {
  readonly row: ProposalsRow;
  readonly isLast: boolean;
  /** Without it, a player's name is not pressable. */
  readonly onPlayerPress?: (request: PlayerRequest) => void;
}

/** A row of odds cells. Compared by value, because all rows are rebuilt when one market changes or folds. */
export const MarketProposals = memo(function MarketProposals({ row, isLast, onPlayerPress }: Props) {
  // A single proposal is wrapped in an array, so the width and the rendering below work alike for
  // the three row types. Grid rows may hold undefined where a group has no proposal for a column.
  const cells: readonly (Data__CellParamsHolder | undefined)[] =
    row.type === 'titleSingleProposal' ? [row.data] : row.data;
  // The gaps between cells are taken off before dividing, and rounding down keeps the sum within
  // the share. With a row width of 360, three grid cells get (360 - 30) / 3 = 110 each, and two
  // cells beside a name get (240 - 15) / 2 = 112.5, so 112.
  const width = Math.floor((cellsWidths[row.type] - (cells.length - 1) * GAP) / cells.length);

  return (
    <View testID={`marketRow.${row.key}`} style={[styles.row, isLast && styles.last]}>
      {row.type !== 'marketGroupProposal' && <RowName row={row} onPlayerPress={onPlayerPress} />}
      {cells.map(
        (holder, column) =>
          holder && (
            <OddsCell
              // Keyed by column, so that a recycled row reuses its cells.
              key={column}
              testID={`cell.${holder.proposal.proposal_fkey}`}
              cellParamsHolder={holder}
              cellText={cells.length === 1 ? undefined : holder.proposal.t_151_cell_text_1}
              width={width}
              height={CELL_HEIGHT}
              gap={10}
            />
          ),
      )}
    </View>
  );
}, isEqual);

/**
 * Grid rows have neither a name nor a player, so the type shuts them out.
 */
interface RowNameProps extends Pick<Props, 'onPlayerPress'> {
  readonly row: Exclude<ProposalsRow, { type: 'marketGroupProposal' }>;
}

function RowName({ row, onPlayerPress }: RowNameProps) {
  const { playerFkey, marketName } = row;
  // A single proposal's text serves as the row's name, which is why its cell gets no `cellText`
  // above.
  const name = row.type === 'titleSingleProposal' ? row.data.proposal.t_151_cell_text_1 : row.title;
  const text = (
    <Text size={13} weight="bold" numberOfLines={2} style={styles.nameText}>
      {name}
    </Text>
  );
  if (!playerFkey || !onPlayerPress) return <View style={styles.name}>{text}</View>;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={`${name}, alternative lines`}
      onPress={() => onPlayerPress({ playerFkey, marketName, playerName: name })}
      style={styles.name}
    >
      {text}
      <View pointerEvents="none">
        <HeaderButton variant="flat" iconType="currency" iconName="arrows-select" containerSize={24} iconSize={12} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: CELL_HEIGHT + GAP, flexDirection: 'row', gap: GAP, paddingHorizontal: GAP, paddingBottom: GAP },
  last: { borderBottomWidth: 1, borderBottomColor: DIVIDER_COLOR },
  // On a narrow phone the name reaches into the gap before the cells.
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 2, marginRight: AppTheme.isNarrow ? -10 : 0 },
  nameText: { flex: 1, lineHeight: 17 },
});
