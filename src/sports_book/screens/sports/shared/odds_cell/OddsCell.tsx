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
  /** The gap between that text and the odds. */
  readonly gap?: number;
  /** Leaves a locked cell empty, in place of the lock, if its proposal is gone or has no odds. */
  readonly isEmptyWithoutOdds?: boolean;
  readonly testID?: string;
  readonly coeffTestID?: string;
}

/** `cellParamsHolder` is recreated on every score update, so `memo` compares only these fields. */
const comparedProps = ({ cellParamsHolder: holder, ...rest }: Props) => ({
  ...rest,
  proposalFkey: holder?.proposal.proposal_fkey,
  conflictFkey: holder?.event.conflict_fkey,
  name: holder?.proposal.t_141_selection_name,
});

/** A proposal with its live odds. A press adds it to the ticket or removes it. */
export const OddsCell = memo(
  function OddsCell({
    cellParamsHolder: holder,
    width,
    height,
    cellText,
    gap = 2,
    isEmptyWithoutOdds = false,
    testID,
    coeffTestID,
  }: Props) {
    const { onPress, isProposalOTB, isOptionSelected, mainProposalCoeff: coeff } = useProposalOptions(holder);
    const currencyMode = useSelector(SportsBookSelectors.getCurrencyMode);
    // Odds of 0 mean that there are none yet. Such a leg could not be submitted.
    const isEmpty = !coeff && (!isProposalOTB || isEmptyWithoutOdds);
    const odds = isProposalOTB ? 'Locked' : coeff && PickUtils.parseCoeff(coeff);
    // Sighted users see from the row whose odds these are; a screen reader needs that in the label.
    const label = [holder?.proposal.t_141_selection_name, cellText, odds].filter(Boolean).join(', ');

    return (
      <CardCellWrapper
        testID={testID}
        accessibilityLabel={label}
        width={width}
        height={height}
        gap={gap}
        isEmpty={isEmpty}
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
  (before, after) => shallowEqual(comparedProps(before), comparedProps(after)),
);
