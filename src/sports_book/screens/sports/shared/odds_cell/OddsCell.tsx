import { memo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';

import type { Data__CellParamsHolder } from '@/store/records/SuperMarket';
import { PickUtils } from '@/store/rules/PickUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { CardCellCoeffLabel } from './CardCellCoeffLabel';
import { CardCellRawParamLabel } from './CardCellRawParamLabel';
import { CardCellWrapper } from './CardCellWrapper';
import { useProposalOptions } from './useProposalOptions';

interface Props {
  readonly cellParamsHolder: Data__CellParamsHolder | undefined;
  readonly width: number;
  readonly height: number;
  /** Shown above the odds. */
  readonly cellText?: string;
  /** By the live odds, which are absent when the proposal is gone. A cell that is not empty then shows the lock. */
  readonly isEmptyAt?: (coeff: number | undefined) => boolean;
  readonly testID?: string;
  readonly coeffTestID?: string;
}

/** A holder is made anew with every score; of all that it holds, a cell goes by these. */
const essenceOf = ({ cellParamsHolder: holder, ...rest }: Props) => ({
  ...rest,
  proposalFkey: holder?.proposal.proposal_fkey,
  conflictFkey: holder?.event.conflict_fkey,
  name: holder?.proposal.t_141_selection_name,
});

/** The eye learns from the cell's row whose odds these are; a screen reader must be told. */
const spokenOf = (name?: string, cellText?: string, coeff?: number) =>
  [name, cellText, coeff && PickUtils.parseCoeff(coeff)].filter(Boolean).join(', ');

/** A proposal with its live odds. A press puts it into the ticket or takes it out. */
export const OddsCell = memo(
  function OddsCell({ cellParamsHolder: holder, width, height, cellText, isEmptyAt, testID, coeffTestID }: Props) {
    const { onPress, isProposalOTB, isOptionSelected, mainProposalCoeff: coeff } = useProposalOptions(holder);
    const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);

    return (
      <CardCellWrapper
        testID={testID}
        accessibilityLabel={spokenOf(holder?.proposal.t_141_selection_name, cellText, coeff)}
        width={width}
        height={height}
        gap={2}
        isEmpty={isEmptyAt?.(coeff)}
        isProposalOTB={isProposalOTB}
        isOptionSelected={isOptionSelected}
        cellRenderProposalFkey={holder?.proposal.proposal_fkey}
        conflictFkey={holder?.event.conflict_fkey}
        onPress={onPress}
      >
        {!!cellText && <CardCellRawParamLabel rawParam={cellText} isOptionSelected={isOptionSelected} />}
        {!!coeff && (
          <CardCellCoeffLabel
            testID={coeffTestID}
            coeff={coeff}
            currencyMode={currencyMode}
            isOptionSelected={isOptionSelected}
          />
        )}
      </CardCellWrapper>
    );
  },
  (before, after) => shallowEqual(essenceOf(before), essenceOf(after)),
);
