import { CashierHeader } from '@/screens/shop/CashierHeader';
import { useForcedCashMode } from '@/screens/shop/useForcedCashMode';
import { PlaceholderScreen } from '@/ui/PlaceholderScreen';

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
