import { createContext, useContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface MinimizedTicketMeta {
  /** Moves the chip on a screen without the tab bar; negative is upwards. */
  readonly extraBottomOffset: number;
}

interface TicketContextValue {
  readonly minimizedTicketMeta: SharedValue<MinimizedTicketMeta | null> | null;
  readonly handleSetMinimizedTicketMeta: (meta: MinimizedTicketMeta | null) => void;
}

export const TicketContext = createContext<TicketContextValue>({
  minimizedTicketMeta: null,
  handleSetMinimizedTicketMeta: () => {},
});

/** Lets a screen keep the minimized ticket clear of its own controls. */
export const useTicketContext = () => useContext(TicketContext);
