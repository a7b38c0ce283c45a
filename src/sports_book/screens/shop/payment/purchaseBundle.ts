import { RootNavigation } from '@/common/navigation/RootNavigation';
import { SuccessPurchaseModalService } from '@/common/overlays/SuccessPurchaseModalService';
import type {
  Data__SB_PlayThroughBundle as Bundle,
  Data__SB_PlayThroughBundleBonus as Bonus,
} from '@/model/wallet/AdapterSBPlayThroughBundle';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SessionGuard } from '@/server/api/SessionGuard';
import { AppStore } from '@/store/AppStore';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

/** What the purchase sheet has selected. */
export interface PurchaseChoice {
  readonly bundle?: Bundle | null;
  readonly bundleBonus?: Bonus | null;
  readonly selectedPurchaseOption?: { readonly type: 'instant' | 'XP'; readonly isSelected: boolean } | null;
}

export const isOnOffer = (bundle: Bundle) =>
  !!CoreSelectors.CoinBundles.selectedBundleVerifyFactory(bundle)(AppStore.staticGetState());

async function handleXPPurchase(bundle: Bundle, bundleBonus: PurchaseChoice['bundleBonus']) {
  const isCashBundle = AppUtils.isQuarnCashBundle(bundle);
  const goods = isCashBundle ? bundleBonus : bundle;
  if (!goods?.serialized_goods) return;

  const session = new SessionGuard();
  const { error } = await PrivateCoreApi.safeBlockingObtainBundleWithXP({
    bundle_code: goods.bundle_code,
    serialized_goods: goods.serialized_goods,
    price_in_cents: bundle.price_in_cents,
  });
  if (error || !session.isCurrent) return;
  // A coin bundle may list bonuses too, but none of them was ordered.
  SuccessPurchaseModalService.onShow(bundle, isCashBundle ? bundleBonus : null);
  MixPanelGeneral.trackCoinsXPPurchase(bundle.price_in_cents);
}

/** Starts exactly one payment path: XP, a web payment or the phone's store. Never throws. */
export async function purchaseBundle({ bundle, bundleBonus, selectedPurchaseOption: option }: PurchaseChoice) {
  if (!bundle || !isOnOffer(bundle)) return;
  if (option?.isSelected && option.type === 'XP') {
    await handleXPPurchase(bundle, bundleBonus);
  } else if (AppUtils.isQuarnCashBundle(bundle) && bundleBonus) {
    RootNavigation.navigate('PaymentMethodsScreen', { bundle, bundleBonus });
  } else {
    // The request layer has shown the dialog for a failure, and the store-event queue announces a success.
    await PrivateCoreApi.blockingInitiateIAPBundlePurchase(bundle).catch(() => undefined);
  }
}
