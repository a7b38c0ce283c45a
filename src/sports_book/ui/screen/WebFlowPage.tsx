import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/common/device/WebPage';
import type { WebPageProps } from '@/common/device/WebPage.types';
import { originOf } from '@/common/navigation/originOf';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MONEY_PAUSE_MILLIS } from '@/ui/controls/doubleTap';
import { NetworkErrorLayout } from '@/ui/status/NetworkErrorLayout';

interface Props extends Omit<WebPageProps, 'onNavigate'> {
  /** The flow ends at a URL whose path contains any of these. See `Constants.webviewCatchSuffixes`. */
  readonly endMarkers: readonly string[];
  /** For a flow that passes a marker on its way: the page stays open while this returns false. */
  readonly hasOutcome?: (address: string) => boolean;
  readonly onEnd: (address: string) => void;
}

/**
 * A vendor's page may carry the URL that it will return to in its query or, encoded, in its path. So only the path
 * counts, as it came. The result is "" if this is not the URL of a web page.
 */
const pathOf = (address: string) => (originOf(address) ? new URL(address).pathname : '');

/** A server-hosted flow in a web view. The web view reports a URL several times, but `onEnd` is called only once. */
export function WebFlowPage({ endMarkers, hasOutcome, onEnd, ...page }: Props) {
  const hasEnded = useRef(false);
  const [takesTouches, setTakesTouches] = useState(false);

  // The root view cannot keep the rest of a double tap from a web page, whose first button may pay.
  useEffect(() => {
    const timer = setTimeout(() => setTakesTouches(true), MONEY_PAUSE_MILLIS);
    return () => clearTimeout(timer);
  }, []);

  const watch = (address: string) => {
    if (hasEnded.current || !endMarkers.some((marker) => pathOf(address).includes(marker))) return;
    if (hasOutcome && !hasOutcome(address)) return;
    hasEnded.current = true;
    onEnd(address);
  };
  // The URL comes from the request that opened this screen, so only the previous screen can ask for another.
  if (!page.url) return <NetworkErrorLayout buttonLabel="Go Back" onRefresh={RootNavigation.goBack} />;
  return (
    // Android would flatten a view that takes touches, and so move the page to another parent.
    <View collapsable={false} style={styles.filling} pointerEvents={takesTouches ? 'auto' : 'none'}>
      <WebPage {...page} onNavigate={watch} />
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
