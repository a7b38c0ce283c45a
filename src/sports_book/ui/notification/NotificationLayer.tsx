import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { UNSEEN_MILLIS, useNewLayer } from '@/ui/hooks/useNewLayer';
import { Portal } from '@/ui/modals/Portal';

/** Above sheets, dialogs and the progress overlay. */
const ORDER = 505;

interface Props {
  readonly order?: number;
  /** Android's back button, while no other notice covers the notice. */
  readonly onBack: () => void;
  /** The open notice, if any. Keep the layer mounted when it closes. */
  readonly children: ReactNode;
}

/**
 * Shows a full-screen notice in the overlay layer. A notice goes without an animation, so the layer takes touches for a
 * moment longer: a second tap would press what lies under its button, such as the ticket's "SUBMIT".
 */
export function NotificationLayer({ order = ORDER, onBack, children }: Props) {
  const isOpen = !!children;
  const touches = useNewLayer(isOpen);
  const [isMounted, setMounted] = useState(false);
  if (isOpen && !isMounted) setMounted(true);

  useEffect(() => {
    if (isOpen || !isMounted) return undefined;
    const timer = setTimeout(() => setMounted(false), UNSEEN_MILLIS);
    return () => clearTimeout(timer);
  }, [isOpen, isMounted]);

  // The keyboard would cover the notice's buttons.
  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  if (!isMounted) return null;
  return (
    <Portal order={order} onBack={isOpen ? onBack : undefined}>
      <View collapsable={false} {...touches} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </Portal>
  );
}
