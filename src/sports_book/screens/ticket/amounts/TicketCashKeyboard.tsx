import { useSelector } from 'react-redux';

import { useStableHandler } from '@/ui/hooks/useStableHandler';

import { CashEntry } from './CashEntry';
import { CashNumericKeyboard } from './CashNumericKeyboard';
import { CashUpdateButtons } from './CashUpdateButtons';
import type { ChangeAmount } from './Keyboard';
import { KeyboardContainer } from './KeyboardContainer';

interface Props {
  readonly selectionKey?: string;
  readonly change: ChangeAmount;
}

export function TicketCashKeyboard({ selectionKey, change }: Props) {
  const cap = useSelector(CashEntry.makeCap(selectionKey));
  // Stable handlers, so that the keys do not re-render.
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
