import { useSelector } from 'react-redux';

import { useStableHandler } from '@/ui/hooks/useStableHandler';

import { CashEntry } from './CashEntry';
import { CashNumericKeyboard } from './CashNumericKeyboard';
import { CashUpdateButtons } from './CashUpdateButtons';
import { KeyboardContainer } from './KeyboardContainer';
import { useNewestAmount } from './useNewestAmount';

interface Props {
  readonly riskAmount: number;
  readonly selectionKey?: string;
  readonly onChange: (cents: number) => void;
}

export function TicketCashKeyboard({ riskAmount, selectionKey, onChange }: Props) {
  const cap = useSelector(CashEntry.makeCap(selectionKey));
  const change = useNewestAmount(riskAmount, onChange);
  // Stable handlers keep the amount out of the keys' props, so typing does not re-render the keys.
  const appendDigit = useStableHandler((digit: number) => change((now) => CashEntry.appendDigit(now, digit, cap)));
  const removeDigit = useStableHandler(() => change(CashEntry.removeDigit));
  const add = useStableHandler((step: number) => change((now) => CashEntry.add(now, step, cap)));
  const takeMax = useStableHandler(() => change(() => cap));
  return (
    <KeyboardContainer>
      <CashNumericKeyboard onDigit={appendDigit} />
      <CashUpdateButtons onAdd={add} onMax={takeMax} onRemoveDigit={removeDigit} />
    </KeyboardContainer>
  );
}
