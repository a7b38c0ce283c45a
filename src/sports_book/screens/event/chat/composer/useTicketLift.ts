import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useTicketContext } from '@/screens/ticket/shared/useTicketContext';
import { useKeyboardHeight } from '@/ui/hooks/useKeyboardHeight';

import { PLAQUE_HEIGHT } from './Plaque';

/** Keeps the minimized ticket above the input, its plaque and the keyboard while the chat is on screen. */
export function useTicketLift(hasPlaque: boolean) {
  const { handleSetMinimizedTicketMeta } = useTicketContext();
  const keyboardHeight = useKeyboardHeight();
  const isFocused = useIsFocused();
  const lift = (keyboardHeight > 0 ? keyboardHeight - 25 : 15) + (hasPlaque ? PLAQUE_HEIGHT : 0);

  useEffect(() => {
    if (!isFocused) return;
    handleSetMinimizedTicketMeta({ extraBottomOffset: -lift });
    return () => handleSetMinimizedTicketMeta(null);
  }, [handleSetMinimizedTicketMeta, isFocused, lift]);
}
