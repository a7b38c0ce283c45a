import { type ReactNode, useEffect, useImperativeHandle, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { DevConstants } from '@/common/config/DevConstants';
import { DevInfoModalService } from '@/common/overlays/DevInfoModalService';
import { Spacing } from '@/ui/layout/Spacing';
import { Portal } from '@/ui/modals/Portal';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';

import { DeviceHeight } from './device_height/DeviceHeight';
import { General } from './diagnostics/General';
import { Permissions } from './diagnostics/Permissions';
import { Stats } from './diagnostics/Stats';
import { LegacyPublicFeedStats } from './feed_stats/LegacyPublicFeedStats';
import { Modes } from './feed_stats/Modes';
import { TorvelPublicFeedStats } from './feed_stats/TorvelPublicFeedStats';
import { ProfileSelector } from './profiles/ProfileSelector';

interface Props {
  /** Rendered on top of the page, which covers the app's own snack bars. */
  readonly snackBars?: ReactNode;
}

/** The developer overlay: a page of panels, or in its place a statistics strip that leaves the app usable. */
export function DevInfoModal({ snackBars }: Props) {
  const [isVisible, setVisible] = useState(false);
  const [strip, setStrip] = useState<'torvel' | 'legacy'>();
  const close = () => setVisible(false);
  const closeStrip = () => setStrip(undefined);
  useImperativeHandle(DevInfoModalService.ref, () => ({ show: () => setVisible(true) }));

  if (!isVisible || !DevConstants.isDevMode) return null;
  return (
    <Portal onBack={strip ? undefined : close}>
      {strip === 'torvel' && <TorvelPublicFeedStats onChange={closeStrip} />}
      {strip === 'legacy' && <LegacyPublicFeedStats onCloseMenu={closeStrip} />}
      {!strip && (
        <Page snackBars={snackBars} onClose={close}>
          <ProfileSelector testID="DevInfoModal.ProfileSelector" />
          <Spacing horizontal={10} bottom={20}>
            <Modes onTorvelToggleChange={() => setStrip('torvel')} onLegacyToggleChange={() => setStrip('legacy')} />
            <General />
            <Stats />
            <Permissions />
            <DeviceHeight />
          </Spacing>
        </Page>
      )}
    </Portal>
  );
}

interface PageProps extends Props {
  readonly onClose: () => void;
  readonly children: ReactNode;
}

function Page({ snackBars, onClose, children }: PageProps) {
  useEffect(() => Keyboard.dismiss(), []);

  // Fills the layer instead of taking the device's height, so the last panel stays reachable in a shrunken frame.
  return (
    <View testID="DevInfoModal" role="dialog" aria-modal style={StyleSheet.absoluteFill}>
      <View style={styles.page}>
        <RegularHeader testID="DevInfoModal.header" title="Dev Info" onPress={onClose} />
        <Screen preset="scroll" applyBottomInset withTopShadow>
          {children}
        </Screen>
      </View>
      {snackBars}
    </View>
  );
}

// Its own stacking context keeps the header's `zIndex` from lifting it above the snack bars.
const styles = StyleSheet.create({ page: { flex: 1, zIndex: 0 } });
