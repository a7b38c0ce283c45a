import { createContext, use } from 'react';
import { useSelector } from 'react-redux';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';
import { GameCardView } from '@/screens/sports/cards/GameCardView';
import { AppUtils } from '@/store/AppUtils';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';

import { cardOf } from './cardOf';
import type { CardItem } from './feedItems';

/** Rows read events from context, not from the list's `data`, so a score update does not lay out the list again. */
export const ListedEvents = createContext<readonly Data__SB_SportEvent[]>([]);

interface Props extends CardItem {
  readonly isGameCardFooterHidden: boolean;
  readonly testID: string;
}

/** Each row builds its own card, so only the few visible games out of hundreds cost anything. */
export function CardRow({ type, eventConflictFkey, isGameCardFooterHidden, testID }: Props) {
  const event = AppUtils.getEventByConflictKey(use(ListedEvents), eventConflictFkey);
  const channels = useSelector(CoreSelectors.Channels.allChannels);
  const card = useSelector(
    (state: AppState) => event && cardOf(type, event, SportsBookSelectors.getBetSupermarketDeepEqual(state), channels),
  );
  return card && <GameCardView testID={testID} cardData={card} isGameCardFooterHidden={isGameCardFooterHidden} />;
}
