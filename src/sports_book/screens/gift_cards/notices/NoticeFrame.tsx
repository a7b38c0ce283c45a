/*
 * Gives a notice its common layout around one animation value. The provider supplies `progress`,
 * and the container, the button and the caller's content all receive that same value, so they can
 * move together.
 */
import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { NotificationContainer } from '@/ui/notification/NotificationContainer';
import { NotificationProvider } from '@/ui/notification/NotificationProvider';
import { NotificationSubmitButton } from '@/ui/notification/NotificationSubmitButton';

export interface NoticeProps {
  /** Every button calls this first, and then navigates. */
  readonly closeModal: () => void;
}

interface Props {
  /**
   * The main button's text, such as "OK" or "Collect".
   */
  readonly buttonTitle: string;
  readonly onPress: () => void;
  readonly aboveButton?: ReactNode;
  /**
   * A function rather than plain nodes, because `progress` exists only inside the provider.
   */
  readonly children: (progress: SharedValue<number>) => ReactNode;
}

/** What every notice has: the backdrop and the main button. */
export const NoticeFrame = ({ buttonTitle, onPress, aboveButton, children }: Props) => (
  <NotificationProvider>
    {(progress) => (
      <NotificationContainer testID="Notice" sharedValue={progress}>
        {children(progress)}
        <NotificationSubmitButton testID="Notice" sharedValue={progress} title={buttonTitle} onPress={onPress}>
          {aboveButton}
        </NotificationSubmitButton>
      </NotificationContainer>
    )}
  </NotificationProvider>
);
