import { memo } from 'react';

import { PickType } from '@/common/codes/AppEnumerations';

import { type PickAmounts, PickFooter } from './PickFooter';

/** A straight pick ends with its amounts. The legs of other picks render their own lines. */
export const SelectionDivider = memo(function SelectionDivider(amounts: PickAmounts) {
  return amounts.type === PickType.CONST_81_STRAIGHT && <PickFooter {...amounts} />;
});
