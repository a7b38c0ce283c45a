import type { Ref } from 'react';

import type { ModalHandle } from '@/ui/modals/PortalModal';

/** What the message list gives to each of its sheets. */
export interface SheetProps {
  readonly ref: Ref<ModalHandle>;
  /** The sheet asks to be hidden. */
  readonly onHide: () => void;
  /** The sheet has left the screen. */
  readonly onClose: () => void;
}
