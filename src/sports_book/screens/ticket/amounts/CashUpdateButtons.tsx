import { memo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { ImageIcons } from '@/ui/icons/ImageIcons';

import { CashEntry } from './CashEntry';
import { KeyboardButton } from './KeyboardButton';
import { keyboardStyles } from './KeyboardContainer';

const SHARE = 0.24;

interface Props {
  readonly onAdd: (cents: number) => void;
  readonly onMax: () => void;
  readonly onRemoveDigit: () => void;
}

export const CashUpdateButtons = memo(function CashUpdateButtons({ onAdd, onMax, onRemoveDigit }: Props) {
  const { min, avg } = useSelector(CashEntry.getSteps);
  return (
    <View style={keyboardStyles.row}>
      {[min, avg].map((step) => (
        <KeyboardButton
          key={step}
          flex={SHARE}
          label={`+ ${CashAmountFormatters.toQuarnCash(step)}`}
          onPress={() => onAdd(step)}
        />
      ))}
      <KeyboardButton flex={SHARE} label="MAX" onPress={onMax} />
      <KeyboardButton flex={SHARE} label="Backspace" onPress={onRemoveDigit}>
        <ImageIcons.backspaceIcon width={21} height={19} />
      </KeyboardButton>
    </View>
  );
});
