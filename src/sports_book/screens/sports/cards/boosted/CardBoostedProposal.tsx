import type { CellSlot } from '@/screens/sports/cards/records/GameCard';
import { OddsCell } from '@/screens/sports/shared/odds_cell/OddsCell';

interface Props {
  readonly cellParamsHolder: CellSlot;
  readonly testID: string;
}

export const CardBoostedProposal = (props: Props) => (
  <OddsCell {...props} coeffTestID={`${props.testID}.coeff`} width={78} height={36} />
);
