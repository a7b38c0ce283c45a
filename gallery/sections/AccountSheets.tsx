/*
 * Shows a success overlay in a frame of fixed height, with a second modal mounted beside it. The
 * two are joined by a ref alone: pressing the overlay's button calls show on the modal's handle.
 */
import { useRef } from 'react';

import { EmailSentModal } from '@/screens/account_access/email/EmailSentModal';
import { SuccessOverlay } from '@/screens/account_access/SuccessOverlay';
import type { ModalHandle } from '@/ui/modals/PortalModal';

import { Specimen } from '../Specimen';

export function AccountSheets() {
  // Null until the modal has mounted, hence the optional call in onPress.
  const sheet = useRef<ModalHandle>(null);
  return (
    <Specimen title="SuccessOverlay; its button opens EmailSentModal" edgeToEdge height={720}>
      <SuccessOverlay subtitle={'Email \nVerified'} onPress={() => sheet.current?.show()} />
      <EmailSentModal
        ref={sheet}
        title="Forgot Password Success"
        description="Instructions to reset your password have been sent to your email address."
      />
    </Specimen>
  );
}
