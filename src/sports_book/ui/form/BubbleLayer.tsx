import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Portal } from '@/ui/modals/Portal';

/** Above modals and sheets, because the field that a tooltip points at may be inside one. */
const ORDER = 30;

/** A transparent full-screen overlay that contains a tooltip bubble. Any press closes it. */
export const BubbleLayer = ({ children, onClose }: { readonly children: ReactNode; readonly onClose: () => void }) => (
  <Portal order={ORDER} onBack={onClose} onScreenChange={onClose}>
    <Pressable role="button" accessibilityHint="Closes this note" style={StyleSheet.absoluteFill} onPress={onClose}>
      {children}
    </Pressable>
  </Portal>
);
