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

interface ButtonsProps {
  readonly buttonsType: keyof typeof buttonSets;
  readonly onSubmit: () => void;
  readonly onCancel: () => void;
  readonly testID?: string;
}

interface Props extends ButtonsProps {
  readonly ref?: Ref<ModalHandle>;
  readonly title: string;
  /** A string, or nested `Text` elements. */
  readonly description: ReactNode;
  readonly disableDismiss?: boolean;
  readonly mustBeRead?: boolean;
}

/** A confirmation dialog with two buttons. Neither button closes it; the parent must do that. */
export function ConfirmationModal({ ref, title, description, disableDismiss, mustBeRead, ...buttons }: Props) {
  return (
    <PortalModal ref={ref} disableDismiss={disableDismiss} mustBeRead={mustBeRead}>
      <DialogCard>
        <Text accessibilityRole="header" size={18} weight="bold">
          {title}
        </Text>
        <Text>{description}</Text>
        <Buttons {...buttons} />
      </DialogCard>
    </PortalModal>
  );
}

function Buttons({ buttonsType, onSubmit, onCancel, testID }: ButtonsProps) {
  const { confirm, decline } = buttonSets[buttonsType];
  return (
    <View style={styles.buttons}>
      <Button
        testID={testID && `${testID}.BaseRegularAnyWidthButton`}
        preset="flex"
        label={confirm}
        onPress={onSubmit}
      />
      <Button
        testID={testID && `${testID}.BaseOutlineAnyWidthButton`}
        preset="flex"
        type="secondary"
        label={decline}
        onPress={onCancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', alignItems: 'center', gap: 15 } });
