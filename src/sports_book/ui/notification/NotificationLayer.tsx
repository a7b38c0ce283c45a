import { type ReactNode, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { useNewLayer } from '@/ui/hooks/useNewLayer';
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

/** Shows a full-screen notice in the overlay layer. */
export function NotificationLayer({ order = ORDER, onBack, children }: Props) {
  const isOpen = !!children;
  const { hasSettled, touches } = useNewLayer(isOpen, { mustBeRead: true });

  // The keyboard would cover the notice's buttons.
  useEffect(() => {
    if (isOpen) Keyboard.dismiss();
  }, [isOpen]);

  // A notice closes without an animation. The empty layer stays for a moment, or somebody who taps on would press what
  // lies below, such as the ticket's "SUBMIT".
  if (!isOpen && hasSettled) return null;
  return (
    <Portal order={order} onBack={isOpen ? onBack : undefined}>
      <View testID="NotificationLayer" {...touches} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </Portal>
  );
}
