import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';

export const IsTicketModal = createContext(false);

/** Hides the screens from screen readers while the full-height ticket covers them. `aria-modal` does nothing on Android. */
export const BehindTicket = ({ children }: { readonly children: ReactNode }) => (
  <View collapsable={false} aria-hidden={use(IsTicketModal)} style={styles.screens}>
    {children}
  </View>
);

const styles = StyleSheet.create({ screens: { flex: 1 } });
