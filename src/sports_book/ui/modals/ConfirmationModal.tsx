import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/ui/controls/Button';
import { Text } from '@/ui/text/Text';

import { DialogCard } from './DialogCard';
import { type ModalHandle, PortalModal } from './PortalModal';

const buttonSets = {
  regular: { confirm: 'Yes', decline: 'No' },
  confirm: { confirm: 'Confirm', decline: 'Back' },
  geolocation: { confirm: 'Get Location', decline: 'OK' },
  deleteRequest: { confirm: 'Delete', decline: 'Cancel' },
  deleteConfirmation: { confirm: 'I do, delete my account', decline: 'Cancel' },
} as const;

interface Props {
  readonly ref?: Ref<ModalHandle>;
  readonly title: string;
  /** A string, or nested `Text` elements. */
  readonly description: ReactNode;
  readonly buttonsType: keyof typeof buttonSets;
  readonly onSubmit: () => void;
  readonly onCancel: () => void;
  readonly disableDismiss?: boolean;
  readonly testID?: string;
}

/** A confirmation dialog with two buttons. Neither button closes it; the parent must do that. */
export function ConfirmationModal({ ref, title, description, buttonsType, testID, ...props }: Props) {
  const { confirm, decline } = buttonSets[buttonsType];
  return (
    <PortalModal ref={ref} disableDismiss={props.disableDismiss}>
      <DialogCard>
        <Text accessibilityRole="header" size={18} weight="bold">
          {title}
        </Text>
        <Text>{description}</Text>
        <View style={styles.buttons}>
          <Button
            testID={testID && `${testID}.BaseRegularAnyWidthButton`}
            preset="flex"
            label={confirm}
            onPress={props.onSubmit}
          />
          <Button
            testID={testID && `${testID}.BaseOutlineAnyWidthButton`}
            preset="flex"
            type="secondary"
            label={decline}
            onPress={props.onCancel}
          />
        </View>
      </DialogCard>
    </PortalModal>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center', gap: 15 } });
