import type { Ref } from 'react';

import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import type { ModalHandle } from '@/ui/modals/PortalModal';

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly onModalClose: () => void;
}

/** "Yes" does not close the dialog: logging out unmounts the menu, and the dialog with it. */
export const LogOutModal = ({ ref, onModalClose }: Props) => (
  <ConfirmationModal
    ref={ref}
    title="Log Out"
    description="Are you sure you want to log out?"
    buttonsType="regular"
    onSubmit={SportsBookSignInBIF.logout}
    onCancel={onModalClose}
  />
);
