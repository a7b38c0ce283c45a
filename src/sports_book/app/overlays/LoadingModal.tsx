import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Portal } from '@/ui/modals/Portal';
import { TouchBlocker } from '@/ui/modals/TouchBlocker';
import { LoadingSpinner } from '@/ui/status/LoadingSpinner';

/** The operation may replace or close the current screen when it ends, so that screen must not be left meanwhile. */
const ignoreBack = () => {};

/** Blocks touches and Android's back button during a blocking operation, above sheets and dialogs. */
export function LoadingModal() {
  const { isModalProgressIndicatorVisible, modalProgressIndicatorMode } = useSelector(AppSelectors.coreAppUI);
  return (
    isModalProgressIndicatorVisible && (
      <Portal order={500} onBack={ignoreBack}>
        <Blocker mode={modalProgressIndicatorMode} />
      </Portal>
    )
  );
}

/** `mode` is the delay before the spinner shows, in milliseconds. If it is negative, the spinner never shows. */
function Blocker({ mode }: { readonly mode: number }) {
  // An operation that starts while the overlay is visible does not change the delay.
  const [wait] = useState(mode);
  const [isSpinning, setSpinning] = useState(wait === 0);

  useEffect(() => {
    if (wait <= 0) return;
    const timer = setTimeout(() => setSpinning(true), wait);
    return () => clearTimeout(timer);
  }, [wait]);

  return (
    <TouchBlocker testID="LoadingModal.backdrop" accessibilityLabel="Loading" accessibilityViewIsModal>
      <View style={[styles.middle, isSpinning && styles.dimmed]}>
        {isSpinning && <LoadingSpinner testID="LoadingModal.spinner" size="medium" />}
      </View>
    </TouchBlocker>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: AppTheme.colors.blackOpacity(0.7) },
});
