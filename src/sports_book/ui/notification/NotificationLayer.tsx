import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { DOUBLE_TAP_MILLIS } from '@/ui/controls/doubleTap';
import { Portal } from '@/ui/modals/Portal';
import { TouchBlocker } from '@/ui/modals/TouchBlocker';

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
 * Shows a full-screen notice in the overlay layer. After the notice has gone, the layer takes touches for a moment
 * longer, because the second half of a double tap would press what lies under its button, such as the ticket's "SUBMIT".
 */
export function NotificationLayer({ order = ORDER, onBack, children }: Props) {
  const isOpen = !!children;
  const [isBlocking, setBlocking] = useState(false);
  if (isOpen && !isBlocking) setBlocking(true);

  useEffect(() => {
    if (isOpen || !isBlocking) return undefined;
    const timer = setTimeout(() => setBlocking(false), DOUBLE_TAP_MILLIS);
    return () => clearTimeout(timer);
  }, [isOpen, isBlocking]);

  // The keyboard would cover the notice's buttons.
  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  if (!isBlocking) return null;
  return (
    <Portal order={order} onBack={isOpen ? onBack : undefined}>
      {isOpen ? children : <TouchBlocker testID="NotificationLayer.blocker" accessible={false} />}
    </Portal>
  );
}
