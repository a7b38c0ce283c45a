import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Portal } from '@/ui/modals/Portal';

/** Above modals and sheets, which may hold the field that a bubble points at. */
const ORDER = 30;

/** Lies unseen over the whole screen, with a bubble on it; any press closes it. */
export const BubbleLayer = ({ children, onClose }: { readonly children: ReactNode; readonly onClose: () => void }) => (
  <Portal order={ORDER}>
    <Pressable role="button" accessibilityHint="Closes this note" style={StyleSheet.absoluteFill} onPress={onClose}>
      {children}
    </Pressable>
  </Portal>
);
