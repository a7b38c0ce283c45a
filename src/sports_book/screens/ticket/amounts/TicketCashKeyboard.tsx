import { useSelector } from 'react-redux';

import { useStableHandler } from '@/ui/hooks/useStableHandler';

import { CashEntry } from './CashEntry';
import { CashNumericKeyboard } from './CashNumericKeyboard';
import { CashUpdateButtons } from './CashUpdateButtons';
import { KeyboardContainer } from './KeyboardContainer';

interface Props {
  readonly riskAmount: number;
  readonly selectionKey?: string;
  readonly onChange: (cents: number) => void;
}

export function TicketCashKeyboard({ riskAmount, selectionKey, onChange }: Props) {
  const cap = useSelector(CashEntry.makeCap(selectionKey));
  // Stable handlers keep the amount out of the keys' props, so typing does not re-render the keys.
  const appendDigit = useStableHandler((digit: number) => onChange(CashEntry.appendDigit(riskAmount, digit, cap)));
  const removeDigit = useStableHandler(() => onChange(CashEntry.removeDigit(riskAmount)));
  const add = useStableHandler((step: number) => onChange(CashEntry.add(riskAmount, step, cap)));
  const takeMax = useStableHandler(() => onChange(cap));
  return (
    <KeyboardContainer>
      <CashNumericKeyboard onDigit={appendDigit} />
      <CashUpdateButtons onAdd={add} onMax={takeMax} onRemoveDigit={removeDigit} />
    </KeyboardContainer>
  );
}
