import { useRef } from 'react';

import { WebPage } from '@/common/device/WebPage';
import type { WebPageProps } from '@/common/device/WebPage.types';

interface Props extends Omit<WebPageProps, 'onNavigate'> {
  /** The flow is over at an address that holds one of these anywhere: see `Constants.webviewCatchSuffixes`. */
  readonly endMarkers: readonly string[];
  readonly onEnd: (address: string) => void;
}

/** A flow on a server's pages. A web view reports an address several times; the end is reported once. */
export function WebFlowPage({ endMarkers, onEnd, ...page }: Props) {
  const hasEnded = useRef(false);
  const watch = (address: string) => {
    if (hasEnded.current || !endMarkers.some((marker) => address.includes(marker))) return;
    hasEnded.current = true;
    onEnd(address);
  };
  return <WebPage {...page} onNavigate={watch} />;
}
