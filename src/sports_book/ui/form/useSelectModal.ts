import { useRef } from 'react';

import type { ModalHandle } from '@/ui/modals/PortalModal';

/** Controls a select's modal. Selecting hides it and runs the screen's callback without waiting for the fade. */
export function useSelectModal<Value>(onSelect: (value: Value) => () => void) {
  const modalRef = useRef<ModalHandle>(null);
  const open = () => modalRef.current?.show();
  const onItemSelect = (value: Value) => () => {
    modalRef.current?.hide();
    onSelect(value)();
  };
  return { modalRef, open, onItemSelect };
}
