import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

import { useNewLayer } from '@/ui/hooks/useNewLayer';

export const IsTicketModal = createContext(false);

/** Hides the screens from screen readers while the full-height ticket covers them. `aria-modal` does nothing on Android. */
export function BehindTicket({ children }: { readonly children: ReactNode }) {
  const isCovered = use(IsTicketModal);
  const { hasSettled } = useNewLayer(!isCovered);
  return (
    <View collapsable={false} aria-hidden={isCovered} style={styles.screens}>
      {children}
      {/* A double tap that closes the ticket must not press what comes up. */}
      {!hasSettled && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
