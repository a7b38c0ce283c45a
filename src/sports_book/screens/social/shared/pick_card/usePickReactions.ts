import { useSelector } from 'react-redux';

import type { AppState } from '@/store/rootReducer';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';

import { type CardPick, pickKeyOf } from './CardPick';

/** The pick's current emoji mapping, and whether the server has reactions switched on. */
export function usePickReactions(pick: CardPick) {
  const pickKey = pickKeyOf(pick);
  const mapping = useSelector((state: AppState) => SocialSelectors.selectPickReactionWithPickFKey(state, pickKey));
  const isEnabled = useSelector(SocialSelectors.isPickReactionsFeatureEnabled);
  return { mapping, isEnabled };
}
