import { type ReactNode, useEffect } from 'react';
import { Keyboard } from 'react-native';

import { Portal } from '@/ui/modals/Portal';

/** Above sheets, dialogs and the progress overlay. */
const ORDER = 505;

interface Props {
  readonly order?: number;
  /** Android's back button, while no other notice covers the notice. */
  readonly onBack: () => void;
  /** The open notice, if any. */
  readonly children: ReactNode;
}

/** Shows a full-screen notice in the overlay layer. */
export function NotificationLayer({ order = ORDER, onBack, children }: Props) {
  const isOpen = !!children;

  // The keyboard would cover the notice's buttons.
  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  return (
    isOpen && (
      <Portal order={order} onBack={onBack}>
        {children}
      </Portal>
    )
  );
}
