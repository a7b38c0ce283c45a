import { createContext, use } from 'react';

import type { CurrencyMode } from '@/common/codes/AppEnumerations';

import type { ReactionTarget } from './reactToPick';

export interface OpenPick extends ReactionTarget {
  readonly pickCurrency: CurrencyMode;
}

interface ReactionsApi {
  /** Opens the emoji sheet for the pick. */
  readonly onAddReactionPress: (pick: OpenPick) => void;
}

export const ReactionsContext = createContext<ReactionsApi>({ onAddReactionPress: () => {} });

/** Does nothing outside a `ReactionsContextProvider`. */
export const useReactions = () => use(ReactionsContext);
