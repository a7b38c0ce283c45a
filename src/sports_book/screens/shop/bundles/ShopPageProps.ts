/*
 * Lets a shop page report the chosen bundle without handling the purchase itself.
 */
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';

export interface ShopPageProps {
  /** Opens the purchase sheet. */
  readonly onBundleSelect: (bundle: Data__SB_PlayThroughBundle) => void;
}
