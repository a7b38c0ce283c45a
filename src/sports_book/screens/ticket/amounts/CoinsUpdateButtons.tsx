import { memo } from 'react';
import { View } from 'react-native';

import { CoinsAmountFormatters } from '@/common/AmountFormatters';

import type { QuickAddSteps } from './CashEntry';
import type { CoinsUpdate } from './CoinsEntry';
import { KeyboardButton } from './KeyboardButton';
import { keyboardStyles } from './KeyboardContainer';

const SHARE = 0.3;

interface Props {
  readonly steps: QuickAddSteps;
  readonly onPress: (update: CoinsUpdate) => void;
}

const labelOf = (step: number) => `+ ${CoinsAmountFormatters.toGoldCoins(step)}`;

export const CoinsUpdateButtons = memo(function CoinsUpdateButtons({ steps, onPress }: Props) {
  return (
    <View style={keyboardStyles.row}>
      <KeyboardButton flex={SHARE} label={labelOf(steps.min)} onPress={() => onPress('min')} />
      <KeyboardButton flex={SHARE} label={labelOf(steps.avg)} onPress={() => onPress('avg')} />
      <KeyboardButton flex={SHARE} label="MAX" onPress={() => onPress('max')} />
    </View>
  );
});
