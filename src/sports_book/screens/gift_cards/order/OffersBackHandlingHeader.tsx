import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { RouteName } from '@/common/navigation/routes';
import { useHardwareBackHandling } from '@/ui/hooks/useHardwareBackHandling';
import { HeaderContainer } from '@/ui/screen/HeaderContainer';
import { HeaderTitle } from '@/ui/screen/HeaderTitle';

const AMOUNT_SCREENS: readonly string[] = [
  'OffersAvailableGiftCardsScreen',
  'OffersPurchaseScreen',
] satisfies RouteName[];

/** After an order, going back one screen would offer the same amount again, so the whole shop closes. */
function close() {
  const isAfterOrder = RootNavigation.getRootState()?.routes.some(({ name }) => AMOUNT_SCREENS.includes(name));
  if (isAfterOrder) RootNavigation.popToTop();
  else RootNavigation.goBack();
}

/** The header of the receipt and the status screen. Its cross and Android's back button do the same. */
export function OffersBackHandlingHeader({ title }: { readonly title: string }) {
  useHardwareBackHandling(close);
  return (
    <HeaderContainer backButtonType="cross" contentPosition="center" onBackPress={close}>
      <HeaderTitle title={title} noMargin />
    </HeaderContainer>
  );
}
