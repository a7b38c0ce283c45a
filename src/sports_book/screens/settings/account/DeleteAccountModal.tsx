import { type Ref, useImperativeHandle, useRef, useState } from 'react';

import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { useOnScreenChange } from '@/ui/modals/useOnScreenChange';
import { Text } from '@/ui/text/Text';

import { requestAccountDeletion } from './requestAccountDeletion';

const steps = {
  request: {
    title: 'Important: Account Deletion Cannot Be Undone',
    description: (
      <>
        {'Please note that the deletion of your account is an irreversible process. '}
        <Text weight="bold">You will NOT be able to create another Quarn account in the future.</Text>
      </>
    ),
    buttonsType: 'deleteRequest',
  },
  confirm: {
    title: 'Confirm: You Will Not Use Quarn Again',
    description: 'Please confirm that you acknowledge that you will not be able to use Quarn in the future.',
    buttonsType: 'deleteConfirmation',
  },
} as const;

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly onModalClose: () => void;
}

/** Asks twice before it requests the account's deletion. Every opening starts at the first step. */
export function DeleteAccountModal({ ref, onModalClose }: Props) {
  const [step, setStep] = useState<keyof typeof steps>('request');
  const modal = useRef<ModalHandle>(null);
  // `disableDismiss` would keep it open over another screen, such as the one that a notice's button opens.
  useOnScreenChange(onModalClose);

  useImperativeHandle(ref, () => ({
    show() {
      setStep('request');
      modal.current?.show();
    },
    hide: () => modal.current?.hide(),
  }));

  function submit() {
    if (step === 'request') {
      setStep('confirm');
      modal.current?.show();
    } else {
      onModalClose();
      void requestAccountDeletion();
    }
  }

  return (
    <ConfirmationModal
      ref={modal}
      {...steps[step]}
      disableDismiss
      mustBeRead
      onSubmit={submit}
      onCancel={onModalClose}
    />
  );
}
