import { useLayoutEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';

/** Tells the theme, once, how much of every header the status bar takes. */
export function useHeaderHeightSetUp() {
  const [firstTopInset] = useState(useSafeAreaInsets().top);
  useLayoutEffect(() => AppTheme.handleAddSBHeightToHeaderHeight(firstTopInset), [firstTopInset]);
}
