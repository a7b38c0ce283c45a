import { createRef } from 'react';

const ref = createRef<{ show(): void }>();

/** Opens the developer's overlay. Does nothing while that overlay is not mounted. */
export const DevInfoModalService = { ref, show: () => ref.current?.show() };
