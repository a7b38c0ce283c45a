// The non-UI layers that buy things, for a test to require after `freshProcess`.

export { oneAtATime } from '@/common/async/oneAtATime';
export { SuccessPurchaseModalService } from '@/common/overlays/SuccessPurchaseModalService';
export { PersistentStorage } from '@/common/storage/PersistentStorage';
export { claimFreeBundle } from '@/screens/shop/free_bundle/claimFreeBundle';
export { purchaseBundle } from '@/screens/shop/payment/purchaseBundle';
export { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
export { InAppPurchasesBackendImpl } from '@/server/purchases/InAppPurchasesBackendImpl';
export { CoreUpdateCurrencyMode } from '@/store/actions/currency';
export { CoreSelectors } from '@/store/selectors/CoreSelectors';
export { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
export { FaultDriver } from './FaultDriver';
export { select } from './fixtures/store';
export { AppStore, MemoryStorage, MixPanelGeneral, PublicCoreApi, replaceNetwork, signIn } from './liveApp';
