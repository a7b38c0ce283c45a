/*
 * Puts a section inside the app's contexts and holds its content back until the fonts have loaded.
 * The overlays are siblings of that gate, not children, so they are mounted from the first render
 * and can answer whatever the section triggers later.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';

import { AppContexts } from '@/app/AppContexts';
import { ErrorModal } from '@/app/overlays/ErrorModal';
import { LoadingModal } from '@/app/overlays/LoadingModal';
import { SnackBarsContainer } from '@/app/overlays/SnackBarsContainer';
import { useHeaderHeightSetUp } from '@/app/useHeaderHeightSetUp';
import { loadFonts } from '@/common/device/fonts';

/** Renders one section with the app's providers and overlays. */
export const SectionPage = ({ children }: { readonly children: ReactNode }) => (
  <AppContexts>
    <WhenReady>{children}</WhenReady>
    <SnackBarsContainer />
    <ErrorModal />
    <LoadingModal />
  </AppContexts>
);

/** Runs the same setup that app start-up does for screens. */
function WhenReady({ children }: { readonly children: ReactNode }) {
  // Runs while the content is still withheld, because it sits above the readiness check.
  useHeaderHeightSetUp();
  const [isReady, setReady] = useState(false);

  // The empty dependency list starts the load once per mount. The flag turns true only when the
  // promise fulfils; until then the component returns false, which React draws as nothing.
  useEffect(() => {
    void loadFonts().then(() => setReady(true));
  }, []);

  // The screenshot script finds this scroller by its testID and measures it, so the id must stay
  // in step with that script.
  return (
    isReady && (
      <ScrollView testID="section" keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
    )
  );
}
