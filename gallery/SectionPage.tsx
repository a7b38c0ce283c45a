import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { AppContexts } from '@/app/AppContexts';
import { SnackBarsContainer } from '@/app/overlays/SnackBarsContainer';
import { AppTheme } from '@/common/AppTheme';
import { loadFonts } from '@/common/device/fonts';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** One section in the app's own contexts, under the app's own overlays. */
export const SectionPage = ({ children }: { readonly children: ReactNode }) => (
  <AppContexts>
    <WhenReady>{children}</WhenReady>
    <SnackBarsContainer />
  </AppContexts>
);

/** Does what the start of the app does for its screens. */
function WhenReady({ children }: { readonly children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    AppTheme.handleAddSBHeightToHeaderHeight(top);
    void loadFonts().then(() => setReady(true));
  }, [top]);

  return (
    isReady && (
      <ScrollView testID="section" keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
    )
  );
}
