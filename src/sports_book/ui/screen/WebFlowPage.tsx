import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { WebPage } from '@/common/device/WebPage';
import type { WebPageProps } from '@/common/device/WebPage.types';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { useNewLayer } from '@/ui/hooks/useNewLayer';
import { NetworkErrorLayout } from '@/ui/status/NetworkErrorLayout';

interface Props extends Omit<WebPageProps, 'onNavigate'> {
  /** The flow ends at a URL that contains any of these. See `Constants.webviewCatchSuffixes`. */
  readonly endMarkers: readonly string[];
  /** For a flow that passes a marker on its way: the page stays open while this returns false. */
  readonly hasOutcome?: (address: string) => boolean;
  readonly onEnd: (address: string) => void;
}

/** A server-hosted flow in a web view. The web view reports a URL several times, but `onEnd` is called only once. */
export function WebFlowPage({ endMarkers, hasOutcome, onEnd, ...page }: Props) {
  const hasEnded = useRef(false);
  // The first button of a vendor's page may pay.
  const { touches } = useNewLayer(true, { mustBeRead: true });

  const watch = (address: string) => {
    if (hasEnded.current || !endMarkers.some((marker) => address.includes(marker))) return;
    if (hasOutcome && !hasOutcome(address)) return;
    hasEnded.current = true;
    onEnd(address);
  };
  // The URL comes from the request that opened this screen, so only the previous screen can ask for another.
  if (!page.url) return <NetworkErrorLayout buttonLabel="Go Back" onRefresh={RootNavigation.goBack} />;
  return (
    <View {...touches} style={styles.filling}>
      <WebPage {...page} onNavigate={watch} />
    </View>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 } });
