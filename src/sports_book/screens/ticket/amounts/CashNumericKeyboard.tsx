import { memo } from 'react';
import { View } from 'react-native';

import { AppUtils } from '@/store/AppUtils';

import { KeyboardButton } from './KeyboardButton';
import { keyboardStyles } from './KeyboardContainer';

const DIGITS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 0];
const SIDE_INSETS = 46;
const GAP = 4;
const HIT_SLOP = { left: 3, right: 3, top: 8, bottom: 6 };

interface Props {
  readonly onDigit: (digit: number) => void;
}

export const CashNumericKeyboard = memo(function CashNumericKeyboard({ onDigit }: Props) {
  const width = (AppUtils.deviceWidth - SIDE_INSETS - (DIGITS.length - 1) * GAP) / DIGITS.length;
  return (
    <View style={keyboardStyles.row}>
      {DIGITS.map((digit) => (
        <KeyboardButton
          key={digit}
          label={String(digit)}
          labelSize={18}
          width={width}
          hitSlop={HIT_SLOP}
          onPress={() => onDigit(digit)}
        />
      ))}
    </View>
  );
});
