import type { RefObject } from 'react';

import { cancelWithdrawal } from '@/screens/wallet/redeem/cancelWithdrawal';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { ConfirmationModal } from '@/ui/modals/ConfirmationModal';
import type { ModalHandle } from '@/ui/modals/PortalModal';

export function CancelWithdrawalModal({ modalRef }: { readonly modalRef: RefObject<ModalHandle | null> }) {
  const close = () => modalRef.current?.hide();
  const handleCancelWithdrawal = useOneAtATime(async () => {
    close();
    await cancelWithdrawal();
  });

  return (
    <ConfirmationModal
      ref={modalRef}
      buttonsType="confirm"
      mustBeRead
      title="Redemption Cancelled - Quarn Cash Refunded"
      description="Your pending prize redemption will be cancelled and your Quarn Cash will be returned to your account."
      onSubmit={handleCancelWithdrawal}
      onCancel={close}
    />
  );
}
