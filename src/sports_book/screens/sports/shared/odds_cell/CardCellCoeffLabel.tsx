import { memo } from 'react';

import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import { PickUtils } from '@/store/rules/PickUtils';
import { currencyColors } from '@/ui/currency/currencyColors';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly coeff: number;
  readonly currencyMode: CurrencyMode;
  readonly isOptionSelected: boolean;
  readonly testID?: string;
}

export const CardCellCoeffLabel = memo(function CardCellCoeffLabel(props: Props) {
  const color = props.isOptionSelected ? 'purple' : currencyColors[props.currencyMode].accent;
  return (
    <Text testID={props.testID} color={color} numberOfLines={1} adjustsFontSizeToFit>
      {PickUtils.parseCoeff(props.coeff)}
    </Text>
  );
});
