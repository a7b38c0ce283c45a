import { createRef } from 'react';

import type { ModalHandle } from '@/ui/modals/PortalModal';

const ref = createRef<ModalHandle>();

/** Opens and closes the sheet that explains the two currencies. Does nothing while that sheet is not mounted. */
export const HowToPlayModalService = {
  ref,
  show: () => ref.current?.show(),
  hide: () => ref.current?.hide(),
};
