import { AppTheme } from '@/common/AppTheme';
import { useNonAuthedPlaqueHeight } from '@/ui/screen/useNonAuthedPlaqueHeight';

/** Centres the error panel between the tab filter and a visitor's plaque, which could cover its button. */
export function useErrorLayoutStyle() {
  const plaqueHeight = useNonAuthedPlaqueHeight();
  return { container: { marginTop: AppTheme.TAB_FILTER_HEIGHT, marginBottom: plaqueHeight } };
}
