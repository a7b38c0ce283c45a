import { useLayoutEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppTheme } from '@/common/AppTheme';

/** Stores the status bar's height in the theme once, for the headers to use. */
export function useHeaderHeightSetUp() {
  const [firstTopInset] = useState(useSafeAreaInsets().top);
  useLayoutEffect(() => AppTheme.handleAddSBHeightToHeaderHeight(firstTopInset), [firstTopInset]);
}
