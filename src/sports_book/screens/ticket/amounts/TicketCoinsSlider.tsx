import { useState } from 'react';
import { useSelector } from 'react-redux';

import { AppUtils } from '@/store/AppUtils';
import { useStableHandler } from '@/ui/hooks/useStableHandler';

import { CoinsEntry, type CoinsUpdate } from './CoinsEntry';
import { CoinsSliderRow } from './CoinsSliderRow';
import { CoinsUpdateButtons } from './CoinsUpdateButtons';
import type { ChangeAmount } from './Keyboard';
import { KeyboardContainer } from './KeyboardContainer';

interface Props {
  readonly riskAmount: number;
  readonly change: ChangeAmount;
}

export function TicketCoinsSlider({ riskAmount, change }: Props) {
  const range = useSelector(CoinsEntry.getRange);
  // Not synced with the amount: setting the slider's value during a drag would make the thumb jump.
  const [position, setPosition] = useState(riskAmount);

  const slide = useStableHandler((to: number) => change(() => CoinsEntry.handleGetSliderStep(to, range)));

  const endSlide = useStableHandler((at: number) => {
    // Android may skip the last change event of a quick drag.
    if (AppUtils.isPlatformAndroid) slide(at);
    setPosition(at);
  });

  const update = useStableHandler((kind: CoinsUpdate) =>
    setPosition(change((now) => CoinsEntry.update(now, kind, range))),
  );

  return (
    <KeyboardContainer>
      <CoinsSliderRow range={range} position={position} onSlide={slide} onSlideEnd={endSlide} />
      <CoinsUpdateButtons steps={range.steps} onPress={update} />
    </KeyboardContainer>
  );
}
