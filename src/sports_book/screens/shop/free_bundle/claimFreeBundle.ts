import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppStore } from '@/store/AppStore';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

/**
 * Claims the daily bundle for the signed-in user, and returns whether the server granted it. While another blocking
 * operation runs it does nothing, and does not call `onStart`.
 */
export async function claimFreeBundle(onStart?: () => void) {
  if (MemoryStorage.is_blocking_operation_in_progress) return false;
  onStart?.();
  const { bundle } = CoreSelectors.CoinBundles.freeBundle(AppStore.staticGetState());
  if (!bundle) return false;
  const { response } = await PrivateCoreApi.safeBlockingObtainFreeBundle(bundle);
  return !!response;
}
