import { PlaceholderScreen } from '@/ui/screen/PlaceholderScreen';

import { CashierHeader } from './CashierHeader';
import { useForcedCashMode } from './useForcedCashMode';

/** The Shop tab. */
export function CashierScreen() {
  useForcedCashMode();
  return (
    <>
      <CashierHeader testID="CashierHeader" />
      <PlaceholderScreen />
    </>
  );
}
