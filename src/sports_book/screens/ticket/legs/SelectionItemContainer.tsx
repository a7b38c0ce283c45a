import { PickType } from '@/common/codes/AppEnumerations';
import type { Data__SB_ShoppingCartProposalItem } from '@/store/records/ShoppingCartProposalItem';

import { MultiSelectionItem } from './MultiSelectionItem';
import { SelectionItem } from './SelectionItem';
import { useLegReplacement } from './useLegReplacement';

interface Props {
  readonly selection: Data__SB_ShoppingCartProposalItem;
  readonly pickType: PickType;
  readonly isLast: boolean;
  readonly showSGPHeader: boolean;
}

export function SelectionItemContainer({ selection, pickType, isLast, showSGPHeader }: Props) {
  useLegReplacement(selection);
  return pickType === PickType.CONST_81_STRAIGHT ? (
    <SelectionItem selection={selection} />
  ) : (
    <MultiSelectionItem selection={selection} pickType={pickType} showHeader={showSGPHeader} isLast={isLast} />
  );
}
