import type { ReactNode } from 'react';

import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { CardContainer } from '@/ui/layout/CardContainer';

import type { CardKind } from './records/GameCard';

export const CARD_FOOTER_HEIGHT = 30;

interface Props {
  readonly type: CardKind;
  /** Leaves out the line above the footer. */
  readonly isFooterHidden?: boolean;
  readonly canvasChildren?: ReactNode;
  readonly children: ReactNode;
  readonly testID: string;
}

/** The frame of every game card. Its height depends only on the kind: no card measures its content. */
export function SharedCardContainer({ type, isFooterHidden, ...frame }: Props) {
  const height = GameCardUtils.getGameCardHeightByType(type);
  const dividersOffsets = isFooterHidden ? undefined : [height - CARD_FOOTER_HEIGHT];
  return <CardContainer {...frame} height={height} dividersOffsets={dividersOffsets} />;
}
