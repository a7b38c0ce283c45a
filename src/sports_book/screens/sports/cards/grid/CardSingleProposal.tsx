/*
 * Adapts one slot of the grid to an OddsCell of fixed size, with the same width constant as the
 * column headers.
 */
import { COLUMN_HEADER_WIDTH } from '@/screens/sports/cards/CardColumnHeader';
import type { CellSlot } from '@/screens/sports/cards/records/GameCard';
import { OddsCell } from '@/screens/sports/shared/odds_cell/OddsCell';

interface Props {
  readonly cellParamsHolder: CellSlot;
  readonly testID: string;
}

/** A cell of the grid. */
export function CardSingleProposal({ cellParamsHolder, testID }: Props) {
  // Undefined for an empty slot. A missing or empty text sets isEmptyWithoutOdds on the cell.
  const cellText = cellParamsHolder?.proposal.t_151_cell_text_1;
  return (
    <OddsCell
      testID={testID}
      coeffTestID={`${testID}.CardCellCoeffLabel`}
      cellParamsHolder={cellParamsHolder}
      width={COLUMN_HEADER_WIDTH}
      height={46}
      cellText={cellText}
      isEmptyWithoutOdds={!cellText}
    />
  );
}
